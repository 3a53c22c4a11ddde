import { goods } from '../../content/activities/goods';
import { running } from '../../server/features/activity/running';
import { activityShowTypeKey, newActivityTypeKey as type } from '../../src/defs/enums/activities';
import { activityOpenConfig } from '../../src/defs/screens/activityScreens';
import type { ScreenInfo } from '../../src/defs/screens/info';
import { LinkMainId } from '../../src/defs/screens/links';
import { type ScreenName, screens } from '../../src/defs/screens/screens';
import { DAY } from '../../src/rules/time/serverDays';
import type { Visit } from '../tour/Visit';
import { lacking, steady } from './readings';

/** The screens ask for one thing after the other. */
const ANSWERS = 8000;

type Entry = { readonly url: string; readonly info?: ScreenInfo };

const PARAMS: Readonly<Record<string, object | undefined>> = { GuildCopyDetail: { chapterId: 1 } };
/** The first shows what an exploration has found, the second gives way when the player has a guild. */
const BOUND = new Set<ScreenName>(['GuildWarExploreSuccess', 'GuildList']);
/** It asks for what the last tab of `WorldBossReward` shows, and so would renew that too. */
const TWIN: ScreenName = 'WBossDamageReward';
/** The first stays on the day that the player has chosen; the others show what the field and the cafe go on earning. */
const MOVING = new Set(['SevenTarget', 'Bag', 'MaidCafe']);

/** Enough for every rune, so that no find between the two readings lights a dot. */
const DUST = [goods.runeDust, 1000] as const;

/** The full screens to which links lead. */
const LINKS = (Object.entries(LinkMainId) as [ScreenName, number][]).filter(
  ([name]) => name in screens && 'info' in screens[name],
);

const { FightTopMenu, OptimizationActivity, TimeLimitActivity } = activityOpenConfig;
const ACTIVITIES = { ...TimeLimitActivity, ...OptimizationActivity, ...FightTopMenu };

/** Opens the screens above each other, and brings them all to the stage, as if each were on top. */
async function openAll(
  visit: Visit,
  links: typeof LINKS,
  activities: readonly (readonly [kind: number, id: number])[],
  tab: number,
) {
  const add = async (url: string, open: () => Promise<void>): Promise<void> => {
    const before = await visit.ask('openViews');
    // Opening an open screen would close those above it.
    if (before.includes(url)) return;
    await open();
    const after = await visit.ask('openViews');
    const closed = before.filter((one) => !after.includes(one));
    if (closed.length > 0) throw new Error(`${url} has closed ${closed.join(' ')}`);
  };
  const openPlain = (entry: Entry, id?: number): Promise<void> =>
    add(entry.url, () => visit.ask('open', entry, id));

  for (const [name, id] of links)
    await add(screens[name].url, () => visit.ask('link', [id, 0, PARAMS[name]]));
  for (const name of await visit.ask('plainScreens'))
    if (!BOUND.has(name) && (tab === 0 || name !== TWIN)) await openPlain(screens[name]);
  for (const [kind, id] of activities) {
    const { url, viewInfo } = ACTIVITIES[kind]!;
    await openPlain({ url, info: viewInfo! }, id);
  }
  await visit.ask('uncoverAll');
  await visit.ask('wait', ANSWERS);
  if (tab === 0) return;
  await visit.ask('chooseTabs', tab);
  await visit.ask('wait', ANSWERS);
}

/**
 * Keeps every screen open while something happens, and tells in what they differ from newly opened ones then. Of their
 * tabs it chooses the first, or another by its place; -1 is the last.
 */
export async function keepOpen(visit: Visit, happen: () => Promise<unknown>, tab = 0): Promise<string[]> {
  const runs = visit.world.services.game.actFor(visit.player, running);
  const lasting = runs.filter(({ kind, timeLeft }) => timeLeft > DAY && ACTIVITIES[type[kind]]);
  const activities = lasting.map(({ kind, id }) => [type[kind], id] as const);
  // The hub of exchanges opens while there is one.
  const hasExchange = runs.some(({ plan }) => plan.group === activityShowTypeKey.exchangeUIType);
  const links = LINKS.filter(([name]) => hasExchange || name !== 'CollectExchange');
  visit.player.give([DUST]);
  await visit.publish();
  await openAll(visit, links, activities, tab);
  await happen();
  const kept = await visit.ask('readAll');
  await visit.ask('closeAll');
  await openAll(visit, links, activities, tab);
  const opened = await visit.ask('readAll');
  await visit.ask('closeAll');
  return Object.entries(opened).flatMap(([name, lines]) => {
    const [old, fresh] = [steady(kept[name] ?? []), steady(lines)];
    const [stale, missed] = [lacking(old, fresh), lacking(fresh, old)];
    return stale.length + missed.length > 0 && !MOVING.has(name)
      ? [`${name} still shows [${stale.join('; ')}], but newly opened [${missed.join('; ')}]`]
      : [];
  });
}
