/*
 * Runs the screen of the gold trials: a list to choose from, the details of the chosen trial, and
 * its fight and sweep. The listing arrives first and settles which trial is chosen; onSelectBoss
 * then asks for that trial's details, and the setter of cp_goldCopyInfo shows them. The fight,
 * sweep and help buttons read the stored listing, and the current copyId is derived from it and
 * the chosen index. A sweep remembers its own trial, so that its answer is handled for that one.
 */
import { BattleMgr } from '../../../battle/BattleMgr';
import { Game } from '../../../core/app/Game';
import { asOpened, isRenewal } from '../../../core/base/renewal';
import type { Answer } from '../../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { Scene } from '../../../core/screen/Scene';
import { color } from '../../../defs/consts/colors';
import { BattleType, PveBattleType } from '../../../defs/enums/battle';
import { copyTypeKey } from '../../../defs/enums/fights';
import { spItemIdKey as item } from '../../../defs/enums/items';
import * as Lang from '../../../defs/lang';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { cmdID, prop_CopyEntity } from '../../../defs/models/copyEntity';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { screens } from '../../../defs/screens/screens';
import { t_monster_displayID, t_monster_magicLvl } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { GoldCopy } from '../../../model/copy/goldTrials';
import type { SweepAnswer } from '../../../model/copy/sweeps';
import { player } from '../../../model/player';
import { raiseGainWay } from '../../../rules/item/raiseGainWay';
import { get_t_monster_level } from '../../../rules/monsters';
import { levelText } from '../../../rules/text/levelText';
import { CopyGoldUI } from '../../../ui/zel';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';
import { costPicture } from '../../../widgets/controls/costLine';
import { hangDots } from '../../../widgets/controls/redDots';
import { showRewards } from '../../../widgets/controls/rewardCells';
import { markRows, selectRow } from '../../../widgets/controls/rows';
import { tellReady } from '../../../widgets/controls/tellReady';
import { resetImgScale } from '../../../widgets/text/pictures';
import { isSweeping } from '../isSweeping';
import { type DropBuff, shownEntries, showRate } from '../rowMarks';

const HELP = 14;
const COLOURS = { fits: 1, tooHigh: 202 } as const;
/** Of two buttons, from the middle. */
const APART = 130;
const BADGE = [55, 1030] as const;

type Listing = Value<'copyEntity', 'cp_goldCopyList'>;

/** The gold trials side by side, and the chosen one from near. */
export class CopyGold extends CopyGoldUI {
  static url = screens.CopyGold.url;
  static info = screens.CopyGold.info;

  /**
   * The last listing received, undefined until the first one. It is the source for copyId, the
   * ticket counts and the help values.
   */
  private listing: Listing | undefined;
  /**
   * Index into copyList, not a copyId; -1 until a listing has set it.
   */
  private chosen = -1;
  /** The trial that was swept last. Another may be chosen before its result is there. */
  private sweptId = 0;

