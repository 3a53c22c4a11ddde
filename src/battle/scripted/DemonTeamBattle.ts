/*
 * Stages the fight against robot team 3 on the frame of FakeBattle. The opening plays while
 * everybody is paused, then each defeat goes through onRivalFalls, and the last one leads to the
 * closing scene.
 */
import type { Entity } from '../../core/ecs/Entity';
import { FakeBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import type { Script } from '../Battle';
import { addNpcTalk } from '../screens/NpcTalk';
import { FakeBattle, Side } from './FakeBattle';

/** Four demons take a toll at the crossroads. The last of them has something to say. */
export class DemonTeamBattle extends FakeBattle {
  protected readonly robotId = 3;

  constructor() {
    super(FakeBattleType.demonTeam);
  }

  protected *opening(): Script {
    const {
      leader,
      standing: [demon],
    } = this;
    addNpcTalk(Lang.demonsBegin, Side.left);
    // say returns the time its line takes, here 400 + 800 + 1400 + 300 = 2900 ms, and the script
    // waits that long.
    yield this.say(Lang.demonsMakeWay, leader);
    this.lookAt(demon);
    yield this.say(Lang.demonsPayToll, demon);
    this.lookAt(leader);
    yield this.say(Lang.demonsOnlyFists, leader);
  }

  protected onRivalFalls(demon: Entity): void {
    // The fallen one may still count as standing here, so he is left out of the search.
    if (this.standing.some((other) => other !== demon)) return;
    // As a ghost he isn't left to die, so he can still speak in the scene.
    this.disarm(demon);
    this.close(this.surrender(demon));
  }

  private *surrender(demon: Entity): Script {
    this.lookAt(demon);
    addNpcTalk(Lang.demonsEnd, Side.right);
    yield this.say(Lang.demonsNoMoreToll, demon);
    this.lookAt(this.leader);
    yield this.say(Lang.demonsLesson, this.leader);
    this.remove(demon);
  }
}
