import { clock } from '../clock/Clock';
import { type InputHost, typing } from '../controls/InputHost';
import { TextInput } from '../controls/TextInput';
import { BASELINE, cssFont } from '../draw/cssFont';
import { hitTest } from '../input/hitTest';
import { nextField } from '../input/nextField';
import { Matrix } from '../node/geometry';
import type { StageNode } from '../node/StageNode';
import { dialogs } from '../screen/dialogs';
import { stage } from '../stage/Stage';
import { readColour } from '../text/colour';
import { readInsets } from '../text/padding';
import { lineHeight } from '../text/TextMeter';

type Field = HTMLInputElement | HTMLTextAreaElement;

/** A mouse that moves this far between press and release drags and does not click. */
const SLIP = 10;

const meter = document.createElement('canvas').getContext('2d')!;

/** How far the browser's letters reach from their baseline. Its cursor is as high as both together. */
function reach({ textStyle }: TextInput): [above: number, below: number] {
  meter.font = cssFont(textStyle);
  const { size } = textStyle;
  // Older browsers do not tell: these are the shares of common Chinese fonts.
  const { fontBoundingBoxAscent = 1.16 * size, fontBoundingBoxDescent = 0.29 * size } = meter.measureText('');
  return [fontBoundingBoxAscent, fontBoundingBoxDescent];
}

/** How much lower the game draws a field's text than the browser would write it. */
function drop(field: TextInput): number {
  const [above, below] = reach(field);
  const { size } = field.textStyle;
  return size * BASELINE - (size + above - below) / 2;
}

const roomIn = ({ height, padding }: TextInput): number => {
  const [top, , bottom] = readInsets(padding);
  return height - top - bottom;
};

/** Where a single line shows at a time, it has the height of the cursor, to which the browser scrolls. */
function lineOf(field: TextInput): number {
  if (!field.multiline) return roomIn(field);
  if (field.rows > 1) return lineHeight(field.textStyle);
  const [above, below] = reach(field);
  return Math.min(roomIn(field), Math.ceil(above + below));
}

/** Lines grow from the middle of their field, as the game draws them, and the borders around them cut none. */
function centreLines(element: Field, field: TextInput): void {
  const [top, , bottom] = readInsets(field.padding);
  const line = lineOf(field);
  const show = (lines: number): void => {
    const free = (roomIn(field) - lines * line) / 2;
    element.style.borderWidth = `${Math.max(0, top + free)}px 0 ${Math.max(0, bottom + free)}px`;
  };
  // The element tells the height of its text only where that is higher than its own room.
  show(1);
  if (field.rows > 1) show(Math.min(field.rows, Math.round(element.scrollHeight / line)));
}

/** Safari ends a word before it tells of the Enter that has picked it; only the old code still knows. */
const isComposing = ({ isComposing, keyCode }: KeyboardEvent): boolean => isComposing || keyCode === 229;

const isSideways = ({ deltaX, deltaY }: WheelEvent): boolean => Math.abs(deltaX) > Math.abs(deltaY);

const shows = (node: StageNode): boolean => node.visible && (!node.parent || shows(node.parent));

/** Lays a real input element over the field in which the player writes. */
class BrowserInputHost implements InputHost {
  private edited: TextInput | undefined;
  private element: Field | undefined;
  private readonly corner = { x: 0, y: 0 };
  private drop = 0;
  private readonly matrix = new Matrix();

  constructor(private readonly container: HTMLElement) {}

  edit(field: TextInput): void {
    if (field === this.edited) return;
    this.end();
    const element = document.createElement(field.multiline ? 'textarea' : 'input');
    if (field.masked && element instanceof HTMLInputElement) element.type = 'password';
    element.spellcheck = false;
    element.autocapitalize = 'off';
    element.autocomplete = field.autofill;
    if (field.hasListener('enter')) element.enterKeyHint = 'send';
    element.value = field.text;
    element.addEventListener('input', () => {
      const { value } = element;
      centreLines(element, field);
      clock.post(() => field.type(value));
    });
    element.addEventListener('keydown', (event) => {
      if (event instanceof KeyboardEvent && !isComposing(event)) this.onKey(event, field);
    });
    element.addEventListener('blur', () => {
      if (this.element === element) this.end();
    });
    // A tap on the element must not reach the game below it, which would also forbid the menu that pastes.
    for (const type of ['pointerdown', 'pointerup', 'click', 'contextmenu']) {
      element.addEventListener(type, (event) => event.stopPropagation());
    }
    // The wheel turns a long text. Sideways the browser would leave the page, so that is left to the game to prevent.
    element.addEventListener('wheel', (event) => {
      if (event instanceof WheelEvent && !isSideways(event)) event.stopPropagation();
    });
    this.edited = field;
    this.element = element;
    field.editing = true;
    this.dress(element, field);
    this.follow();
    this.container.append(element);
    centreLines(element, field);
    element.focus();
    clock.timers.frameLoop(1, this, this.follow);
  }

