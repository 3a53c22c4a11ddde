/*
 * Shows one ranking of fish for the kind in dataSource. A new cp_fishRank value redraws the whole
 * page: the player's own line, then a running countdown or a fixed text in the same label, then
 * the list with its note for an empty ranking. dataSource must be set before the value arrives,
 * because the own line needs the kind for the least weight and for writing weights.
 */
import * as Lang from '../../defs/lang';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { getLang } from '../../defs/util/lang';
import { FishWindow, type FishRanking } from '../../model/user/fishing';
import { leastWeight, rankWeightText, weightText } from '../../rules/activity/fish';
import { itemName } from '../../rules/text/cellText';
import { getTimeStr } from '../../rules/time/timeTexts';
import { FishRankUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { fromNow } from '../activity/shared/timeLeft';

declare module '../../ui/Parts' {
  interface Parts {
    FishRank: FishRank;
  }
}

/** The heaviest fish of one kind, and the player's own. */
export class FishRank extends FishRankUI {
  /** The kind of fish. */
  declare dataSource: number;
  /** Given by the screen around it. */
  goFishing = (): void => {};

  override onAwake(): void {
    this.m_list_Rank.array = [];
    this.m_btn_GoFishing.label = getLang(Lang.goFishing);
    this.watch('userEntity', prop_UserEntity);
  }

  set cp_fishRank(ranking: FishRanking) {
    const { m_txt_EndTime: time } = this;
    this.m_txt_SelfResult.text = getLang(Lang.fishingMine, this.ownLine(ranking));
    // A countdown from an earlier ranking would otherwise go on writing over the fixed text of a
    // window that is not open.
    stopCountDown(time);
    if (ranking.type === FishWindow.open) {
      countDown(time, fromNow(ranking.leftsecond), (ms) => getLang(Lang.fishingEndsIn, getTimeStr(ms)));
    } else
      time.text = getLang(ranking.type === FishWindow.before ? Lang.fishingNotYet : Lang.fishingOverToday);
    this.m_list_Rank.array = ranking.ranklist;
    noteWhenEmpty(this.m_list_Rank, ranking.ranklist.length === 0);
  }

  private ownLine({ myFishCfg, myFishWeight, myRank, c_game }: FishRanking): string {
    if (!myFishCfg || !myFishWeight) return getLang(Lang.nothingCaught);
    const { dataSource: kind } = this;
    const least = leastWeight(c_game, kind);
    // A catch below the least weight names that weight and no place: with a least of 500, a fish
    // of 300 gets the note with 500, while one of exactly 500 shows myRank.
    const note =
      myFishWeight < least
        ? getLang(Lang.fishingLeast, weightText(kind, least))
        : getLang(Lang.fishingPlace, myRank);
    return `${itemName(myFishCfg.t_item)}${rankWeightText(kind, myFishWeight)}(${note})`;
  }

  onClickGoFishing(): void {
    this.goFishing();
  }
}
