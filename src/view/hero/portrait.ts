/*
 * Fills the widgets that present a hero: picture, job badge and name, the contract's seal, and the
 * cells for equipment and crystals. The functions keep no state between calls; they write into the
 * page they are given or return a new cell. Contracts, equipment and crystals share one test for
 * being worn, and that test decides between the full look and the grey one.
 */
import { StageNode } from '../../platform/node/StageNode';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import {
  t_hero_id,
  t_hero_job,
  t_hero_note,
  t_itemAngelDemon_type,
  t_itemBreak_level,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import type { WornContract } from '../../model/contract/contracts';
import type { RoleCrystal } from '../../model/crystal/crystals';
import type { RoleEquip } from '../../model/hero/wearing';
import { RoleMainUI } from '../../ui/zel';
import { replay, stopReplay } from '../../widgets/anim/replay';
import { pieceLevel } from '../../widgets/item/pieceCell';

export const CRYSTAL_SLOTS = [slot.paralysisRing, slot.reviveRing, slot.protectRing, slot.harmRing] as const;

/** Angels and demons, by their type: name, its colour and that of its outline. */
const CONTRACTS = [
  { name: Lang.angelContract, ink: color[5], outline: color[154] },
  { name: Lang.demonContract, ink: color[251], outline: color[504] },
];

/** What the page of an own hero and that of another player's have in common. */
type Portrait = Pick<
  RoleMainUI,
  | `m_img_${'Role' | 'Job' | 'ContractIcon' | 'ContractBg'}`
  | `m_txt_${'Name' | 'ContractName'}`
  | `m_ani_${'angel' | 'demon'}${'' | 2}`
>;

/**
 * A threshold, not an equality: a state numbered at or above `equip_wear` counts as worn, so the
 * order of the numbers in `CommonState` matters here.
 */
export const isWorn = ({ state }: { state: number }): boolean => state >= CommonState.equip_wear;

export function showHero(page: Portrait, row: Row<'t_hero'>, badge: ResType): void {
  page.m_img_Role.skin = getResPath(ResType.rt_avatar, row[t_hero_id]);
  page.m_img_Job.skin = getResPath(badge, row[t_hero_job] ?? 0);
  page.m_txt_Name.text = getLang(row[t_hero_note] ?? 0);
}

/** `seal` is what turns grey without a contract. */
export function showSeal(page: Portrait, seal: readonly StageNode[], contract: WornContract): void {
  // A missing row and a type of 0 both give 0, so a page without a contract falls back to the
  // angel's pictures, greyed through `seal`. The same index picks the entry of `CONTRACTS`, the
  // two pictures and the pair of wings.
  const type = contract.contractCfg?.[t_itemAngelDemon_type] ? 1 : 0;
  const wears = isWorn(contract);
  const { name, ink, outline } = CONTRACTS[type];
  page.m_txt_ContractName.text = getLang(wears ? name : Lang.contract);
  page.m_txt_ContractName.color = wears ? ink : color[5];
  // Without a contract the outline has no width, so the colour set next has no effect until one is
  // worn.
  page.m_txt_ContractName.stroke = wears ? 5 : 0;
  page.m_txt_ContractName.strokeColor = outline;
  page.m_img_ContractIcon.skin = getResPath(ResType.rt_commRes, `ct_ico_${type}`, ResFolder.ui_role);
  page.m_img_ContractBg.skin = getResPath(ResType.rt_commRes, `ct_txt_${type}`, ResFolder.ui_role);
  for (const part of seal) part.gray = !wears;
  const wings = [
    [page.m_ani_angel, page.m_ani_angel2],
    [page.m_ani_demon, page.m_ani_demon2],
  ] as const;
  // Both pairs are visited so that a change of contract also ends the old animation. With a demon
  // worn (type 1), the angel's pair is stopped and hidden and the demon's pair is started; with
  // nothing worn, both are stopped.
  wings.forEach(([beats, glows], i) => {
    const shows = wears && i === type;
    if (shows) replay(beats);
    else stopReplay(beats);
    glows.visible = shows;
  });
}

/**
 * Gives a worn piece its level and equipment row, and greys everything else. A worn state without
 * an item row is greyed too, because `pieceLevel` needs that row.
 */
export function equipCell(equip: RoleEquip): ItemData {
  const cell = new ItemData(equip.itemCfg, equip);
  if (isWorn(equip) && equip.itemCfg) {
    cell.m_des2 = pieceLevel(equip.itemCfg);
    cell.setEquipCfg(equip.itemEquipCfg);
  } else {
    // Stricter than in `crystalCell`: the add mark appears for `equip_unwear` alone, while a
    // crystal's place shows it for each unworn state except `equip_null`.
    cell.m_showAdd = equip.state === CommonState.equip_unwear;
    cell.m_isGray = true;
  }
  return cell;
}

/** A crystal, or the place for one, from which its tip can be opened. */
export function crystalCell(crystal: RoleCrystal): ItemData {
  const cell = new ItemData(crystal.itemCfg, crystal);
  if (isWorn(crystal)) {
    // Without a break row the level reads 0.
    cell.m_des2 = getLang(Lang.level, crystal.breakCfg?.[t_itemBreak_level] ?? 0);
    return cell;
  }
  cell.m_operType = CommonState.item_oper_wear;
  cell.m_showAdd = crystal.state !== CommonState.equip_null;
  cell.m_isGray = true;
  return cell;
}
