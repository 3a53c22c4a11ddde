import { Timeline } from '../../platform/clock/Timeline';
import type { Box } from '../../platform/controls/Box';
import { HBox } from '../../platform/controls/HBox';
import type { Label } from '../../platform/controls/Label';
import { List } from '../../platform/controls/List';
import type { Picture } from '../../platform/controls/Picture';
import { within } from '../../platform/node/geometry';
import { plainText } from '../../platform/text/fitText';
import { callHook } from '../../core/bridge/platform';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { getResPath } from '../../defs/util/resPath';
import { ItemIconUI } from '../../ui/zel';
import type { ItemData } from '../../rules/item/ItemData';
import { PAPER_INK } from '../text/labels';

declare module '../../ui/Parts' {
  interface Parts {
    ItemIcon: ItemIcon;
  }
}

const RARE = getResPath(ResType.rt_commRes, 'item_rare', ResFolder.comm4);

const DOTS = [
  { key: prop_PointEntity.rd_default1, pos: [80, -5] },
  { key: prop_PointEntity.rd_default2, pos: [65, 0] },
] as const;

interface EffectPlace {
  x: number;
  y: number;
  scale?: number;
  blend?: string;
}

const ON_CELL: EffectPlace = { x: 0, y: 0, blend: 'lighter' };
const AROUND: EffectPlace = { x: -31, y: -34, scale: 1.35 };

/** How the effects of colours lie on the cell. */
const m_effectCfg: Readonly<Record<string, EffectPlace | undefined>> = {
  6: { x: -4, y: -3, scale: 1.35 },
  143: ON_CELL,
  144: ON_CELL,
  145: ON_CELL,
  55: ON_CELL,
  109: { x: -81, y: -81, scale: 1.35 },
  110: AROUND,
  111: AROUND,
  112: AROUND,
  113: AROUND,
};

/** How wide a name may be; between it and the next one there must be room. */
const NAME_WIDTH = 118;
/** Size of the texts in a cell of full size, and the least one on the screen when the cell is smaller. */
const [TEXT_SIZE, LEAST_SIZE] = [18, 16];
/**
 * The shade under a count: its height by the text's size, its widths, what it keeps free at both sides, and
 * where it ends.
 */
const SHADE = { height: 22 / TEXT_SIZE, usual: 88, widest: 98, sides: 6, right: 94 };

/** Where an item's picture lies in its cell, and what stays free above one that stands on a band. */
const PICTURE = { side: 80, y: 8, least: 62, above: 4 };

/** On a card the level stands right of the cell, and the name below both. */
const ON_CARD = { levelX: 120, levelY: 54 };

/** Where the upper text begins beside the sign of a job. */
const BESIDE_JOB = 32;

const EMPTY_FRAMES = new Set([0, 16].map((grade) => getResPath(ResType.rt_itemBorder, grade)));

const PULSE = { alpha: 0.7, ms: 700 };

function showPicture(picture: Picture, path: string | null | undefined): void {
  picture.visible = !!path;
  if (path) picture.skin = path;
}

/** Draws an item, or a slot for one, the same way everywhere. */
export class ItemIcon extends ItemIconUI {
  declare dataSource: ItemData | undefined;
  /** Colours of texts before a record gave them another one. */
  private readonly usualColours = new Map<Label, string>();
  private pulse: Timeline | undefined;
  /** Set where the cell is a part of a card: how wide its texts may be there. */
  cardWidth: number | undefined;

  override onAwake(): void {
    this.setupRedMap(DOTS);
    // The name hangs below the cell, on what lies there.
    if (this.surface === 'paper') Object.assign(this.m_txt_Des3, PAPER_INK);
    this.hitArea = { contains: (x, y) => x >= 0 && y >= 0 && x < this.width && y < this.bottomOfTaps };
  }

  /** The name hangs below the cell, and a tap on it means the item too. */
  private get bottomOfTaps(): number {
    const { m_txt_Des3: name } = this;
    return name.visible ? Math.max(this.height, name.y + name.height) : this.height;
  }

  override onDestroy(): void {
    this.pulse?.stop();
  }

  /** A list sets the cell's record before it calls this; other callers pass `data`. */
  dataChanged(_index?: number | null, data?: ItemData): void {
    if (data) this.dataSource = data;
    this.refreshView();
  }

  refreshView(): void {
    const data = this.dataSource;
    if (!data) return;
    showPicture(this.m_img_Bg, data.m_bg);
    showPicture(this.m_img_Icon, data.m_icon);
    showPicture(this.m_img_Job, data.m_job);
    showPicture(this.m_img_Rare, data.m_rare ? RARE : '');
    showPicture(this.m_img_Quality, data.m_quality);
    showPicture(this.m_img_SpBg, data.m_spBg);
    if (data.m_spIco) this.m_img_SpIco.skin = data.m_spIco;
    this.showText(this.m_txt_Des1, data.m_des1, data.m_color1, this.m_grp_Des1);
    this.showText(this.m_txt_Des2, data.m_des2, data.m_color2, this.m_grp_Des2);
    this.fitUpperText();
    this.fitLowerText();
    this.showText(this.m_txt_Des3, data.m_des3, data.m_color3);
    this.fitName();
    showPicture(this.m_img_Des5, data.m_des5);
    this.showEffect(data.m_showEffect ? data.m_effectId : null);
    this.showSelection(data.m_select, !!data.m_selectAni);
    this.m_img_SlotLock.visible = data.m_slotLock;
    this.m_img_BoxLock.visible = data.m_boxLock;
    this.m_img_EquipLock.visible = data.m_equipLock;
    this.m_img_Add.visible = data.m_showAdd;
    this.m_img_Add.gray = data.m_showAddGray;
    // A plus that invites keeps its colour on a grey cell.
    const invites = data.m_showAdd && !data.m_showAddGray;
    // An empty cell has the colour of the pages, not that of a grade which it lost.
    const isEmpty = EMPTY_FRAMES.has(data.m_bg ?? '');
    this.m_grp_Content.gray = data.m_isGray && !invites && !isEmpty;
    this.m_img_Bg.gray = data.m_isGray && invites && !isEmpty;
    this.m_img_Icon.gray = data.m_isGray && (invites || isEmpty);
    callHook('fixed_hidePetIcon', this, data.m_boxLock);
    this.setupRedPoint(DOTS[0].key, data.m_red0);
    this.setupRedPoint(DOTS[1].key, data.m_red1);
  }

