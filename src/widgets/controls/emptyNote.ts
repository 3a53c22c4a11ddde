/*
 * Keeps at most one label per area, made when the area is first empty and then shown, hidden and
 * centred again on later calls. The map is weak, so an entry does not keep its area alive.
 */
import { Label } from '../../platform/controls/Label';
import type { StageNode } from '../../platform/node/StageNode';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';

const notes = new WeakMap<StageNode, Label>();

function makeNote(area: StageNode): Label {
  const note = new Label();
  Object.assign(note, { fontSize: 22, bold: true, color: '#cdc7f2' });
  note.mouseEnabled = false;
  // The note is a sibling of the area, not its child, so the area's own x and y count in its
  // position.
  area.parent?.add(note);
  notes.set(area, note);
  return note;
}

/** Shows a note in the middle of a list or panel while it is empty. */
export function noteWhenEmpty(area: StageNode, isEmpty: boolean, langId = Lang.nothingHere): void {
  if (!isEmpty && !notes.has(area)) return;
  const note = notes.get(area) ?? makeNote(area);
  note.visible = isEmpty;
  note.text = getLang(langId);
  // Comes after the text, because the note's size enters the sum: an area at x 20, 400 wide, puts
  // a note 100 wide at x 170.
  note.moveTo(area.x + (area.width - note.width) / 2, area.y + (area.height - note.height) / 2);
}
