/*
 * Runs one cast at a time as a chain of animations. Choosing a bait plays the casting effect,
 * whose end shows the bar and sets the arrow moving; the finish button freezes the arrow, blinks
 * it, and then sends the command with the colour read from the arrow's place. The catch comes back
 * through cp_getFish and opens a dialog that gets this screen as its target, and
 * ON_BREAK_DIALOG_CHANGE starts another cast. All steps share one arrow and one blink, so reset
 * has to run before a new cast begins.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { fishBaitTypeKey } from '../../defs/enums/fishing';
import { spItemIdKey as item } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { cmdID as userCmd, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { Fishery as statics } from '../../defs/screens/statics';
import { t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { player } from '../../model/player';
import type { Catch } from '../../model/user/fishing';
import { Timeline } from '../../platform/clock/Timeline';
import { stopTweens, tween } from '../../platform/clock/Tween';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { dialogs } from '../../platform/screen/dialogs';
import { FishKind, getColorType, weightText } from '../../rules/activity/fish';
import type { Good } from '../../rules/activity/forms';
import { cellText, itemName } from '../../rules/text/cellText';
import { FisheryUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { iconOf } from '../activity/shared/items';
import { fishPicture } from './fishPicture';

declare module '../../ui/Parts' {
  interface Parts {
    Fishery: Fishery;
  }
}

/** The fish whose grey picture keeps the place of the best catch. */
const NOTHING_YET = 4;
/**
 * The arrow starts at x 295 and glides to 450 in 400 ms, where ani2 takes over. The blink is three
 * pairs of 200 ms fades with a 200 ms wait between pairs, so 3 × 400 + 2 × 200 = 1600 ms pass
 * before the pull.
 */
const ARROW = { rest: 295, turn: 450, firstMs: 400, blinkMs: 200, blinks: 3 };
/** The effects of casting and of pulling in. */
const EFFECTS: Readonly<Record<number, readonly [cast: number, pull: number]>> = {
  [fishBaitTypeKey.normal]: [98, 99],
  [fishBaitTypeKey.gold]: [163, 164],
};

/**
 * A type other than gold counts as normal bait.
 */
const hasBait = (baitType: number): boolean =>
  player().getItemNum(baitType === fishBaitTypeKey.gold ? item.goldFishBait : item.normalFishBait) > 0;

/** One water: the player casts, stops the arrow on the bar, and gets his catch. */
export class Fishery extends FisheryUI {
  static readonly ON_BREAK_DIALOG_CHANGE = statics.ON_BREAK_DIALOG_CHANGE;

  declare dataSource: { regionType: number };
  /** Carries the arrow to and fro. */
  declare ani2: KeyAnimation;

  private baitType: number = fishBaitTypeKey.normal;
  /** Whether bait pays for this cast, and not diamonds. */
  private usesBait = false;
  /**
   * Kept so that a running blink can be stopped, because its end goes on to pullIn and sends the
   * command.
   */
  private blink: Timeline | undefined;

  override onAwake(): void {
    hangDots(this, { rd_fishBaitNormal: this.m_btn_Bait, rd_fishBaitGold: this.m_btn_GoldBait });
    this.m_btn_Finish.label = getLang(Lang.reelIn);
    this.m_btn_Bait.label = getLang(Lang.bait);
    this.m_btn_GoldBait.label = getLang(Lang.goldBait);
    this.follow('userEntity', prop_UserEntity, 'cp_fishing');
    this.on(Fishery.ON_BREAK_DIALOG_CHANGE, this, this.castAgain);
  }

  override onDestroy(): void {
    this.blink?.stop();
    stopTweens(this.m_img_Arrow);
  }

  dataChange(): void {
    this.m_img_FisheryBg.skin = getResPath(ResType.rt_activityBg, `bg_fishery${this.dataSource.regionType}`);
  }

  set cp_fishing({ helpMsg, bestFish: { big, small }, costInfo, c_game }: Value<'userEntity', 'cp_fishing'>) {
    this.m_txt_tips.text = cellText(helpMsg);
    this.m_txt_Title.text = getLang(Lang.bestCatch);
    // A missing fish leaves an empty entry that the filter drops. One catch gives one line, and no
    // catch gives an empty string, which falls through to the text for nothing caught.
    const lines = [
      big && itemName(big.itemCfg) + weightText(FishKind.big, big.fishWeight),
      small && itemName(small.itemCfg) + weightText(FishKind.small, small.fishWeight),
    ];
    this.m_txt_BestResult.text = lines.filter(Boolean).join('\n') || getLang(Lang.nothingCaught);
    // The big fish goes before the small one for the picture, whatever the two weigh.
    const pictured = (big ?? small)?.itemCfg[t_item_id];
    this.m_img_BestFish.skin = fishPicture(pictured ?? NOTHING_YET);
    this.m_img_BestFish.gray = !pictured;

    this.m_txt_Cost1.text = this.m_txt_Cost2.text = getLang(Lang.baitCost);
    showCast(
      this.m_img_Cost1,
      this.m_txt_CostNum1,
      [item.normalFishBait, costInfo.normalFishBait],
      c_game[6],
    );
    showCast(this.m_img_Cost2, this.m_txt_CostNum2, [item.goldFishBait, costInfo.goldFishBait], c_game[7]);
    getEntityPoint(['rd_fishGroup2']);
  }

