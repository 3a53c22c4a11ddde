import { Label } from '../../platform/controls/Label';

function measured(text: string | number, fontSize: number, stroke = 0): Label {
  const label = new Label(text);
  label.fontSize = fontSize;
  if (stroke) {
    label.stroke = stroke;
    label.strokeColor = '#ffffff';
  }
  return label;
}

/** Width of a text on a label that has nothing else set. */
export const getTextWidth = (text: string | number, fontSize: number, stroke?: number): number =>
  measured(text, fontSize, stroke).width;

/** Height of a text whose lines break at a width. */
export function getTextHeight(
  text: string | number,
  width: number,
  fontSize: number,
  stroke?: number,
): number {
  const label = measured(text, fontSize, stroke);
  label.wordWrap = true;
  label.width = width;
  return label.height;
}
