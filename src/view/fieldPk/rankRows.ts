/*
 * Helpers for the ranking page and its rows: the guild's name, the prizes, and whether and how a
 * player is challenged. Page and rows use the same functions, so a change here reaches both.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { CHAMPION_TITLE, DUEL_PLACES } from '../../defs/consts/fieldPk';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { spItemIdKey as item } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import type { PkRankRow } from '../../model/fieldPk/ranking';
import type { RankedPlayer } from '../../model/rank/rankRows';
import { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { createRewardItems } from '../../rules/item/rewards';
import { formatByWan } from '../../rules/text/numbers';
import { costPicture } from '../../widgets/controls/costLine';
import { resetImgScale } from '../../widgets/text/pictures';

const row = dsConsts.Rank;

/**
 * A player without a guild gets the text for none instead of empty brackets.
 */
export const guildOf = ({ [row.guildName]: name }: RankedPlayer): string =>
  name ? `【${name}】` : getLang(Lang.none);

/** Star stones, gold and the champion's title, as far as there are places for them. */
export function showPrizes(
  [stones, gold]: PkRankRow['reward'],
  ...places: (readonly [Picture, Label])[]
): void {
  // The order decides what is dropped when places are few, so the title stands last.
  const prizes = createRewardItems([
    [item.starStone, stones],
    [item.gold, gold],
    [CHAMPION_TITLE, 1],
  ]);
  // With two places only the first two prizes are drawn; with fewer prizes than places, the
  // remaining places are left untouched.
  for (const [place, prize] of prizes.slice(0, places.length).entries()) {
    const [picture, label] = places[place];
    resetImgScale(picture, costPicture(prize));
    label.text = formatByWan(prize.num, 0);
  }
}

/**
 * All three must hold; a rank equal to DUEL_PLACES still counts.
 */
export const mayChallenge = ({ rankData, isSelf, canFight }: PkRankRow): boolean =>
  rankData[row.rank] <= DUEL_PLACES && !isSelf && canFight;

export function challenge({ rankData }: PkRankRow): void {
  const { rank } = PvpBattleType;
  BattleMgr.startBattle(BattleType.pvp, rank, {
    enemyId: rankData[row.userId],
    fightType: rank,
    isRevenge: 0,
  });
}
