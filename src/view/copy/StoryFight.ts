import { BattleMgr } from '../../battle/BattleMgr';
import { ResType } from '../../defs/consts/resources';
import { BattleType, FakeBattleType, PveBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { STORY_COPIES } from '../../rules/copies';
import { StoryFightUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';

const { fake, pve } = BattleType;

/** By the sub id of the link, which is also the number of the banner. */
const STORIES: readonly (readonly [title: number, type: BattleType, subType: number, copyId?: number])[] = [
  [Lang.storyRunaway, fake, FakeBattleType.monster],
  [Lang.storySlimes, pve, PveBattleType.state, STORY_COPIES.exp],
  [Lang.storyMoon, fake, FakeBattleType.godness],
  [Lang.storyGoddess, pve, PveBattleType.hell, STORY_COPIES.gold],
  [Lang.storyDemons, fake, FakeBattleType.demonTeam],
];

/** The poster of a chapter of the story. */
export class StoryFight extends StoryFightUI {
  static url = screens.StoryFight.url;

  private chapter = 0;

  override onOpened(params?: { subId?: number }): void {
    this.chapter = params?.subId ?? 0;
    this.m_img_Banner.skin = getResPath(ResType.rt_sfBanner, this.chapter);
    this.m_txt_Title.text = getLang(STORIES[this.chapter][0]);
    tellReady(this);
  }

  onClickGo(): void {
    const [, type, subType, copyId] = STORIES[this.chapter];
    this.close();
    BattleMgr.startBattle(type, subType, { copyId });
  }
}
