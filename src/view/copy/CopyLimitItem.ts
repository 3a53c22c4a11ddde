/*
 * Draws one row for a timed activity and opens the matching screen when its button is tapped.
 * dataChanged copies the texts, the button state and the red dot from the row, while the click
 * handlers read the same row again at the moment of the tap. DOORS maps the activity type to the
 * action behind the button.
 */
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { copyTypeKey as kind } from '../../defs/enums/fights';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import type { ScreenInfo } from '../../defs/screens/info';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import type { TimedRow } from '../../model/copy/timedPlays';
import { CopyLimitItemUI } from '../../ui/zel';
import { enterMainCity } from '../links/enterMainCity';
import { BUTTON_DOT, cardOf, type RowMarks } from './rowMarks';

const GUILD_BOSS = 4;

/**
 * Returns a function instead of loading at once, so building the DOORS table opens no screen.
 */
const view =
  ({ url, info }: { url: string; info: ScreenInfo }) =>
  (): void =>
    Scene.loadView(url, info);

/**
 * A type without an entry here does nothing on a tap, because onClickEnter calls the result with
 * ?.().
 */
const DOORS: Readonly<Record<number, (() => void) | undefined>> = {
  [kind.worldBoss]: view(screens.WorldBossMain),
  [kind.guildBattle]: view(screens.GuildWarMain),
  [kind.maze]: view(screens.MazeMain),
  [kind.fishing]: view(screens.Fishing),
  // She comes to the city.
  [kind.nvshen]: () => void enterMainCity(),
  [kind.csGuildBoss]: () => Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.DevilField, GUILD_BOSS),
};

/** What is only open at certain hours, in the list of the daily tasks. */
export class CopyLimitItem extends CopyLimitItemUI {
  declare dataSource: TimedRow & RowMarks;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: BUTTON_DOT, parent: this.m_btn_Enter }]);
  }

  dataChanged(): void {
    const { type, des, btnLabel, btnState, red } = this.dataSource;
    this.m_img_Bg.skin = cardOf(type);
    this.m_txt_Open.text = des;
    this.m_btn_Enter.label = btnLabel;
    this.m_btn_Enter.gray = !btnState;
    // The mark is merged into the row later and may be absent, so anything but true counts as no
    // dot.
    this.setupRedPoint(dot.rd_default1, red === true);
  }

  onClickEnter(): void {
    const { btnState, tips, type } = this.dataSource;
    // The gray look alone does not decide: the state is checked again here, and a closed activity
    // answers with its tips.
    if (btnState) DOORS[type]?.();
    else Game.instance.msgBox(tips);
  }

  onClickPlayInfo(): void {
    const { tipId } = this.dataSource;
    if (tipId) Game.instance.showHelp(tipId);
  }
}
