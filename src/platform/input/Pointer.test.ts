/*
 * Drives the shared `pointer` over nodes on the shared `stage` and checks who hears which notice,
 * and in which order. Every test starts from a probe as large as the screen with a button in it;
 * both write what they hear into `log`, which is compared after presses, moves and releases at
 * screen points. Stage and pointer outlive a test, so what is set on them stays until it is put
 * back.
 */
import { beforeEach, expect, test } from 'vitest';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { pointer } from './Pointer';
import type { PointerNotice } from './PointerNotice';

let log: string[];

/** Writes down what it hears itself; `says` adds listeners, which make it take clicks. */
class Probe extends StageNode {
  constructor(name: string, x: number, y: number, width: number, height: number) {
    super();
    this.name = name;
    this.moveTo(x, y);
    this.setSize(width, height);
  }

  says(): this {
    for (const kind of ['press', 'release', 'releaseOutside', 'click']) {
      this.on(kind, this, (notice: PointerNotice) =>
        log.push(`${this.name} ${kind} of ${notice.target.name}`),
      );
    }
    return this;
  }
}

/** Starts to scroll after ten pixels. */
class Scroller extends Probe {
  private from = 0;
  scrolled = 0;

  constructor(name: string, x: number, y: number, width: number, height: number) {
    super(name, x, y, width, height);
    this.clips = true;
  }

  protected override get hollow(): boolean {
    return true;
  }

  /**
   * An inner scroller hears a move before the one around it, so it captures first. Both ends of a
   * press start with "release" and are written down alike.
   */
  override handlePointer(notice: PointerNotice): void {
    if (notice.kind === 'press') this.from = notice.y;
    if (notice.kind === 'move') this.scrolled = this.from - notice.y;
    if (notice.kind === 'move' && Math.abs(this.scrolled) > 10) pointer.capture(this);
    if (notice.kind.startsWith('release')) log.push(`${this.name} ends`);
  }
}

function tap(x: number, y: number): string[] {
  log = [];
  pointer.press(x, y);
  pointer.release(x, y);
  return log;
}

let screen: Probe;
let button: Probe;

beforeEach(() => {
  stage.destroyChildren();
  stage.offAll();
  log = [];
  screen = stage.add(new Probe('screen', 0, 0, 640, 1136).says());
  button = screen.add(new Probe('button', 100, 100, 200, 80).says());
});

test('a tap is press, release, then click, each from the target outwards', () => {
  button.add(new Probe('caption', 0, 0, 200, 80));
  expect(tap(150, 150)).toEqual([
    'button press of button',
    'screen press of button',
    'button release of button',
    'screen release of button',
    'button click of button',
    'screen click of button',
  ]);
});

// The cover fills the screen above the button, so the tap reaches the button only where the cover
// gives way. Scaled to a tenth it is 64 wide, which misses the tap and is too wide to get room
// beside it.
test.each<[string, (cover: Probe) => void, string]>([
  ['takes clicks by its listener', (cover) => cover.says(), 'cover'],
  ['is plain', () => {}, 'button'],
  ['is plain, but told to take clicks', (cover) => (cover.mouseEnabled = true), 'cover'],
  ['is hidden', (cover) => (cover.says().visible = false), 'button'],
  ['is disabled', (cover) => (cover.says().disabled = true), 'button'],
  ['takes no input', (cover) => (cover.says().mouseEnabled = false), 'button'],
  ['lets taps through', (cover) => (cover.says().mouseThrough = true), 'button'],
  ['has a hole there', (cover) => (cover.says().hitArea = { contains: (x) => x < 100 }), 'button'],
  ['is scaled away', (cover) => (cover.says().scale = 0.1), 'button'],
  ['lies below', (cover) => (cover.says().zOrder = -1), 'button'],
])('a cover that %s: the tap belongs to the %s', (_, prepare, target) => {
  prepare(screen.add(new Probe('cover', 0, 0, 640, 1136)));
  expect(tap(150, 150)).toContain(`screen click of ${target}`);
});

test('children take taps outside their parent, but not outside one that clips', () => {
  const holder = screen.add(new Probe('holder', 0, 300, 50, 50));
  holder.add(new Probe('inner', 100, 0, 50, 50).says());
  expect(tap(120, 320)).toContain('screen click of inner');
  holder.clips = true;
  expect(tap(120, 320)).toContain('screen click of screen');
});

test('a tap beside a small control is meant for it, unless it hits another one', () => {
  const [first, second] = [300, 352].map((y) => {
    const small = screen.add(new Probe(`small${y}`, 100, y, 80, 40).says());
    small.mouseEnabled = true;
    return small;
  });
  // A height of 40 leaves (64 - 40) / 2 = 12 pixels of room above and below. 290 is 10 away from
  // the first control, but 280 is 20 away and stays with the screen. In the gap, 344 is 4 from the
  // first and 8 from the second; 348 is the other way round.
  const hits = [290, 280, 344, 348, 360, 400].map((y) => tap(140, y).at(-1));
  expect(hits).toEqual(
    [first, screen, first, second, second, second].map(({ name }) => `screen click of ${name}`),
  );
  const ground = screen.add(new Probe('', 0, 200, 640, 300));
  ground.mouseEnabled = true;
  ground.zOrder = -1;
  expect(tap(140, 290)).toContain('screen click of small300');
  // The ground now ends at 298, while the middle of the small control is at 320. It no longer lies
  // on what was hit, so the ground keeps the tap.
  ground.setSize(640, 98);
  expect(tap(140, 290)).toContain('screen click of ');
});

