/*
 * Runs the page on which the slot of a worn piece is refined. Opening, refreshing or changing the
 * hero asks for the slot list; its setter fills the panel and picks a slot, and picking asks for
 * that slot's details, whose setter fills the rest of the page. m_part carries the choice between
 * these steps and into the refine command. The answer to that command only plays effects.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  t_item_iconId,
  t_itemEquip_slotStrengthProperty,
  t_strengthRefine_needStrLvl,
  t_strengthRefine_strAddition,
  t_strengthRefine_succeedPro,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ratePercent } from '../../defs/util/texts';
import type { EquipRefine } from '../../model/forge/refining';
import type { ForgeEquip } from '../../model/forge/slots';
import { ForgeRefineUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { showGain, showStep } from '../../widgets/controls/upgradePage';
import { GENERAL_SLOTS, type SlotDots, SlotPanel } from '../../widgets/item/SlotPanel';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import { gameMenu } from '../hud/GameMenu';
import { Outcome, showOutcome, STAGE_HEIGHT } from './effects';
import { pieceOnStage } from './pieceOnStage';

const DOUBLE = { effect: 5, at: [320, 855] } as const;

const isWorn = ({ state }: ForgeEquip): boolean => state === CommonState.equip_wear;
const shareOf = (row: Row<'t_strengthRefine'> | null): string =>
  ratePercent(row?.[t_strengthRefine_strAddition] ?? 0);

/** Makes the strengthening of a slot worth more. An attempt can fail, or count twice. */
export class ForgeRefine extends ForgeRefineUI {
  static url = screens.ForgeRefine.url;
  static info = screens.ForgeRefine.info;

  private readonly m_slots = new SlotPanel(this, GENERAL_SLOTS, this.m_grp_Equip, (part) =>
    this.choose(part),
  );
  private m_equipData: readonly ForgeEquip[] = [];
  /**
   * Slot 0 is a real slot, so undefined alone means that none is chosen.
   */
  private m_part: number | undefined;
  private m_retainHero = false;

  override onAwake(): void {
    hangDots(this, { rd_equipRefineUp: this.m_btn_Refine });
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    this.follow('userEntity', prop_UserEntity, 'gold', 'diamond');
  }

  override onEnable(): void {
    gameMenu()?.updateHeroMenuRedType(dot.rd_heroRefine);
    tellReady(this);
  }

  /**
   * ForgeStrength passes both values; without a part the list setter picks the first worn slot.
   */
  override onOpened({ part, retainHero = false }: { part?: number; retainHero?: boolean } = {}): void {
    this.m_part = part;
    this.m_retainHero = retainHero;
    this.askForSlots();
  }

  /**
   * Leaves m_part alone, so the new list opens on the same slot.
   */
  override onRefresh(): void {
    super.onRefresh();
    this.askForSlots();
  }

  /**
   * With retainHero the menu keeps its hero; otherwise its index goes back to 0.
   */
  override onDestroy(): void {
    if (!this.m_retainHero) gameMenu()?.updateHeroMenuHeroIndex(0);
  }

  private askForSlots(): void {
    getEntityInfo('heroManagerEntity', 'cp_refineEquipList');
  }

  set gold(gold: number) {
    this.m_txt_GoldNum.text = gold;
  }
  set diamond(diamond: number) {
    this.m_txt_DiamondNum.text = diamond;
  }

  set cp_heroChange(_index: number) {
    // A part left over from the old hero would win over the new hero's first worn slot when the
    // list arrives.
    this.m_part = undefined;
    this.askForSlots();
  }

