/*
 * Shows the abyss gear of one hero and sends the player's orders for it. Values arrive through the
 * cp_ and rd_ setters: a piece opens the first info group, badge or codex the second, and each
 * hides the other. The stage keeps the chosen piece that composing and promoting send. The last
 * badge or codex value stays in m_holy and m_foods, which the feeding, activating and info taps
 * read, so cp_abyssHZFD must have run before them. Answers come back in the on_cmd_ methods, which
 * play an effect on success.
 */
import { asOpened } from '../../core/base/renewal';
import type { Answer, Refusal } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_id } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import type { NeedItem } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { propName } from '../../rules/text/properties';
import { Holy } from '../../model/abyss/abyssGear';
import type { AbyssEquips } from '../../model/abyss/worn';
import { RoleAbyssUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showCost } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { SlotPanel } from '../../widgets/item/SlotPanel';
import { heroPage } from '../hero/heroPage';
import { ABYSS_STYLE, AbyssStage, abyssText, isMade } from './AbyssStage';
import { hundredths, mealFor, sideOf, SIDES, type SideState } from './holySides';

const SUMMARY_STYLE = 18;
const FOOD_CELLS = [0, 1, 2, 3] as const;
/** From one of them to the next; all stand in the middle. */
const FOOD_STEP = 116;
const EFFECT_AT = [320, 900] as const;
/** From the buttons up to the piece. */
const STAGE_HEIGHT = 430;

