/*
 * Presents the result of a dungeon fight and leads the player out of it, or on to the next tower
 * floor. onOpened keeps the outcome, fills background, loot and stars, and lets showButtons pick
 * the one button that carries the countdown. When the time is up, that button's action runs as if
 * it had been tapped. All ways out end in goBack, which calls the outcome's fn and closes, except
 * for a tower battle that starts, where the screen closes without calling fn.
 */
import { random } from '../../platform/clock/random';
import type { Button } from '../../platform/controls/Button';
import type { Picture } from '../../platform/controls/Picture';
import { newDate } from '../../core/base/serverClock';
import { Game } from '../../core/app/Game';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { Sound } from '../../defs/consts/sounds';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import { copyTypeKey } from '../../defs/enums/fights';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { getCopyType } from '../../defs/util/rowReaders';
import type { Battle } from '../../battle/Battle';
import { BattleMgr } from '../../battle/BattleMgr';
import { World } from '../../battle/world/World';
import { CopyWinOrFailUI } from '../../ui/zel';
import type { ItemData } from '../../rules/item/ItemData';
import { restFromTaps } from '../../widgets/controls/restFromTaps';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { SECOND } from '../../rules/time/serverDays';
import { waysToGrow } from './waysToGrow';

interface Outcome {
  isWin: boolean;
  /** Seconds until the button presses itself. */
  time: number;
  battle: Battle;
  loots: ItemData[];
  /** What follows when the player leaves. */
  fn?: () => void;
}

const CHEERS = [Sound.end, Sound.sound_29, Sound.sound_26];

const picture = (name: string, folder: ResFolder): string => getResPath(ResType.rt_commRes, name, folder);

/** The end of a fight that was decided here: stars, loot, and what comes next. */
export class CopyWinOrFail extends waysToGrow(CopyWinOrFailUI) {
  static url = screens.CopyWinOrFail.url;

  private outcome!: Outcome;
  /**
   * Has a value from the start, so onDestroy can stop a countdown even if onOpened has not run.
   * showButtons replaces it with the button that really counts.
   */
  private current: Button = this.m_btn_OK;

  override onOpened(outcome: Outcome): void {
    this.outcome = outcome;
    restFromTaps(this);
    const { isWin, battle, loots } = outcome;
    // A lost abyss fight shows the description in place of the ways to grow stronger; other
    // defeats do the opposite, and a victory shows neither.
    const isLostAbyss = !isWin && getCopyType(battle.copyId) === copyTypeKey.abyss;
    if (!isWin && !isLostAbyss) this.showWays();
    this.m_txt_Desc.visible = isLostAbyss;
    this.m_img_Bg.skin = picture(isWin ? 'battle_win_bg3' : 'battle_fail_bg1', ResFolder.ui_bg);
    if (isWin) Game.instance.playSound(random.pick(CHEERS)!);
    this.m_list_Reward.array = loots;
    this.m_list_Reward.visible = loots.length > 0;
    this.showStars();
    // Going on by itself needs both a victory and a tower fight. A lost tower fight gets the
    // ordinary button for defeats.
    this.showButtons(isWin && battle.subType === PveBattleType.paTa);
  }

  private showStars(): void {
    const { isWin, noDie, timeLmt, isSixty, isThirty } = this.outcome.battle.result;
    // The order of the three flags is the order of the stars in the box: victory, no deaths, time
    // limit.
    [isWin, noDie, timeLmt].forEach((isLit, place) => {
      const star = this.m_box_Star.children[place] as Picture;
      star.skin = picture(isLit ? 'star_light' : 'star_dark', ResFolder.comm2);
    });
    // isSixty is tested first and gives 60, then isThirty gives 30; with neither the text names
    // 120.
    this.m_txt_TimeUse.text = getLang(Lang.passedInTime, isSixty ? 60 : isThirty ? 30 : 120);
  }

  /** Up the tower one floor follows the other by itself. */
  private showButtons(goesOn: boolean): void {
    const { isWin, time } = this.outcome;
    this.m_btn_PaTaExit.visible = this.m_btn_PaTaNext.visible = goesOn;
    this.m_btn_OK.visible = isWin && !goesOn;
    this.m_btn_FailOK.visible = !isWin;
    // Mirrors the visibility set above, so the countdown runs on a button the player can see.
    this.current = goesOn ? this.m_btn_PaTaNext : isWin ? this.m_btn_OK : this.m_btn_FailOK;
    countDown(
      this.current,
      newDate().getTime() + time * SECOND,
      (ms) => getLang(goesOn ? Lang.nextStageIn : Lang.sureIn, Math.round(ms / SECOND)),
      () => (goesOn ? this.onClickBtnPaTaNext() : this.goBack()),
    );
  }

  override onDestroy(): void {
    // The end of the countdown would otherwise still start a battle or call fn after the screen is
    // gone.
    stopCountDown(this.current);
    super.onDestroy();
  }

  // ---- ways out

  private goBack(): void {
    // fn is optional and runs before the screen closes.
    this.outcome.fn?.();
    this.close();
  }
  onClickBtnOK(): void {
    this.goBack();
  }
  onClickBtnFailOK(): void {
    this.goBack();
  }
  onClickBtnPaTaExit(): void {
    this.goBack();
  }

  onClickBtnPaTaNext(): void {
    const { copyId } = this.outcome.battle;
    // Just the upper end of the tower's id range matters here.
    const [, last] = BattleMgr.copyEntity.getTowerCopyIdRange();
    // The finished battle is cleared before either way is taken, also when no floor is left.
    World.instance.clear();
    // If the last id were 500, winning 499 would start 500, and winning 500 would go back.
    if (copyId >= last) {
      this.goBack();
      return;
    }
    // Lowered before startBattle, which is why a refusal has to raise it again below. When the
    // battle starts, this method leaves it lowered.
    BattleMgr.needCloseOther = false;
    // The return value tells whether the battle has begun. If not, the player leaves as with the
    // other buttons, so fn is still called.
    if (BattleMgr.startBattle(BattleType.pve, PveBattleType.paTa, { copyId: copyId + 1, manyNum: 1 })) {
      this.close();
      return;
    }
    BattleMgr.needCloseOther = true;
    this.goBack();
  }
}
