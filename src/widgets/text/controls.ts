/** A label, a button, or anything else that shows a text. */
export type TextControl = { readonly destroyed: boolean } & (
  { text: string | number } | { label: string | number }
);

export function setText(control: TextControl, text: string | number): void {
  if ('text' in control) control.text = text;
  else control.label = text;
}
