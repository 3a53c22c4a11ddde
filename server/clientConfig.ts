import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import { talkMusic } from '../art/sound/talks';
import type { ClientConfig } from '../src/core/app/ClientConfig';
import { screens } from '../src/defs/screens/screens';
import { id_c_open as opening } from '../src/defs/tables/rowIds';

/** Openings beyond this stand for features that are switched off by their number. */
const SWITCHES = 1000;
const NOT_MADE_YET = 99;

/** What must be unlocked, by the address of a screen or by the name of a page inside one. */
const OPENINGS: Readonly<Record<string, number>> = {
  Enchant: opening.enchant,
  SpiritEquip: opening.spiritOpen,
  YJBoss: opening.yjBoss,
  csTianMing: opening.csTianMing,
  PartnerBiography: opening.partnerBiography,
  PartnerPledge: opening.partnerPledge,
  [screens.RoleAbyss.url]: opening.roleAbyss,
  [screens.PetCompose.url]: opening.petCompose,
  [screens.FairyAwaken.url]: opening.fairyAwaken,
  [screens.FairyPray.url]: opening.fairyPray,
};

/** Pages inside a screen that are unlocked under a name of their own. */
const PAGES: Readonly<Record<string, string>> = {
  [screens.ForgeMagic.url]: 'Enchant',
  [screens.ForgeSpirit.url]: 'SpiritEquip',
};

/** Where the files of screens are; each has the name of its class. */
const FOLDERS = ['view', 'widgets', 'battle/screens'];

/** Screens and pages without a class: their entries say that the feature is not open. */
function missingScreens(): string[] {
  const source = fileURLToPath(new URL('../src/', import.meta.url));
  const files = FOLDERS.flatMap((folder) =>
    readdirSync(source + folder, { recursive: true, encoding: 'utf8' }),
  );
  const made = new Set(files.map((file) => basename(file, '.ts')));
  return Object.entries(screens)
    .filter(([name]) => !made.has(name))
    .flatMap(([, { url }]) => [url, ...(PAGES[url] ? [PAGES[url]] : [])]);
}

/** The client's settings, the file "config.json". */
export const clientConfig: ClientConfig = {
  lang: 'lang/zh.json',
  assets: ['font/num_1.fnt'],
  data_assets: ['data.json'],
  bgColor: '#100b22',
  soundEnable: true,
  musicEnable: true,
  talkMusic,
  guideTimeCfg: [5, 5],
  openMap: {
    ...OPENINGS,
    ...Object.fromEntries(missingScreens().map((url) => [url, SWITCHES + NOT_MADE_YET])),
  },
  ignoreCfg: [NOT_MADE_YET],
};

/** Whether players can come to a screen. */
export const isMade = (url: string): boolean => clientConfig.openMap?.[url] !== SWITCHES + NOT_MADE_YET;
