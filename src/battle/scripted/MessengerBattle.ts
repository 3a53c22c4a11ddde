/*
 * Stages the fight against robot team 2 with a companion at the leader's side. Both scenes come
 * from FakeBattle, quarrel for the opening and farewell for the end; this class supplies their
 * lines.
 */
import type { Entity } from '../../core/ecs/Entity';
import { Sound } from '../../defs/consts/sounds';
import { FakeBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import type { Script } from '../Battle';
import { FakeBattle } from './FakeBattle';

/** Robbers are after the messenger of the goddess. They give up when the first of them falls. */
export class MessengerBattle extends FakeBattle {
  protected readonly robotId = 2;
  protected override readonly pet = 1000;
  /**
   * A line takes 300 + 700 + 1400 + 300 = 2700 ms here, 200 less than by default.
   */
  protected override readonly speech = { delayTime: 300, labelShowTime: 700, cbDelayTime: 300 };

  constructor() {
    super(FakeBattleType.godness);
  }

  protected opening(): Script {
    return this.quarrel(Lang.moonBegins, Sound.sound_24, [Lang.moonHandItOver, Lang.moonNotForSale]);
  }

  protected onRivalFalls(rival: Entity): void {
    // Disarming first keeps him on the map for his last words.
    this.disarm(rival);
    this.close(
      this.farewell(rival, {
        talk: Lang.moonEnds,
        lines: [Lang.moonOneSpoon, Lang.moonJustLookUp, Lang.moonRoundTonight],
        flight: [-1000, -200],
      }),
    );
  }
}
