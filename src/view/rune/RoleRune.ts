/*
 * Shows the six rune places of a hero's stage, the properties the stage gives and what the worn
 * runes add to them. One value, cp_heroRune, redraws the whole page: name, cells, property text
 * and buttons. Taps go out as commands to wear or to upgrade, and the page does not change its own
 * data but waits for the next value.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Pairs } from '../../defs/tables/cells';
import {
  c_realm_name,
  c_realm_name_para,
  c_realm_propertys,
  t_itemRealm_propertys,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { cellText } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import type { RuneSlot } from '../../model/rune/runes';
import { RoleRuneUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { heroPage } from '../hero/heroPage';
import { isWorn } from '../hero/portrait';

const TEXT = { style: 19, width: 480, bonus: color[101] };
/**
 * Kept as literal numbers so that names built from them, such as m_rune3, are checked against the
 * layout's fields.
 */
const PLACES = [0, 1, 2, 3, 4, 5] as const;

/** The border of a place without anything in it. */
const EMPTY = 0;

/** Shown for a stage that gives next to nothing by itself. */
const NO_PROPERTIES: Pairs = [33, 34, 35, 36, 37, 38, 39, 40].map((id) => [id, 0]);

/**
 * A worn rune keeps the cell that ItemData makes. Any other place loses its icon and gets the
 * empty border with a grey plus sign, and its operation is set to wearing, so the detail dialog
 * opened from it gets that choice.
 */
function runeCell(rune: RuneSlot): ItemData {
  const cell = new ItemData(rune.itemCfg, rune);
  if (isWorn(rune)) return cell;
  cell.m_icon = null;
  cell.m_bg = getResPath(ResType.rt_itemBorder, EMPTY);
  cell.m_showAdd = cell.m_isGray = true;
  // The plus sign has a grey form of its own for the state equip_null, while other unworn states
  // keep the normal one.
  cell.m_showAddGray = rune.state === CommonState.equip_null;
  cell.m_operType = CommonState.item_oper_wear;
  cell.m_showEffect = false;
  return cell;
}

/** The six runes of the selected hero's stage. With all of them he goes on to the next one. */
export class RoleRune extends heroPage(RoleRuneUI, { values: ['cp_heroRune'], dots: 'rd_heroRune' }) {
  static url = screens.RoleRune.url;
  static info = screens.RoleRune.info;

  /**
   * True from the tap on the upgrade button until its last animation has ended.
   */
  private m_isRising = false;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, { rd_runeWear: this.m_btn_Wear, rd_runeUpgrade: this.m_btn_Upgrade });
    Object.assign(this.m_div_Info.style, getStyle(TEXT.style), { width: TEXT.width });
    // One listener on the group serves all six cells. The cell is found by asking which one
    // contains the node that was hit, since that may be a child of the cell. A tap between the
    // cells finds none and opens nothing.
    this.m_grp_Rune.on('click', this, ({ target }: PointerNotice) => {
      const cell = PLACES.map((place) => this[`m_rune${place}`]).find((one) => one.contains(target));
      if (cell?.dataSource) Scene.loadDialog(screens.ItemDetail.url, false, cell.dataSource);
    });
  }

  set cp_heroRune({ isUp, isMax, runeCfg, runeList }: Value<'heroManagerEntity', 'cp_heroRune'>) {
    this.m_txt_Name.text = cellText(runeCfg?.[c_realm_name], runeCfg?.[c_realm_name_para]);
    // The order of the list decides the place, and it may hold at most six runes, because a
    // seventh would have no cell to go to.
    runeList.forEach((rune, i) => this[`m_rune${PLACES[i]}`].dataChanged(null, runeCell(rune)));

    const given = runeCfg?.[c_realm_propertys] ?? [];
    // Only worn runes count towards the bonus. A rune without a realm row adds nothing.
    const worn = runeList.filter(isWorn).flatMap(({ realmCfg }) => realmCfg?.[t_itemRealm_propertys] ?? []);
    // A stage with fewer than two properties shows the fixed list with zeros instead, so that the
    // bonuses of worn runes still have lines to appear on.
    this.m_div_Info.innerHTML = (given.length < 2 ? NO_PROPERTIES : given)
      .map(([id, value]) => {
        // Adds up what all worn runes give for this property. With [33, 10] on one rune and [33,
        // 20] on another, the line for 33 ends in +30, and a property that no rune gives has an
        // empty ending.
        const bonus = worn.reduce((sum, [property, more]) => sum + (property === id ? more : 0), 0);
        return getLang(Lang.runeProperty, propName(id), value, TEXT.bonus, bonus ? `+${bonus}` : '');
      })
      .join('');

    this.m_txt_Max.visible = isMax;
    // The wear button shows while runes are still to be put on. Once isUp holds, the upgrade
    // button takes its place, greyed out at the last stage.
    this.m_btn_Wear.visible = this.m_img_Wear.visible = !isMax && !isUp;
    this.m_btn_Upgrade.visible = isUp;
    this.m_btn_Upgrade.disabled = isMax;
    this.askForDots('rd_runeGroup1');
  }

  onClickWear(): void {
    exeCmd(cmdID.runeWearAll);
  }

  /** The runes burn out before the request goes. */
  onClickUpgrade(): void {
    // The request leaves only after the animation, so without this check a second tap in between
    // would send a second upgrade.
    if (this.m_isRising) return;
    this.m_isRising = true;
    // The first five play without a callback. Only the sixth carries one, so the command goes out
    // once and not six times.
    for (const place of PLACES.slice(0, -1)) playAniAndHide(this[`m_ani_rune${place}`]);
    playAniAndHide(this.m_ani_rune5, () => {
      this.m_isRising = false;
      exeCmd(cmdID.runeUpgrade);
    });
  }
}
