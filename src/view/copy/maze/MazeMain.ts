/*
 * Runs the maze screen as a cycle of asking for doors, choosing one and opening it. Each request
 * ends in the cp_getMazeData setter, which stores the doors, paints them and plays the entrance if
 * one is owed. A tap picks a place, and the open button sends that door's id and locks the screen
 * through isBusy. A failure asks for new doors after its animation; a success lifts the door and
 * shows the reward, and the lock then holds until a refresh asks again.
 */
import { Game } from '../../../core/app/Game';
import { asOpened, isRenewal } from '../../../core/base/renewal';
import type { AnswerTo } from '../../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { Scene } from '../../../core/screen/Scene';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import * as Lang from '../../../defs/lang';
import { cmdID, prop_UserEntity } from '../../../defs/models/userEntity';
import { screens } from '../../../defs/screens/screens';
import {
  c_infiniteMaze_doorType,
  c_infiniteMaze_failScore,
  c_infiniteMaze_id,
  c_infiniteMaze_successScore,
} from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { Door } from '../../../model/user/maze';
import { tween } from '../../../platform/clock/Tween';
import { itemName } from '../../../rules/text/cellText';
import { tm } from '../../../rules/time/TimeManager';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { MazeMainUI } from '../../../ui/zel';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';
import { costPicture } from '../../../widgets/controls/costLine';
import { rewardCell } from '../../../widgets/controls/rewardCells';
import { ItemDetail } from '../../../widgets/item/ItemDetail';
import { countDown } from '../../../widgets/text/countDown';
import { needColour } from '../../../widgets/text/needs';

/**
 * One x for each door place; the height is the same for all three.
 */
const LIGHT = { xs: [100, 244, 390], y: 416 };
const LIFT = { y: -90, ms: 400 };
/**
 * Compared with the raw door type; the pictures count one higher.
 */
const GOLDEN_DOOR = 3;
/** The doors appear this long after the entrance. */
const APPEAR = 200;

type Panel = NonNullable<Value<'userEntity', 'cp_getMazeData'>>;

const picture = (name: string): string => getResPath(ResType.rt_commRes, name, ResFolder.ui_limit);

/** Three doors of the endless maze; a key may open one of them. */
export class MazeMain extends MazeMainUI {
  static url = screens.MazeMain.url;
  static info = screens.MazeMain.info;

  /**
   * Indexed by place like the dealt doors, so parts[1] paints and moves doors[1].
   */
  private readonly parts = [
    {
      leaf: this.m_img_DoorIn0,
      frame: this.m_img_DoorOut0,
      opens: this.m_ani_Open0,
      appears: this.m_ani_Show0,
    },
    {
      leaf: this.m_img_DoorIn1,
      frame: this.m_img_DoorOut1,
      opens: this.m_ani_Open1,
      appears: this.m_ani_Show1,
    },
    {
      leaf: this.m_img_DoorIn2,
      frame: this.m_img_DoorOut2,
      opens: this.m_ani_Open2,
      appears: this.m_ani_Show2,
    },
  ];
  /** None until the server has dealt the first ones. */
  private doors: readonly Door[] = [];
  /**
   * A place in both doors and parts. It outlives a new deal, so the same place stays described.
   */
  private chosen = 0;
  /** From the tap on the button until the next doors are there. */
  private isBusy = false;
  /** With the next doors. */
  private showsEntrance = true;

  override onAwake(): void {
    this.watch('userEntity', prop_UserEntity);
    this.onRefresh();
  }

  /** A door has opened behind another screen. */
  override onEnable(): void {
    if (this.isBusy) this.onRefresh();
  }
  override onRefresh(): void {
    // An entrance still owed is kept even if a renewal comes before the data have arrived.
    asOpened(() => this.ask(this.showsEntrance || !isRenewal()));
  }

  /**
   * The wish for an entrance waits in a field, because the data come back through the setter and
   * not to this call.
   */
  private ask(showsEntrance: boolean): void {
    this.isBusy = false;
    this.showsEntrance = showsEntrance;
    getEntityInfo('userEntity', 'cp_getMazeData');
  }

  set cp_getMazeData({ doorInfoArr, curScore = 0, timeLimitOpenData: { isOpen, endTime } }: Panel) {
    // Has to be stored before describeDoor, which reads the chosen door from here.
    this.doors = doorInfoArr;
    for (const [place, { doorCfg }] of doorInfoArr.entries()) {
      // A missing type counts as 0, and pictures begin at 1: type 3 shows do_in4 and do_out4.
      const look = (doorCfg[c_infiniteMaze_doorType] ?? 0) + 1;
      this.parts[place].leaf.skin = picture(`do_in${look}`);
      this.parts[place].frame.skin = picture(`do_out${look}`);
    }
    this.m_txt_Jifen.text = getLang(Lang.mazeScore, curScore);
    this.describeDoor();
    this.showOpen(true);
    // Started after showOpen(true), so that the closing callback has the last word whenever it
    // comes. A closed maze, or one without an end time, counts down to 0.
    countDown(this.m_txt_Time, (isOpen && endTime) || 0, getTimeStr, () => this.showOpen(false));
    if (this.showsEntrance) this.playEntrance();
    // Cleared after one use, or later data would play the entrance again.
    this.showsEntrance = false;
  }

