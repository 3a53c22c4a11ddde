import type { Layout, LayoutNode } from '../src/platform/layout/LayoutNode';
import type { Preview } from '../src/preview/SampleViews';
import { abyss } from './features/abyss';
import { achievements } from './features/achievements';
import { affixes } from './features/affixes';
import { activityHubs } from './features/activityHubs';
import { arena } from './features/arena';
import { bag } from './features/bag';
import { banners } from './features/banners';
import { battleHuds } from './features/battleHuds';
import { battleParts } from './features/battleParts';
import { battles } from './features/battles';
import { bossBars } from './features/bossBars';
import { bossDialogs } from './features/bossDialogs';
import { bosses } from './features/bosses';
import { bossRows } from './features/bossRows';
import { cards } from './features/cards';
import { carnival } from './features/carnival';
import { chat } from './features/chat';
import { city } from './features/city';
import { contracts } from './features/contracts';
import { cooperation } from './features/cooperation';
import { copies } from './features/copies';
import { coupon } from './features/coupon';
import { customerChat } from './features/customerChat';
import { dailyShare } from './features/dailyShare';
import { devil } from './features/devil';
import { equipment } from './features/equipment';
import { exchangeBank } from './features/exchangeBank';
import { exchanges } from './features/exchanges';
import { fairy } from './features/fairy';
import { field } from './features/field';
import { fieldPk } from './features/fieldPk';
import { fishing } from './features/fishing';
import { fitPlan } from './features/fitPlan';
import { forge } from './features/forge';
import { growth } from './features/growth';
import { guild } from './features/guild';
import { guildBattle } from './features/guildBattle';
import { guildCopies } from './features/guildCopies';
import { guildMembers } from './features/guildMembers';
import { guildRank } from './features/guildRank';
import { guildTask } from './features/guildTask';
import { guildTreasure } from './features/guildTreasure';
import { guildWar } from './features/guildWar';
import { guildWelfare } from './features/guildWelfare';
import { heroes } from './features/heroes';
import { hud } from './features/hud';
import { itemDialogs } from './features/itemDialogs';
import { items } from './features/items';
import { lotteries } from './features/lotteries';
import { magicSchool } from './features/magicSchool';
import { maidCafe } from './features/maidCafe';
import { mail } from './features/mail';
import { maze } from './features/maze';
import { medals } from './features/medals';
import { mercenaries } from './features/mercenaries';
import { offers } from './features/offers';
import { noble } from './features/noble';
import { otherPlayer } from './features/otherPlayer';
import { partners } from './features/partners';
import { passes } from './features/passes';
import { pets } from './features/pets';
import { pkRank } from './features/pkRank';
import { player } from './features/player';
import { popups } from './features/popups';
import { ranks } from './features/ranks';
import { rebate } from './features/rebate';
import { recharge } from './features/recharge';
import { results } from './features/results';
import { role } from './features/role';
import { shop } from './features/shop';
import { sevenDays } from './features/sevenDays';
import { skillSetting } from './features/skillSetting';
import { smelting } from './features/smelting';
import { spirits } from './features/spirits';
import { stars } from './features/stars';
import { starSouls } from './features/starSouls';
import { start } from './features/start';
import { store } from './features/store';
import { storyFight } from './features/storyFight';
import { talk } from './features/talk';
import { tasks } from './features/tasks';
import { team } from './features/team';
import { tower } from './features/tower';
import { turntables } from './features/turntables';
import { twoSeries } from './features/twoSeries';
import { urgentTask } from './features/urgentTask';
import { weekly } from './features/weekly';
import { worldBoss } from './features/worldBoss';
import { catalogue } from './kit/catalogue';
import { buildLayout, type LayoutSource } from './kit/layout';
import { iconsOf, SHOWN } from './kit/samples';
import { RUNTIMES } from './runtimes';

/** Every written layout, by feature. */
export const FEATURES: Readonly<Record<string, readonly LayoutSource[]>> = {
  abyss,
  achievements,
  activityHubs,
  affixes,
  arena,
  bag,
  banners,
  battleHuds,
  battleParts,
  battles,
  bossBars,
  bossDialogs,
  bosses,
  bossRows,
  cards,
  carnival,
  chat,
  city,
  contracts,
  cooperation,
  copies,
  coupon,
  customerChat,
  dailyShare,
  devil,
  equipment,
  exchangeBank,
  exchanges,
  fairy,
  field,
  fieldPk,
  fishing,
  fitPlan,
  forge,
  growth,
  guild,
  guildBattle,
  guildCopies,
  guildMembers,
  guildRank,
  guildTask,
  guildTreasure,
  guildWar,
  guildWelfare,
  heroes,
  hud,
  itemDialogs,
  items,
  lotteries,
  magicSchool,
  maidCafe,
  mail,
  maze,
  medals,
  mercenaries,
  noble,
  offers,
  otherPlayer,
  partners,
  passes,
  pets,
  pkRank,
  player,
  popups,
  ranks,
  rebate,
  recharge,
  results,
  role,
  sevenDays,
  shop,
  skillSetting,
  smelting,
  spirits,
  stars,
  starSouls,
  start,
  store,
  storyFight,
  talk,
  tasks,
  team,
  tower,
  turntables,
  twoSeries,
  urgentTask,
  weekly,
  worldBoss,
};

/** The path of a layout's file. */
export const layoutPath = (name: string): string => `zel/${name}.json`;

type Change = (node: LayoutNode) => void;

function build(change: Change): Record<string, Layout> {
  const visit: Change = (node) => {
    change(node);
    node.child?.forEach(visit);
  };
  const layouts: Record<string, Layout> = {};
  for (const source of Object.values(FEATURES).flat()) {
    const layout = buildLayout(source);
    visit(layout);
    layouts[layoutPath(source.name)] = layout;
  }
  return layouts;
}

/** All layouts by path, as the client gets them. */
export const clientLayouts = (): Record<string, Layout> => build((node) => delete node.sample);

/** The key that a screen would fill with its data. */
const KEYS: Readonly<Record<string, string>> = {
  Label: 'text',
  HTMLDivElement: 'innerHTML',
  TextInput: 'text',
  Button: 'label',
  Image: 'skin',
  Animation: 'source',
  ProgressBar: 'value',
};

function fill(node: LayoutNode): void {
  const { props, type } = node;
  let { sample } = node;
  if (sample === undefined) return;
  if (typeof sample === 'boolean') {
    props.visible = sample;
    // What opens a screen does not cover it in pictures.
    if (!sample) delete props.renderType;
    return;
  }
  if (typeof sample === 'string' && sample.startsWith(SHOWN)) {
    props.visible = true;
    sample = sample.slice(SHOWN.length);
  }
  const icons = iconsOf(sample);
  if (icons.length > 0) node.child = icons;
  else if (KEYS[type]) props[KEYS[type]] = sample;
}

/** All layouts by path, filled with their samples. */
export const previewLayouts = (): Record<string, Layout> => build(fill);

/** Everything that previews need: the filled layouts, and which of them stands behind a runtime name. */
export function previewData(): Preview {
  const runtimes = Object.entries(RUNTIMES).flatMap(([name, { layout }]) =>
    layout ? [[name, layoutPath(layout)] as const] : [],
  );
  return { layouts: previewLayouts(), runtimes: Object.fromEntries(runtimes) };
}

/** Layouts that nobody has written yet. */
export function missingLayouts(): string[] {
  const written = new Set(Object.values(FEATURES).flatMap((list) => list.map(({ name }) => name)));
  return Object.keys(catalogue).filter((name) => !written.has(name));
}
