import { crowd, type Figure } from './crowd';

/** Teams that are nearer have no front between them; the last one counts. */
const FRONT = 150;

/** From the player's team to the other one, and how far each side may go along it. */
const front = { x: 0, y: -1, own: Infinity, others: Infinity };

/** Finds where two teams meet. */
export function findFronts(): void {
  const { figures, count } = crowd;
  front.own = front.others = Infinity;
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
  for (let i = 0; i < count; i++) {
    const { placeX, placeY, isOwn } = figures[i];
    const along = placeX * front.x + placeY * front.y;
    if (isOwn) front.others = Math.min(front.others, -along);
    else front.own = Math.min(front.own, along);
  }
}

/** Between two teams nobody is drawn behind the first of the others. */
export function keepFront(figure: Figure): void {
  const way = figure.isOwn ? 1 : -1;
  const x = front.x * way;
  const y = front.y * way;
  const first = figure.isOwn ? front.own : front.others;
  const beyond = figure.x * x + figure.y * y - Math.max(first, figure.placeX * x + figure.placeY * y);
  if (beyond <= 0) return;
  figure.x -= x * beyond;
  figure.y -= y * beyond;
}