  private showOpen(isOpen: boolean): void {
    this.m_txt_TimeLabel.text = isOpen ? getLang(Lang.mazeClosesIn) : '';
    this.m_img_NoMaze.visible = !isOpen;
    // Both messages have the same place.
    this.m_img_Tip.alpha = Number(isOpen);
    if (!isOpen) this.m_txt_Time.text = '';
  }

  private playEntrance(): void {
    this.m_grp_Open.visible = this.m_img_Light.visible = false;
    for (const { leaf, opens, appears } of this.parts) {
      // Puts back a leaf that a won opening has lifted to -90.
      leaf.y = 0;
      opens.visible = appears.visible = false;
    }
    this.showDoors(false);
    // Listeners left by an earlier entrance go before the animation is played anew.
    this.m_ani_Maze.offAll();
    playAniAndHide(this.m_ani_Maze, () => {
      for (const { appears } of this.parts) playAniAndHide(appears);
      // The doors' own animations start when the maze's ends; the group with the doors follows 200
      // ms later.
      tm.later(() => this.showDoors(true), this, APPEAR);
    });
  }

  private showDoors(visible: boolean): void {
    this.m_img_Tip.visible = this.m_grp_Door.visible = this.m_img_Bg.visible = visible;
  }

  // ---- choosing

  onClickDoor0(): void {
    this.choose(0);
  }
  onClickDoor1(): void {
    this.choose(1);
  }
  onClickDoor2(): void {
    this.choose(2);
  }

  private choose(place: number): void {
    // Without doors describeDoor would fail on an undefined entry.
    if (this.isBusy || this.doors.length === 0) return;
    this.chosen = place;
    this.m_img_Light.moveTo(LIGHT.xs[place], LIGHT.y);
    this.m_img_Light.visible = this.m_grp_Open.visible = true;
    this.m_img_Tip.visible = false;
    this.describeDoor();
  }

  /**
   * Needs dealt doors: the setter calls it after storing them, choose after its check.
   */
  private describeDoor(): void {
    const { doorCfg, rewardInfo, needInfo } = this.doors[this.chosen];
    this.m_item_Award.dataChanged(0, rewardCell(rewardInfo));
    // A golden door tells the points for success, the other types those for failure.
    this.m_txt_Des.text =
      doorCfg[c_infiniteMaze_doorType] === GOLDEN_DOOR
        ? getLang(Lang.mazePointsIfOpen, doorCfg[c_infiniteMaze_successScore])
        : getLang(Lang.mazePointsIfShut, doorCfg[c_infiniteMaze_failScore]);
    this.m_img_Key.skin = costPicture(needInfo);
    // With num 2 and needNum 5 the line ends in 2/5.
    this.m_txt_Num.text = `${itemName(needInfo.itemCfg)}  ${needInfo.num}/${needInfo.needNum}`;
    this.m_txt_Num.color = needColour(needInfo);
  }

  // ---- opening

  onClickOpen(): void {
    if (this.isBusy || this.doors.length === 0) return;
    // Set before the command goes out, so that a second tap cannot send another.
    this.isBusy = true;
    exeCmd(cmdID.getOpenMazeDoor, { doorId: this.doors[this.chosen].doorCfg[c_infiniteMaze_id] }, this);
  }

  on_cmd_user_getOpenMazeDoor(answer: AnswerTo<'cmd_user_getOpenMazeDoor'>): void {
    if (answer.errorId !== undefined) {
      // A refusal brings no new doors, so the present ones must take taps again.
      this.isBusy = false;
      return;
    }
    this.chosen = answer.doorIdx || this.chosen;
    const { doorCfg, rewardInfo: rewardData } = this.doors[this.chosen];
    const score = doorCfg[answer.isSuccess ? c_infiniteMaze_successScore : c_infiniteMaze_failScore] ?? 0;
    Game.instance.msgBox(getLang(Lang.mazePointsGained, score));
    if (!answer.isSuccess) {
      playAniAndHide(this.m_ani_Fail, () => this.ask(false));
      return;
    }
    const { leaf, opens } = this.parts[this.chosen];
    // The opening animation and the lift run side by side; the reward waits for the lift's 400 ms.
    // isBusy stays set, which is how onEnable knows that new doors are due.
    playAniAndHide(opens);
    tween(
      leaf,
      { y: LIFT.y },
      { ms: LIFT.ms, done: () => Scene.loadDialog(screens.MazeReward.url, false, { rewardData, score }) },
    );
  }

  onClickRank(): void {
    Scene.loadView(screens.MazeRank.url, screens.MazeRank.info);
  }

  onClickAward(): void {
    ItemDetail.showDetail({ target: this.m_item_Award });
  }
}
