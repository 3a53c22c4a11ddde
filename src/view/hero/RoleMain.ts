/*
 * Gathers what the selected hero wears and leads on to the pages that improve it. Each cp_ setter
 * keeps its value for later taps, draws it, and then asks for the red dots that belong to it; the
 * rd_ setters mark the slots when those dots arrive. Taps on a slot look it up in the lists kept,
 * so a tap before the data has come does nothing. A tipPart given on opening waits until the
 * equipment list can show where to put the pulsing circle.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import * as Lang from '../../defs/lang';
import type { ScreenInfo } from '../../defs/screens/info';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { t_hero_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import type { WornContract } from '../../model/contract/contracts';
import type { RoleCrystal } from '../../model/crystal/crystals';
import type { RoleEquip } from '../../model/hero/wearing';
import { RoleMainUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { GENERAL_SLOTS, type SlotDots, SlotPanel } from '../../widgets/item/SlotPanel';
import { gameMenu } from '../hud/GameMenu';
import { heroPage } from './heroPage';
import { CRYSTAL_SLOTS, crystalCell, equipCell, isWorn, showHero, showSeal } from './portrait';

const { paralysisRing, reviveRing, protectRing, harmRing } = heroEquipIndexKey;
const FIRST_CONTRACT = 1_100_001;

/**
 * The circle shrinks to 0.8 of its size in one second and grows back in the next, so a round takes
 * two seconds.
 */
const PULSE = { scaleX: 0.8, scaleY: 0.8 };
const PULSE_MS = { ms: 1000 };

