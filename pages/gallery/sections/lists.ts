/*
 * Shows two ways of scrolling: a vertical list that draws its data through a cell factory and a
 * render handler, and a panel that simply holds all its children. The list makes Row cells through
 * the factory, and the handler fills a cell for the index it has to show. A Row therefore keeps
 * its labels as fields and only changes their text.
 */
import { Button } from '../../../src/platform/controls/Button';
import { Label } from '../../../src/platform/controls/Label';
import { List } from '../../../src/platform/controls/List';
import { Panel } from '../../../src/platform/controls/Panel';
import { Picture } from '../../../src/platform/controls/Picture';
import { StageNode } from '../../../src/platform/node/StageNode';
import { heading, picture, put, type Section, wear } from '../parts';

interface Fighter {
  name: string;
  power: number;
}

const FIGHTERS = Array.from({ length: 1000 }, (_, i): Fighter => ({
  name: `玩家${i + 1}`,
  power: 1_286_540 - i * 997,
}));

/** One row of the long list. */
class Row extends StageNode {
  private readonly rank = new Label();
  private readonly title = new Label();
  private readonly power = new Label();

  constructor() {
    super();
    this.setSize(596, 96);
    picture(this, 'paper', 0, 0, 596, 96);
    put(this, this.rank, 20, 34, { width: 60, align: 'center', color: '#8a4a12', fontSize: 26 });
    put(this, new Picture(), 92, 12, { skin: 'ui_comm1/mask_round.png', width: 72, height: 72, alpha: 0.5 });
    put(this, this.title, 182, 20, { color: '#3b2a1e' });
    put(this, this.power, 182, 52, { color: '#80520d', fontSize: 20 });
    put(this, new Button(), 446, 17, { ...wear('smallEmber'), label: '挑战' });
  }

  /**
   * Reads the entry from dataSource, which must already hold the Fighter for this index when the
   * render handler calls. The index counts from 0 and the rank from 1, so index 999 shows rank
   * 1000 with a power of 290537.
   */
  show(index: number): void {
    const { name, power } = this.dataSource as Fighter;
    this.rank.text = index + 1;
    this.title.text = name;
    this.power.text = `战斗力 ${power}`;
  }
}

/** A thousand rows in a dozen cells, and a panel that scrolls sideways. */
export const lists: Section = {
  name: '列表',
  build(page) {
    heading(page, 8, 'List of 1,000 rows');
    const list = put(page, new List(), 16, 44, {
      vScrollBarSkin: wear('vscroll').skin,
      elasticEnabled: true,
    });
    list.setSize(608, 720);
    list.spaceY = 10;
    list.cellFactory = () => new Row();
    list.renderHandler = (cell, index) => {
      if (cell instanceof Row) cell.show(index);
    };
    list.array = FIGHTERS;

    heading(page, 786, 'Panel');
    const panel = put(page, new Panel(), 16, 822, {
      hScrollBarSkin: wear('hscroll').skin,
      elasticEnabled: true,
    });
    panel.setSize(608, 110);
    // The last card ends at 11 * 130 + 120 = 1550, far beyond the panel's width of 608, so there
    // is something to scroll.
    for (let i = 0; i < 12; i++) {
      const card = picture(panel, 'night', i * 130, 0, 120, 96);
      put(card, new Label(i + 1), 50, 34, {});
    }
  },
};
