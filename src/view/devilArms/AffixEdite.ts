/*
 * Keeps a draft of the affixes chosen for some arms, limited by their slots, and sends it as a
 * whole on confirmation. dataChanged starts the draft, cells report their ticks through onTicked,
 * and showChosen redraws the names and the count after each accepted change. A successful answer
 * is passed on as a game event, on which DevilArms returns to its arms page.
 */
import { Game } from '../../core/app/Game';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { t_affix_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { AffixEditeUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import type { AffixChoice } from './AffixItem';
import { showAffixNames } from './affixViews';

/** Chooses the affixes of some arms. Nothing changes until the player confirms. */
export class AffixEdite extends AffixEditeUI {
  private m_armsId = 0;
  private m_slots = 0;
  /** In the order in which they were ticked. */
  private m_chosen: Row<'t_affix'>[] = [];

  /**
   * New data replaces the draft, so ticks that were not yet sent are lost.
   */
  dataChanged({ armsId, curAffixList, maxAffixCount }: Value<'heroManagerEntity', 'cp_affixEdit'>): void {
    this.m_armsId = armsId;
    this.m_slots = maxAffixCount;
    this.m_chosen = curAffixList.filter(({ isSelect }) => isSelect).map(({ affixCfg }) => affixCfg);
    // Each affix is copied onto a new object, so a tick changes the copy and not the entry that
    // came with the data. The config row is shared, though, and onTicked relies on that when it
    // compares rows by identity.
    this.m_list_Affix.array = curAffixList.map((affix): AffixChoice =>
      Object.assign({ armsId, delegate: this }, affix),
    );
    noteWhenEmpty(this.m_list_Affix, curAffixList.length === 0);
    this.showChosen();
  }

  onTicked(choice: AffixChoice): void {
    // The cell has set isSelect before it reports, so a refused tick must be taken back and
    // redrawn. With 3 slots and 3 chosen a fourth is refused, while unticking still gets through.
    if (choice.isSelect && this.m_chosen.length >= this.m_slots) {
      choice.isSelect = false;
      this.m_list_Affix.refresh();
      Game.instance.msgBox(getLang(Lang.affixSlotsFull));
      return;
    }
    // Removing first and then adding keeps a row from standing in the draft twice and puts a fresh
    // tick last.
    this.m_chosen = this.m_chosen.filter((affix) => affix !== choice.affixCfg);
    if (choice.isSelect) this.m_chosen.push(choice.affixCfg);
    this.showChosen();
  }

  private showChosen(): void {
    showAffixNames(this.m_grp_Box, this.m_div_Affix, this.m_chosen);
    this.m_txt_Num.text = `${this.m_chosen.length}/${this.m_slots}`;
  }

  onClickSure(): void {
    const affixArr = this.m_chosen.map((affix) => affix[t_affix_id]);
    exeCmd(cmdID.affixEdit, { magicKingId: this.m_armsId, affixArr }, this);
  }

  on_cmd_heroManager_affixEdit({ errorId }: Answer): void {
    if (!errorId) Game.instance.emit(GameEvent.evt_editeAffix);
  }

  onClickReset(): void {
    exeCmd(cmdID.affixReset, { magicKingId: this.m_armsId });
  }

  onClickPreview(): void {
    Scene.loadDialog(screens.AffixCompose.url, false, { armId: this.m_armsId });
  }
}
