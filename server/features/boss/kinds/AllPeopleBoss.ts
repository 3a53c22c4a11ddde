/*
 * Runs the room of a boss whom a crowd fights together, from the ticket at the door to the shared
 * reward. Entering charges a number of fights, and that number later multiplies what a player
 * receives. During the fight each beat sends out the ranking, filled up with neighbours while it
 * is short. At the end reward goes through those who have paid, changes their saves through the
 * action, and returns a function that tells the room afterwards.
 */
import { rowOf } from '../../../../content/data';
import { BossBattleType } from '../../../../src/defs/enums/battle';
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../../src/defs/enums/items';
import type { RankRow, ResultRecord } from '../../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import { REVIVE_WAIT } from '../../../../src/rules/revival';
import type { Player } from '../../../players/Player';
import { neighboursNear } from '../../../rooms/Company';
import type { Member } from '../../../rooms/Member';
import type { Sent } from '../../../rooms/Room';
import type { Action } from '../../../services/Action';
import { guildOf } from '../../guild/guilds';
import { bossDeeds } from '../bossDeeds';
import { BossRoom } from '../BossRoom';
import { checkUnlocked } from '../entries';
import { inspire } from '../inspiring';
import { returning } from '../lives';
import { drop, mailSpoils } from '../spoils';

/** Of all items but the first. He who has done the most damage has twice this chance, and twice the counts. */
const CHANCE = 0.5;
/** In the ranking that the fight shows. */
const PLACES = 3;

/** Everybody fights him side by side, and everybody who has paid is rewarded. */
export class AllPeopleBoss extends BossRoom {
  /**
   * Must stay above mapId and lives, which are initialised from it in the order of declaration.
   * The lair it reads has to be set by the base constructor, which in turn can't see these fields
   * yet.
   */
  private readonly row = rowOf('c_bossOther', this.lair.bossId)!;
  readonly mapId = this.row.mapId!;
  override readonly reviveWait = REVIVE_WAIT.crowd;
  protected readonly lives = returning(this.row.refreshInterval!);
  protected override readonly teams = 4;

  override mayAttack(): boolean {
    return false;
  }

  protected charge(player: Player, enter: Sent): void {
    // Comes before the tickets are taken, so a player who hasn't unlocked the boss is refused
    // without paying.
    checkUnlocked(player, this.row);
    this.takeTickets(player, enter, BossBattleType.quanMing, bossDeeds.allPeopleFights);
  }

  /** His wounds stay for whoever comes next. */
  protected override sleep(): void {}

  protected override welcome(member: Member): void {
    super.welcome(member);
    this.tellSelf(member);
  }

  protected override beat(): void {
    super.beat();
    if (this.boss) this.tellAll('syncRanks', this.rows);
  }

  /** The ranking has three places from the first blow. Until others have struck, those who come next hold them. */
  private get rows(): RankRow[] {
    // A copy, so the neighbours added below never enter the real ranks, from which reward takes
    // the winner.
    const rows: RankRow[] = [...this.ranks.players];
    const [first] = this.players;
    // Before the first blow the empty list goes out as it is. A list of three or more is not cut
    // either.
    if (rows.length === 0 || rows.length >= PLACES || !first) return rows;
    for (const next of neighboursNear(
      this.game,
      first.player,
      rowOf('t_monster', this.lair.bossId)!.level!,
    )) {
      // With one real row, at most two neighbours are added, each with a score and hurt of 0.
      if (rows.length >= PLACES) break;
      // A neighbour who has really struck already has his own row and must not appear twice.
      if (rows.some(({ userId }) => userId === next.id)) continue;
      const { name: guildName } = guildOf(this.game, next.id);
      rows.push({
        userId: next.id,
        nickName: next.user[dsConsts.UserEntity.nickName],
        guildName,
        score: 0,
        hurt: 0,
      });
    }
    return rows;
  }

  on_inspire(member: Member): void {
    inspire(this, member);
    // Reached only if the purchase wasn't refused, so the client sees the new count.
    this.tellSelf(member);
  }

  private tellSelf(member: Member): void {
    const { inspire: bought, hurt } = this.ranks.of(member);
    this.tell(member, 'syncSelf', { inspire: bought, hurt });
  }

  protected reward(action: Action): () => void {
    const { row, random } = this;
    // Relies on the ranks listing the greatest damage first and on at least one player being
    // ranked.
    const [best] = this.ranks.players;
    const results = new Map<number, ResultRecord>();
    // Goes by payment, not presence, so someone who has left the room is still rewarded. Object
    // keys are strings, hence the conversion back to a number.
    for (const [id, fights] of Object.entries(this.paidFights)) {
      const player = action.players.get(Number(id));
      // His save may be lost since he has paid.
      if (!player) continue;
      const call = action.callOf(player);
      const isBest = call.player.id === best.userId;
      // For the best, 2 * 0.5 makes the chance 1, so he is sure of what others get half the time.
      // He also draws from a different reward column.
      const items = isBest
        ? drop(row.RewardOwner, 2 * CHANCE, fights, random)
        : drop(row.RewardPartake, CHANCE, fights, random);
      // Grows with the fights paid for but not with rank: 3 fights at 1000 each give 3000, to the
      // best as to anyone else.
      const exp = row.expAward! * fights;
      call.player.give([[item.exp, exp]]);
      if (isBest) call.player.did(bossDeeds.allPeopleWins);
      mailSpoils(call, {
        bossId: row.id,
        copyType: copyTypeKey.teamBoss,
        title: isBest ? '头名奖励' : '参与奖励',
        spoils: items,
      });
      results.set(call.player.id, { owner: best.userId, bossNpcId: row.id, items, exp });
    }
    this.noteOwner(action, best.userId, best.nickName, best.guildName);
    return () => {
      // Sends the true ranks, without the neighbours that filled up the list during the fight.
      this.tellAll('syncRanks', this.ranks.players);
      for (const member of this.players) {
        // Someone present without an entry in results still learns who won, with an empty list of
        // items.
        this.tell(member, 'syncResult', results.get(member.id) ?? { owner: best.userId, items: [] });
      }
      this.tellAll('syncOver', { ret: 0 });
    };
  }
}
