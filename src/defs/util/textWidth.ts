import { Label } from '../../platform/controls/Label';

/** Width of a text on a label that has nothing else set. */
export function getTextWidth(text: string | number, fontSize: number, stroke?: number): number {
  const label = new Label(text);
  label.fontSize = fontSize;
  if (stroke) {
    label.stroke = stroke;
    label.strokeColor = '#ffffff';
  }
  return label.width;
}
