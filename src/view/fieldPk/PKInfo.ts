/*
 * Shows the player's name, trophies and red value, with the text and colour of the status that the
 * value gives. The cp_selfInfo setter does the drawing and keeps the last record, which serves as
 * the start for counting and as the source of the help's numbers. Clearing the value only sets a
 * flag and sends a command; the next record is then counted to instead of being written at once.
 */
import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID, prop_PkOutEntity } from '../../defs/models/pkOutEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { tween } from '../../platform/clock/Tween';
import { PKInfoUI } from '../../ui/zel';
import { changeNum } from '../../widgets/text/labels';
import { avatarOf } from '../rank/players';

const HELP = 2;
const FULL_BAR = 100;
const COUNTING_STEPS = 5;
const Status = {
  white: [Lang.whiteName, 401],
  yellow: [Lang.yellowName, 301],
  red: [Lang.redName, 204],
} as const;

type Self = Value<'pkOutEntity', 'cp_selfInfo'>;

/** The player's trophies, and how red his name is. */
export class PKInfo extends PKInfoUI {
  private self: Self | undefined;
  private isClearing = false;

  override onAwake(): void {
    this.watch('pkOutEntity', prop_PkOutEntity);
  }

  set cp_selfInfo(self: Self) {
    // Settings 5 and 6 are the lowest values for yellow and red. A missing one becomes Infinity,
    // so no finite value reaches that status.
    const {
      pkValue,
      c_game_pkOutCfg: { 5: yellow = Infinity, 6: red = Infinity },
    } = self;
    // Read before this.self is replaced below, or the difference to count would be 0.
    const before = this.self?.pkValue ?? 0;
    // Red is tested first, because a value that reaches red normally reaches yellow too.
    const [status, colour] = pkValue >= red ? Status.red : pkValue >= yellow ? Status.yellow : Status.white;
    this.self = self;
    this.m_img_Role.skin = avatarOf(self.mainHeroTempId);
    this.m_txt_Name.text = self.userName;
    this.m_txt_Score.text = self.killValue;
    this.m_txt_Tips.text = getLang(status);
    this.m_txt_Tips.color = color[colour];
    // A value of 30 fills the bar to 0.3; 250 would give 2.5 and is held at 1.
    tween(this.m_bar_Red, { value: Math.min(1, pkValue / FULL_BAR) }, { ms: 250 });
    // Going from 60 to 0 in 5 steps changes the number by -12 a step. Floor rounds down, so from 7
    // to 0 the step is -2, not -1.
    if (this.isClearing)
      changeNum(
        this.m_txt_Red,
        before,
        Math.floor((pkValue - before) / COUNTING_STEPS),
        pkValue,
        COUNTING_STEPS,
        this,
      );
    else this.m_txt_Red.text = pkValue;
    this.isClearing = false;
    callHook('fixed_hideRedClrear', this);
  }

  onClickClear(): void {
    this.isClearing = true;
    exeCmd(cmdID.clearPkValue);
  }

  onClickRecord(): void {
    Scene.loadDialog(screens.PKRecord.url, false, { type: 0 });
  }

  onClickHelp(): void {
    if (!this.self) return;
    const { c_game_pkCfg1: gains, c_game_pkOutCfg: settings } = this.self;
    // The general help opens only if the hook returns nothing truthy.
    if (!callHook('fixed_pkMain', Game.instance, gains, settings))
      Game.instance.showHelp(HELP, [gains[0], settings[0], settings[11]]);
  }
}
