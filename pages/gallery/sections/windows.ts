/*
 * Tries out modal dialogs, alone and stacked. Details opens as soon as the section is built, and
 * its button puts a Question over it without closing it. The two buttons on the page open either
 * dialog directly, and each click makes a new instance.
 */
import { Button } from '../../../src/platform/controls/Button';
import { Label } from '../../../src/platform/controls/Label';
import { BaseDialog } from '../../../src/platform/screen/BaseDialog';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { heading, picture, put, type Section, wear } from '../parts';

/** A box with a question, as the game asks it. */
class Question extends BaseDialog {
  override createChildren(): void {
    this.setSize(564, 338);
    this.isModal = true;
    this.isShowEffect = true;
    picture(this, 'messageBox', 0, 0, 564, 338);
    put(this, new Label('确定要离开战斗吗？\n已获得的奖励会保留。'), 62, 110, {
      width: 440,
      align: 'center',
      leading: 10,
    });
    // Neither button gets a click listener here; they carry only the names "cancel" and "sure", so
    // renaming them is more than a cosmetic change for code that looks at names.
    put(this, new Button(), 62, 234, { ...wear('buttonViolet'), label: '取消', name: 'cancel' });
    put(this, new Button(), 302, 234, { ...wear('buttonEmber'), label: '确定', name: 'sure' });
  }
}

class Details extends BaseDialog {
  override createChildren(): void {
    this.setSize(580, 520);
    this.isModal = true;
    this.isShowEffect = true;
    picture(this, 'dialog', 0, 0, 580, 520);
    // The ribbon rises 20 above the dialog's top edge and is centred: 170 + 240 / 2 is 290, half
    // of 580. The title has the same x and width, so the three values belong together.
    picture(this, 'ribbon', 170, -20, 240, 74);
    put(this, new Label('物品详情'), 170, -4, {
      width: 240,
      align: 'center',
      fontSize: 30,
      color: '#4a2206',
    });
    picture(this, 'paper', 20, 182, 540, 200);
    put(this, new Label('攻击：12850\n暴击：320\n命中：96'), 44, 206, { color: '#5c411f', leading: 10 });
    put(this, new Button(), 532, -18, { ...wear('close'), name: 'close' });
    const more = put(this, new Button(), 190, 416, { ...wear('buttonEmber'), label: '出售' });
    // The Details dialog is the caller of the listener and stays open below the question.
    more.on('click', this, () => dialogs.show(new Question()));
  }
}

/** Dialogs over each other, with their veil. */
export const windows: Section = {
  name: '窗口',
  build(page) {
    heading(page, 8, 'Dialogs');
    const open = put(page, new Button(), 16, 44, { ...wear('buttonEmber'), label: '详情' });
    open.on('click', page, () => dialogs.show(new Details()));
    const ask = put(page, new Button(), 236, 44, { ...wear('buttonViolet'), label: '询问' });
    ask.on('click', page, () => dialogs.show(new Question()));
    dialogs.show(new Details());
  },
};
