/*
 * The main page for looking at another player. Opening it hides the page and asks for the player;
 * a good answer selects hero 0 and asks for the four values in VALUES, whose setters draw the
 * parts. The hero's row makes the page visible again. The setters also note in m_worn what is
 * worn, and taps on slots and on the contract look there before opening a detail page.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import { cmdID as otherCmd, prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import type { ScreenInfo } from '../../defs/screens/info';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { isBreakRing } from '../../defs/util/equipSlots';
import type { WornContract } from '../../model/contract/contracts';
import type { RoleCrystal } from '../../model/crystal/crystals';
import type { RoleEquip } from '../../model/hero/wearing';
import { RoleMainOtherUI } from '../../ui/otherPlayer';
import { GENERAL_SLOTS, SlotPanel } from '../../widgets/item/SlotPanel';
import { CRYSTAL_SLOTS, crystalCell, equipCell, isWorn, showHero, showSeal } from '../hero/portrait';
import { gameMenu } from '../hud/GameMenu';

/** Below this level a player's abyss gear and devil arms are not shown. */
const SHOWS_ALL_FROM = 200;

const VALUES = ['cp_roleHeroInfo', 'cp_roleEquipList', 'cp_roleCrystalList', 'cp_roleContractInfo'] as const;

/** A hero of another player with everything that he wears, and the ways to his other pages. */
export class RoleMainOther extends RoleMainOtherUI {
  static url = screens.RoleMainOther.url;
  static info = screens.RoleMainOther.info;

  /**
   * The callback is an arrow that runs on a tap, so it may use m_worn although that field is
   * initialised after both panels.
   */
  private readonly m_equips = new SlotPanel(
    this,
    GENERAL_SLOTS,
    this.m_grp_Equip,
    (part) => this.onTapSlot(part),
    {
      showsEffects: true,
    },
  );
  private readonly m_crystals = new SlotPanel(this, CRYSTAL_SLOTS, this.m_grp_Crystal, (part) =>
    this.onTapSlot(part),
  );
  /** Whether something is worn, by part. */
  private readonly m_worn = new Map<number, boolean>();
  /** Whom the page shows, or showed before it was asked for somebody else. */
  private m_nickName: string | undefined;

  override onAwake(): void {
    this.watch('enemyManagerEntity', prop_EnemyManagerEntity);
  }

  /** The model still holds whoever was looked at before, so nothing shows until the answer has come. */
  override onOpened(who: { userId: number | string; serverId?: number | string | undefined }): void {
    this.visible = false;
    // Takes the former player's name out of the title while the answer is awaited.
    gameMenu()?.updateTitleMenuTitle(' ');
    exeCmd(otherCmd.getShowHeroData, who, this);
  }

  on_cmd_enemyManager_getShowHeroData(answer: AnswerTo<'cmd_enemyManager_getShowHeroData'>): void {
    if (answer.errorId !== undefined) return this.stayWithLast();
    this.m_nickName = answer.nickName;
    gameMenu()?.updateTitleMenuTitle(answer.nickName);
    // A level of 199 disables both buttons and 200 enables them. A missing level counts as 0.
    this.m_btn_Abyss.disabled = this.m_btn_DevilArms.disabled = (answer.lvl ?? 0) < SHOWS_ALL_FROM;
    exeCmd(otherCmd.heroChange, { index: 0 });
    // Called directly, so the first hero's values are asked for without waiting for cp_heroChange.
    this.askForHero();
  }

  /**
   * Handles a failed request. If no player was ever shown there is nothing to return to, so the
   * page closes, but only while it is the current view, because a late answer must not close
   * another one. Otherwise the last player's page and title come back.
   */
  private stayWithLast(): void {
    if (this.m_nickName === undefined) {
      if (Scene.curView === this) Scene.backView();
      return;
    }
    this.visible = true;
    gameMenu()?.updateTitleMenuTitle(this.m_nickName);
  }

  set cp_heroChange(_index: number) {
    this.askForHero();
  }

  private askForHero(): void {
    gameMenu()?.updateHeroMenuOtherList();
    for (const value of VALUES) getEntityInfo('enemyManagerEntity', value);
  }

  set cp_roleHeroInfo(row: Row<'t_hero'>) {
    this.visible = true;
    showHero(this, row, ResType.rt_jobIcon);
  }

  set cp_roleEquipList(equips: readonly RoleEquip[]) {
    for (const equip of equips) {
      // Recorded by part, the same number that a tap on the panel hands to onTapSlot.
      this.m_worn.set(equip.part, isWorn(equip));
      this.m_equips.show(equip.part, equipCell(equip));
    }
  }

  set cp_roleCrystalList(crystals: readonly RoleCrystal[]) {
    crystals.forEach((crystal, i) => {
      this.m_worn.set(crystal.part, isWorn(crystal));
      // The animation is found by position in the list and the cell by crystal.part, so the
      // crystals must come in the order of CRYSTAL_SLOTS for the two to agree.
      this[`m_ani_Tring${CRYSTAL_SLOTS[i]}`].visible = isWorn(crystal);
      this.m_crystals.show(crystal.part, crystalCell(crystal));
    });
  }

  set cp_roleContractInfo(contract: WornContract) {
    this.m_worn.set(contract.part, isWorn(contract));
    showSeal(this, [this.m_grp_Contract], contract);
  }

  private onTapSlot(part: number): void {
    const { url, info } = isBreakRing(part) ? screens.EquipBreakOther : screens.EquipDetailOther;
    // A part with no entry yet reads as undefined and, like an empty slot, opens nothing.
    if (this.m_worn.get(part)) Scene.loadView(url, info, part);
  }

  private open({ url, info }: { url: string; info: ScreenInfo }): void {
    Scene.loadView(url, info);
  }

  onClickContract(): void {
    // The entry is stored under contract.part, so that part has to equal slot.angelOrDemon for
    // this page to open.
    if (this.m_worn.get(slot.angelOrDemon)) this.open(screens.RoleContractOther);
  }
  onClickRoleProperty(): void {
    this.open(screens.RolePropertyOther);
  }
  onClickSkill(): void {
    this.open(screens.RoleSkillOther);
  }
  onClickAbyss(): void {
    this.open(screens.RoleAbyssOther);
  }
  onClickDevilArms(): void {
    this.open(screens.DevilArmsOther);
  }
}
