import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import type { StageNode } from '../../../platform/node/StageNode';
import { remember } from '../../../platform/remember';
import { Roster } from '../../../platform/Roster';
import { get, restore as giveBack } from '../../../core/base/pool';
import { ResExt, ResFolder, ResType } from '../../../defs/consts/resources';
import { getStyle } from '../../../defs/util/display';
import { getResPath } from '../../../defs/util/resPath';
import { HurtCiZhuUI } from '../../../ui/zel';
import { FlyTimeline, getGuide } from './FlyTimeline';
import type { Search } from './findRoom';
import type { Jump } from './jumps';

/** Labels fly above the roles. */
const Z_ORDER = 5;
const AFFIX_STYLE = 12;

const CENTRED = { anchorX: 0.5, anchorY: 0.5 } as const;

/** What a label keeps for itself on its whole way. */
class Claim {
  /** The middle. */
  x = NaN;
  y = NaN;
  /** Half the width. */
  reach = 0;
  height = 0;
  /** Over whom it flies, and where he was last. */
  over: StageNode | undefined = undefined;
  overX = NaN;
  overY = NaN;
  /** How far it has gone along with him. */
  carried = 0;
  /** How far to the right panels have pushed it. */
  pushed = 0;
  heals = false;
  /** It tells what one of the player's heroes suffers. No other number may take its place. */
  isSuffered = false;
  /** Somebody else has come to where it stood, and it goes onto whom it tells of. */
  comesBack = false;
  /** How many hits have come over him since. */
  newer = 0;
  /** Of a number that a blow at a whole wave writes: when, and whether over one of those nearest to the own leader. */
  struckAt = NaN;
  isNearest = false;
  /** Of a word: where it may fly, and how. */
  searches: readonly Search[] = [];
  jump: Jump | undefined = undefined;
  /** While a word has no room: when it looks again, and when it gives up. */
  looksAt = NaN;
  until = NaN;
}

/** A word as a picture. */
export class FlyPicture extends Picture {
  guide = 0;
  rosterPlace = -1;
  readonly poolSign: string;
  readonly claim = new Claim();

  constructor(skin: string, poolSign: string) {
    super();
    Object.assign(this, CENTRED);
    this.poolSign = poolSign;
    this.skin = skin;
  }
}

export class FlyNumber extends Label {
  guide = 0;
  rosterPlace = -1;
  readonly poolSign: string;
  /** Tells what a critical hit added to the number before it. */
  isBonus = false;
  readonly claim = new Claim();

  constructor(font: string, poolSign: string) {
    super();
    Object.assign(this, CENTRED);
    this.poolSign = poolSign;
    this.font = font;
  }
}

/** The affixes of a devil arm, with their shadow. */
export class FlyAffixes extends HurtCiZhuUI {
  guide = 0;
  rosterPlace = -1;
  readonly poolSign = 'HurtCiZhuUI';
  readonly claim = new Claim();

  constructor() {
    super();
    Object.assign(this, CENTRED);
    for (const text of [this.m_div_Str1, this.m_div_Str2]) Object.assign(text.style, getStyle(AFFIX_STYLE));
  }
}

export type FlyLabel = FlyPicture | FlyNumber | FlyAffixes;

/** The labels in use. */
export const flyLabels = new Roster<FlyLabel>();

/**
 * A label that flies over the map: for 0 the common picture of that name, else a number in the font of that
 * number, or the affixes of a devil arm.
 */
export function createFlyLabel(type: 0, name: string): FlyPicture;
export function createFlyLabel(type: number, name: undefined, affix: true): FlyAffixes;
export function createFlyLabel(type?: number): FlyNumber;
export function createFlyLabel(type = 1, name = '', affix = false): FlyLabel {
  const label = take(type, name, affix);
  label.guide = getGuide();
  label.zOrder = Z_ORDER;
  label.scale = label.alpha = 1;
  label.claim.over = undefined;
  label.claim.newer = 0;
  label.claim.isSuffered = label.claim.comesBack = false;
  label.claim.struckAt = NaN;
  label.claim.until = NaN;
  label.visible = true;
  flyLabels.add(label);
  return label;
}

/** Takes labels from the pool of a sign. */
function poolOf<T extends FlyLabel>(sign: string, make: (sign: string) => T): () => T {
  const create = (): T => make(sign);
  return () => get(sign, create, true);
}

const wordsOf = remember((name: string) => {
  const skin = getResPath(ResType.rt_commRes, name, ResFolder.comm1, ResExt.png);
  return poolOf(`Image${skin}`, (sign) => new FlyPicture(skin, sign));
});

const numbersOf = remember((type: number) =>
  poolOf(`BmpLabelnum_${type}`, (sign) => new FlyNumber(`num_${type}`, sign)),
);

function take(type: number, name: string, affix: boolean): FlyLabel {
  if (type === 0) return wordsOf(name)();
  return affix ? get('HurtCiZhuUI', FlyAffixes) : numbersOf(type)();
}

/** Takes a label off the map, with the timeline that leads it. */
export function restoreFlyLabel(label: FlyLabel, timeline?: FlyTimeline): void {
  timeline?.stop();
  if (!flyLabels.delete(label)) return;
  label.offAll();
  label.detach();
  if (!label.destroyed) giveBack(label.poolSign, label);
}

/** Takes all labels off the map. */
export function restore(): void {
  for (const timeline of FlyTimeline.running.values()) timeline.stop();
  for (const label of flyLabels.values()) restoreFlyLabel(label);
}
