import { random } from '../../../platform/clock/random';
import { stopTweens, tween } from '../../../platform/clock/Tween';
import type { StageNode } from '../../../platform/node/StageNode';
import type { CRole } from '../role/CRole';
import type { BossFightBar } from './BossFightBar';

/** Hit points of one bar, unless the boss never has so many. */
const HP = 1_000_000;
const WIDTH = 390;
const COLOURS = 5;
const MS = 200;

/** How many bars go at once while many are left: above the first number, between the other two. */
const LEAPS = [
  [1000, 500, 999],
  [500, 200, 399],
  [100, 50, 99],
  [10, 2, 9],
] as const;

const colourOf = (bar: BossFightBar, number: number): StageNode | undefined =>
  number > 0 ? bar.m_box_Bgs.childNamed(`ImgBar${(number - 1) % COLOURS}`) : undefined;

function show(picture: StageNode | undefined, order: number): void {
  if (!picture) return;
  picture.visible = true;
  picture.zOrder = order;
}

/** Brings the stack in line with the hit points. Bars that are gone run out one after the other. */
export function checkBossBar(bar: BossFightBar, role: CRole): void {
  if (!role.enable) return;
  const oneBar = Math.min(HP, role.maxHpFight || HP);
  const count = Math.ceil(role.hp / oneBar);
  if (!bar.m_setFirst || count > bar.m_curNum) bar.m_animeNum = count;
  bar.m_setFirst = true;
  bar.m_curNum = count;
  for (const picture of bar.m_box_Bgs.children.slice()) {
    stopTweens(picture);
    picture.visible = false;
    picture.zOrder = 1;
  }
  const shown = bar.m_animeNum;
  const below = colourOf(bar, shown - 1);
  if (below) below.width = WIDTH;
  show(below, 2);
  const current = colourOf(bar, shown);
  show(current, 3);
  bar.m_txt_BarNum.text = `x${shown}`;
  bar.m_txt_BarNum.visible = shown > 1;
  if (current) doHpbarAnime(bar, current, (WIDTH * (role.hp - (count - 1) * oneBar)) / oneBar, role);
}

/** Moves the top bar to its width, or empties it when it is one of those that are gone. */
export function doHpbarAnime(bar: BossFightBar, picture: StageNode, width: number, role: CRole): void {
  const gap = bar.m_animeNum - bar.m_curNum;
  const leap = LEAPS.find(([least]) => gap > least);
  const step = leap ? random.whole(leap[1], leap[2]) : 1;
  if (picture.width < 1) picture.width = WIDTH;
  if (gap <= 0) {
    tween(picture, { width }, { ms: MS / step });
    return;
  }
  tween(
    picture,
    { width: 0 },
    {
      ms: MS / step,
      done: () => {
        if (bar.m_animeNum === bar.m_curNum) return;
        bar.m_animeNum -= step;
        checkBossBar(bar, role);
      },
    },
  );
}
