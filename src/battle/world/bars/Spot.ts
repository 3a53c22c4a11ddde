/** The middle of something on the stage, and the room that it keeps. */
export class Spot {
  x = NaN;
  y = NaN;
  width = NaN;
  height = NaN;
}
