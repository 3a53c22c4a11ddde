/*
 * Lays out one gallery page of buttons, tabs, check boxes, radios, progress bars and text inputs
 * at fixed places. Each block walks a small table of states and computes positions from the index,
 * with the looks taken from theme skins. Property objects are merged from left to right, so what a
 * state sets overrides the skin and the common values before it.
 */
import { Button } from '../../platform/controls/Button';
import { CheckBox } from '../../platform/controls/CheckBox';
import type { ChoiceRow } from '../../platform/controls/ChoiceRow';
import { HBox } from '../../platform/controls/HBox';
import { Label } from '../../platform/controls/Label';
import { ProgressBar } from '../../platform/controls/ProgressBar';
import { Radio } from '../../platform/controls/Radio';
import { RadioGroup } from '../../platform/controls/RadioGroup';
import { Tab } from '../../platform/controls/Tab';
import { TextInput } from '../../platform/controls/TextInput';
import { ViewStack } from '../../platform/controls/ViewStack';
import type { StageNode } from '../../platform/node/StageNode';
import { heading, put, type Section, wear } from '../parts';

/**
 * Each entry is skin, caption and stroke colour of the caption. The const assertion keeps the
 * skins as literal names, which wear requires.
 */
const BUTTONS = [
  ['buttonEmber', '确定', '#84290c'],
  ['buttonViolet', '取消', '#2c2161'],
  ['buttonRose', '出售', '#821735'],
] as const;

const SMALL = [
  ['smallEmber', '前往', '#84290c'],
  ['smallViolet', '扫荡', '#2c2161'],
  ['miniViolet', '查看', '#2c2161'],
] as const;

function buttons(page: StageNode, kinds: typeof BUTTONS | typeof SMALL, top: number, width: number): void {
  for (const [i, [skin, label, labelStrokeColor]] of kinds.entries()) {
    // Buttons stand 8 apart: at width 200 they start at 16, 224 and 432. The small ones at width
    // 134 end at 434, which leaves room for the icon buttons from 448.
    put(page, new Button(), 16 + i * (width + 8), top, { ...wear(skin), width, label, labelStrokeColor });
  }
}

/**
 * Fills a row with choices named item0, item1 and so on, selects the first and returns the row.
 * The selection happens before the caller can attach a handler, so a caller that needs a reaction
 * to it has to act itself.
 */
function choices(row: ChoiceRow, labels: readonly string[], make: (label: string) => Button): ChoiceRow {
  for (const [i, label] of labels.entries()) row.add(make(label)).name = `item${i}`;
  row.selectedIndex = 0;
  return row;
}

/** Buttons, choices, bars and fields in all their states. */
export const controls: Section = {
  name: '控件',
  build(page) {
    heading(page, 10, 'Buttons: up, up, up; selected, disabled, too long a caption');
    buttons(page, BUTTONS, 40, 200);
    const states: Partial<Button>[] = [
      { selected: true },
      { disabled: true },
      { label: '一键领取全部奖励并关闭' },
    ];
    for (const [i, state] of states.entries()) {
      // The state is spread last, so the third button's long caption replaces the common one while
      // the other two keep it.
      put(page, new Button(), 16 + i * 208, 122, { ...wear('buttonEmber'), label: '确定', ...state });
    }
    buttons(page, SMALL, 206, 134);
    for (const [i, name] of (['back', 'close', 'plus'] as const).entries()) {
      put(page, new Button(), 448 + i * 68, 206, wear(name));
    }

    heading(page, 290, 'Tab with its view stack');
    // Created ahead of the tabs although it lies below them, because the tabs' handler switches
    // it.
    const pages = put(page, new ViewStack(), 16, 386);
    const tabs = choices(new Tab(), ['强化', '精炼', '宝石', '附魔'], (label) =>
      Object.assign(new Button(), {
        ...wear('tab'),
        label,
        labelStroke: 0,
        labelColors: '#e3def9,#e3def9,#4a2206',
      }),
    );
    for (const [i, text] of ['第一页', '第二页', '第三页', '第四页'].entries()) {
      pages.add(Object.assign(new Label(text), { name: `item${i}` }));
    }
    tabs.selectHandler = (index) => (pages.selectedIndex = index);
    // The tabs chose their first entry before the handler existed, so the stack is set to its
    // first page separately.
    pages.selectedIndex = 0;
    put(page, tabs, 16, 320, { space: 6 });

    heading(page, 430, 'Check boxes and a radio group');
    const boxes = put(page, new HBox(), 16, 466, { space: 30 });
    for (const state of [
      { selected: true, label: '勾选' },
      { label: '未选' },
      { label: '禁用', disabled: true },
    ]) {
      boxes.add(Object.assign(new CheckBox(), { ...wear('check'), ...state }));
    }
    const radios = choices(new RadioGroup(), ['友方', '敌人', '中立'], (label) =>
      Object.assign(new Radio(), { ...wear('radio'), label }),
    );
    put(page, radios, 16, 526, { space: 30 });

    heading(page, 580, 'Progress bars, 0 to 1');
    for (const [row, skin] of (
      ['progressExp', 'progressLife', 'progressTask', 'progressBoss'] as const
    ).entries()) {
      // The values cover both ends and a sliver of 2%, where a stretched skin has the least room.
      // Columns are 152 apart for bars of 144, so the last one ends at 616.
      for (const [i, value] of [0, 0.02, 0.35, 1].entries()) {
        put(page, new ProgressBar(), 16 + i * 152, 616 + row * 36, { ...wear(skin), width: 144, value });
      }
    }

    heading(page, 770, 'Text inputs: prompt, text, masked, several lines');
    const fields: Partial<TextInput>[] = [
      { prompt: '请输入行会ID' },
      { text: '月夜余烬' },
      { text: 'secret', masked: true },
      {
        text: '第一行\n第二行比较长，会自动换行',
        multiline: true,
        height: 96,
        valign: 'top',
        padding: '10,16,10,16',
      },
    ];
    for (const [i, field] of fields.entries()) {
      // Two columns, filled row by row: field 3 lands at x 324 and y 866. The field comes last in
      // the merge, which lets the one with several lines add its own height.
      put(page, new TextInput(), 16 + (i % 2) * 308, 806 + Math.floor(i / 2) * 60, {
        ...wear('input'),
        width: 300,
        ...field,
      });
    }
  },
};
