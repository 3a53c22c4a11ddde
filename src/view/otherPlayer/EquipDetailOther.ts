/*
 * Shows one worn piece with its picture, its name and a single rich text of all its values. The
 * slot is given on opening and asked for again whenever the looked-at hero changes. Each answer
 * goes through detailText, which joins the lines for the piece's own properties, strength, stars,
 * star break and gems into one HTML string.
 */
import { RichText } from '../../platform/controls/RichText';
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { t_item_iconId, t_itemEquip_propertys } from '../../defs/tables/columns';
import { getStyle, isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { GEM_STONES } from '../../rules/gems';
import { ItemData } from '../../rules/item/ItemData';
import { cellText, itemName } from '../../rules/text/cellText';
import { getPropHtmlString, propName } from '../../rules/text/properties';
import { span } from '../../rules/text/spans';
import { EquipDetailOtherUI } from '../../ui/otherPlayer';
import { pieceOnStage } from '../forge/pieceOnStage';
import { isWorn } from '../hero/portrait';

const Ink = { heading: 301, gain: 352, value: 302, percentage: 204, gem: 103 };
const STYLE = 45;

/**
 * Picks the form of the answer that has a numeric strLvl, so the text builders below can read the
 * forge values without checking for an empty slot.
 */
type Detail = Extract<Value<'enemyManagerEntity', 'cp_normalEquipInfo'>, { strLvl: number }>;

/**
 * Without a value the line ends in the colon, as the heading above the gems does.
 */
const heading = (lang: number, value: string | number = ''): string =>
  `<br>${span(`${getLang(lang)}:${value}`, Ink.heading)}<br>`;
/**
 * An undefined value falls back to the default and prints as +0.
 */
const gain = (name: string, value: string | number = 0): string =>
  `${span(`${name}+${value}`, Ink.gain)}<br>`;

/**
 * Adds the piece's extra values to the configured ones by property id. With [[5, 100]] configured
 * and extras [[5, 20], [9, 7]], property 5 shows 120; property 9 gets no line, because the
 * configured list decides which ones appear.
 */
function ownLines({ equipCfg, equipData }: Detail): string[] {
  const extras = (equipData?.[1] ?? []) as Pairs;
  return (equipCfg?.[t_itemEquip_propertys] ?? []).map(([id, base]) => {
    const value = base + (extras.find(([one]) => one === id)?.[1] ?? 0);
    return getPropHtmlString([[id, value]], false, undefined, isPercentProp(id) ? Ink.percentage : Ink.value);
  });
}

/**
 * Gives one line for each entry of GEM_STONES, where an entry holds the column keys for picture,
 * name, name arguments, property and worth. A worth of 0 or a missing one still gives a line, but
 * with the inactive text and the plainer ink.
 */
const gemLines = (gem: Row<'c_gem'>): string[] =>
  GEM_STONES.map(([picture, name, args, property, worth]) => {
    const value = gem[worth] ?? 0;
    const effect =
      value > 0 ? getLang(Lang.propertyGain, propName(gem[property] ?? 0), value) : getLang(Lang.inactive);
    const icon = `<img src="${getResPath(ResType.rt_gemIcon, gem[picture] ?? 0)}" width="30" height="30"/>`;
    return `${icon}${span(`${cellText(gem[name], gem[args])}  ${effect}`, value > 0 ? Ink.gem : Ink.gain)}<br>`;
  });

/**
 * The order of the array is the order on the page. The break heading and its gain appear from
 * starTop 1 upwards, while the gem heading stays even when there is no gemCfg to list under it.
 */
function detailText(piece: Detail): string {
  const { starTop, gemCfg } = piece;
  return [
    ...ownLines(piece),
    heading(Lang.strengthLevel, piece.strLvl),
    gain(propName(piece.strPropKey ?? 0), piece.strPropValue),
    heading(Lang.starLevel, piece.starLvl),
    gain(getLang(Lang.baseProperties), `${piece.starPropValue}%`),
    ...(starTop > 0
      ? [
          heading(Lang.breakLevelHeading, getLang(Lang.level, starTop)),
          gain(propName(piece.starTopPropKey ?? 0), piece.starTopPropValue),
        ]
      : []),
    heading(Lang.gemsSet),
    ...(gemCfg ? gemLines(gemCfg) : []),
  ].join('');
}

/** A piece that another player's hero wears, with all that the forge has added to its slot. */
export class EquipDetailOther extends EquipDetailOtherUI {
  static url = screens.EquipDetailOther.url;
  static info = screens.EquipDetailOther.info;

  private m_part = 0;
  /**
   * Added once and refilled by each answer, so the box does not gather texts. The base constructor
   * must already have set m_vbox_Info, since field initialisers run straight after it.
   */
  private readonly m_text = this.m_vbox_Info.add(new RichText());

  override onOpened(part: number): void {
    this.m_part = part;
    this.m_text.surface = 'facts';
    // The width comes last so that it wins over a width in the style.
    Object.assign(this.m_text.style, getStyle(STYLE), { width: this.m_vbox_Info.width });
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, ['cp_normalEquipInfo', { part }]);
  }

  set cp_heroChange(_index: number) {
    getEntityInfo('enemyManagerEntity', 'cp_normalEquipInfo', { part: this.m_part });
  }

  set cp_normalEquipInfo(piece: Value<'enemyManagerEntity', 'cp_normalEquipInfo'>) {
    this.m_grp_Info.visible = isWorn(piece);
    this.m_txt_Empty.visible = !isWorn(piece);
    // An empty slot has only its two visibility flags set; the picture, name and text keep their
    // former content until a piece arrives.
    if (!piece.itemCfg) return;
    this.m_item_Equip.dataChanged(null, new ItemData(piece.itemCfg));
    this.m_img_Piece.skin = pieceOnStage(piece.itemCfg[t_item_iconId]);
    this.m_txt_Name.text = itemName(piece.itemCfg);
    this.m_text.innerHTML = detailText(piece);
  }
}