  override onAwake(): void {
    hangDots(this, { rd_copyGoldFight: this.m_btn_Fight, rd_copyGoldSweep: this.m_btn_Sweep });
    this.follow('activityEntity', prop_ActivityEntity, 'cp_dropBuff');
    this.watch('userEntity', prop_UserEntity);
    this.follow('copyEntity', prop_CopyEntity, 'cp_goldCopyList');
    this.diamond = player().getDiamond();
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onRefresh(): void {
    asOpened(() => super.onRefresh());
  }

  /**
   * Undefined before the first listing and while the index points at no trial, so the callers
   * check it before they act.
   */
  private get copyId(): number | undefined {
    return this.listing?.copyList[this.chosen]?.copyId;
  }

  set diamond(diamond: number) {
    this.m_txt_Diamond.text = diamond;
  }

  set cp_dropBuff({ copyRate }: DropBuff) {
    // The rate for this kind of trial may be missing or 0; showRate then gets an empty object in
    // place of a buff.
    const rate = copyRate?.[copyTypeKey.hell];
    showRate(this, rate ? { buff: { copyRate: rate } } : {}, BADGE);
  }

  // ---- the list

  set cp_goldCopyList(listing: Listing) {
    const { copyList, haveMoney } = (this.listing = listing);
    const { m_list_Boss: list } = this;
    this.m_txt_TicketNum.text = haveMoney.ticketNum;
    this.m_txt_FakeNum.text = haveMoney.fakeNum;
    list.array = copyList;
    const firstClosed = copyList.findIndex(({ openData }) => !openData.isOpen);
    // Picks the last trial before the first closed one, and does so just while nothing is chosen,
    // so a later listing keeps the player's choice. If the third of five is the first closed,
    // firstClosed is 2 and chosen becomes 1. If none is closed, findIndex gives -1 and chosen
    // becomes 4, the last.
    if (this.chosen < 0) this.chosen = (firstClosed < 0 ? copyList.length : firstClosed) - 1;
    // When the list already stands on this index there is no selection to move, so the handler is
    // called directly and the details are asked for again. Otherwise the selection is moved to it.
    if (list.selectedIndex === this.chosen) this.onSelectBoss(this.chosen);
    else list.selectedIndex = this.chosen;
    getEntityPoint(['rd_copyGoldList']);
  }

  set rd_copyGoldList(dots: readonly boolean[]) {
    markRows(this.m_list_Boss, dots);
  }

  onSelectBoss(index: number): void {
    const copy = this.listing?.copyList[index];
    // A closed trial, or an index outside the list, changes neither the choice nor the details on
    // show.
    if (copy?.openData.isOpen) {
      this.chosen = index;
      selectRow(this.m_list_Boss, index);
      getEntityInfo('copyEntity', 'cp_goldCopyInfo', { copyId: copy.copyId });
    }
    // Scrolls to the row before the selected one, so that its neighbour comes into view too: index
    // 3 scrolls to 2. Index 0 has no such neighbour and is left out.
    if (index >= 1 && !isRenewal()) this.m_list_Boss.scrollTo(index - 1, 100);
  }

  onClickLeft(): void {
    const { m_list_Boss: list } = this;
    // Stops at the first row rather than going round to the last.
    list.selectedIndex = Math.max(0, list.selectedIndex - 1);
  }
  onClickRight(): void {
    const { m_list_Boss: list } = this;
    // Stops at the last row: with five rows, index 4 stays 4.
    list.selectedIndex = Math.min(list.length - 1, list.selectedIndex + 1);
  }

  // ---- the chosen one

  set cp_goldCopyInfo(copy: GoldCopy) {
    const { copyId, monsterCfg, userLv, waves, progress, lootInfo, leftNum, ticketInfo } = copy;
    // The first ticket entry alone is used, for the price and its picture.
    const [ticket] = Object.values(ticketInfo);
    const level = get_t_monster_level(monsterCfg);
    createUIAnime(this.m_ani_Monster, {
      id: monsterCfg[t_monster_displayID] ?? 0,
      preix: 'monster_stage/m',
    });
    this.m_txt_NeedLv.text = getLang(Lang.copyLevel, levelText(level, monsterCfg[t_monster_magicLvl]));
    // A level equal to the player's own still fits: 30 against 30 takes the first colour, 31
    // against 30 the second.
    this.m_txt_NeedLv.color = color[level <= userLv ? COLOURS.fits : COLOURS.tooHigh];
    this.m_txt_MaxNum.text = getLang(Lang.waves, waves);
    showRewards(this.m_box_Get, lootInfo.lootPer);
    showRewards(this.m_box_PGet, lootInfo.lootExtra, 0.8);
    this.m_txt_TimeLeft.text = getLang(Lang.timesLeft, shownEntries(leftNum));
    this.m_txt_CostNum.text = ticket.needNum;
    resetImgScale(this.m_img_Item, costPicture(ticket), 40, 40);

    // Fighting is offered until all waves are held, sweeping as soon as one is. Of 10 waves,
    // progress 0 gives the fight alone, 4 gives both and 10 gives the sweep alone.
    const [mayFight, maySweep] = [progress < waves, progress > 0];
    // With both buttons on show, the fight stands 130 to one side of the middle and the sweep 130
    // to the other. A button that is alone gets 0 and stands in the middle.
    const apart = mayFight && maySweep ? APART : 0;
    this.m_btn_Fight.visible = mayFight;
    this.m_img_Fight.visible = !maySweep;
    this.m_btn_Sweep.visible = this.m_txt_WDesc.visible = maySweep;
    this.m_btn_Fight.centerX = apart;
    this.m_btn_Sweep.centerX = -apart;
    // The dots of the two buttons belong to one trial, so they are asked for with its copyId
    // whenever the details change.
    getEntityPoint(['rd_copyGoldGroup1'], [{ copyId }]);
  }

  onClickAdd(): void {
    raiseGainWay(item.bossTessera);
  }
  onClickInfo(): void {
    Game.instance.showHelp(HELP, this.listing?.helpInfo);
  }

  onClickFight(): void {
    const { copyId, listing } = this;
    if (!copyId || !listing) return;
    const {
      haveMoney: { ticketNum, fakeNum },
      helpInfo: [substitutes],
    } = listing;
    // The first value of helpInfo is how many fakeNum can stand in for a ticket. With no ticket, 2
    // of them and 3 needed, the player is shown how to get tickets; with 3 the battle starts.
    if (ticketNum < 1 && fakeNum < substitutes) this.onClickAdd();
    else BattleMgr.startBattle(BattleType.pve, PveBattleType.hell, { copyId, manyNum: 1 });
  }

  onClickSweep(): void {
    // Nothing is sent without a chosen trial or while a sweep is running, so sweptId is not
    // overwritten before its answer.
    if (!this.copyId || isSweeping()) return;
    this.sweptId = this.copyId;
    exeCmd(cmdID.copyWipe, { copyId: this.sweptId, num: 1 }, this);
  }

  /**
   * Handles the sweep by its outcome. An error ends here; a lack of items leads to the ways of
   * gaining them; used-up entries send the purchase of more for the trial that was swept; anything
   * else opens the reward dialog. The purchase does not repeat the sweep, so the player has to tap
   * again.
   */
  on_cmd_copy_copyWipe(result: Answer<SweepAnswer>): void {
    const { sweptId: copyId } = this;
    if (result.errorId !== undefined) return;
    if ('noItem' in result) raiseGainWay(result.itemId, result.buyNum);
    else if ('noCopyTimes' in result) exeCmd(cmdID.buyCopyCount, { copyId });
    else Scene.loadDialog(screens.CopySweepReward.url, false, { result, copyId });
  }
}