/** The abyss gear of the selected hero: six pieces that are made and raised, and badge and codex, which are fed. */
export class RoleAbyss extends heroPage(RoleAbyssUI, {
  values: ['cp_abyssEquipList'],
  dots: 'rd_heroAbyss',
}) {
  static url = screens.RoleAbyss.url;
  static info = screens.RoleAbyss.info;

  private readonly m_stage = new AbyssStage(this, 'heroManagerEntity');
  /**
   * Cell place 0 to 3 is also the index into m_foods, so a tapped place names its material
   * directly.
   */
  private readonly m_foodCells = new SlotPanel<number>(
    Object.fromEntries(FOOD_CELLS.map((place) => [`m_equip${place}`, this[`m_item_Cost${place}`]])),
    FOOD_CELLS,
    this.m_grp_Cost2,
    (place) => this.chooseFood(place),
    { showsEffects: true },
  );
  /**
   * Read once at construction, because cp_abyssEquip later overwrites centerX and needs the
   * layout's own value to put the column back.
   */
  private readonly m_curColumnX = this.m_grp_CurProp.centerX;
  /**
   * Decides whether a tap on resonance activates it or only opens its dialog.
   */
  private m_canResonate = false;
  /**
   * Undefined until the first badge or codex value; the handlers that assert it belong to buttons
   * of the second info group.
   */
  private m_holy: SideState | undefined;
  private m_foods: readonly NeedItem[] = [];

  override onAwake(): void {
    super.onAwake();
    hangDots(this, {
      rd_abyssResonance: this.m_img_Resonate,
      rd_abyssBag: this.m_img_Bag,
      rd_abyssEquipCompose: this.m_btn_Compose,
      rd_abyssEquipUp: this.m_btn_NorPromote,
      rd_abyssHFActive: this.m_btn_Activate,
      rd_abyssHFUpAll: this.m_btn_OneKey,
    });
    Object.assign(this.m_div_NextProp.style, getStyle(ABYSS_STYLE));
    Object.assign(this.m_div_AddProp.style, getStyle(SUMMARY_STYLE));
  }

  override onRefresh(): void {
    asOpened(() => super.onRefresh());
  }

  override set cp_heroChange(_index: number) {
    // The stage forgets before the hero is asked for, so that what it kept of the last one is gone
    // when new values come. The index itself is not read.
    this.m_stage.forget();
    this.askForHero();
  }

  set cp_abyssEquipList(gear: AbyssEquips) {
    this.m_stage.showList(gear);
    // One flag drives both the animation and the meaning of a later tap, so the two agree whenever
    // a list arrives.
    this.m_canResonate = this.m_ani_Resonate.visible = gear.activeResonate;
    const picture = gear.activeResonate ? 'aby_res_act' : 'aby_res';
    this.m_img_Resonate.skin = getResPath(ResType.rt_commRes, picture, ResFolder.ui_role);
    this.askForDots('rd_abyssGroup1', 'rd_abyssBag');
  }

  set rd_abyssEquipList(dots: Parameters<AbyssStage['mark']>[0]) {
    this.m_stage.mark(dots);
  }

  // ---- the six pieces

  set cp_abyssEquip(piece: Value<'heroManagerEntity', 'cp_abyssEquip'>) {
    const { part, nextEquipCfg, limitLv, userLv, needItems } = piece;
    // A missing next row alone does not mean the maximum: the piece must also be made.
    const isMax = isMade(piece) && !nextEquipCfg;
    // Reaching the limit is enough: with a limit of 60, level 60 may promote and level 59 may not.
    const isTooLow = userLv < limitLv;
    this.m_grp_Info1.visible = true;
    this.m_grp_Info2.visible = false;
    this.m_stage.showPiece(piece);
    this.m_txt_CurTitle.text = getLang(isMade(piece) ? Lang.propertiesNow : Lang.propertiesWhenMade);
    // A column's words begin at its left edge; alone, they stand in the middle.
    const wide = Math.max(this.m_txt_CurTitle.textWidth, this.m_div_CurProp.contentWidth);
    // With a title 200 wide and words 120 wide, the words' middle lies 40 left of the group's, so
    // centerX becomes 40 and they look centred.
    this.m_grp_CurProp.centerX = nextEquipCfg ? this.m_curColumnX : (this.m_txt_CurTitle.width - wide) / 2;
    this.m_grp_NextProp.visible = Boolean(nextEquipCfg);
    this.m_div_NextProp.innerHTML = abyssText(nextEquipCfg);

    this.m_btn_Compose.visible = !isMade(piece);
    this.m_btn_NorPromote.visible = isMade(piece);
    this.m_btn_NorPromote.disabled = isMax || isTooLow;
    // Exactly one of cost, maximum note and level note shows. The maximum goes first, so a
    // finished piece does not also ask for a level.
    this.m_grp_Cost1.visible = !isMax && !isTooLow;
    this.m_txt_Max1.visible = isMax;
    this.m_txt_Need.visible = !isMax && isTooLow;
    this.m_txt_Need.text = getLang(Lang.needsLevel, limitLv);
    // Only the first material gets a cost line. The items record must exist, since Object.values
    // throws on undefined; an empty one makes need undefined.
    const [need] = Object.values(needItems.items!);
    showCost(this.m_img_CostItem, this.m_txt_AllItem, this.m_txt_CostItem, need);
    getEntityPoint(['rd_abyssGroup2'], [part]);
  }

  onClickCompose(): void {
    exeCmd(cmdID.abyssEquipCompose, { part: this.m_stage.chosen }, this);
  }
  on_cmd_heroManager_abyssEquipCompose({ errorId }: Answer): void {
    // An errorId of 0 or none counts as success; on a refusal this method does nothing.
    if (!errorId) showUpAni(1, EFFECT_AT, STAGE_HEIGHT);
  }

  onClickNorPromote(): void {
    exeCmd(cmdID.abyssEquipUpgrade, { part: this.m_stage.chosen }, this);
  }
  on_cmd_heroManager_abyssEquipUpgrade({ errorId }: Answer): void {
    if (!errorId) showUpAni(4, EFFECT_AT, STAGE_HEIGHT);
  }

  // ---- badge and codex

  set cp_abyssHZFD(value: Value<'heroManagerEntity', 'cp_abyssHZFD'>) {
    const { type, isMax, needItems } = value;
    // Kept for the taps, which get no data of their own and must act on the side that is on show.
    const holy = (this.m_holy = sideOf(value, type));
    const { side, level, exp, cfg } = holy;
    const isActive = level > 0;
    this.m_grp_Info1.visible = false;
    this.m_grp_Info2.visible = true;
    this.m_stage.showSide(holy);

    const { lang, properties } = SIDES[side];
    // Before activation both gains read 0, whatever the row holds. Of the five properties only the
    // first two are used, an amount and a rate; a rate of 250 is printed as 2.5.
    const [flat, rate] = properties.map(([, column]) => (isActive ? (cfg[column] ?? 0) : 0));
    const gains = [
      propName(properties[0][0]),
      color[301],
      `+${flat}`,
      getLang(lang.bonus),
      color[204],
      hundredths(rate),
    ] as const;
    this.m_div_AddProp.innerHTML = getLang(Lang.holySummary, ...gains);

    this.m_btn_SeniorInfo.visible = this.m_btn_OneKey.visible = this.m_btn_SenPromote.visible = isActive;
    this.m_btn_Activate.visible = !isActive;
    // At the maximum the two feeding buttons are disabled here, while the line above decides
    // whether they are visible.
    this.m_txt_Max2.visible = this.m_btn_OneKey.disabled = this.m_btn_SenPromote.disabled = isMax;
    this.m_grp_Cost2.visible = this.m_txt_AllExp.visible = this.m_txt_AddExp.visible = !isMax;
    // A missing cap counts as 1, so that the bar still gets a number. With 30 experience and a cap
    // of 120 the text is 30/120 and the bar stands at 0.25.
    const cap = cfg[SIDES[side].exp] ?? 1;
    this.m_txt_AllExp.text = `${exp}/${cap}`;
    this.m_bar_Senior.value = isMax ? 1 : exp / cap;
    // The order of these values fixes both the places of the cells and the order in which mealFor
    // uses the materials up.
    this.showFoods(Object.values(needItems));
    getEntityPoint(['rd_abyssGroup3'], [type]);
  }

  private showFoods(foods: readonly NeedItem[]): void {
    // Must be set before chooseFood runs at the end, because that reads the worth of the unit from
    // this list.
    this.m_foods = foods;
    for (const place of FOOD_CELLS) {
      // Past the end of the list this is undefined, and the spare cell is hidden and left
      // unfilled.
      const food = foods.at(place);
      const icon = this[`m_item_Cost${place}`];
      icon.visible = food !== undefined;
      if (!food) continue;
      // Spreads the cells evenly about the parent's middle. Three materials are shifted by -116, 0
      // and 116, four by -174, -58, 58 and 174. The scaled width is used, as that is what the
      // player sees.
      icon.x =
        (icon.parent!.width - icon.width * icon.scaleX) / 2 + FOOD_STEP * (place - (foods.length - 1) / 2);
      const cell = new ItemData(food.itemCfg);
      cell.m_des2 = food.num;
      cell.m_isGray = food.num === 0;
      cell.m_showEffect = food.num > 0;
      this.m_foodCells.show(place, cell);
    }
    // The former choice is tried first, so feeding one unit after another stays on the same cell
    // until it runs out. Then the first material held from the left is taken, and place 0 when
    // none is held.
    const places = [this.m_foodCells.chosen ?? 0, ...FOOD_CELLS];
    this.chooseFood(places.find((place) => foods.at(place)?.num) ?? 0);
  }

  private chooseFood(place: number): void {
    this.m_foodCells.chosen = place;
    // Here needNum is the experience that one unit gives, not an amount required; num is how many
    // are held.
    this.m_txt_AddExp.text = `+${this.m_foods[place].needNum}`;
  }

  /** Leads to the ways to gain the first of the materials when the player holds none of them. */
  private feed(missingExp: number, foods: readonly NeedItem[]): void {
    const items = mealFor(missingExp, foods);
    // The meal is empty when none of the given materials is held. The list needs at least one
    // entry, since its first item is the one looked up.
    if (Object.keys(items).length === 0) raiseGainWay(foods[0].itemCfg[t_item_id]);
    else exeCmd(cmdID.abyssHolyUpgrade, { type: Holy[this.m_holy!.side] - 1, items }, this);
  }

  onClickOneKey(): void {
    const { side, exp, cfg } = this.m_holy!;
    // Asks for just the rest of the level: with a cap of 120 and 30 gained, 90 are spread over all
    // the materials in order.
    this.feed((cfg[SIDES[side].exp] ?? 0) - exp, this.m_foods);
  }
  onClickSenPromote(): void {
    // A gap of 1 makes mealFor take a single unit, whatever its worth, and the list of one keeps
    // it to the chosen cell. If that material has run out, the ways to gain it are shown, even
    // when others are held.
    this.feed(1, [this.m_foods[this.m_foodCells.chosen ?? 0]]);
  }
  on_cmd_heroManager_abyssHolyUpgrade(levels: number | Refusal): void {
    // The answer is either a refusal or the number of levels gained. Feeding that adds experience
    // without filling a level plays no effect.
    if (typeof levels === 'number' && levels > 0) showUpAni(4, EFFECT_AT, STAGE_HEIGHT);
  }

  onClickActivate(): void {
    // The command counts the sides one lower than Holy does, here as in feed.
    exeCmd(cmdID.abyssHolyActivate, { type: Holy[this.m_holy!.side] - 1 }, this);
  }
  on_cmd_heroManager_abyssHolyActivate({ errorId }: Answer): void {
    if (!errorId) showUpAni(1, EFFECT_AT, STAGE_HEIGHT);
  }

  onClickSeniorInfo(): void {
    // The dialog takes the side under the name part.
    const { side: part, cfg } = this.m_holy!;
    Scene.loadDialog(screens.AbyssEquipProperty.url, false, { part, cfg });
  }

  // ---- resonance and bag

  onClickAbyssResonate(): void {
    // While the activation animation is visible a tap does nothing, because that animation opens
    // the same dialog through its callback.
    if (this.m_canResonate) exeCmd(cmdID.abyssSuitActivate, undefined, this);
    else if (!this.m_ani_Activate.visible) Scene.loadDialog(screens.AbyssEquipResonate.url);
  }
  on_cmd_heroManager_abyssSuitActivate({ errorId }: Answer): void {
    if (errorId) return;
    this.m_ani_Resonate.visible = false;
    // The dialog is handed over as a callback instead of being opened at once, so that it does not
    // cover the animation.
    playAniAndHide(this.m_ani_Activate, () => Scene.loadDialog(screens.AbyssEquipResonate.url));
  }

  onClickAbyssBag(): void {
    Scene.loadDialog(screens.AbyssEquipBag.url);
  }
}
