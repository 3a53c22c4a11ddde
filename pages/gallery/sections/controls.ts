/*
 * Lays out one page of sample controls from top to bottom: buttons, choices, bars and inputs,
 * surfaces and plates. The looks come from the skins of the theme, and the tables at the top hold
 * what differs from one sample to the next. Positions are written for a page 640 wide with a
 * margin of 16, so a longer table can run off the edge or into the group below.
 */
import { Button } from '../../../src/platform/controls/Button';
import { CheckBox } from '../../../src/platform/controls/CheckBox';
import { Label } from '../../../src/platform/controls/Label';
import { ProgressBar } from '../../../src/platform/controls/ProgressBar';
import { Radio } from '../../../src/platform/controls/Radio';
import { RadioGroup } from '../../../src/platform/controls/RadioGroup';
import { Tab } from '../../../src/platform/controls/Tab';
import { TextInput } from '../../../src/platform/controls/TextInput';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { heading, picture, put, type Section, type SkinName, tabLook, wear } from '../parts';

/**
 * Skin, caption and the outline colour that goes with the skin. The small buttons use the colours
 * again by position, so the order matters.
 */
const BUTTONS: readonly [SkinName, string, string][] = [
  ['buttonEmber', '确定', '#84290c'],
  ['buttonViolet', '取消', '#2c2161'],
  ['buttonRose', '出售', '#821735'],
];

const STATES: readonly [string, Partial<Button>][] = [
  ['up', {}],
  ['selected', { selected: true }],
  ['disabled', { disabled: true }],
];

/**
 * The values and captions are written by hand and must agree: 9/20 is 0.45, and 8650/12000 is
 * about 0.72.
 */
const BARS: readonly [SkinName, number, string][] = [
  ['progressExp', 0.62, '62%'],
  ['progressTask', 0.45, '9/20'],
  ['progressLife', 0.72, '8650/12000'],
  ['progressFoe', 0.04, '4%'],
];

/**
 * Skin, title, note and the colour of the note.
 */
const SURFACES: readonly [SkinName, string, string, string][] = [
  ['paper', '攻击：12850', 'long texts', '#5c411f'],
  ['night', '炽月长剑', 'names, headers', '#cdc7f2'],
  ['well', 'Lv320', 'behind cells', '#cdc7f2'],
];

/**
 * Fills a row with named buttons and selects one. `make` is called for each caption, because every
 * place in the row needs a control of its own. The names `item0`, `item1` and so on follow the
 * order, and the choice is made only when all of them are in the row.
 */
function choices(row: Tab | RadioGroup, make: () => Button, names: readonly string[], chosen: number): void {
  for (const [i, label] of names.entries()) row.add(Object.assign(make(), { name: `item${i}`, label }));
  row.selectedIndex = chosen;
}

function buttons(page: StageNode): void {
  heading(page, 8, 'Buttons: up, selected, disabled');
  for (const [row, [skin, label, strokeColors]] of BUTTONS.entries()) {
    for (const [column, [, state]] of STATES.entries()) {
      // Row 1, column 2 stands at 428, 118. The state is spread last, so that it wins over the
      // skin.
      put(page, new Button(), 16 + column * 206, 40 + row * 78, {
        ...wear(skin),
        label,
        strokeColors,
        ...state,
      });
    }
  }
  const small: SkinName[] = ['smallEmber', 'smallViolet', 'smallRose', 'smallGrey'];
  for (const [i, skin] of small.entries()) {
    // There are four small skins but three colours: the grey one finds no entry and takes the
    // fallback.
    const strokeColors = BUTTONS[i]?.[2] ?? '#474159';
    put(page, new Button(), 16 + i * 144, 278, { ...wear(skin), label: '前往', strokeColors });
  }
  const round: SkinName[] = ['back', 'help', 'close', 'plus', 'stepLess', 'stepMore'];
  for (const [i, skin] of round.entries()) put(page, new Button(), 16 + i * 76, 352, wear(skin));
}

function marks(page: StageNode): void {
  heading(page, 424, 'Tabs, check boxes, radio group');
  const tab = put(page, new Tab(), 16, 458, { space: 4 });
  choices(tab, () => Object.assign(new Button(), tabLook), ['装备', '道具', '材料', '碎片'], 0);
  put(page, new CheckBox(), 16, 532, { ...wear('check'), label: '勾选', selected: true });
  put(page, new CheckBox(), 136, 532, { ...wear('check'), label: '未选' });
  put(page, new CheckBox(), 256, 532, { ...wear('check'), label: '禁用', disabled: true });
  const group = put(page, new RadioGroup(), 392, 534, { space: 18 });
  choices(group, () => Object.assign(new Radio(), wear('radio')), ['选中', '未选'], 0);
}

/**
 * Shared by captions that stay in the middle of their plate whatever the length of the text.
 */
const middle = { centerX: 0, centerY: 0 };

/** Every control in every state. */
export const controls: Section = {
  name: '控件',
  build(page) {
    buttons(page);
    marks(page);

    heading(page, 592, 'Bars and inputs');
    for (const [i, [skin, value, text]] of BARS.entries()) {
      // Two bars to a row: the fourth, with i = 3, stands at 16 + 180 = 196 and 628 + 36 = 664.
      const bar = put(page, new ProgressBar(), 16 + (i % 2) * 180, 628 + Math.floor(i / 2) * 36, wear(skin));
      bar.setSize(164, 24);
      bar.value = value;
      // Without `as const`, `align` would widen to a plain string and might no longer fit the
      // label's type.
      const look = {
        fontSize: 18,
        stroke: 4,
        strokeColor: '#160c2e',
        align: 'center',
        centerX: 0,
        centerY: 0,
      } as const;
      bar.add(Object.assign(new Label(text), look));
    }
    // The size follows the skin, so that it replaces any size the skin brings along.
    const input = { ...wear('input'), width: 236, height: 48 };
    put(page, new TextInput(), 388, 624, { ...input, prompt: '输入文字' });
    put(page, new TextInput(), 388, 680, { ...input, text: '余烬', masked: true });

    heading(page, 738, 'Surfaces');
    for (const [i, [skin, title, note, colour]] of SURFACES.entries()) {
      // Three cards of 196 with gaps of 10 end at 624, which leaves the same margin of 16 on the
      // right.
      const card = picture(page, skin, 16 + i * 206, 772, 196, 92);
      put(card, new Label(title), 18, 16, { color: skin === 'paper' ? '#3b2a1e' : '#ffffff' });
      put(card, new Label(note), 18, 52, { color: colour, fontSize: 18, bold: false });
    }

    heading(page, 876, 'Plates');
    picture(page, 'plate', 16, 914, 188, 42).add(
      Object.assign(new Label('炽月长剑'), middle, { color: '#fffc69' }),
    );
    picture(page, 'money', 222, 917, 180, 36).add(Object.assign(new Label('128.6万'), middle));
    // Starts at 366 while the money plate reaches to 402, so the button sits over the plate's
    // right end.
    put(page, new Button(), 366, 916, wear('plus'));
    const bubble = picture(page, 'bubble', 424, 896, 200, 74);
    put(bubble, new Label('背包快满了'), 0, 16, {
      width: 200,
      align: 'center',
      fontSize: 20,
      color: '#705a3f',
    });
    // Placed in the bubble's own coordinates: it reaches to 208 on a width of 200 and begins 8
    // above, so it overhangs the corner.
    picture(bubble, 'redDot', 180, -8, 28, 28);
  },
};
