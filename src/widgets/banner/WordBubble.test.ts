/*
 * Puts real bubbles on a map inside the stage and checks the frame each one ends up with. `say`
 * speaks at a place of the map, and `frameOf` turns the result into stage edges. Bubbles keep
 * clear of those spoken before them, so a test that wants an undisturbed place first destroys the
 * earlier ones. Tests that replace functions of the shared `battle` object set them again before
 * they end.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Box } from '../../platform/controls/Box';
import { stage } from '../../platform/stage/Stage';
import { battle } from '../../rules/battle';
import { useLayouts } from '../testing/useLayouts';
import { playBattleEnterAnime } from './banners';
import { BattleLoad } from './BattleLoad';
import { WordBubble } from './WordBubble';

let map: Box;

beforeEach(() => {
  useLayouts();
  map = stage.add(new Box());
});
afterEach(() => map.destroy());

/**
 * Speech of type 1 ends 70 above `posY` where nothing is in its way (30 up and 40 for the head),
 * so 600 gives a bottom of 530.
 */
function say(posX: number, posY: number): { left: number; right: number; top: number; bottom: number } {
  const bubble = map.add(new WordBubble());
  bubble.dataChanged({ type: 1, word: '我才不回去，你从来不给饭吃！', posX, posY });
  return frameOf(bubble);
}

/**
 * The layout is wider than the drawn group, which stands in its middle with its foot at the
 * bubble's `y`. The edges therefore come from the group's size, not from the bubble's own.
 */
function frameOf(bubble: WordBubble) {
  const { m_grp_Info: group, width } = bubble;
  const { x, y } = map.toStage({ x: bubble.x, y: bubble.y });
  const middle = x + width / 2;
  return {
    left: middle - group.width / 2,
    right: middle + group.width / 2,
    top: y - group.height,
    bottom: y,
  };
}

test('speech stays on the screen, also while the map moves below the camera', () => {
  for (const [x, y] of [
    [-50, 500],
    [700, 500],
    [300, -40],
    [300, 1300],
  ]) {
    // The four places lie beyond the left, right, upper and lower edge in turn.
    const { left, right, top, bottom } = say(x, y);
    expect([left >= 0, right <= stage.width, top > 100, bottom < 1000]).toEqual([true, true, true, true]);
  }
  const [bubble] = map.children as WordBubble[];
  map.x = -400;
  // The bubble is only placed anew in its frame loop, so the clock has to run before its frame is
  // read.
  clock.step(16);
  expect(frameOf(bubble).left).toBeGreaterThanOrEqual(0);
});

test('a tall screen begins above the stage, and who stands up there has his words over his head', () => {
  stage.setSize(stage.width, 1386);
  const { top, bottom } = say(300, 80);
  // The size goes back before the check, so that a failure does not leave a tall stage to the next
  // test.
  stage.setSize(stage.width, stage.designHeight);
  expect([bottom < 80, top > 120 - 250]).toEqual([true, true]);
});

test('the tip points at who speaks, also beside the edges of the screen', () => {
  for (const x of [60, 120, 320, 590]) {
    say(x, 500);
    const [bubble] = map.children as WordBubble[];
    // The tip is 40 from one end of the picture. Measuring through `toStage` also takes in the
    // mirroring, so one point serves bubbles turned either way.
    expect(bubble.m_img_Bg.toStage({ x: 40, y: 0 }).x).toBeCloseTo(x, 0);
    bubble.destroy();
  }
});

test('those who speak at once do not cover each other', () => {
  const frames = [0, 96, 192, 288].map((x) => say(180 + x, 600));
  // Each frame is compared only with those before it, which covers every pair once. Edges that
  // merely touch do not count as covering.
  const covered = frames.flatMap((one, i) =>
    frames
      .slice(0, i)
      .filter(
        (other) =>
          one.left < other.right &&
          other.left < one.right &&
          one.top < other.bottom &&
          other.top < one.bottom,
      ),
  );
  expect(covered).toEqual([]);
});

test('speech keeps off what the fight tells, and rather covers that than goes far away', () => {
  const usual = say(300, 600);
  map.children[0].destroy();
  const taken = { x: 0, y: usual.top, width: 300, height: 40 };
  // The function reads `taken` at each call, so changing that object later moves the obstacle.
  battle.showsIn = ({ x, y, width, height }) =>
    x < taken.x + taken.width && taken.x < x + width && y < taken.y + taken.height && taken.y < y + height;
  const { left, top, bottom } = say(300, 600);
  expect(left >= taken.width || top >= taken.y + taken.height || bottom <= taken.y).toBe(true);
  map.children[0].destroy();
  // This band also blocks the place one step up. The search then asks `hasFaceIn` instead of
  // `showsIn`, and the usual place wins again.
  Object.assign(taken, { y: usual.top - 60, width: 640, height: 150 });
  expect(say(300, 600)).toEqual(usual);
  map.children[0].destroy();
  battle.showsIn = () => true;
  expect(say(300, 600)).toEqual(usual);
  battle.showsIn = () => false;
});

test('who is so tall that the header pushes his words down has them on his hat, but not on his face', () => {
  const { headerEnd, showsIn } = battle;
  Object.assign(battle, { headerEnd: () => 200, showsIn: ({ y }: { y: number }) => y < 290 });
  // With a bubble 50 high, the first speaker wants 230 and is pushed to 250, within the 40 allowed
  // for a hat. The second wants 150, which is too far, so it steps down until its top passes 290.
  const tops = [300, 220].map((y) => say(300, y).top);
  Object.assign(battle, { headerEnd, showsIn });
  expect([tops[0], tops[1] >= 290]).toEqual([200, true]);
});

test('what the title of a fight would hide is said right above it, and one after the other over that', () => {
  playBattleEnterAnime('', () => 600);
  const title = BattleLoad.shown!.m_txt_Title;
  const words = [620, 620, 590].map((y) => say(300, y));
  const top = title.toStage({ x: 0, y: 0 }).y;
  BattleLoad.shown!.destroy();
  // The first gap runs from the title's top to the first speech, the others from the top of the
  // speech before.
  const gaps = words.map(({ bottom }, i) => (i === 0 ? top : words[i - 1].top) - bottom);
  for (const gap of gaps) expect(gap).toSatisfy((px: number) => px >= 0 && px < 10);
});

test('between two faces words break into short lines, and rather cover a name than a face', () => {
  const usual = say(300, 600);
  map.children[0].destroy();
  // Only 150 to 405 is free. With the tip at its right end, speech at 300 reaches to 340, so it
  // must be at most 190 wide, which one line of over 210 is not.
  const isBeside = ({ x, width }: { x: number; width: number }): boolean => x < 150 || x + width > 405;
  const { showsIn, hasFaceIn } = battle;
  Object.assign(battle, { showsIn: isBeside, hasFaceIn: isBeside });
  const between = say(300, 600);
  map.children[0].destroy();
  // Now names are everywhere but faces only beside, so the second round of the search must find
  // the same short lines.
  Object.assign(battle, { showsIn: () => true });
  const onNames = say(300, 600);
  Object.assign(battle, { showsIn, hasFaceIn });
  expect([usual.right - usual.left > 210, between.bottom, onNames]).toEqual([true, usual.bottom, between]);
  expect([between.left >= 150, between.right <= 405]).toEqual([true, true]);
});
