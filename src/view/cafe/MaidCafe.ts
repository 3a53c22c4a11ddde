/*
 * Runs the cafe screen with its four pages, of which one is shown and kept up to date at a time.
 * Choosing a tab switches the stack and requests that page's value; the value comes in through the
 * setter of the same name, which lets the page be drawn and then asks for the red dots again. The
 * buttons send commands, and the three that raise a level pass the screen along to get the answer
 * and play an animation. The needs for training are kept from the last answer, so that a shortage
 * is noticed before any command goes out.
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { quietly } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID, prop_DemonLotusEntity } from '../../defs/models/demonLotusEntity';
import { screens } from '../../defs/screens/screens';
import type { NeedItem } from '../../defs/util/items';
import { lacking } from '../../rules/item/costs';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { levelText } from '../../rules/text/levelText';
import { MaidCafeUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { styleText } from '../../widgets/text/styleText';
import { showLuxury, showMaid, showProfit, showReputation } from './pages';

/**
 * The order must match both the tab buttons and the pages of the stack, since one index is used
 * for all three. Each value is also the name of a setter below.
 */
const TABS = [
  { value: 'cp_lotusDetail', dot: 'rd_maidProfit' },
  { value: 'cp_lotusLvInfo', dot: 'rd_maidDecorate' },
  { value: 'cp_lotusAdvInfo', dot: 'rd_maidPropaganda' },
  { value: 'cp_lotusTreaInfo', dot: 'rd_maidUpgrade' },
] as const;

/** The maid greets with another talk from each of these levels on. */
const FIRST_TALK = 20;
/** From the buttons up to the maid. */
const STAGE_HEIGHT = 570;
/**
 * A level equal to a bound already counts. Level 200 gives talk 21, level 399 gives 22, and below
 * 200 it stays at 20.
 */
const TALK_LEVELS = [200, 300, 400];
/** A link with this sub id leads on to the guests. */
const TO_GUESTS = 1;

/** The maid cafe: what it has earned, and its three ladders. */
export class MaidCafe extends MaidCafeUI {
  static url = screens.MaidCafe.url;
  static info = screens.MaidCafe.info;

  private m_hasGreeted = false;
  /**
   * Empty until the training page has had its first answer; onClickTrain then finds nothing
   * lacking and sends the command.
   */
  private m_trainingNeeds: Readonly<Record<number, NeedItem | undefined>> = {};

  override onAwake(): void {
    // The spread ties each tab's dot to the tab button at the same place. The last argument is
    // false just for the dot of the page that is open when it is asked, and true for the buttons'
    // dots.
    hangDots(
      this,
      {
        ...Object.fromEntries(TABS.map(({ dot }, i) => [dot, this.m_tab_Maid.children[i]])),
        rd_maidProfitGet: this.m_btn_GetExp,
        rd_maidDecorateShop: this.m_btn_Decoration,
        rd_maidPropagandaShop: this.m_btn_Propaganda,
        rd_maidTrain: this.m_btn_Train,
      },
      (name) => name !== TABS.at(this.m_stk_Maid.selectedIndex)?.dot,
    );
    styleText(2, this.m_div_MaidCurProp, this.m_div_MaidNextProp);
    // The watch comes before the request, so the setters are in place when the values arrive.
    this.watch('demonLotusEntity', prop_DemonLotusEntity);
    getEntityInfo('demonLotusEntity');
  }

  override onEnable(): void {
    tellReady(this);
  }

  /** The way to star dust leads to the first page, also from the cafe itself. */
  override onOpened(params?: { subId?: number }): void {
    // The tab is moved quietly and its handler called by hand, so the first page is requested
    // exactly this way even if the tab stood at 0 already.
    quietly(() => (this.m_tab_Maid.selectedIndex = 0));
    this.onSelectMaid(0);
    if (params?.subId === TO_GUESTS) this.onClickBusiness();
  }

