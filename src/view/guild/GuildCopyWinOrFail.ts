/*
 * Shows the result of a guild dungeon fight and presses one of its buttons when the time is up.
 * `onOpened` keeps the outcome, picks the buttons and starts the countdown. From there the control
 * goes either to `goBack`, which returns to the chapter, or to `onClickBtnNext`, which starts the
 * next fight. Both go through `close`, which stops the countdown.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import type { Counts } from '../../defs/tables/cells';
import { getResPath } from '../../defs/util/resPath';
import type { GuildFight } from '../../model/copy/guildCopies';
import { getFightResultItems } from '../../rules/item/lootLists';
import { SECOND } from '../../rules/time/serverDays';
import { GuildCopyWinOrFailUI } from '../../ui/zel';
import { restFromTaps } from '../../widgets/controls/restFromTaps';
import { countDown, stopCountDown } from '../../widgets/text/countDown';

interface Outcome {
  isWin: boolean;
  /** Seconds until the button presses itself. */
  time: number;
  itemArr: Counts;
  fight: GuildFight;
  /** Leads back to the chapter. */
  fn: () => void;
}

const CHEER = 10;

/** The end of a fight in the guild's dungeon. With a month card one wave follows the other by itself. */
export class GuildCopyWinOrFail extends GuildCopyWinOrFailUI {
  static url = screens.GuildCopyWinOrFail.url;

  /**
   * Has no value until `onOpened` sets it; the click handlers rely on that.
   */
  private outcome!: Outcome;

  override onOpened(outcome: Outcome): void {
    this.outcome = outcome;
    restFromTaps(this);
    const { isWin, itemArr, time } = outcome;
    // A lost fight never goes on by itself, even with a month card.
    const goesOn = isWin && BattleMgr.isMonthUser;
    // Just the first item of the loot is shown; with no loot the cell is left as it is.
    const [reward] = getFightResultItems(itemArr);
    this.m_img_Bg.skin = getResPath(
      ResType.rt_commRes,
      isWin ? 'battle_win_bg3' : 'battle_fail_bg3',
      ResFolder.ui_bg,
    );
    this.m_box_Win.visible = isWin;
    this.m_box_Fail.visible = this.m_btn_FExit.visible = !isWin;
    this.m_btn_Exit.visible = this.m_btn_Next.visible = goesOn;
    this.m_btn_OK.visible = !goesOn;
    if (reward) this.m_item_Reward.dataChanged(0, reward);
    if (isWin) Game.instance.playTalk(CHEER);
    const button = goesOn ? this.m_btn_Next : isWin ? this.m_btn_OK : this.m_btn_FExit;
    // Read before the countdown writes to the button. Taken later, it would already hold a time,
    // and the next text would carry two. With 4.6 seconds left the button reads "(5s)" after its
    // label.
    const { label } = button;
    countDown(
      button,
      newDate().getTime() + time * SECOND,
      (ms) => `${label}(${Math.round(ms / SECOND)}s)`,
      () => (goesOn ? this.onClickBtnNext() : this.goBack()),
    );
  }

  /**
   * The chapter is restored by `fn` before the link event goes out, so a linked screen comes after
   * it.
   */
  private goBack(link?: number): void {
    this.close();
    this.outcome.fn();
    if (link) Game.instance.emit(GameEvent.evt_linkTo, link);
  }
  onClickBtnExit(): void {
    this.goBack();
  }
  onClickBtnOK(): void {
    this.goBack();
  }
  onClickBtnFExit(): void {
    this.goBack();
  }
  onClickGrow(): void {
    this.goBack(LinkMainId.GrowMain);
  }
  onClickForge(): void {
    this.goBack(LinkMainId.ForgeMain);
  }

  onClickBtnNext(): void {
    const { fight } = this.outcome;
    const { chapterId, bossId } = fight;
    // When the boss can't be fought again, the player returns to the chapter as with the other
    // buttons.
    if (!Game.getEntity('copyEntity').checkGuildCopyBoss(chapterId, bossId)) return this.goBack();
    // Closing first stops the countdown, which could otherwise press the button again during the
    // next fight. `fn` is not called here, so the chapter does not come up between two fights.
    this.close();
    BattleMgr.endBattle(true);
    BattleMgr.startBattle(BattleType.pve, PveBattleType.guild, { ...fight });
  }

  override close(): void {
    // Stops the three possible buttons, because the chosen one is not remembered. A countdown left
    // running would call `goBack` or start a fight after the dialog is gone.
    for (const button of [this.m_btn_Next, this.m_btn_OK, this.m_btn_FExit]) stopCountDown(button);
    super.close();
  }
}
