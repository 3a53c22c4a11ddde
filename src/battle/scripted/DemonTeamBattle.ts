import type { Entity } from '../../core/ecs/Entity';
import { FakeBattleType } from '../../defs/enums/battle';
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
    addNpcTalk(1243, Side.left);
    yield this.say(1234, leader);
    this.lookAt(demon);
    yield this.say(1235, demon);
    this.lookAt(leader);
    yield this.say(1236, leader);
  }

  protected onRivalFalls(demon: Entity): void {
    if (this.standing.some((other) => other !== demon)) return;
    this.disarm(demon);
    this.close(this.surrender(demon));
  }

  private *surrender(demon: Entity): Script {
    this.lookAt(demon);
    addNpcTalk(1244, Side.right);
    yield this.say(1237, demon);
    this.lookAt(this.leader);
    yield this.say(1238, this.leader);
    this.remove(demon);
  }
}
