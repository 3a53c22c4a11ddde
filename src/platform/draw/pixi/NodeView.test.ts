/*
 * Checks which changes in a tree of nodes ask for a new drawing. Each case builds the same small
 * tree, a shown page and a hidden field, alters one thing and flushes, upon which the views set
 * painter.changed if they are seen before or after the change. The cases share one stage and that
 * flag.
 */
import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { StageNode } from '../../node/StageNode';
import { drawing } from '../drawing';
import { NodeView, viewOf } from './NodeView';
import type { PixiPainter } from './PixiPainter';

/** The drawing library asks for it while it loads. */
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));

const painter = { changed: false } as PixiPainter;
/**
 * A view counts as seen only below a render group, so under a plain container the ordinary views
 * would never ask for a drawing.
 */
const root = new Container({ isRenderGroup: true });
const stage = new StageNode();
drawing.attach(
  {
    create: (node) => new NodeView(painter, node),
    show: (node) => root.addChild(viewOf(node)),
    render() {},
  },
  stage,
);

/** A page covers the field. Both hold a figure, and that on the page is cut by a mask that does not show itself. */
function coverField() {
  stage.destroyChildren();
  const page = stage.add(new StageNode());
  const field = stage.add(new StageNode());
  const onPage = page.add(new StageNode());
  const inField = field.add(new StageNode());
  const mask = onPage.add(new StageNode());
  onPage.mask = mask;
  drawing.flush();
  // The mask is in force since the first flush, so it still counts as seen when hidden, while the
  // field takes its figure out of sight.
  field.visible = mask.visible = false;
  drawing.flush();
  // Building and hiding the nodes have set the flag themselves.
  painter.changed = false;
  return { page, field, onPage, inField, mask };
}

test.each<[what: string, asks: boolean, change: (tree: ReturnType<typeof coverField>) => void]>([
  ['a figure moves on the page', true, ({ onPage }) => (onPage.x = 1)],
  ['one moves behind it', false, ({ inField }) => (inField.x = 1)],
  ['one comes behind it', false, ({ inField }) => inField.add(new StageNode())],
  ['one goes behind it', false, ({ inField }) => inField.destroy()],
  ['one leaves the page for the field', true, ({ inField, onPage }) => inField.add(onPage)],
  ['one is destroyed on the page', true, ({ onPage }) => onPage.destroy()],
  ['a mask moves that does not show itself', true, ({ mask }) => (mask.x = 1)],
  ['the page is hidden', true, ({ page }) => (page.visible = false)],
  ['the field comes back', true, ({ field }) => (field.visible = true)],
])('%s, which asks for a drawing: %s', (_what, asks, change) => {
  change(coverField());
  drawing.flush();
  expect(painter.changed).toBe(asks);
});