  set cp_refineEquipList(slots: readonly ForgeEquip[]) {
    // choose looks the part up here, so the list must be stored before it is called.
    this.m_equipData = slots;
    for (const slot of slots) {
      const cell = new ItemData(slot.itemCfg, slot);
      cell.m_isGray = !isWorn(slot);
      if (slot.strengthLvl > 0) cell.m_des2 = `+${slot.strengthLvl}`;
      if (slot.refineLvl > 0) cell.m_des1 = getLang(Lang.level, slot.refineLvl);
      this.m_slots.show(slot.part, cell);
    }
    // The remembered part wins, even when it is 0; otherwise the first worn slot is taken. With
    // nothing worn the result is undefined, and m_txt_Empty shows instead of the details.
    const part = this.m_part ?? slots.find(isWorn)?.part;
    this.m_txt_Empty.visible = part === undefined;
    this.m_grp_Info.visible = part !== undefined;
    if (part !== undefined) this.choose(part);
    getEntityPoint(['rd_equipRefineList']);
    gameMenu()?.updateHeroMenuRed(dot.rd_heroRefine);
  }

  /**
   * Serves both the taps on the panel and the list setter. A slot without a worn piece is ignored,
   * and the former choice stays.
   */
  private choose(part: number): void {
    if (!this.m_equipData.some((slot) => slot.part === part && isWorn(slot))) return;
    this.m_part = this.m_slots.chosen = part;
    getEntityInfo('heroManagerEntity', 'cp_equipRefine', { part });
  }

  set cp_equipRefine(refine: EquipRefine) {
    const { part, strengthLvl, refineLvl, itemCfg, equipCfg, curCfg, nextCfg, isMax, needItems } = refine;
    const needed = curCfg?.[t_strengthRefine_needStrLvl] ?? 0;
    // With needed at 20, a strength of 15 hides cost and chance, shows the text about the level
    // and disables the button; 20 turns all of that round. At isMax cost, chance and that text are
    // hidden and the button is disabled.
    const isReady = !isMax && strengthLvl >= needed;
    this.m_txt_Name.text = itemName(itemCfg);
    this.m_img_Equip.skin = pieceOnStage(itemCfg[t_item_iconId]);
    this.m_txt_Info.text = getLang(Lang.refineLevel, refineLvl);
    const name = propName(equipCfg?.[t_itemEquip_slotStrengthProperty] ?? 0);
    showGain(this.m_txt_CurPro, this.m_txt_NextPro, name, shareOf(curCfg), isMax ? null : shareOf(nextCfg));
    showStep(this, isMax ? null : needItems);
    this.m_grp_Cost.visible = this.m_txt_Success.visible = isReady;
    // 8500 in the table is passed on as 85, and a missing row as 0.
    this.m_txt_Success.text = getLang(Lang.successChance, (curCfg?.[t_strengthRefine_succeedPro] ?? 0) / 100);
    this.m_txt_Need.visible = !isMax && !isReady;
    this.m_txt_Need.text = getLang(Lang.refineNeedsLevel, needed);
    this.m_btn_Refine.disabled = !isReady;
    getEntityPoint(['rd_equipRefineUp'], [part]);
  }

  set rd_equipRefineList(dots: SlotDots) {
    this.m_slots.mark(dots);
  }

  onClickRefine(): void {
    if (this.m_part !== undefined) exeCmd(cmdID.equipRefine, { part: this.m_part }, this);
  }

  on_cmd_heroManager_equipRefine(answer: AnswerTo<'cmd_heroManager_equipRefine'>): void {
    if (answer.errorId !== undefined) return;
    const flags = (answer[dsConsts.ExUserData.strengthArr] ?? []) as readonly boolean[];
    // The second flag is not used. [true, false, true, false] plays the raised outcome and then
    // DOUBLE, [false, false, false, true] the failure and then the loss. An empty list leaves
    // isRaised undefined, which counts as a failure.
    const [isRaised, , isDouble, isDropped] = flags;
    showOutcome(isRaised ? Outcome.raised : Outcome.failure);
    if (isRaised && isDouble) showUpAni(DOUBLE.effect, DOUBLE.at, STAGE_HEIGHT);
    if (!isRaised && isDropped) showOutcome(Outcome.loss);
  }

  onClickBack(): void {
    Scene.backView();
  }
}
