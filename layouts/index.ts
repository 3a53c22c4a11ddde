/*
 * Collects the layout sources of the features, turns each into a node tree and hands out the whole
 * set in three forms: samples dropped, samples dropped with the placeholder words emptied, or
 * samples written into the nodes. The three forms share one path through build and differ only in
 * the function that edits a node. Build indexes the trees by file path, then uses a map from
 * runtime names to paths to look up widths for centreRows. That second pass needs the complete
 * set, so it runs after the last tree is stored.
 */
import type { Layout, LayoutNode } from '../src/platform/layout/LayoutNode';
import type { Preview } from './SampleViews';
import { abyss } from './features/abyss';
import { achievements } from './features/achieve';
import { affixes } from './features/devilArms/affixes';
import { activityHubs } from './features/activity/activityHubs';
import { arena } from './features/arena';
import { bag } from './features/bag';
import { banners } from './features/banners';
import { battleHuds } from './features/boss/battleHuds';
import { battleParts } from './features/battle/battleParts';
import { battles } from './features/battle/battles';
import { bossBars } from './features/boss/bossBars';
import { bossDialogs } from './features/boss/bossDialogs';
import { bosses } from './features/boss/bosses';
import { bossRows } from './features/boss/bossRows';
import { cards } from './features/activity/cards';
import { carnival } from './features/activity/carnival';
import { chat } from './features/chat/chat';
import { city } from './features/city';
import { contracts } from './features/contract';
import { cooperation } from './features/boss/cooperation';
import { copies } from './features/copy/copies';
import { coupon } from './features/coupon';
import { customerChat } from './features/chat/customerChat';
import { dailyShare } from './features/share';
import { devil } from './features/devilArms/devil';
import { equipment } from './features/equip/equipment';
import { exchangeBank } from './features/activity/exchangeBank';
import { exchanges } from './features/activity/exchanges';
import { fairy } from './features/fairy';
import { field } from './features/battle/field';
import { fieldPk } from './features/fieldPk/fieldPk';
import { fishing } from './features/activity/fishing';
import { fitPlan } from './features/activity/fitPlan';
import { forge } from './features/forge';
import { growth } from './features/growth';
import { guild } from './features/guild/guild';
import { guildBattle } from './features/guild/guildBattle';
import { guildCopies } from './features/guild/guildCopies';
import { guildMembers } from './features/guild/guildMembers';
import { guildRank } from './features/guild/guildRank';
import { guildTask } from './features/guild/guildTask';
import { guildTreasure } from './features/guild/guildTreasure';
import { guildWar } from './features/guild/guildWar';
import { guildWelfare } from './features/guild/guildWelfare';
import { heroes } from './features/hero/heroes';
import { hud } from './features/hud';
import { itemDialogs } from './features/item/itemDialogs';
import { items } from './features/item/items';
import { lotteries } from './features/activity/lotteries';
import { magicSchool } from './features/magicSchool';
import { maidCafe } from './features/cafe';
import { mail } from './features/mail';
import { maze } from './features/copy/maze';
import { medals } from './features/medal';
import { mercenaries } from './features/mercenary';
import { offers } from './features/activity/offers';
import { noble } from './features/noble';
import { otherPlayer } from './features/otherPlayer';
import { partners } from './features/partner';
import { passes } from './features/activity/passes';
import { pets } from './features/pet';
import { pkRank } from './features/fieldPk/pkRank';
import { player } from './features/user';
import { popups } from './features/popups';
import { ranks } from './features/rank';
import { rebate } from './features/activity/rebate';
import { recharge } from './features/activity/recharge';
import { results } from './features/battle/results';
import { role } from './features/hero/role';
import { shop } from './features/shop/shop';
import { sevenDays } from './features/activity/sevenDays';
import { skillSetting } from './features/battle/skillSetting';
import { smelting } from './features/equip/smelting';
import { sign } from './features/sign';
import { spirits } from './features/spirit';
import { stars } from './features/starSign';
import { starSouls } from './features/starSoul';
import { start } from './features/start';
import { store } from './features/shop/store';
import { storyFight } from './features/battle/storyFight';
import { talk } from './features/battle/talk';
import { tasks } from './features/task/tasks';
import { team } from './features/rating';
import { tower } from './features/copy/tower';
import { turntables } from './features/activity/turntables';
import { twoSeries } from './features/activity/twoSeries';
import { urgentTask } from './features/task/urgentTask';
import { weekly } from './features/activity/weekly';
import { worldBoss } from './features/boss/worldBoss';
import { catalogue } from './kit/catalogue';
import { centreRows } from './kit/centreRows';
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
  sign,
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

/**
 * Edits one node in place; build does the walking, so an implementation need not descend into
 * children itself.
 */
type Change = (node: LayoutNode) => void;

/**
 * Runs buildLayout for each source on every call, because the change and centreRows both write
 * into the trees. The feature keys play no part in the result: paths come from the name of the
 * source alone.
 */