  private onKey(event: KeyboardEvent, field: TextInput): void {
    if (event.key === 'Tab') {
      event.preventDefault();
      this.edit(nextField(field, event.shiftKey ? -1 : 1));
    } else if (event.key === 'Enter' && !event.shiftKey && field.hasListener('enter')) {
      event.preventDefault();
      clock.post(() => field.emit('enter', field));
    } else if (event.key === 'Enter' && !field.multiline) {
      this.end();
    }
  }

  leave(field: TextInput): void {
    if (field === this.edited) this.end();
  }

  private end(): void {
    const { edited, element } = this;
    if (!edited || !element) return;
    this.edited = this.element = undefined;
    clock.timers.clear(this, this.follow);
    element.remove();
    // The last typed letters may still wait for the next frame.
    clock.post(() => (edited.editing = edited === this.edited));
  }

  private dress(element: Field, field: TextInput): void {
    const [, right, , left] = readInsets(field.padding);
    this.drop = drop(field);
    Object.assign(element.style, {
      position: 'absolute',
      left: '0',
      top: '0',
      boxSizing: 'border-box',
      margin: '0',
      padding: `0 ${right}px 0 ${left}px`,
      border: 'solid transparent',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: readColour(field.color) ?? '#ffffff',
      caretColor: '#ffb566',
      font: cssFont(field.textStyle),
      textAlign: field.align,
      // Scaled instead of written small: phones zoom into fields whose font is smaller than 16 pixels.
      transformOrigin: '0 0',
      lineHeight: `${lineOf(field)}px`,
    });
  }

  /** Keeps the element over its field and its text that of the field. */
  private follow(): void {
    const { edited, element, corner, matrix } = this;
    if (!edited || !element) return;
    if (!shows(edited)) {
      this.end();
      return;
    }
    if (element.value !== edited.text) {
      element.value = edited.text;
      centreLines(element, edited);
    }
    corner.x = 0;
    corner.y = this.drop;
    edited.toStage(corner);
    stage.readMatrix(matrix).apply(corner);
    const { x, y, scale } = stage.view;
    const { style } = element;
    style.width = `${edited.width}px`;
    style.height = `${edited.height}px`;
    style.transform = `translate(${x + corner.x * scale}px, ${y + corner.y * scale}px) scale(${scale})`;
    // It lies over the whole game, also over a dialog that opens above its field.
    const isHidden = dialogs.hides(edited);
    style.opacity = isHidden ? '0' : '1';
    style.pointerEvents = isHidden ? 'none' : 'auto';
    if (edited.editing === isHidden) edited.editing = !isHidden;
  }
}

/** Lets the player type into the fields of the game. */
export function followTyping(container: HTMLElement): void {
  const host = new BrowserInputHost(container);
  typing.host = host;
  let pressX = 0;
  let pressY = 0;
  let pressed: TextInput | undefined;
  const fieldAt = ({ clientX, clientY }: MouseEvent): TextInput | undefined => {
    const { left, top } = container.getBoundingClientRect();
    const { x, y, scale } = stage.view;
    const { target } = hitTest(stage, (clientX - left - x) / scale, (clientY - top - y) / scale);
    return target instanceof TextInput ? target : undefined;
  };
  container.addEventListener('pointerdown', (event) => {
    pressX = event.clientX;
    pressY = event.clientY;
    pressed = fieldAt(event);
  });
  // Phones open their keyboard only for what happens inside the tap itself, not a frame later.
  container.addEventListener('click', (event) => {
    if (Math.hypot(event.clientX - pressX, event.clientY - pressY) > SLIP) return;
    const field = fieldAt(event);
    // The tap may have pressed a button that has brought this field.
    if (field && field === pressed) host.edit(field);
  });
}
