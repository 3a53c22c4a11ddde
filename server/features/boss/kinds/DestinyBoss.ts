import { rowOf } from '../../../../content/data';
import { range } from '../../../../content/tables/table';
import { BossBattleType } from '../../../../src/defs/enums/battle';
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import { isOpen } from '../../../players/openings';
import type { Player } from '../../../players/Player';
import { refuse } from '../../../services/refuse';
import { hasDestinyFund } from '../../activity/destinyFund';
import { bossDeeds } from '../bossDeeds';
import { checkUnlocked } from '../entries';
import { daily } from '../lives';
import { OwnedBoss } from '../OwnedBoss';

const user = dsConsts.UserEntity;

const HOURS = 2;
const LIVES = daily(
  range(0, 24 / HOURS - 1).map((n) => [n * HOURS, 0]),
  HOURS * 3600,
);

/** For buyers of the destiny fund. All of them are born anew every two hours. */
export class DestinyBoss extends OwnedBoss {
  protected readonly lives = LIVES;
  protected readonly copyType = copyTypeKey.tianMing;
  protected override readonly teams = 2;

  protected charge(player: Player): void {
    checkUnlocked(player, this.row);
    if (!hasDestinyFund(player)) refuse('tmFundCant');
    if (this.lair.type === BossBattleType.csTianMingBoss && !isOpen(player, 'csTianMing')) refuse('notOpen');
    const { magicLvl = 0 } = rowOf('t_monster', this.row.id)!;
    if (magicLvl < 0 && -magicLvl <= player.user[user.magicLvl]) refuse('bossNegative');
    this.countFight(player, bossDeeds.destinyFights);
  }

  /** The screen of the fight shows the whole list, and draws its countdowns only when one arrives. */
  protected override beat(): void {
    super.beat();
    this.tellList(this.members.keys());
  }
}
