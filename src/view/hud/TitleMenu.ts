import { dialogs } from '../../platform/screen/dialogs';
import { Game } from '../../core/app/Game';
import { followFit } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { BattleMgr } from '../../battle/BattleMgr';
import { TitleMenuUI } from '../../ui/zel';
import { followScreens, type Shown } from '../../widgets/controls/followScreens';
import { openScreen } from '../links/openScreen';
import { fitBar } from './fitBar';

const FIRST_WITH_TITLE = 2;

/** Where the way back leads from a page to which a fight has returned the player. */
const ABOVE: Readonly<Record<string, typeof screens.GuildMain | undefined>> = {
  [screens.GuildCopyDetail.url]: screens.GuildMain,
};

/** The title of a full screen, the way back, and its help. */
export class TitleMenu extends TitleMenuUI {
  private m_help = 0;
  /** The help is a text of an activity, which comes from far away. */
  private m_isActivity = false;
  /** Message code of a question that the player answers before he goes back. */
  private m_backTips: number | undefined;

  override onAwake(): void {
    followFit(this, ({ above }) => fitBar('title', this.m_grp_Fix, this.height, above));
    followScreens(this, this.showInfo);
  }

  private readonly showInfo = ({ header, title, help }: Shown): void => {
    this.visible = header >= FIRST_WITH_TITLE;
    this.m_help = help;
    this.m_isActivity = false;
    this.m_btn_Info.visible = help !== 0;
    if (title) this.updateTitle(getLang(title));
  };

  updateTitle(text?: string | null): void {
    this.m_txt_Title.text = text ?? '';
  }

  updateHelp(help: number, isActivity = false): void {
    if (!help) return;
    this.m_help = help;
    this.m_isActivity = isActivity;
    this.m_btn_Info.visible = true;
  }

  updateBackTips(code?: number | null): void {
    this.m_backTips = code ?? undefined;
  }

  onClickBack(): void {
    if (this.m_backTips) Game.instance.error({ id: this.m_backTips, cb: this.onAnswer, target: this });
    else this.goBack();
  }

  private onAnswer(answer: string): void {
    if (answer !== 'yes') return;
    this.m_backTips = undefined;
    this.goBack();
  }

  private goBack(): void {
    const isAlone = Scene.viewList.length === Scene.countOfTopViews + 1;
    const above = isAlone ? ABOVE[Scene.curView!.url] : undefined;
    Scene.backView(!BattleMgr.isNormalBattle);
    if (above) openScreen(above);
    // Icons, the portrait or an offer lie there, and one tap too many must not open them.
    else if (!Scene.isPageOpen) dialogs.coverFinger();
  }

  onClickInfo(): void {
    if (this.m_help) Game.instance.showHelp(this.m_help, [], this.m_isActivity);
  }
}
