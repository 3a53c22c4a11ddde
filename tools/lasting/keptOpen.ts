import { running } from '../../server/features/activity/running';
import { newActivityTypeKey as type } from '../../src/defs/enums/activities';
import { activityOpenConfig } from '../../src/defs/screens/activityScreens';
import type { ScreenInfo } from '../../src/defs/screens/info';
import { LinkMainId } from '../../src/defs/screens/links';
import { type ScreenName, screens } from '../../src/defs/screens/screens';
import { DAY } from '../../src/rules/time/serverDays';
import type { Visit } from '../tour/Visit';
import { lacking, steady } from './readings';

/** The screens ask for one thing after the other. */
const ANSWERS = 8000;
const FRAME = 100;

const PARAMS: Readonly<Record<string, object | undefined>> = { GuildCopyDetail: { chapterId: 1 } };
/** Shows what an exploration has found. */
const BOUND = new Set<ScreenName>(['GuildWarExploreSuccess']);
/** They stay on the day that they show. */
const CHOSEN = new Set(['SevenTarget']);

/** The full screens to which links lead. */
const LINKS = Object.entries(LinkMainId).filter(
  ([name]) => (screens as Readonly<Record<string, { info?: ScreenInfo }>>)[name]?.info,
);

const { FightTopMenu, OptimizationActivity, TimeLimitActivity } = activityOpenConfig;
const ACTIVITIES = { ...TimeLimitActivity, ...OptimizationActivity, ...FightTopMenu };

/** Opens the screens above each other, and reads them as if each were on top. */
async function openAll(visit: Visit, activities: readonly (readonly [kind: number, id: number])[]) {
  for (const [name, id] of LINKS) await visit.ask('link', [id, 0, PARAMS[name]]);
  for (const name of await visit.ask('plainScreens')) {
    if (!(name in LinkMainId) && !BOUND.has(name)) await visit.ask('open', screens[name], undefined);
  }
  for (const [kind, id] of activities) {
    const { url, viewInfo } = ACTIVITIES[kind]!;
    await visit.ask('open', { url, info: viewInfo! }, id);
  }
  await visit.ask('uncoverAll');
  await visit.ask('wait', ANSWERS);
}

/** Keeps every screen open for some time, and tells in what they differ from newly opened ones then. */
export async function keepOpen(visit: Visit, ms: number): Promise<string[]> {
  const runs = visit.world.services.game.actFor(visit.player, running);
  const lasting = runs.filter(({ kind, timeLeft }) => timeLeft > DAY && ACTIVITIES[type[kind]]);
  const activities = lasting.map(({ kind, id }) => [type[kind], id] as const);
  await openAll(visit, activities);
  await visit.ask('wait', ms, FRAME);
  const kept = await visit.ask('readAll');
  await visit.ask('closeAll');
  await openAll(visit, activities);
  const opened = await visit.ask('readAll');
  await visit.ask('closeAll');
  return Object.entries(opened).flatMap(([name, lines]) => {
    const [old, fresh] = [steady(kept[name] ?? []), steady(lines)];
    const [stale, missed] = [lacking(old, fresh), lacking(fresh, old)];
    return stale.length + missed.length > 0 && !CHOSEN.has(name)
      ? [`${name} still shows [${stale.join('; ')}], but newly opened [${missed.join('; ')}]`]
      : [];
  });
}
