import { TextInput } from '../controls/TextInput';
import type { StageNode } from '../node/StageNode';
import { Screen } from '../screen/Screen';

function fieldsIn(node: StageNode): TextInput[] {
  if (!node.visible || node.disabled) return [];
  return node instanceof TextInput ? [node] : node.children.flatMap(fieldsIn);
}

/** Where Tab leads: through the fields that show on the same screen, and from the last to the first. */
export function nextField(field: TextInput, step: 1 | -1): TextInput {
  let screen: StageNode = field;
  while (!(screen instanceof Screen) && screen.parent) screen = screen.parent;
  const fields = fieldsIn(screen);
  return fields.at((fields.indexOf(field) + step) % fields.length) ?? field;
}