function build(change: Change): Record<string, Layout> {
  const visit: Change = (node) => {
    // The parent is changed before its children are read, so children that the change attaches,
    // such as the icons set by fill, are visited as well.
    change(node);
    node.child?.forEach(visit);
  };
  const layouts: Record<string, Layout> = {};
  for (const source of Object.values(FEATURES).flat()) {
    const layout = buildLayout(source);
    visit(layout);
    // Paths are the keys of the result, so a second source of the same name would silently replace
    // the first, even when it comes from another feature. The build stops instead.
    if (layoutPath(source.name) in layouts) throw new Error(`two layouts are called "${source.name}"`);
    layouts[layoutPath(source.name)] = layout;
  }
  // Resolved only now because a runtime name may belong to any layout, including one that was
  // built last.
  const runtimes = runtimesOf(layouts);
  const widthOf = (runtime: unknown) => {
    // A runtime name that leads to no layout falls through to the empty object, so the width is
    // undefined rather than an error. A root width that is not a number also counts as unknown.
    const { width } = layouts[runtimes[String(runtime)]]?.props ?? {};
    return typeof width === 'number' ? width : undefined;
  };
  // Works on the edited trees, so in previews it sees nodes that are already filled with their
  // samples.
  for (const layout of Object.values(layouts)) centreRows(layout, widthOf);
  return layouts;
}

/** Which layout stands behind a runtime name. */
function runtimesOf(layouts: Record<string, Layout>): Record<string, string> {
  const runtimes: Record<string, string> = {};
  for (const [path, { props }] of Object.entries(layouts)) {
    // Only the root's props are looked at, not those of nested nodes. If two roots carry the same
    // runtime name, the later one in the order of FEATURES wins.
    if (props.runtime) runtimes[String(props.runtime)] = path;
  }
  // Some classes share a layout.
  for (const [name, { layout }] of Object.entries(RUNTIMES)) {
    // Written after the roots, so an entry here overrides a root that names the same runtime.
    // Entries without a layout add nothing.
    if (layout) runtimes[name] = layoutPath(layout);
  }
  return runtimes;
}

/** All layouts by path, with the words that the catalogue lists. */
export const writtenLayouts = (): Record<string, Layout> => build((node) => delete node.sample);

/**
 * All layouts by path, as the client gets them. The words of a member that has a sample are a placeholder, and it
 * shows nothing until the screen writes its data.
 */
export const clientLayouts = (): Record<string, Layout> =>
  build((node) => {
    const { props, sample } = node;
    // Both conditions matter: words on a node without a member stay, since no screen code can
    // reach it by name, and a sample that is a number or a boolean leaves the words alone too.
    if (props.var && typeof sample === 'string') {
      // Only a key that already holds words is emptied; a node without text or label does not gain
      // one.
      if (props.text) props.text = '';
      if (props.label) props.label = '';
    }
    // Removed from every node, whether or not its words were emptied, so samples stay out of the
    // client's layouts.
    delete node.sample;
  });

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

/**
 * Puts a node's sample where the screen would put its data. A boolean sets visibility, a string
 * may start with the SHOWN mark, and what remains becomes either child icons or the value of the
 * key that KEYS gives for the type.
 */
function fill(node: LayoutNode): void {
  const { props, type } = node;
  let { sample } = node;
  // Compared with undefined because false and 0 are real samples: the first hides a node, the
  // second can be the value of a progress bar.
  if (sample === undefined) return;
  if (typeof sample === 'boolean') {
    props.visible = sample;
    // What opens a screen does not cover it in pictures.
    if (!sample) delete props.renderType;
    // A boolean is used up by the visibility and must not reach KEYS, where it would end up as a
    // text or a value.
    return;
  }
  if (typeof sample === 'string' && sample.startsWith(SHOWN)) {
    props.visible = true;
    // The mark is cut off before the icons are looked for, so SHOWN followed by "12" on a Label
    // gives a visible node with the text "12".
    sample = sample.slice(SHOWN.length);
  }
  const icons = iconsOf(sample);
  // Icons take the place of any children the node had, and then its text or skin key is left as it
  // was. A type that KEYS does not list ignores a sample without icons.
  if (icons.length > 0) node.child = icons;
  else if (KEYS[type]) props[KEYS[type]] = sample;
}

/** All layouts by path, filled with their samples. */
export const previewLayouts = (): Record<string, Layout> => build(fill);

/** Everything that previews need: the filled layouts, and which of them stands behind a runtime name. */
export function previewData(): Preview {
  // Both parts of the result come from this one build, so each path taken from a root's runtime is
  // a key of the layouts returned beside it.
  const layouts = previewLayouts();
  return { layouts, runtimes: runtimesOf(layouts) };
}

/** Layouts of the catalogue that are not written. */
export function missingLayouts(): string[] {
  // Compares names, not paths, and keeps the order of the catalogue. A written layout that the
  // catalogue does not know is not reported.
  const written = new Set(Object.values(FEATURES).flatMap((list) => list.map(({ name }) => name)));
  return Object.keys(catalogue).filter((name) => !written.has(name));
}