  onClickBait(): void {
    this.selectBaitType(fishBaitTypeKey.normal);
  }
  onClickGoldBait(): void {
    this.selectBaitType(fishBaitTypeKey.gold);
  }

  private castAgain(baitType: number): void {
    // A cast that began with bait turns back to the choice once that bait is gone. One that began
    // without bait has usesBait false and is simply repeated at the price in diamonds.
    if (this.usesBait && !hasBait(baitType)) this.offerAnew();
    else this.selectBaitType(baitType);
  }

  /** After the last bait the player chooses again, for the choice tells what a cast costs from now on. */
  private offerAnew(): void {
    this.reset();
    dialogs.coverFinger();
  }

  /**
   * reset comes first, because it ends what an earlier cast left running and also shows the choice
   * of bait, which is hidden again further down. usesBait is settled here for the whole cast, so
   * that pullIn can tell bait that ran out from a cast meant to cost diamonds.
   */
  selectBaitType(baitType: number): void {
    this.reset();
    this.baitType = baitType;
    this.usesBait = hasBait(baitType);
    const [cast, pull] = EFFECTS[baitType].map((id) => getResPath(ResType.rt_effect, id));
    this.m_img_FishingRod.skin = getResPath(ResType.rt_commRes, `fi_rod${baitType}`, ResFolder.ui_limit);
    this.m_ani_FishStart.loadAtlas(cast);
    this.m_ani_FishEnd.loadAtlas(pull);
    this.m_grp_SelectBait.visible = false;
    playAniAndHide(this.m_ani_FishStart, this.sweep, this);
  }

  private sweep(): void {
    this.m_grp_Fishing.visible = this.m_btn_Finish.visible = this.m_img_FishingRod.visible = true;
    tween(this.m_img_Arrow, { x: ARROW.turn }, { ms: ARROW.firstMs, done: () => this.ani2.play(0, true) });
  }

  /**
   * Either the first glide or the loop of ani2 may be moving the arrow, so both have to be ended.
   */
  private stopArrow(): void {
    this.ani2.stop();
    stopTweens(this.m_img_Arrow);
  }

  /**
   * Stopping the arrow first fixes the x that pullIn reads after the blink. The button is hidden
   * so that a second tap cannot start another blink over this one.
   */
  onClickFinish(): void {
    const { m_img_Arrow: arrow } = this;
    this.stopArrow();
    this.m_btn_Finish.visible = this.m_img_FishingRod.visible = false;
    playAniAndHide(this.m_ani_FishEnd, () => (this.m_img_FishingRod.visible = true));
    this.blink = new Timeline();
    for (let i = 0; i < ARROW.blinks; i++) {
      if (i > 0) this.blink.wait(ARROW.blinkMs);
      this.blink
        .to(arrow, { alpha: 0 }, { ms: ARROW.blinkMs })
        .to(arrow, { alpha: 1 }, { ms: ARROW.blinkMs });
    }
    this.blink.play({ done: () => this.pullIn() });
  }

  private pullIn(): void {
    // The cast before may have taken the last bait meanwhile.
    if (this.usesBait && !hasBait(this.baitType)) return this.offerAnew();
    // The colour has to be read before reset, which puts the arrow back to 295.
    const colorType = getColorType(this.m_img_Arrow.x);
    this.reset();
    exeCmd(userCmd.fishingActivity, {
      regionType: this.dataSource.regionType,
      baitType: this.baitType,
      colorType,
    });
  }

  /** Back to the choice of bait, from wherever a cast has come. */
  private reset(): void {
    this.stopArrow();
    this.blink?.stop();
    // Without this, the end of a casting effect that was cut short could still call sweep and
    // bring back the bar.
    this.m_ani_FishStart.offAll('complete');
    this.m_ani_FishStart.visible = this.m_grp_Fishing.visible = false;
    this.m_img_Arrow.x = ARROW.rest;
    // A blink stopped halfway may have left the arrow faint.
    this.m_img_Arrow.alpha = 1;
    this.m_grp_SelectBait.visible = true;
  }

  onClickBack(): void {
    this.reset();
    this.visible = false;
  }

  set cp_getFish(caught: Catch) {
    // The catch is spread first, so target and baitType win over fields of the same name in it.
    Scene.loadDialog(screens.FishDetail.url, false, { ...caught, target: this, baitType: this.baitType });
  }
}

/** A cast takes one bait, or diamonds when there is none. */
function showCast(picture: Picture, label: Label, [bait, count]: Good, diamonds = 0): void {
  // count decides the currency and is not shown itself: 5 gives the picture of the bait with a 1,
  // and 0 gives the diamond with its price.
  picture.skin = iconOf(count > 0 ? bait : item.diamond);
  label.text = count > 0 ? 1 : diamonds;
}
