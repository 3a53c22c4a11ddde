/*
 * Lets the player mark pieces by hand until nine are chosen, then hands the marked ones on as the
 * new smelt list. The candidates arrive through the cp_smeltChangeList setter, which keeps them
 * and gives them to the rows. A tick in a row comes back as an event and changes the state in that
 * kept list. The count is taken from those states each time, so there is no second record of the
 * selection to keep in step.
 */
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { CommonState } from '../../defs/consts/states';
import { cmdID, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import { SmeltChoose as event } from '../../defs/screens/statics';
import type { SmeltChoice } from '../../model/equip/smelting';
import { SmeltChooseUI } from '../../ui/zel';
import { GradualRows } from '../../widgets/controls/GradualRows';
import { SmeltChooseItem } from './SmeltChooseItem';

const MOST = 9;
const SURE = 'sure';

interface Tick {
  isSelect: boolean;
  equipId: string;
}

/** The player fills the furnace himself. The ninth piece closes the dialog. */
export class SmeltChoose extends SmeltChooseUI {
  static url = screens.SmeltChoose.url;
  static readonly EQUIP_CHOOSE = event.EQUIP_CHOOSE;

  private m_choices: readonly SmeltChoice[] = [];
  private readonly rows = new GradualRows(this.m_grp_Equip, (choice: SmeltChoice) => {
    const row = Object.assign(new SmeltChooseItem(), { dataSource: choice });
    row.on(event.EQUIP_CHOOSE, this, this.tick);
    return row;
  });

  override onAwake(): void {
    this.watch('equipEntity', prop_EquipEntity);
    getEntityInfo('equipEntity', 'cp_smeltChangeList');
  }

  private get chosen(): SmeltChoice[] {
    return this.m_choices.filter(({ state }) => state === CommonState.smelt_selected);
  }

  set cp_smeltChangeList(choices: readonly SmeltChoice[]) {
    this.m_choices = choices;
    this.rows.show(choices);
    this.showCount();
  }

  private tick({ isSelect, equipId }: Tick): void {
    const choice = this.m_choices.find((one) => one.equipId === equipId);
    if (choice) choice.state = isSelect ? CommonState.smelt_selected : CommonState.smelt_normal;
    this.showCount();
  }

  private showCount(): void {
    const { length } = this.chosen;
    this.m_txt_Num.text = `${length}/${MOST}`;
    // With eight marked, one more tick gives 9/9 and closes with SURE. The test also runs when a
    // list arrives, so nine pieces marked beforehand close the dialog too.
    if (length >= MOST) this.close(SURE);
  }

  override onClosed(kind: string): void {
    // Only closing with SURE sends the list on.
    if (kind !== SURE) return;
    const equipList = this.chosen.map(({ itemId, equipId, itemCfg, equipCfg }) => ({
      itemId,
      equipId,
      itemCfg,
      equipCfg,
      state: CommonState.smelt_selected,
    }));
    exeCmd(cmdID.resetSmeltList, { equipList });
  }
}
