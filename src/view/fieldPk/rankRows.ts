import { BattleMgr } from '../../battle/BattleMgr';
import { CHAMPION_TITLE, DUEL_PLACES } from '../../defs/consts/fieldPk';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { PkRankRow } from '../../model/fieldPk/ranking';
import type { RankedPlayer } from '../../model/rank/rankRows';
import { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { formatByWan } from '../../rules/text/numbers';
import { resetImgScale } from '../../widgets/text/pictures';

const row = dsConsts.Rank;
const NO_GUILD = 1151;

export const guildOf = ({ [row.guildName]: name }: RankedPlayer): string =>
  name ? `【${name}】` : getLang(NO_GUILD);

/** Star stones, gold and the champion's title, as far as there are places for them. */
export function showPrizes(
  [stones, gold]: PkRankRow['reward'],
  ...places: (readonly [Picture, Label])[]
): void {
  const prizes = [
    [getResPath(ResType.rt_itemIcon, 13), stones],
    [getResPath(ResType.rt_commRes, 'ico_gold', ResFolder.comm1), gold],
    [getResPath(ResType.rt_itemIcon, CHAMPION_TITLE), 1],
  ] as const;
  for (const [place, [picture, label]] of places.entries()) {
    resetImgScale(picture, prizes[place][0]);
    label.text = formatByWan(prizes[place][1], 0);
  }
}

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
