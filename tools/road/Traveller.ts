import { isOpen } from '../../server/players/openings';
import type { Player } from '../../server/players/Player';
import type { AskedKey } from '../../src/core/model/dots';
import type { OneArg, ParamsOf } from '../../src/core/model/inferred';
import type { Command } from '../../src/defs/models/tables';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { id_c_open } from '../../src/defs/tables/rowIds';
import type { Target } from '../tour/Target';
import type { Visit } from '../tour/Visit';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;

export type Opening = keyof typeof id_c_open;

/** It shows only while the heroes are in the field. */
const FIELD = ['FightBottomMenu', 'm_grp_Other'];
const RESULT = /Win|Fail|(?<!Explore)Result|Revive/;
const LONGEST_FIGHT = 3 * MINUTE;
const MOST_REPEATS = 60;

/**
 * The hands of the scripted player. He reads his save as a person reads the screen, and changes it only through the
 * client.
 */
export class Traveller {
  constructor(readonly visit: Visit) {}

  get player(): Player {
    return this.visit.player;
  }

  get now(): number {
    return this.visit.world.now;
  }

  get level(): number {
    return this.player.user[dsConsts.UserEntity.lvl];
  }

  get combat(): number {
    return this.player.user[dsConsts.UserEntity.combat];
  }

  may(opening: Opening): boolean {
    return isOpen(this.player, opening);
  }

  has(item: number, count = 1): boolean {
    return this.player.count(item) >= count;
  }

  sees(target: Target): Promise<boolean> {
    return this.visit.ask('shows', target);
  }

  seesDot(key: AskedKey, about: unknown = {}): Promise<boolean> {
    return this.visit.ask('isLit', key, about);
  }

  wait(ms: number): Promise<void> {
    return this.visit.ask('linger', ms);
  }

  async tap(...targets: Target[]): Promise<void> {
    for (const target of targets) await this.visit.ask('tap', target);
  }

  /** Follows a link, as the button of a task does. */
  async go(...link: number[]): Promise<void> {
    await this.returns();
    await this.visit.ask('link', link);
  }

  /** Gives the command of a button, and tells whether the services have granted it. */
  async tries<C extends Command>(id: C, ...[params]: OneArg<ParamsOf<C>>): Promise<boolean> {
    const { granted } = this.visit;
    const before = granted.get(id);
    await this.visit.ask('order', id, params);
    return granted.get(id) !== before;
  }

  /** Gives a command until it is no longer granted, and tells whether it was at all. */
  async repeats<C extends Command>(id: C, ...params: OneArg<ParamsOf<C>>): Promise<boolean> {
    let times = 0;
    while (times < MOST_REPEATS && (await this.tries(id, ...params))) times++;
    return times > 0;
  }

  /** Follows a link, taps his way into a fight, and stays until it is over. */
  async fights(link: number[], ...taps: Target[]): Promise<true> {
    await this.go(...link);
    await this.visit.ask('tapIfOpen', ['GetRewardsInfo', 'sure']);
    await this.tap(...taps);
    await this.wait(2 * SECOND);
    await this.returns();
    return true;
  }

  /** Waits for the end of a fight, and closes what lies over the field. He leaves a fight that drags on. */
  async returns(): Promise<void> {
    const end = this.now + LONGEST_FIGHT;
    for (;;) {
      // Results lead on by their own countdown.
      const isResult = (await this.visit.ask('screens')).some((name) => RESULT.test(name));
      const isFighting = await this.sees('BtnQuit');
      if (!isResult && !isFighting) {
        await this.visit.ask('closeAll');
        // Whoever lets the guide finish is not led away.
        if ((await this.sees(FIELD)) && !(await this.sees('__guide_mask'))) return;
      } else if (!isResult && this.now > end) {
        await this.visit.ask('closeAll');
        await this.tap('BtnQuit', '确定');
      }
      await this.visit.ask('tapIfOpen', 'TapHint');
      if (this.now > end + LONGEST_FIGHT) throw new Error('there is no way back to the field');
      await this.wait(SECOND);
    }
  }
}