  /** As wide as its words, beside the sign of a job, so that the tips of weapons stay free. */
  private fitUpperText(): void {
    const { m_txt_Des1: text, m_grp_Des1: shade, m_img_Job: job } = this;
    if (!shade.visible) return;
    const wide = Math.ceil(plainText(text.text, text.textStyle).width) + 2 * SHADE.sides;
    shade.x = job.visible ? BESIDE_JOB : job.x;
    for (const part of [shade, ...shade.children]) part.width = wide;
  }

  private get readableSize(): number {
    return Math.max(TEXT_SIZE, Math.ceil(LEAST_SIZE / this.scaleX));
  }

  /** Room between this cell and those beside it. */
  private get free(): number {
    const { parent } = this;
    if (parent instanceof HBox) return parent.space;
    return parent?.parent instanceof List ? parent.parent.spaceX : Infinity;
  }

  /** A long name is wider than its cell, as far as those beside it leave room. */
  private fitName(): void {
    const { m_txt_Des3: name, width, cardWidth } = this;
    name.fontSize = this.readableSize;
    if (cardWidth !== undefined) {
      name.x = 0;
      name.width = cardWidth;
      name.align = 'left';
      return;
    }
    name.width = Math.min(NAME_WIDTH, width + this.free / this.scaleX);
    name.x = (width - name.width) / 2;
  }

  /**
   * In a small cell the text at the lower edge grows upwards, and its shade sideways, as far as the cell is wide
   * enough. A level has a band there, a count only the corner, so that faces stay free.
   */
  private fitLowerText(): void {
    const { m_txt_Des2: text, m_grp_Des2: shade, readableSize } = this;
    if (!shade.visible) return this.placePicture();
    if (this.cardWidth !== undefined) return this.placeBeside(this.cardWidth);
    const { width } = plainText(text.text, { ...text.textStyle, size: TEXT_SIZE });
    const most = Math.floor((TEXT_SIZE * (SHADE.widest - SHADE.sides)) / width);
    text.fontSize = Math.max(TEXT_SIZE, Math.min(readableSize, most));
    const needed = Math.ceil((width * text.fontSize) / TEXT_SIZE) + SHADE.sides;
    const isCount = /^\d/.test(text.text);
    const usual = isCount ? Math.min(needed + SHADE.sides, SHADE.usual) : SHADE.usual;
    const wide = within(usual, needed, SHADE.widest);
    const height = Math.round(text.fontSize * SHADE.height);
    const right = Math.max(SHADE.right, (this.width + wide) / 2);
    shade.moveTo(right - wide, shade.y + shade.height - height);
    for (const part of [shade, ...shade.children]) part.setSize(wide, height);
    this.placePicture(isCount ? undefined : shade.y);
  }

  private placeBeside(cardWidth: number): void {
    const { m_txt_Des2: text, m_grp_Des2: group, readableSize } = this;
    const { levelX, levelY } = ON_CARD;
    text.fontSize = readableSize;
    text.align = 'left';
    group.moveTo(levelX, levelY);
    for (const part of [group, ...group.children]) {
      part.setSize(cardWidth - levelX, Math.round(readableSize * SHADE.height));
      part.visible = part === group || part === text;
    }
    this.placePicture();
  }

  /** A band covers no part of the picture, which is smaller above it. */
  private placePicture(band?: number): void {
    const { least, above } = PICTURE;
    const side = band === undefined ? PICTURE.side : Math.max(least, band - above);
    this.m_img_Icon.setSize(side, side);
    this.m_img_Icon.moveTo((this.m_grp_Content.width - side) / 2, band === undefined ? PICTURE.y : above);
  }

  /** In a list the cell may have shown another record before. */
  private showText(
    label: Label,
    text: string | number | null,
    colour: string | null,
    backing: Box | Label = label,
  ): void {
    const { usualColours } = this;
    backing.visible = !!text;
    if (!text) return;
    label.text = text;
    const usual = usualColours.get(label);
    if (colour) {
      if (usual === undefined) usualColours.set(label, label.color);
      label.color = colour;
    } else if (usual !== undefined) {
      label.color = usual;
      usualColours.delete(label);
    }
  }

  private showEffect(id: string | null | undefined): void {
    const { m_ani_Item: animation } = this;
    animation.visible = !!id;
    if (!id) {
      animation.stop();
      return;
    }
    const { x, y, scale = 1, blend = '' } = m_effectCfg[id] ?? ON_CELL;
    animation.moveTo(x, y);
    animation.scale = scale;
    animation.blendMode = blend;
    animation.loadAtlas(getResPath(ResType.rt_effect, id));
    animation.play(1);
  }

  private showSelection(isSelected: boolean, pulses: boolean): void {
    const { m_img_Select: frame } = this;
    frame.visible = isSelected;
    this.pulse?.stop();
    frame.alpha = 1;
    if (!isSelected || !pulses) return;
    const { alpha, ms } = PULSE;
    this.pulse ??= new Timeline().to(frame, { alpha }, { ms }).to(frame, { alpha: 1 }, { ms });
    this.pulse.play({ loop: true });
  }
}
