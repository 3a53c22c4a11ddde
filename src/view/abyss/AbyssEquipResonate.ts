/*
 * Shows resonance bonuses in two steps. The followed cp_abyssResonate property fills the current
 * rows at once and stores the full list of levels, which is turned into rows only when the preview
 * is clicked. Both steps build their rows with line and hand them to showRows.
 */
import { StageNode } from '../../platform/node/StageNode';
import type { Value } from '../../core/model/inferred';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Pairs } from '../../defs/tables/cells';
import { getLang } from '../../defs/util/lang';
import { propName, propValue } from '../../rules/text/properties';
import { AbyssEquipResonateUI } from '../../ui/zel';
import { createHBox } from '../../widgets/text/labels';
import { showRows } from '../../widgets/text/textRows';

const Ink = { plain: color[1], reached: color[102], unreached: color[402] };
const FONT_SIZE = 20;
const HEIGHT_WITH_PREVIEW = 700;

/**
 * Puts the title beside a block with one property per text line. The title stays plain, so the ink
 * given here marks only the values.
 */
function line(title: string, properties: Pairs, ink: string): StageNode {
  const text = properties.map(([id, value]) => propName(id) + propValue(id, value)).join('\n');
  return createHBox([title, text], [Ink.plain, ink], FONT_SIZE, 3, 'top');
}

/** What two, four and six pieces of a level give together. */
export class AbyssEquipResonate extends AbyssEquipResonateUI {
  static url = screens.AbyssEquipResonate.url;

  /**
   * Starts empty, so a preview clicked before the first property update yields no rows instead of
   * failing.
   */
  private m_levels: Value<'heroManagerEntity', 'cp_abyssResonate'>['allProps'] = [];

  override onAwake(): void {
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_abyssResonate');
  }

  set cp_abyssResonate({ curProps, allProps }: Value<'heroManagerEntity', 'cp_abyssResonate'>) {
    this.m_levels = allProps;
    // Level 0 means the suit is not reached yet, which is what selects the unreached ink.
    const rows = curProps.map(({ lv, suit, props }) =>
      line(getLang(Lang.resonanceNow, lv, suit), props, lv > 0 ? Ink.reached : Ink.unreached),
    );
    showRows(this.m_grp_CurProp, 'night', rows);
  }

  onClickPreview(): void {
    this.m_grp_Content.height = HEIGHT_WITH_PREVIEW;
    this.m_txt_Preview.visible = false;
    // Each level gives a heading followed by its items, so a level with three items adds four
    // rows.
    const rows = this.m_levels.flatMap(({ lv, items }) => [
      createHBox([getLang(Lang.resonanceLevel, lv)], [Ink.plain], FONT_SIZE),
      ...items.map(({ open, suit, props }) =>
        line(getLang(Lang.resonancePieces, suit), props, open ? Ink.reached : Ink.plain),
      ),
    ]);
    showRows(this.m_grp_SuitPro, 'night', rows, 5);
    const last = rows.at(-1);
    // Takes the bottom edge of the last row, so it must follow showRows: y 300 and height 40 give
    // 340. Without rows the height stays as it was.
    if (last) this.m_grp_SuitPro.height = last.y + last.height;
    this.m_grp_All.visible = true;
  }
}
