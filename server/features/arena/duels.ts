import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { shownHeroes } from '../../players/shownHeroes';
import { type Call, keepsake } from '../Feature';
import { cardOf, inFields } from '../rank/cards';

const record = dsConsts.ArenaRecordEntity;
const show = dsConsts.ShowHeroData;
const { nickName, combat, iconId } = dsConsts.UserEntity;
const KEPT = 20;

/** The heroes of an opponent, under the fields of the answer that begins the fight. */
export function rivalsOf(
  opponent: Player,
  fields: { heroList: number; otherDataList: number; fightData: number },
): ById<unknown> {
  const shown = shownHeroes(opponent) as ById<unknown>;
  return {
    [fields.heroList]: shown[show.heroList],
    [fields.otherDataList]: shown[show.otherDataList],
    [fields.fightData]: shown[show.fightData],
  };
}

/** Somebody in the result of a fight: his name, combat power and head. */
export const sideOf = ({ user }: Player): unknown[] => [user[nickName], user[combat], user[iconId]];

/** Whether a neighbour beats a player. Clients fight the fights of players; this one has nobody to watch it. */
export function beats({ random }: Call, neighbour: Player, player: Player): boolean {
  const strength = (neighbour.user[combat] / player.user[combat]) ** 6;
  return random.next() < strength / (1 + strength);
}

const logsOf = keepsake<ById<object[]>>('fightLogs', () => ({}));

/** A player's past fights of a kind, the newest first. */
export const fightLog = (player: Player, fightType: number): object[] => logsOf(player)[fightType] ?? [];

interface Duel {
  fightType: number;
  /** When it took place, if not now. */
  at?: number;
  /** For the attacker. */
  isWin: boolean;
  /** What it has brought to each of them. */
  attack: object;
  defence: object;
}

/** Notes a fight on both sides. A defence has the defender's own id in place of the enemy's. */
export function logDuel(
  call: Call,
  defender: Player,
  { fightType, at = call.now, isWin, attack, defence }: Duel,
): void {
  const note = (owner: Player, other: Player, enemyId: number, hasWon: boolean, fightData: object): void => {
    const { name, lvl, iconId: enemyIconId } = cardOf(call, other);
    const entry = inFields(record, {
      userId: owner.id,
      enemyId,
      enemyName: name,
      enemyLvl: lvl,
      enemyIconId,
      isWin: Number(hasWon),
      fightTime: at,
      fightType,
      fightData,
    });
    logsOf(owner)[fightType] = [entry, ...fightLog(owner, fightType)].slice(0, KEPT);
  };
  note(call.player, defender, defender.id, isWin, attack);
  if (!isNeighbour(defender)) note(call.callOf(defender).player, call.player, defender.id, !isWin, defence);
}
