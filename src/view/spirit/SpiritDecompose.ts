/*
 * Shows how many spare spirits there are of each colour and decomposes a whole colour with one
 * tap. The entity's groups arrive in cp_spiritDecomposeList and are kept, and decompose takes the
 * piece ids from that last list.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { cmdID as equipCmd, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import type { ColourGroups } from '../../model/equip/pieces';
import { SpiritDecomposeUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';

/**
 * The tuple keeps its literal numbers, which lets TypeScript check the member names built from
 * them below.
 */
const COLOURS = [1, 2, 3, 4, 5] as const;

/** Turns all spare spirits of one colour into cores. */
export class SpiritDecompose extends SpiritDecomposeUI {
  static url = screens.SpiritDecompose.url;

  private m_groups: ColourGroups | undefined;

  override onAwake(): void {
    hangDots(this, {
      rd_spiritDecompose1: this.m_btn_Decompose1,
      rd_spiritDecompose2: this.m_btn_Decompose2,
      rd_spiritDecompose3: this.m_btn_Decompose3,
    });
    for (const colour of COLOURS)
      bindClickEvent(this[`m_btn_Decompose${colour}`], this, this.decompose, colour);
    this.follow('equipEntity', prop_EquipEntity, 'cp_spiritDecomposeList');
  }

  set cp_spiritDecomposeList(groups: ColourGroups) {
    this.m_groups = groups;
    for (const colour of COLOURS) {
      this[`m_txt_Num${colour}`].text = `X${groups[colour].length}`;
      // A colour with no pieces reads X0 and its button is disabled.
      this[`m_btn_Decompose${colour}`].disabled = groups[colour].length === 0;
    }
    getEntityPoint(['rd_spiritDecomposeGroup1']);
  }

  private decompose(colour: number): void {
    // Before the first list has come there are no groups, so the ids are empty and no command is
    // sent.
    const equipIds = this.m_groups?.[colour] ?? [];
    if (equipIds.length > 0) exeCmd(equipCmd.spiritEquipDecompose, { equipIds });
  }
}
