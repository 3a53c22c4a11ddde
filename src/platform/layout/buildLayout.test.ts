/*
 * Builds small layouts into a bare view and checks what ends up on it: members, children, list
 * cells, masks, console lines and animations. Plain nodes go through `buildLayout` under one file
 * name, and the assertions read the members that the layout's `var` names created. Console output
 * is silenced for the whole run and its record emptied before each test, while the set of faults
 * already reported lives on in `complain`. A fault worded the same under the same file name is
 * therefore counted only in the first test that causes it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { Label } from '../controls/Label';
import { List } from '../controls/List';
import { Picture } from '../controls/Picture';
import { BaseView } from '../screen/BaseView';
import { stage } from '../stage/Stage';
import { buildLayout } from './buildLayout';
import { classes } from './ClassRegistry';
import type { KeyAnimation } from './KeyAnimation';
import type { Layout, LayoutNode } from './LayoutNode';

type Props = LayoutNode['props'];

/**
 * Leaves out `compId` and `animations`; the animation test spreads them in around the result.
 */
const node = (type: string, props: Props = {}, ...child: LayoutNode[]): LayoutNode => ({
  type,
  props,
  child,
});

const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});

/** Builds its own layout, like every class that layouts name. */
class Cell extends BaseView {
  /**
   * `declare` emits no field. A plain field would be set to undefined once the super constructor
   * returns and would wipe a member stored during it.
   */
  declare m_txt_Name: Label;

  /**
   * The cell passes itself as owner, so `m_txt_Name` lands on the cell and the root's 200 by 50
   * becomes its own size.
   */
  protected override createChildren(): void {
    super.createChildren();
    buildLayout(
      this,
      node('View', { width: 200, height: 50 }, node('Label', { var: 'm_txt_Name' })),
      'zel/Cell',
    );
  }
}
classes.add('runtime.Cell', Cell);

function build(layout: Layout): BaseView & Record<string, unknown> {
  const view = new BaseView() as BaseView & Record<string, unknown>;
  buildLayout(view, layout, 'zel/Test');
  return view;
}

// `mockClear` forgets the calls but keeps the silent implementation.
beforeEach(() => warn.mockClear());
afterEach(() => stage.destroyChildren());

test('every node with a var becomes a member, in order and at any depth, except those of nested classes', () => {
  const view = build(
    node(
      'View',
      { width: 640, runtime: 'runtime.Test' },
      node('Box', { var: 'm_grp_Info' }, node('Label', { var: 'm_txt_Info', text: 'here' })),
      node('Cell', { runtime: 'runtime.Cell', var: 'm_cell', x: 30 }),
      node('Image', { name: 'Go' }),
    ),
  );
  // Keys come in the order of insertion. A node is stored before its children are built, so
  // `m_grp_Info` precedes the label inside it.
  const members = Object.keys(view).filter((key) => key.startsWith('m_'));
  expect(members).toEqual(['m_grp_Info', 'm_txt_Info', 'm_cell']);
  expect([view.width, (view.m_txt_Info as Label).text]).toEqual([640, 'here']);
  const cell = view.m_cell as Cell;
  expect(cell).toBeInstanceOf(Cell);
  // x comes from the outer node, the width from the layout that the cell builds for itself.
  expect([cell.x, cell.width, cell.m_txt_Name.member]).toEqual([30, 200, 'm_txt_Name']);
  expect(view.children.map((child) => child.name)).toEqual(['', '', 'Go']);
});

test('a render node is the template of its list, and an ordinary child anywhere else', () => {
  const template = node(
    'Box',
    { renderType: 'render', width: 100, height: 20 },
    node('Label', { var: 'm_txt' }),
  );
  const view = stage.add(
    build(
      node(
        'View',
        {},
        node('List', { var: 'm_list', repeatX: 1, repeatY: 2 }, template),
        node('Box', {}, template),
      ),
    ),
  );
  const list = view.m_list as List;
  list.array = ['a', 'b', 'c'];
  // Three entries but room for one column of two rows, so two cells. Each is the owner of its own
  // `m_txt`, because a cell gets a builder of its own.
  expect(list.cells.map((cell) => [cell.height, 'm_txt' in cell])).toEqual([
    [20, true],
    [20, true],
  ]);
  expect(list.cells[0]).not.toBe(list.cells[1]);
  // Under a Box the same node is built at once as a normal child, since only a List takes it as a
  // template.
  expect(view.children[1].children).toHaveLength(1);
});

