import { talkMusic } from '../art/sound/talks';
import type { ClientConfig } from '../src/core/app/ClientConfig';
import { screens } from '../src/defs/screens/screens';
import { id_c_open as opening } from '../src/defs/tables/rowIds';

/** What must be unlocked, by the address of a screen or by the name of a page inside one. */
const OPENINGS: Readonly<Record<string, number>> = {
  Enchant: opening.enchant,
  SpiritEquip: opening.spiritOpen,
  YJBoss: opening.yjBoss,
  csTianMing: opening.csTianMing,
  PartnerBiography: opening.partnerBiography,
  PartnerPledge: opening.partnerPledge,
  [screens.RoleAbyss.url]: opening.roleAbyss,
  [screens.RoleRune.url]: opening.ream,
  [screens.DevilArms.url]: opening.devilArm,
  [screens.PetCompose.url]: opening.petCompose,
  [screens.FairyAwaken.url]: opening.fairyAwaken,
  [screens.FairyPray.url]: opening.fairyPray,
  [screens.Noble.url]: opening.vip,
  [screens.MazeMain.url]: opening.maze,
  [screens.PKMain.url]: opening.pkOut,
  [screens.EmployMain.url]: opening.mercenary,
  [screens.Fishing.url]: opening.fishing,
  [screens.ShopMystic.url]: opening.shop,
  [screens.ShopSeckill.url]: opening.shop,
  [screens.ShopPet.url]: opening.shop,
};

/** The client's settings, the file "config.json". */
export const clientConfig: ClientConfig = {
  lang: 'lang/zh.json',
  assets: ['font/num_1.fnt'],
  // The tip of the combat power is gone before its digits could be fetched.
  fonts: ['font/num_7.fnt'],
  data_assets: ['data.json'],
  bgColor: '#100b22',
  soundEnable: true,
  musicEnable: true,
  frameLevel: true,
  talkMusic,
  guideTimeCfg: [5, 5],
  openMap: OPENINGS,
};
