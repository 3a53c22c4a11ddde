/*
 * Shows one dungeon row with its loot, remaining entries and price, and lets the player fight or
 * sweep it once per tap. A sweep runs as a small chain of commands: copyWipe is sent, its answer
 * either opens the reward dialog or, when entries are lacking, triggers buyCopyCount, and a
 * successful purchase sends copyWipe again. The hasBought flag is shared by these steps and keeps
 * the chain from buying twice. Each new tap on the sweep button starts the chain afresh.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { PlainRecord } from '../../core/base/values';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { CommonState } from '../../defs/consts/states';
import { BattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/copyEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { BattleMgr } from '../../battle/BattleMgr';
import type { SweepAnswer } from '../../model/copy/sweeps';
import type { VipCopyRow } from '../../model/copy/vipCopies';
import { dialogs } from '../../platform/screen/dialogs';
import { CopyNormalItemUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { ItemDetail } from '../../widgets/item/ItemDetail';
import { isSweeping } from './isSweeping';
import { BUTTON_DOT, cardOf, type RowMarks, showRate } from './rowMarks';

const COLOUR = { some: color[101], none: color[204] };
const LOOT_SCALE = 0.6;

/** A copy that is fought or swept from its row. */
export class CopyNormalItem extends CopyNormalItemUI {
  declare dataSource: VipCopyRow & RowMarks;
  /** One tap buys one entry at most. */
  private hasBought = false;

  override onAwake(): void {
    bindClickEvent(this.m_grp_Loot, this, (notice: PointerNotice) => ItemDetail.showDetail(notice));
    this.setupRedMap([
      { key: dot.rd_default1, pos: BUTTON_DOT, parent: this.m_btn_Fight },
      { key: dot.rd_default2, pos: BUTTON_DOT, parent: this.m_btn_Sweep },
    ]);
  }

  dataChanged(): void {
    const { dataSource: row } = this;
    const { open, state, freeNum, buyNum } = row;
    // Free entries come before bought ones. With freeNum 0 and buyNum 2 the row shows 2 as
    // purchasable and its price; with freeNum 1 it shows 1 as free and hides the price.
    const isFree = freeNum > 0;
    const { copy_fight: fight, copy_sweep: sweep } = CommonState;
    this.m_img_Bg.skin = cardOf(row.type);
    this.m_txt_Title.text = row.name;
    // Of the whole loot list just the first item is shown; an empty list gives an empty strip.
    showItems(
      this.m_grp_Loot,
      row.loot.slice(0, 1).map(({ data }) => data),
      LOOT_SCALE,
    );
    // Equal ends of the range are merged by the Set: two different values a and b become "a~b",
    // while a and a become just "a".
    this.m_txt_LootArea.text = [...new Set(row.lootArea)].join('~');
    this.m_txt_Info.text = getLang(isFree ? Lang.freeToday : Lang.purchasable);
    this.m_txt_Num.text = isFree ? freeNum : buyNum;
    this.m_txt_Num.color = isFree || buyNum > 0 ? COLOUR.some : COLOUR.none;
    this.m_txt_Cost.text = row.cost;
    this.m_txt_Open.text = row.cond;
    this.m_txt_Info.visible = this.m_txt_Num.visible = open;
    this.m_txt_Open.visible = !open;
    this.m_grp_Cost.visible = open && !isFree;
    // Fight and sweep exclude each other, as state can equal one of the two values at most. In any
    // other state both buttons are hidden.
    this.m_img_Fight.visible = this.m_btn_Fight.visible = state === fight;
    this.m_img_Sweep.visible = this.m_btn_Sweep.visible = state === sweep;
    this.m_grp_Copy.gray = !open;
    // The marks come after the row itself, so until then the keys are missing and the dots stay
    // off.
    this.setupRedPoint(dot.rd_default1, row[dot.rd_default1] === true);
    this.setupRedPoint(dot.rd_default2, row[dot.rd_default2] === true);
    showRate(this, row);
  }

  onClickFight(): void {
    const { type, copyId } = this.dataSource;
    BattleMgr.startBattle(BattleType.pve, type, { copyId, manyNum: 1 });
  }

  onClickSweep(): void {
    // Leaves before hasBought is reset. Otherwise a second tap during a running sweep would give
    // the chain another purchase.
    if (isSweeping()) return;
    this.hasBought = false;
    this.sweep();
  }
  private sweep(): void {
    exeCmd(cmdID.copyWipe, { copyId: this.dataSource.copyId, num: 1 }, this);
  }

  on_cmd_copy_copyWipe(answer: Answer<SweepAnswer>): void {
    // A failed command and a lack of the needed item both end the chain here without a message
    // from this row.
    if (answer.errorId !== undefined || 'noItem' in answer) return;
    const { copyId } = this.dataSource;
    // Answers are told apart by the key they carry. What remains after this test is the lack of
    // entries, which leads to a purchase unless one was already made for this tap.
    if ('rewards' in answer) {
      // The next one may have its price before the result is there.
      dialogs.coverFinger('brief');
      Scene.loadDialog(screens.CopySweepReward.url, false, { result: answer, copyId });
    } else if (!this.hasBought) {
      // Set before the command goes out. If the sweep after the purchase is refused for lack of
      // entries again, the chain stops instead of buying in a loop.
      this.hasBought = true;
      exeCmd(cmdID.buyCopyCount, { copyId }, this);
    }
  }

  /** The price stands beside the button, so the sweep follows at once. */
  on_cmd_copy_buyCopyCount(answer: Answer<PlainRecord>): void {
    // Sweeps through the private method and not through onClickSweep, which would clear hasBought.
    if (answer.errorId === undefined) this.sweep();
  }
}
