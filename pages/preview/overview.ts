/*
 * Lists layouts as scaled-down tiles and reports the name of the one selected. The list makes Tile
 * cells and calls show with a name by index, and only then is that layout built through the
 * function passed in. Names therefore cost little until their tile is rendered.
 */
import { Label } from '../../src/platform/controls/Label';
import { List } from '../../src/platform/controls/List';
import { StageNode } from '../../src/platform/node/StageNode';
import { stage } from '../../src/platform/stage/Stage';

const TILE = { width: 205, height: 300, caption: 24 };

/** One small layout with its name. It is built when it comes into view. */
class Tile extends StageNode {
  private readonly caption = this.add(new Label());
  private readonly window = this.add(new StageNode());

  constructor(private readonly build: (name: string) => StageNode) {
    super();
    this.setSize(TILE.width, TILE.height);
    this.mouseEnabled = true;
    this.window.moveTo(0, TILE.caption);
    this.window.setSize(TILE.width, TILE.height - TILE.caption);
    this.window.clips = true;
    // The layout inside takes no mouse input, so its own buttons cannot catch a tap meant for the
    // tile.
    this.window.mouseEnabled = false;
    Object.assign(this.caption, { fontSize: 15, color: '#ffe9ae', width: TILE.width, align: 'center' });
  }

  show(name: string): void {
    const { window } = this;
    // A cell can be rendered again for another name, so the former layout goes first.
    window.destroyChildren();
    this.caption.text = name;
    const view = window.add(this.build(name));
    const { width, height } = view;
    // Shrinks to fit but does not enlarge. The inner window is 205 by 276, so a view of 640 by
    // 1136 gets about 0.243 and is centred with 25 free on each side. A size of 0 counts as 1 to
    // avoid dividing by it.
    view.scale = Math.min(1, window.width / (width || 1), window.height / (height || 1));
    view.moveTo((window.width - width * view.scale) / 2, (window.height - height * view.scale) / 2);
  }
}

/** All layouts in one list; a tap opens one in full size. */
export function showOverview(
  names: readonly string[],
  build: (name: string) => StageNode,
  open: (name: string) => void,
): void {
  const list = new List();
  list.cellFactory = () => new Tile(build);
  list.renderHandler = (cell, index) => (cell as Tile).show(names[index]);
  list.selectHandler = (index) => open(names[index]);
  list.selectEnable = true;
  list.vScrollBarSkin = 'ui_comm1/vscroll.png';
  list.spaceX = list.spaceY = 8;
  list.setSize(stage.width, stage.height);
  list.array = [...names];
  stage.add(list);
}
