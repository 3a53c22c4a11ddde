import sharp from 'sharp';
import { expect, test } from 'vitest';
import { svg } from '../svg';
import { type Actor, beast, fairy, hero, sheet } from './staging';

const ROOM = [300, 160] as const;
const AROUND = 100;

/** The actor's edges in his room, as he is drawn. */
async function edgesOf(actor: Actor) {
  const [width, height] = ROOM.map((side) => side + 2 * AROUND);
  const drawn = svg(
    width,
    height,
    () => `<g transform="translate(${AROUND} ${AROUND})">${actor(...ROOM)}</g>`,
  );
  const { info } = await sharp(Buffer.from(drawn))
    .trim({ background: '#00000000', threshold: 40 })
    .toBuffer({ resolveWithObject: true });
  const [left, top] = [info.trimOffsetLeft!, info.trimOffsetTop!].map((offset) => -offset - AROUND);
  return { left, top, right: left + info.width, bottom: top + info.height };
}

const CAST: Record<string, Actor> = {
  'a tall hat': hero(2, 150),
  'a sword at the left edge': hero(1, 0),
  'a mirrored lance at the right edge': hero(4, 300, 1, { mirrored: true }),
  'trailing feet': fairy(13, 150),
  'a dragon that is wider than high': beast(528, 300, 1.15),
  'a sheet in the air': sheet('card', 0, 0.5),
};

test.each(Object.entries(CAST))('%s is seen whole', async (_, actor) => {
  const { left, top, right, bottom } = await edgesOf(actor);
  expect(Math.min(left, top, ROOM[0] - right, ROOM[1] - bottom)).toBeGreaterThanOrEqual(0);
});