  override onRefresh(): void {
    // Reads the stack and not the tab, so the index must be one of the four places in TABS.
    getEntityInfo('demonLotusEntity', TABS[this.m_stk_Maid.selectedIndex].value);
  }

  onSelectMaid(index: number): void {
    // The stack has to move first, because onRefresh takes from it which page to request.
    this.m_stk_Maid.selectedIndex = index;
    this.onRefresh();
  }

  set lvl(level: number) {
    this.m_txt_LuxuryLv.text = levelText(level);
  }
  set advanceLvl(level: number) {
    this.m_txt_ReputationLv.text = levelText(level);
  }
  /**
   * The level may change many times while the screen is open, but the maid greets at the first
   * value only.
   */
  set treasureLvl(level: number) {
    this.m_txt_MaidLv.text = levelText(level);
    if (!this.m_hasGreeted)
      Game.instance.playTalk(FIRST_TALK + TALK_LEVELS.filter((from) => level >= from).length);
    this.m_hasGreeted = true;
  }

  // The pages draw on the same coffee, so each change may put out the dots of the others.
  set cp_lotusDetail(profit: Value<'demonLotusEntity', 'cp_lotusDetail'>) {
    showProfit(this, profit);
    getEntityPoint(['rd_maidGroup1', 'rd_maidProfitGet']);
  }
  set cp_lotusLvInfo(luxury: Value<'demonLotusEntity', 'cp_lotusLvInfo'>) {
    showLuxury(this, luxury);
    getEntityPoint(['rd_maidGroup1', 'rd_maidDecorateShop']);
  }
  set cp_lotusAdvInfo(reputation: Value<'demonLotusEntity', 'cp_lotusAdvInfo'>) {
    showReputation(this, reputation);
    getEntityPoint(['rd_maidGroup1', 'rd_maidPropagandaShop']);
  }
  set cp_lotusTreaInfo(maid: Value<'demonLotusEntity', 'cp_lotusTreaInfo'>) {
    // Kept for onClickTrain, which compares these needs without asking for them again.
    this.m_trainingNeeds = maid.needItems;
    showMaid(this, maid);
    getEntityPoint(['rd_maidGroup1', 'rd_maidTrain']);
  }

  onClickGetExp(): void {
    exeCmd(cmdID.getRevenue);
  }
  onClickBusiness(): void {
    Scene.loadDialog(screens.MaidTrade.url);
  }

  onClickDecorate(): void {
    // Handing over this lets the answer come back to the on_cmd method below. An answer with an
    // errorId plays nothing.
    exeCmd(cmdID.upLotus, undefined, this);
  }
  on_cmd_demonlotus_upLotus({ errorId }: AnswerTo<'cmd_demonlotus_upLotus'>): void {
    if (errorId === undefined) showUpAni(4, [320, 928], STAGE_HEIGHT);
  }

  onClickPropaganda(): void {
    exeCmd(cmdID.lotusAdvance, undefined, this);
  }
  on_cmd_demonlotus_lotusAdvance(answer: AnswerTo<'cmd_demonlotus_lotusAdvance'>): void {
    // Advertising can go through without error and still not succeed, so the animation depends on
    // isSucceed as well.
    if (answer.errorId === undefined) showUpAni(answer.isSucceed ? 4 : 2, [320, 928], STAGE_HEIGHT);
  }

  onClickTrain(): void {
    // Looks for the first need that is not covered, genuineQi before lotus, so with both short the
    // player is led to genuineQi. An item that is not needed has no entry and is passed over.
    const short = [item.genuineQi, item.lotus].find((id) => {
      const need = this.m_trainingNeeds[id];
      return need && lacking(need) > 0;
    });
    if (short) raiseGainWay(short);
    else exeCmd(cmdID.treasureTrain, undefined, this);
  }
  on_cmd_demonlotus_treasureTrain(answer: AnswerTo<'cmd_demonlotus_treasureTrain'>): void {
    if (answer.errorId === undefined) showUpAni(answer.isSucceed ? 4 : 2, [320, 918], STAGE_HEIGHT);
  }
}
