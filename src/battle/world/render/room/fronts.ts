import { crowd } from './crowd';

/** Teams that are nearer have no front between them; the last one counts. */
const FRONT = 150;

/** From the player's team to the other one. */
const front = { x: 0, y: -1 };

/** Between two teams nobody is drawn behind the first of the others. */
export function keepFronts(): void {
  const { figures, count } = crowd;
  let [x, y, own] = [0, 0, 0];
  for (let i = 0; i < count; i++) if (figures[i].isOwn) own++;
  if (own === 0 || own === count) return;
  for (let i = 0; i < count; i++) {
    const { placeX, placeY, isOwn } = figures[i];
    const weight = isOwn ? -1 / own : 1 / (count - own);
    x += placeX * weight;
    y += placeY * weight;
  }
  const way = Math.sqrt(x * x + y * y);
  if (way > FRONT) {
    front.x = x / way;
    front.y = y / way;
  }
  keepFront(true, 1);
  keepFront(false, -1);
}

function keepFront(isOwn: boolean, way: number): void {
  const { figures, count } = crowd;
  const x = front.x * way;
  const y = front.y * way;
  let first = Infinity;
  for (let i = 0; i < count; i++) {
    const other = figures[i];
    if (other.isOwn !== isOwn) first = Math.min(first, other.placeX * x + other.placeY * y);
  }
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (figure.isOwn !== isOwn) continue;
    const most = Math.max(first, figure.placeX * x + figure.placeY * y);
    const beyond = figure.x * x + figure.y * y - most;
    if (beyond <= 0) continue;
    figure.x -= x * beyond;
    figure.y -= y * beyond;
  }
}
