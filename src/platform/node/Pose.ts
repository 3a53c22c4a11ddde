/**
 * The numbers of a node that may be fractions. Nodes come in hundreds of classes, and code that serves them all
 * allocates a box for every fraction that it reads from one; from this single class it reads them bare.
 */
export class Pose {
  x = 0;
  y = 0;
  width = NaN;
  height = NaN;
  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  skewX = 0;
  skewY = 0;
  pivotX = 0;
  pivotY = 0;
  anchorX = NaN;
  anchorY = NaN;
  alpha = 1;
  zOrder = 0;
}
