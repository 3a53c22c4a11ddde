import { daysLater, startOfDay } from '../../server/services/serverDay';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import type { Venue } from '../tour/Client';
import { newcomer } from '../tour/Stop';
import { Visit } from '../tour/Visit';
import { collecting } from './collecting';
import { Diary } from './Diary';
import type { Errand, Errands } from './Errand';
import { events } from './events';
import { fighting } from './fighting';
import { Fights } from './Fights';
import { entrustsOf, nextTask, renewedGoals } from './goals';
import { growing } from './growing';
import { Ledger } from './Ledger';
import { MINUTE, SECOND, Traveller } from './Traveller';

const WAYS_TO_GROW = Object.values(growing).flatMap(({ opening, every }) =>
  opening && every ? [opening] : [],
);
const LONGEST_TUTORIAL = 10 * MINUTE;
/** Between two looks at what there is to do. */
const PAUSE = 10 * SECOND;
/** Minutes before he tries again for an entrust, and for a task of the day. */
const RETRY = { entrust: 0.5, task: 3 };
const MOST_EMPTY_LOOKS = 18;
/** A boss who has won is challenged again by whoever has grown by this share, or has waited so long. */
const REVENGE = { growth: 0.02, wait: 10 * MINUTE };
/** From this level on steps are dear, and he looks after his heroes so many times less often. */
const VETERAN = { level: 60, patience: 3 };
/** Refusals that say more than "not yet". */
const NONSENSE = /paramsError|systemError/;
const HOUR = 60 * MINUTE;

/** A new player on a new server, who follows entrusts, tasks and red dots, and never pays. */
export class Journey {
  readonly diary: Diary;
  readonly fights: Fights;
  private readonly ledger: Ledger;
  private readonly visit: Visit;
  private readonly me: Traveller;
  private readonly errands: readonly [name: string, errand: Errand][];
  private readonly lastRuns = new Map<Errand, number>();
  private emptyLooks = 0;
  /** The last defeat by the boss of a stage: which it was, when, and how strong he was then. */
  private defeat = { number: 0, at: 0, combat: 0 };

  constructor(venue: Venue, write: (line: string) => void, more: Errands = {}) {
    this.errands = Object.entries({ ...more, ...events, ...collecting, ...growing, ...fighting });
    this.visit = new Visit(venue, { ...newcomer.setting, serverDay: 1 });
    this.me = new Traveller(this.visit);
    this.diary = new Diary(this.me, write);
    this.ledger = new Ledger(this.me);
    this.fights = new Fights((what) => this.diary.note(what));
    this.visit.listener = (now, sent) => this.fights.hear(now, sent);
  }

  get lateStarts(): string[] {
    return this.diary.lateStarts(WAYS_TO_GROW);
  }

  /** What each way to grow has cost and given. */
  get growth(): string[] {
    return this.ledger.report(Object.keys(growing), this.diary.played);
  }

  /** Registers, and does what the tutorial says until it hands over the first entrust. */
  async begin(): Promise<void> {
    const { visit, me, diary } = this;
    await visit.begin();
    for (const step of newcomer.steps) await step.run(visit);
    diary.sitDown();
    while (entrustsOf(me.player).length === 0) {
      if (diary.played > LONGEST_TUTORIAL)
        throw new Error(`the tutorial stands still\n${await visit.ask('describe')}`);
      await me.wait(SECOND);
      await visit.ask('followGuide');
      diary.look();
    }
  }

  /** Plays until the sitting has lasted so many minutes. */
  async play(minutes: number): Promise<void> {
    const { me, diary } = this;
    while (diary.sat < minutes * MINUTE) {
      for (const [name, errand] of this.errands) {
        if (!this.isDue(errand)) continue;
        this.lastRuns.set(errand, me.now);
        await this.attempt(name, () => this.run(name, errand));
      }
      await this.attempt('field', () => this.pressOn());
    }
    diary.standUp();
  }

  /** Closes the game, and logs in again at an hour of a day; the first is day 1. */
  async comeBack(day: number, hour: number): Promise<void> {
    const { visit, me, diary } = this;
    for (const fault of await visit.leave()) diary.fault('leaving', fault);
    visit.world.passTo(daysLater(startOfDay(newcomer.setting.time), day - 1) + hour * HOUR);
    diary.sitDown();
    await me.wait(3 * SECOND);
    await this.attempt('coming back', async () => {
      if (await me.sees('OfflineGain')) await me.tap(['OfflineGain', 'sure']);
    });
  }

  close(): Promise<void> {
    return this.visit.close();
  }

  private async run(name: string, errand: Errand): Promise<void> {
    const { me, diary, ledger } = this;
    let isTaken = false;
    const hasGrown = await ledger.book(name, async () => {
      isTaken = (await errand.run(me)) === true;
    });
    if ((isTaken || hasGrown) && errand.opening) diary.tookStep(errand.opening);
  }

  private isDue(errand: Errand): boolean {
    const { me } = this;
    const { opening, every = Infinity, tasks = [], entrusts = [] } = errand;
    if (opening && !me.may(opening)) return false;
    if (errand.isOn?.(me) === false) return false;
    const last = this.lastRuns.get(errand);
    const minutes = last === undefined ? Number.MAX_VALUE : (me.now - last) / MINUTE;
    const next = nextTask(me.player);
    return (
      minutes >= every * (me.level < VETERAN.level || every >= 60 ? 1 : VETERAN.patience) ||
      (minutes >= RETRY.entrust && entrusts.some((kind) => kind === next?.cTaskType)) ||
      (minutes >= RETRY.task &&
        renewedGoals(me.player).some(
          ({ task, isDone }) => !isDone && tasks.some((kind) => kind === task.cTaskType),
        ))
    );
  }

  /** Fights in the field, and challenges the boss when he shows himself. */
  private async pressOn(): Promise<void> {
    const { me } = this;
    await me.returns();
    if (this.dares()) await me.visit.ask('tapIfOpen', 'TouchBoss');
    const gold = me.player.count(item.gold);
    await me.wait(PAUSE);
    this.emptyLooks = me.player.count(item.gold) > gold ? 0 : this.emptyLooks + 1;
    if (this.emptyLooks > MOST_EMPTY_LOOKS) throw new Error('the field brings nothing');
  }

  private dares(): boolean {
    const { me, fights } = this;
    if (fights.defeats > this.defeat.number)
      this.defeat = { number: fights.defeats, at: me.now, combat: me.combat };
    const { at, combat } = this.defeat;
    return !fights.isHeldUp || me.combat > combat * (1 + REVENGE.growth) || me.now > at + REVENGE.wait;
  }

  /** What the game does not let him do is a setback; what its consoles complain of is a fault. */
  private async attempt(name: string, work: () => Promise<unknown>): Promise<void> {
    const { visit, diary } = this;
    try {
      await work();
      await this.me.returns();
    } catch (error) {
      diary.setback(name, `${String(error)}\n${await visit.ask('describe')}`);
    }
    for (const fault of await visit.ask('takeFaults')) diary.fault(name, fault);
    // Trying a button is how he finds out that he cannot afford it.
    for (const refusal of visit.takeRefusals()) if (NONSENSE.test(refusal)) diary.setback(name, refusal);
    diary.look();
  }
}