test('a mask masks its parent and is a member too', () => {
  const view = build(
    node('View', {}, node('Image', { var: 'm_bar' }, node('Image', { var: 'm_mask', renderType: 'mask' }))),
  );
  expect((view.m_bar as Picture).mask).toBe(view.m_mask);
});

test('faults cost one line each, with the name of the file, and the rest is built', () => {
  // None of these passes `isNode`: the first two have neither type nor props, the third lacks
  // props.
  const broken = [null, 'text', { type: 'Label' }] as unknown as LayoutNode[];
  const layout = node(
    'View',
    {},
    ...broken,
    node('Image', { runtime: 'runtime.Nobody', var: 'm_img' }),
    node('Whatever', {}, node('Label', { var: 'm_txt' })),
    node('HTMLDivElement', { runtime: 'platform.RichText', innerHTML: 'rich', presetID: 3 }),
    node('Image', { var: 'm_props', x: '5', destroy: true, constructor: 1, text: 'not for images', y: 7 }),
  );
  // The second build repeats every fault and must add no line.
  const view = build(layout);
  build(layout);
  expect(view.m_img).toBeInstanceOf(Picture);
  expect(view.m_txt).toBeInstanceOf(Label);
  // A refused value leaves the default, and the loop goes on to `y`. Were `destroy` or
  // `constructor` assigned, they would cover what the node inherits.
  expect(view.m_props).toMatchObject({ x: 0, y: 7, parent: view });
  const lines = warn.mock.calls.map(([line]) => String(line));
  // Three entries that are no nodes, the type `Whatever`, the unregistered class, and `x`,
  // `destroy` and `constructor` of the last image make eight. `text` is silent because other
  // controls know it.
  expect(lines).toHaveLength(8);
  for (const line of lines) expect(line).toMatch(/^zel\/Test: /);
});

test('an animation moves its nodes by the clock, ends on time and can be played again', () => {
  const frame = (key: string, index: number, value: number, tween = true) => ({ key, index, value, tween });
  // Target 5 finds the box through its `compId`. Action 0 means that nothing plays until `play` is
  // called.
  const view = build({
    ...node('View', {}, { ...node('Box', { var: 'm_box' }), compId: 5 }),
    animations: [
      {
        name: 'ani1',
        id: 1,
        frameRate: 20,
        action: 0,
        nodes: [
          {
            target: 5,
            keyframes: {
              x: [frame('x', 0, 100), frame('x', 10, 200)],
              alpha: [frame('alpha', 0, 0, false), frame('alpha', 5, 1)],
            },
          },
        ],
      },
    ],
  });
  const box = view.m_box as BaseView;
  const animation = view.ani1 as KeyAnimation;
  const ended: number[] = [];
  const start = clock.now;
  const play = (): void => {
    animation.once('complete', undefined, () => ended.push(clock.now - start));
    animation.play(0, false);
  };
  play();
  expect([box.x, box.alpha]).toEqual([100, 0]);
  // At 20 frames a second a frame lasts 50 ms, so 200 ms is frame 4 and x is 140. Alpha does not
  // tween and holds 0 until frame 5.
  clock.step(200);
  expect([box.x, box.alpha]).toEqual([140, 0]);
  // 270 ms is frame 5.4: x is 154, and alpha has jumped to 1.
  clock.step(70);
  expect([box.x, box.alpha]).toEqual([154, 1]);
  // The steps add up to 670 ms, yet the handler must read 500, the moment of frame 10.
  clock.step(400);
  expect([box.x, ...ended]).toEqual([200, 500]);
  animation.offAll();
  play();
  // 100 ms is frame 2, so x is 120. After `stop` another second neither moves the box nor reports
  // an end.
  clock.advance(100);
  animation.stop();
  clock.advance(1000);
  expect([box.x, ...ended]).toEqual([120, 500]);
});
