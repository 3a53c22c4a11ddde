import { rowOf, rowsOf } from '../../content/data';
import type { Task } from '../../server/features/task/taskRecord';
import { stageOf } from '../../server/players/story';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { cTaskTypeKey, entrustTaskTypeKey, taskTypeKey } from '../../src/defs/enums/tasks';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_open } from '../../src/defs/tables/rowIds';
import { entrustGoals, entrustsOf, renewedGoals } from './goals';
import { MINUTE, type Opening, type Traveller } from './Traveller';

const user = dsConsts.UserEntity;

/** Played time without a step of the entrust after which he counts as stuck. */
const STUCK = 20 * MINUTE;
/** Played time after which a first step in a feature counts as late. */
const FIRST_STEP = 15 * MINUTE;
/** Entrusts of these kinds only ask for growth, which comes by itself. */
const GROWTH: readonly unknown[] = [entrustTaskTypeKey.userLvl, entrustTaskTypeKey.magicLvl];

const isGated = (key: Opening): boolean => rowOf('c_open', id_c_open[key])!.openRequired!.length > 0;

function nameOf({ id, taskType, cTaskType, targetValue }: Task): string {
  const kinds = taskType === taskTypeKey.entrust ? entrustTaskTypeKey : cTaskTypeKey;
  const [kind] = Object.entries(kinds).find(([, value]) => value === cTaskType)!;
  return `${kind} ${targetValue} (${id})`;
}

/** What happened to the scripted player, and when. */
export class Diary {
  /** The played time at which each feature opened. */
  readonly openings = new Map<Opening, number>();
  /** The days on which something opened, and the most that opened at one time. */
  readonly news = { days: new Set<number>(), most: [] as Opening[] };
  readonly faults = new Set<string>();
  /** The tasks of entrusts at which he was stuck. */
  readonly stuck = new Set<string>();
  private readonly firstSteps = new Map<Opening, number>();
  private readonly setbacks = new Set<string>();
  private readonly doneTasks = new Set<number>();
  private before = 0;
  private satDown?: number;
  private entrusts = 0;
  private step = { name: '', since: 0 };

  constructor(
    private readonly me: Traveller,
    private readonly write: (line: string) => void,
  ) {}

  /** Time of this sitting. */
  get sat(): number {
    return this.satDown === undefined ? 0 : this.me.now - this.satDown;
  }

  /** Time of all sittings. */
  get played(): number {
    return this.before + this.sat;
  }

  get finishedEntrusts(): number {
    return entrustsOf(this.me.player).filter(({ isDone }) => isDone).length;
  }

  /** Tasks of the day and of the week that he has not done a single time. */
  get neverDone(): string[] {
    const renewed: readonly unknown[] = [taskTypeKey.daily, taskTypeKey.week];
    return rowsOf('c_task')
      .filter(({ id, taskType }) => renewed.includes(taskType) && !this.doneTasks.has(id))
      .map(nameOf);
  }

  /** Those of these features in which he could not take a step soon after they had opened. */
  lateStarts(features: readonly Opening[]): string[] {
    return features.flatMap((key) => {
      const waited = (this.firstSteps.get(key) ?? this.played) - (this.openings.get(key) ?? this.played);
      return waited > FIRST_STEP ? [`${key} (${Math.round(waited / MINUTE)} min)`] : [];
    });
  }

  tookStep(key: Opening): void {
    if (!this.firstSteps.has(key)) this.firstSteps.set(key, this.played);
  }

  sitDown(): void {
    this.satDown = this.me.now;
  }

  standUp(): void {
    const { player, combat } = this.me;
    const open = renewedGoals(player).filter(({ isDone }) => !isDone);
    this.note(
      `leaves with combat ${combat}, gold ${player.count(item.gold)}, diamonds ${player.count(item.diamond)}`,
    );
    if (open.length > 0) this.note(`has not done: ${open.map(({ task }) => nameOf(task)).join(', ')}`);
    this.before = this.played;
    this.sitDown();
  }

  look(): void {
    const { me } = this;
    const opened = (Object.keys(id_c_open) as Opening[]).filter(
      (key) => !this.openings.has(key) && isGated(key) && me.may(key),
    );
    for (const key of opened) this.openings.set(key, this.played);
    if (opened.length > this.news.most.length) this.news.most = opened;
    if (opened.length > 0) {
      this.news.days.add(me.player.user[user.loginDays]);
      this.note(`opens: ${opened.join(', ')}`);
    }
    if (this.finishedEntrusts > this.entrusts) this.note(`finishes entrust ${++this.entrusts}`);
    for (const { task, isDone } of renewedGoals(me.player)) if (isDone) this.doneTasks.add(task.id);
    this.lookAtEntrust();
  }

  fault(errand: string, what: string): void {
    if (!this.faults.has(what)) this.note(`FAULT in ${errand}: ${what}`);
    this.faults.add(what);
  }

  /** Told once for each errand. */
  setback(errand: string, what: string): void {
    if (!this.setbacks.has(errand)) this.note(`gives up ${errand}: ${what.replace(/\n/g, '\n    ')}`);
    this.setbacks.add(errand);
  }

  private lookAtEntrust(): void {
    const next = entrustGoals(this.me.player).find(({ isDone }) => !isDone);
    if (!next || GROWTH.includes(next.task.cTaskType)) return;
    const name = nameOf(next.task);
    if (name !== this.step.name) this.step = { name, since: this.played };
    if (this.played - this.step.since < STUCK || this.stuck.has(name)) return;
    this.stuck.add(name);
    this.note(`STUCK at ${name}, with ${next.progress}`);
  }

  note(text: string): void {
    const { player, level } = this.me;
    const minutes = String(Math.round(this.played / MINUTE)).padStart(4);
    const place = `level ${String(level).padStart(3)}, stage ${String(stageOf(player).number).padStart(3)}`;
    this.write(`day ${player.user[user.loginDays]}, ${minutes} min, ${place}  ${text}`);
  }
}
