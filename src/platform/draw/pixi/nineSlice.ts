import type { PicturePiece, SizeGrid } from '../pieces';
import type { Mesh } from './elements';

const COLUMNS = 4;

/** Two triangles for each of the nine parts. */
const INDICES = new Uint16Array(54);
for (let row = 0, at = 0; row < 3; row++) {
  for (let column = 0; column < 3; column++, at += 6) {
    const corner = row * COLUMNS + column;
    INDICES.set(
      [corner, corner + 1, corner + COLUMNS + 1, corner, corner + COLUMNS + 1, corner + COLUMNS],
      at,
    );
  }
}

const NO_GRID: SizeGrid = [0, 0, 0, 0];

const across = new Float32Array(COLUMNS);
const down = new Float32Array(COLUMNS);

/** Four lines through a length: its ends, and where the corners that keep their size stop. */
function lines(to: Float32Array, start: number, length: number, first: number, last: number): void {
  const squeeze = Math.min(1, length / (first + last || 1));
  to[0] = start;
  to[1] = start + first * squeeze;
  to[2] = start + length - last * squeeze;
  to[3] = start + length;
}

function spread(to: Float32Array): void {
  for (let row = 0, at = 0; row < COLUMNS; row++) {
    for (let column = 0; column < COLUMNS; column++) {
      to[at++] = across[column];
      to[at++] = down[row];
    }
  }
}

/** Stretches a picture over a piece, its corners keeping their size. True when the mesh was new. */
export function stretch(
  mesh: Mesh,
  piece: PicturePiece,
  grid: SizeGrid,
  pageWidth: number,
  pageHeight: number,
): boolean {
  const isNew = mesh.indices !== INDICES;
  if (isNew) {
    mesh.indices = INDICES;
    mesh.positions = new Float32Array(COLUMNS * COLUMNS * 2);
    mesh.uvs = new Float32Array(COLUMNS * COLUMNS * 2);
  }
  const [top, right, bottom, left] = grid;
  const { frame, width, height } = piece.texture!;
  const density = frame[2] / width;
  lines(across, piece.x, piece.width, left, right);
  lines(down, piece.y, piece.height, top, bottom);
  spread(mesh.positions as Float32Array);

  const tall = frame[3] / height;
  lines(
    across,
    frame[0] / pageWidth,
    frame[2] / pageWidth,
    (left * density) / pageWidth,
    (right * density) / pageWidth,
  );
  lines(
    down,
    frame[1] / pageHeight,
    frame[3] / pageHeight,
    (top * tall) / pageHeight,
    (bottom * tall) / pageHeight,
  );
  spread(mesh.uvs as Float32Array);
  return isNew;
}

/** The part of a piece, and of its picture, that is stretched: left, top, right and bottom from 0 to 1. */
export function stretchedPart(piece: PicturePiece, ends: Float32Array, cuts: Float32Array): void {
  // An edge without any width would divide by nothing.
  const [top, right, bottom, left] = (piece.grid ?? NO_GRID).map((edge) => Math.max(0.01, edge));
  const { width, height } = piece.texture!;
  lines(across, 0, 1, left / piece.width, right / piece.width);
  lines(down, 0, 1, top / piece.height, bottom / piece.height);
  ends.set([across[1], down[1], across[2], down[2]]);
  cuts.set([left / width, top / height, 1 - right / width, 1 - bottom / height]);
}