/** The selected hero with everything that he wears, and the ways to all that makes him stronger. */
export class RoleMain extends heroPage(RoleMainUI, {
  values: ['cp_roleHeroInfo', 'cp_roleEquipList', 'cp_roleCrystalList', 'cp_roleContractInfo'],
  dots: 'rd_heroRole',
}) {
  static url = screens.RoleMain.url;
  static info = screens.RoleMain.info;

  private readonly m_equips = new SlotPanel(
    this,
    GENERAL_SLOTS,
    this.m_grp_Equip,
    (part) => this.onTapEquip(part),
    { showsEffects: true },
  );
  /**
   * Taps here are not told to a guide, unlike those on the equipment.
   */
  private readonly m_crystals = new SlotPanel(
    this,
    CRYSTAL_SLOTS,
    this.m_grp_Crystal,
    (part) => this.onTapCrystal(part),
    { tellsGuide: false, dot: 'm_red1' },
  );
  private readonly m_pulse = new Timeline()
    .to(this.m_img_Tip, PULSE, PULSE_MS)
    .to(this.m_img_Tip, { scaleX: 1, scaleY: 1 }, PULSE_MS);
  /** The contract without its red dot, which never turns grey. */
  private readonly m_seal = [...this.m_grp_Contract.children];
  private m_heroCfg: Row<'t_hero'> | undefined;
  private m_equipList: readonly RoleEquip[] = [];
  private m_crystalList: readonly RoleCrystal[] = [];
  private m_contract: WornContract | undefined;
  /** The slot at which whoever has opened the page wants to point. */
  private m_tipPart: number | undefined;

  override onAwake(): void {
    super.onAwake();
    // The dots are hung after the field m_seal has copied the contract's children; copied later,
    // the list would take in the dot, and it would turn grey with the seal.
    hangDots(this, {
      rd_roleContract: this.m_grp_Contract,
      rd_roleSkill: this.childNamed('Skill'),
      rd_roleRune: this.childNamed('Rune'),
      rd_roleAbyss: this.childNamed('Abyss'),
      rd_roleInherit: this.childNamed('Inherit'),
      rd_roleDevil: this.childNamed('DevilArms'),
    });
    // The loop runs on even while the circle is hidden, until onDestroy stops it.
    this.m_pulse.play({ loop: true });
  }

  override onOpened(params?: { tipPart?: number }): void {
    this.m_tipPart = params?.tipPart;
  }

  /** Whoever comes back from a dialog has seen the circle, also when the list is still the same. */
  override onRefresh(): void {
    // Needed here because a list that has not changed may not reach its setter, where showTip
    // would otherwise hide the circle.
    this.m_img_Tip.visible = false;
    super.onRefresh();
  }

  override onDestroy(): void {
    this.m_pulse.stop();
    super.onDestroy();
  }
  // ---- the hero

  set cp_roleHeroInfo(row: Row<'t_hero'>) {
    this.m_heroCfg = row;
    showHero(this, row, ResType.rt_petJobIcon);
    this.askForDots('rd_roleGroup1');
    gameMenu()?.updateMainMenuRed();
  }

  // ---- equipment

  set cp_roleEquipList(equips: readonly RoleEquip[]) {
    this.m_equipList = equips;
    for (const equip of equips) this.m_equips.show(equip.part, equipCell(equip));
    this.askForDots('rd_roleEquipList');
    this.showTip();
  }

  /** The circle stays until the next list comes. */
  private showTip(): void {
    const part = this.m_tipPart;
    // No part, or one that is not in the list, hides the circle. In the second case m_tipPart is
    // kept, so a later list may still show it.
    this.m_img_Tip.visible = part !== undefined && this.m_equipList.some((equip) => equip.part === part);
    if (!this.m_img_Tip.visible) return;
    const [x, y] = this.m_equips.middleOf(part!);
    // The slot's middle is given in the stage's coordinates, while the circle is placed in those
    // of the page.
    const place = this.fromStage({ x, y });
    this.m_img_Tip.moveTo(place.x, place.y);
    // Used up: with the next list showTip finds no part and hides the circle.
    this.m_tipPart = undefined;
  }

  set rd_roleEquipList(dots: SlotDots) {
    this.m_equips.mark(dots);
  }

  private onTapEquip(part: number): void {
    const equip = this.m_equipList.find((one) => one.part === part);
    if (equip?.state === CommonState.equip_null) Game.instance.msgBox(getLang(Lang.nothingToWear));
    else if (equip) Scene.loadDialog(screens.EquipChoose.url, false, part);
  }

  // ---- crystals

  private get flames() {
    return {
      [paralysisRing]: this.m_ani_Crystal4,
      [reviveRing]: this.m_ani_Crystal5,
      [protectRing]: this.m_ani_Crystal6,
      [harmRing]: this.m_ani_Crystal7,
    };
  }

  set cp_roleCrystalList(crystals: readonly RoleCrystal[]) {
    this.m_crystalList = crystals;
    for (const crystal of crystals) {
      // The part must be one of the four ring slots in flames; for another the lookup would give
      // undefined and the line would throw.
      this.flames[crystal.part as (typeof CRYSTAL_SLOTS)[number]].visible = isWorn(crystal);
      this.m_crystals.show(crystal.part, crystalCell(crystal));
    }
    this.askForDots('rd_roleCrystalList');
  }

  set rd_roleCrystalList(dots: SlotDots) {
    this.m_crystals.mark(dots);
  }

  private onTapCrystal(part: number): void {
    const crystal = this.m_crystalList.find((one) => one.part === part);
    if (!crystal) return;
    if (isWorn(crystal)) {
      Scene.loadView(screens.EquipBreak.url, screens.EquipBreak.info, { part, retainHero: true });
    } else {
      Scene.loadDialog(screens.ItemDetail.url, false, crystalCell(crystal));
    }
  }

  // ---- the contract

  set cp_roleContractInfo(contract: WornContract) {
    this.m_contract = contract;
    showSeal(this, this.m_seal, contract);
    this.askForDots('rd_roleContract');
  }

  onClickContract(): void {
    // The state decides the way: a worn contract opens its page, one not worn the choice, and none
    // at all the ways to get FIRST_CONTRACT.
    const { state } = this.m_contract ?? {};
    if (state === CommonState.equip_wear) this.open(screens.RoleContract);
    else if (state === CommonState.equip_unwear) Scene.loadDialog(screens.ContractChoose.url);
    else if (state === CommonState.equip_null) raiseGainWay(FIRST_CONTRACT);
  }

  // ---- ways to other pages

  private open({ url, info }: { url: string; info: ScreenInfo }): void {
    // retainHero tells the page to leave the selection as it is when it closes, so coming back
    // here finds the same hero.
    Scene.loadView(url, info, { retainHero: true });
  }

  onClickRoleProperty(): void {
    this.open(screens.RoleProperty);
  }
  onClickPartnerDetail(): void {
    const { url, info } = screens.PartnerDetail;
    // Goes by the hero's id from the row and not by the selection, so it waits for
    // cp_roleHeroInfo.
    if (this.m_heroCfg) Scene.loadView(url, info, { heroId: this.m_heroCfg[t_hero_id] });
  }
  onClickSkill(): void {
    this.open(screens.RoleSkill);
  }
  onClickRune(): void {
    this.open(screens.RoleRune);
  }
  onClickAbyss(): void {
    this.open(screens.RoleAbyss);
  }
  onClickInherit(): void {
    Scene.loadView(screens.RoleInherit.url, screens.RoleInherit.info);
  }
  onClickDevilArms(): void {
    Scene.loadView(screens.DevilArms.url, screens.DevilArms.info);
  }
}
