/*
 * Shows one kind of challenge as a card and opens the screen of that kind on a click. An open card
 * shows its loot, a closed one the condition for opening it.
 */
import { Scene } from '../../core/screen/Scene';
import { copyTypeKey } from '../../defs/enums/fights';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { ChallengeRow } from '../../model/copy/challenges';
import { CopyChallengeItemUI } from '../../ui/zel';
import { CARD_DOT, cardOf, type RowMarks, showRate } from './rowMarks';

/** Each kind has a screen of its own. */
const SCREENS = {
  [copyTypeKey.paTa]: screens.TowerMain,
  [copyTypeKey.abyss]: screens.CopyAbyss,
  [copyTypeKey.state]: screens.CopyExp,
  [copyTypeKey.hell]: screens.CopyGold,
} as const;

export class CopyChallengeItem extends CopyChallengeItemUI {
  declare dataSource: ChallengeRow & RowMarks;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: CARD_DOT }]);
  }

  dataChanged(): void {
    const { type, open, name, des, cond, red } = this.dataSource;
    this.m_img_Bg.skin = cardOf(type);
    // A closed card takes no clicks on its picture.
    this.m_img_Bg.mouseEnabled = open;
    this.m_txt_Title.text = name;
    this.m_txt_Loot.text = des;
    this.m_txt_Open.text = cond;
    this.m_grp_Loot.visible = open;
    this.m_txt_Open.visible = !open;
    // The dot is set either way, so a card given another row does not keep the old one.
    this.setupRedPoint(dot.rd_default1, red === true);
    showRate(this, this.dataSource);
  }

  onClickCopy(): void {
    // The type must be one of the four keys above: any other finds no entry, and taking it apart
    // throws.
    const { url, info } = SCREENS[this.dataSource.type as keyof typeof SCREENS];
    Scene.loadView(url, info);
  }
}
