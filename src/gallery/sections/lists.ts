/*
 * Lays out one gallery page with a long list, rich text with a link, bitmap fonts and a scrolling
 * panel. The list builds its cells from the row class below and fills them through a render
 * handler, which is handed a cell and an index. The rich text reports a clicked link to a label
 * beneath it.
 */
import { Button } from '../../platform/controls/Button';
import { Label } from '../../platform/controls/Label';
import { List } from '../../platform/controls/List';
import { Panel } from '../../platform/controls/Panel';
import { Picture } from '../../platform/controls/Picture';
import { RichText } from '../../platform/controls/RichText';
import { StageNode } from '../../platform/node/StageNode';
import { heading, put, type Section, surface, wear } from '../parts';

class Row extends StageNode {
  /**
   * Field initialisers run after super() and before the rest of the constructor, so the caption is
   * already a child when the body begins.
   */
  readonly caption = put(this, new Label(), 20, 16, { color: '#3b2a1e' });

  constructor() {
    super();
    this.setSize(290, 74);
    this.mouseEnabled = true;
    // Inserted at index 0 to lie beneath the caption; added at the end, the paper would cover it.
    this.insert(Object.assign(new Picture(), { ...wear('paper'), width: 290, height: 74 }), 0);
    const mark = put(this, new Picture(), 0, 0, { ...wear('shade'), width: 290, height: 74, alpha: 0.4 });
    // No field keeps this picture, so its name is the handle by which it can be found in the row.
    mark.name = 'selectBox';
    put(this, new Button(), 170, 11, { ...wear('miniViolet'), label: '挑战' });
  }
}

/** Long lists, scrolling panels and rich text. */
export const lists: Section = {
  name: '列表',
  build(page) {
    heading(page, 10, 'A list of 1,000 rows');
    // Reaches 8 beyond the list on all four sides.
    surface(page, 'well', 8, 40, 306, 520);
    const list = put(page, new List(), 16, 48, {
      vScrollBarSkin: wear('vscroll').skin,
      width: 290,
      height: 504,
      spaceY: 8,
      selectEnable: true,
      elasticEnabled: true,
      cellFactory: () => new Row(),
      // Indexes start at 0, so the first row reads 1. The caption is the only thing set per index;
      // anything else that differs between rows has to be set here as well.
      renderHandler: (cell, index) => {
        if (cell instanceof Row) cell.caption.text = `第 ${index + 1} 名`;
      },
    });
    // Assigned after the factory and the handler are in place. The values repeat the indexes and
    // are not read by the handler.
    list.array = Array.from({ length: 1000 }, (_, index) => index);
    list.selectedIndex = 1;

    heading(page, 590, 'Rich text');
    surface(page, 'night', 8, 620, 624, 240);
    const text = put(page, new RichText(), 28, 640, { width: 584, bold: false, leading: 8 });
    text.innerHTML =
      '恭喜 <span color="#7fe6e0">月夜行者</span> 在<span style="color:#ffb566;font-size:28;stroke:4">深渊回廊</span>' +
      '中击败了 <span color="#ff8dff" bold="true">影焰魔龙</span>，获得 <img src="ui_comm1/ico_red.png" width="24"' +
      ' height="24"> <span color="#fffc69">炽月长剑</span>！<br><a href="go"><span color="#a6ee8a">前往挑战</span></a>' +
      '　Words of Latin letters stay whole when a line ends in them.<br>第三行 &lt;原样显示&gt; &brkl;括号&brkr;';
    const heard = put(page, new Label(), 28, 800, { fontSize: 18 });
    // The link in the markup has the href "go", so a click on it shows "link: go".
    text.on('link', undefined, (href: string) => (heard.text = `link: ${href}`));

    heading(page, 880, 'Bitmap fonts: as they are, scaled, coloured, centred');
    const digits: Partial<Label>[] = [
      { font: 'num_1', text: '-1234' },
      { font: 'num_3', text: '-98765', fontSize: 30 },
      { font: 'num_7', text: '+3200', color: '#ef5c09' },
      { font: 'num_9', text: '1\n1280', align: 'center', fontSize: 32 },
    ];
    for (const [i, look] of digits.entries()) put(page, new Label(), 20 + i * 155, 916, look);

    const panel = put(page, new Panel(), 330, 48, {
      vScrollBarSkin: wear('vscroll').skin,
      width: 300,
      height: 504,
      elasticEnabled: true,
    });
    // Forty copies of a line ending in a break make the text far taller than the panel's 504,
    // which gives it something to scroll.
    const long = panel.add(new Label('千年之前，燃烧的月亮坠入海底。\n'.repeat(40)));
    Object.assign(long, { wordWrap: true, width: 280, bold: false, leading: 6 });
  },
};
