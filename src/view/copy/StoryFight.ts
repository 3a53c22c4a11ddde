/*
 * Shows the banner and title of one story chapter and starts its battle on a tap. onOpened picks
 * the chapter from typeMap by the link's sub id, and onClickGo uses that choice.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { ResType } from '../../defs/consts/resources';
import { screens } from '../../defs/screens/screens';
import { StoryFight as story } from '../../defs/screens/statics';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { StoryFightUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';

/** The poster of a chapter of the story. */
export class StoryFight extends StoryFightUI {
  static url = screens.StoryFight.url;
  /** By the sub id of the link. */
  static typeMap = story.typeMap;

  private chapter = StoryFight.typeMap[0];

  override onOpened(params?: { subId?: number }): void {
    // Without a sub id the entry 0 is taken, the same one the field starts with. The sub id must
    // be a key of typeMap, since the next lines read the chapter unchecked.
    this.chapter = StoryFight.typeMap[params?.subId ?? 0];
    this.m_img_Banner.skin = getResPath(ResType.rt_sfBanner, this.chapter.banner);
    this.m_txt_Title.text = getLang(this.chapter.title);
    tellReady(this);
  }

  onClickGo(): void {
    const { type, subType, params } = this.chapter;
    this.close();
    BattleMgr.startBattle(type, subType, params);
  }
}
