/** How deep skills may set each other off. Two that always answer each other would never end. */
const DEEPEST = 5;

let depth = 0;

/** Does what one skill sets off in another; too deep it is left out and the answer is false. */
export function setOff(act: () => void): boolean {
  if (depth >= DEEPEST) return false;
  depth++;
  try {
    act();
  } finally {
    depth--;
  }
  return true;
}
