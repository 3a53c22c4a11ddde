/*
 * Stages the fight against robot team 1 with a companion at the leader's side. Beaten rivals walk
 * off one by one while the fight goes on, and the last of them gets the farewell scene that ends
 * it.
 */
import type { Entity } from '../../core/ecs/Entity';
import { Sound } from '../../defs/consts/sounds';
import { FakeBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { Script } from '../Battle';
import { addWordAnime } from '../field/speech';
import { SAnimRender } from '../world/render/SAnimRender';
import { FakeBattle } from './FakeBattle';

const FLIGHT = [-1000, -100] as const;
/** Until the words of one who gives up have faded. */
const LEAVING = 1900;

/** A pet has run away from its owner, who comes after it with his friends. */
export class RunawayBattle extends FakeBattle {
  protected readonly robotId = 1;
  protected override readonly pet = 554;

  constructor() {
    super(FakeBattleType.monster);
  }

  protected override createFollowPet(): void {
    // This must come first, as it sets the companion; onMapLoaded has already made sure of a
    // leader.
    super.createFollowPet();
    SAnimRender.aspectToEntity(this.companion!, this.leader!);
  }

  protected opening(): Script {
    return this.quarrel(Lang.runawayBegins, Sound.sound_27, [Lang.runawayGiveItBack, Lang.runawayNoFood]);
  }

  protected onRivalFalls(rival: Entity): void {
    this.disarm(rival);
    // disarm has made him a ghost, so he no longer counts as standing. Of four rivals, three take
    // the way below and the fourth gets the farewell.
    if (this.standing.length === 0) {
      this.close(
        this.farewell(rival, {
          talk: Lang.runawayEnds,
          lines: [Lang.runawayAteThree, Lang.runawayThanks, Lang.runawayComeBack],
          flight: FLIGHT,
          sound: Sound.sound_34,
        }),
      );
      return;
    }
    // No script waits for this line, so it is shown directly and not through say.
    addWordAnime(getLang(Lang.runawayBystander), rival);
    this.walk(rival, ...FLIGHT);
    this.after(LEAVING, () => this.remove(rival));
  }
}
