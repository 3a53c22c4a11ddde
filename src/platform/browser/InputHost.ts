import { clock } from '../clock/Clock';
import { type InputHost, typing } from '../controls/InputHost';
import { TextInput } from '../controls/TextInput';
import { BASELINE, cssFont } from '../draw/cssFont';
import { hitTest } from '../input/hitTest';
import { nextField } from '../input/nextField';
import { Matrix } from '../node/geometry';
import type { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { readColour } from '../text/colour';
import { readInsets } from '../text/padding';
import { lineHeight } from '../text/TextMeter';

type Field = HTMLInputElement | HTMLTextAreaElement;

/** A mouse that moves this far between press and release drags and does not click. */
const SLIP = 10;

const meter = document.createElement('canvas').getContext('2d')!;

/** How much lower the game draws a field's text than the browser would write it. */
function drop({ textStyle: style }: TextInput, inside: number, line: number): number {
  meter.font = cssFont(style);
  const { fontBoundingBoxAscent: above, fontBoundingBoxDescent: below } = meter.measureText('');
  const drawn = (inside - style.size) / 2 + style.size * BASELINE;
  return drawn - (line + above - below) / 2;
}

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
      clock.post(() => field.type(value));
    });
    element.addEventListener('keydown', (event) => {
      if (event instanceof KeyboardEvent && !event.isComposing) this.onKey(event, field);
    });
    element.addEventListener('blur', () => {
      if (this.element === element) this.end();
    });
    // A tap on the element must not reach the game below it.
    for (const type of ['pointerdown', 'pointerup', 'click']) {
      element.addEventListener(type, (event) => event.stopPropagation());
    }
    this.edited = field;
    this.element = element;
    field.editing = true;
    this.dress(element, field);
    this.follow();
    this.container.append(element);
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
    const [top, right, bottom, left] = readInsets(field.padding);
    const inside = field.height - top - bottom;
    const line = field.multiline ? lineHeight(field.textStyle) : inside;
    this.drop = drop(field, inside, line);
    Object.assign(element.style, {
      position: 'absolute',
      left: '0',
      top: '0',
      boxSizing: 'border-box',
      margin: '0',
      padding: `${top}px ${right}px ${bottom}px ${left}px`,
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: readColour(field.color) ?? '#ffffff',
      caretColor: '#ffb566',
      font: cssFont(field.textStyle),
      textAlign: field.align,
      // Scaled instead of written small: phones zoom into fields whose font is smaller than 16 pixels.
      transformOrigin: '0 0',
      lineHeight: `${line}px`,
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
    if (element.value !== edited.text) element.value = edited.text;
    corner.x = 0;
    corner.y = this.drop;
    edited.toStage(corner);
    stage.readMatrix(matrix).apply(corner);
    const { x, y, scale } = stage.view;
    const { style } = element;
    style.width = `${edited.width}px`;
    style.height = `${edited.height}px`;
    style.transform = `translate(${x + corner.x * scale}px, ${y + corner.y * scale}px) scale(${scale})`;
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