test('the stage stands lower on tall screens and hears taps that nobody takes', () => {
  stage.y = 100;
  stage.hitArea = { contains: (x, y) => x >= 0 && y >= -100 && x < 640 && y < 1136 };
  screen.setSize(640, 200);
  stage.on('click', undefined, (notice: PointerNotice) => log.push(`${notice.target.name} ${notice.y}`));
  // With the stage 100 lower the button spans 200 to 280, so 190 misses it and 210 hits it.
  // Notices keep the screen point and not the stage's own.
  expect(tap(150, 190)).toContain('screen 190');
  expect(tap(150, 210)).toContain('button 210');
  expect(tap(150, 20)).toEqual(['stage 20']);
  expect(tap(700, 20)).toEqual([]);
  // `beforeEach` leaves these two as they are, so later tests would hit other nodes.
  stage.y = 0;
  stage.hitArea = undefined;
});

test('a finger that leaves the button ends its press without a click', () => {
  pointer.press(150, 110);
  // 15 pixels up is beyond the slip and above the button's edge at 100. That ends the tap for
  // good, even if the finger comes back.
  pointer.move(150, 95);
  expect(log.slice(2)).toEqual(['button releaseOutside of button']);
  pointer.release(150, 110);
  expect(log.slice(3)).toEqual(['screen releaseOutside of button']);
});

test('a box hears that the finger has left it, also after it has left what it pressed in the box', () => {
  button.add(new Probe('icon', 0, 0, 50, 50).says());
  pointer.press(110, 110);
  log = [];
  pointer.move(200, 110);
  pointer.move(400, 110);
  expect(log).toEqual(['icon releaseOutside of icon', 'button releaseOutside of icon']);
  pointer.cancel();
});

test('a button that shrinks under the finger is still tapped', () => {
  button.on('press', undefined, () => (button.scale = 0.9));
  pointer.press(298, 178);
  // About 2.2 pixels from the press is still a slip, so the finger need not lie on the shrunken
  // button.
  pointer.release(299, 176);
  expect(log).toContain('screen click of button');
});

test('scrolling takes the press from the button in it and from the area around it', () => {
  const outer = screen.add(new Scroller('outer', 0, 300, 640, 400));
  const inner = outer.add(new Scroller('inner', 0, 0, 640, 400));
  inner.add(new Probe('cell', 0, 0, 640, 100).says());
  stage.on('releaseOutside', undefined, () => log.push('stage ends'));
  pointer.press(50, 350);
  pointer.move(50, 345);
  // At 20 pixels `inner` captures while the move is still being passed outwards, so `outer` keeps
  // the 5 of the move before. The stage stays a listener through a capture and hears the true end.
  pointer.move(50, 330);
  expect(log.slice(2)).toEqual([
    'cell releaseOutside of cell',
    'outer ends',
    'screen releaseOutside of cell',
  ]);
  pointer.move(50, 300);
  pointer.release(50, 350);
  expect(log.slice(5)).toEqual(['inner ends', 'stage ends']);
  expect([inner.scrolled, outer.scrolled]).toEqual([50, 5]);
});

test('in the gap of a list the tap belongs to what is behind, but the list scrolls', () => {
  const list = screen.add(new Scroller('list', 0, 0, 640, 400));
  expect(tap(150, 150)).toContain('screen click of button');
  pointer.press(150, 150);
  pointer.move(150, 120);
  pointer.release(150, 120);
  expect(list.scrolled).toBe(30);
  // Both clicks, of button and screen, come from the first tap; the capture after 30 pixels lets
  // no more follow.
  expect(log.filter((line) => line.includes('click'))).toHaveLength(2);
});

test('after a release input rests, by the time of the finger and not of the frame', () => {
  const tapAt = (at: number): string[] => {
    log = [];
    pointer.press(150, 150, at);
    pointer.release(150, 150, at + 20);
    return log;
  };
  stage.on('release', undefined, () => pointer.rest(60));
  stage.on('releaseOutside', undefined, (notice: PointerNotice) => log.push(`late ${notice.target.name}`));
  // This tap ends at 1020, so input rests until 1080 and the press at 1050 reaches the stage
  // alone. Its end is no "release" and starts no new rest, so 1140 counts, and the rest after that
  // is over at 1220.
  expect(tapAt(1000)).toContain('button click of button');
  expect(tapAt(1050)).toEqual(['late button']);
  // All in one frame that comes late.
  expect(tapAt(1140)).toContain('button click of button');
  expect(tapAt(1260)).toContain('button click of button');
});

test('a stopped click goes no further, and the way outwards outlives a button that is taken off', () => {
  const ways: string[] = [];
  pointer.afterClick = (way) => ways.push(way.map((node) => node.name).join(' '));
  // The way is gathered before the release is told, so the click still reaches screen and stage
  // from a detached button.
  button.on('release', undefined, () => button.detach());
  expect(tap(150, 150)).toContain('screen click of button');
  screen.add(button).on('click', undefined, (notice: PointerNotice) => notice.stop());
  expect(tap(150, 150)).not.toContain('screen click of button');
  expect(ways).toEqual(['button screen stage', 'button screen stage']);
});
