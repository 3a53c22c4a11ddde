/*
 * Offers one fixed title and, on a click, activates it and then wears it. The title's item comes
 * through a followed value that is asked for by id. The click closes the dialog and sends the
 * activation with a handler that lives outside the class and sends the second command.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { onAnswer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { cmdID, prop_MedalEntity } from '../../defs/models/medalEntity';
import { screens } from '../../defs/screens/screens';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { ActiveSpecialMedalUI } from '../../ui/zel';

const FIRST_TITLE = 11_516;
const PULSE = { ms: 1000 };

/** The dialog is closed by the time of the answer. */
const thenWear = onAnswer(cmdID.activeMedal, ({ errorId }) => {
  // Wearing waits for a successful activation; after a refusal nothing more is sent.
  if (errorId === undefined) exeCmd(cmdID.setMedalTitle, { medalId: FIRST_TITLE });
});

/** Activates the player's first title and puts it on. */
export class ActiveSpecialMedal extends ActiveSpecialMedalUI {
  static url = screens.ActiveSpecialMedal.url;

  private readonly m_pulse = new Timeline();

  override onAwake(): void {
    this.follow('medalEntity', prop_MedalEntity, ['cp_getMedalCfgById', { id: FIRST_TITLE }]);
    // The circle shrinks to 0.8 and grows back to 1, over and over, until onDestroy stops it.
    this.m_pulse
      .to(this.m_img_Circle, { scaleX: 0.8, scaleY: 0.8 }, PULSE)
      .to(this.m_img_Circle, { scaleX: 1, scaleY: 1 }, PULSE)
      .play({ loop: true });
  }

  override onDestroy(): void {
    this.m_pulse.stop();
    super.onDestroy();
  }

  set cp_getMedalCfgById({ id, itemCfg }: Value<'medalEntity', 'cp_getMedalCfgById'>) {
    // A value for another title, or one without an item row, leaves the picture as it is.
    if (id !== FIRST_TITLE || !itemCfg) return;
    this.m_item_Active.dataChanged(null, Object.assign(new ItemData(itemCfg), { m_des3: itemName(itemCfg) }));
  }

  onClickActive(): void {
    this.close();
    exeCmd(cmdID.activeMedal, { warPrintedId: FIRST_TITLE }, thenWear);
  }
}
