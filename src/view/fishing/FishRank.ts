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

const LANG = {
  mine: 3178,
  rank: 3181,
  before: 3183,
  after: 3184,
  timeLeft: 3185,
  least: 3186,
  none: 3188,
  go: 3189,
};

/** The heaviest fish of one kind, and the player's own. */
export class FishRank extends FishRankUI {
  /** The kind of fish. */
  declare dataSource: number;
  /** Given by the screen around it. */
  goFishing = (): void => {};

  override onAwake(): void {
    this.m_list_Rank.array = [];
    this.m_btn_GoFishing.label = getLang(LANG.go);
    this.watch('userEntity', prop_UserEntity);
  }

  set cp_fishRank(ranking: FishRanking) {
    const { m_txt_EndTime: time } = this;
    this.m_txt_SelfResult.text = getLang(LANG.mine, this.ownLine(ranking));
    stopCountDown(time);
    if (ranking.type === FishWindow.open) {
      countDown(time, fromNow(ranking.leftsecond), (ms) => getLang(LANG.timeLeft, getTimeStr(ms)));
    } else time.text = getLang(ranking.type === FishWindow.before ? LANG.before : LANG.after);
    this.m_list_Rank.array = ranking.ranklist;
    noteWhenEmpty(this.m_list_Rank, ranking.ranklist.length === 0);
  }

  private ownLine({ myFishCfg, myFishWeight, myRank, c_game }: FishRanking): string {
    if (!myFishCfg || !myFishWeight) return getLang(LANG.none);
    const { dataSource: kind } = this;
    const least = leastWeight(c_game, kind);
    const note =
      myFishWeight < least ? getLang(LANG.least, weightText(kind, least)) : getLang(LANG.rank, myRank);
    return `${itemName(myFishCfg.t_item)}${rankWeightText(kind, myFishWeight)}(${note})`;
  }

  onClickGoFishing(): void {
    this.goFishing();
  }
}
