import { DESIGN_WIDTH } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import { guideBubble } from '../../defs/consts/guideBubble';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_guide_arrowType as arrowType,
  c_guide_canSkip as canSkip,
  c_guide_condition as condition,
  c_guide_handler as handler,
  c_guide_id as id,
  c_guide_isDialog as isDialog,
  c_guide_lastTime as lastTime,
  c_guide_next as next,
  c_guide_openNew as openNew,
  c_guide_playTime as playTime,
  c_guide_position as position,
  c_guide_radius as radius,
  c_guide_showCirclrAni as showCircleAni,
  c_guide_showMask as showMask,
  c_guide_sound as sound,
  c_guide_talk as talk,
  c_guide_talkPosition as talkPosition,
  c_guide_talkType as talkType,
  cfg_c_guide,
} from '../../defs/tables/columns';

/** One thing to tap, or to listen to. */
export interface GuideStep {
  id: number | string;
  /** Middle of the circle. */
  x: number;
  y: number;
  /** 0 none, else left, right, above, below the circle. */
  arrow: number;
  radius: number;
  /** Language id, 0 for a step without words. */
  talk: number;
  tx: number;
  ty: number;
  /** "0,n" for a bubble, "1,n" for a person. */
  talk_type: string;
  /** Seconds after which it goes on by itself, 0 for never. */
  lastTime: number;
  canSkip: boolean;
  handler: string | undefined;
  sound: string | undefined;
  playTime: number;
  openNew: boolean;
  isDialog: boolean;
  showMask: boolean;
  showCircleAni: boolean;
}

export interface GuideInfo {
  id: number;
  next: number | undefined;
  condition: string | undefined;
  steps: readonly GuideStep[];
}

const MOST_STEPS = 100;
const USUAL_RADIUS = 60;
const OFF_STAGE = [-1000, -1000] as const;

/** Whoever owns the pass is shown something else. */
const PASS = { item: 36, guide: 10_133, instead: 10_136 };

const pointOf = (cell: string | undefined): readonly [x: number, y: number] => {
  if (!cell) return OFF_STAGE;
  const [x, y] = cell.split(',').map((part) => Math.trunc(Number(part)));
  return [x, y];
};

/** Whether a person speaks, in a dialog with its own button, and not a bubble. */
export const isSpoken = ({ talk_type }: GuideStep): boolean => talk_type.startsWith('1,');

/** Whether the player has anything to tap. */
export const hasPlace = ({ x }: GuideStep): boolean => x !== OFF_STAGE[0];

function readStep(row: Row<'c_guide'>): GuideStep {
  const [x, y] = pointOf(row[position]);
  const [tx, ty] = pointOf(row[talkPosition]);
  return {
    id: row[id],
    x,
    y,
    arrow: row[arrowType] ?? 0,
    radius: row[radius] || USUAL_RADIUS,
    talk: row[talk] ?? 0,
    tx,
    ty,
    talk_type: row[talkType] ?? '',
    lastTime: row[lastTime] ?? 0,
    canSkip: !!row[canSkip],
    handler: row[handler],
    sound: row[sound],
    playTime: row[playTime] ?? 0,
    openNew: !!row[openNew],
    isDialog: !!row[isDialog],
    showMask: !!row[showMask],
    showCircleAni: !!row[showCircleAni],
  };
}

/** These point at the first active pet, wherever it stands in its list. */
const AT_PET: ReadonlySet<number | string> = new Set(['10126_0', '10130_0']);
const PET_CELL = { columns: 3, width: 190, height: 250 };
/** The bubble goes along as far as the screen allows. */
const MOST_LEFT = DESIGN_WIDTH - guideBubble.width - 8;

function moveToPet(step: GuideStep): GuideStep {
  const place = Game.getEntity('heroTalismanEntity').getUnlockedPetIndex();
  const { columns, width, height } = PET_CELL;
  const right = width * (place % columns);
  const down = height * Math.floor(place / columns);
  const x = step.x + right;
  const tx = Math.min(step.tx + right, MOST_LEFT);
  return { ...step, x, y: step.y + down, tx, ty: step.ty + down };
}

/** A guide with its steps, null without a row. */
export function getGuideInfo(guideId: number | string): GuideInfo | null {
  let number = Number(guideId);
  if (number === PASS.guide && Game.getEntity('userEntity').getItemNum(PASS.item) > 0) number = PASS.instead;
  const row = getItemById(cfg_c_guide, number);
  if (!row) return null;
  const steps: GuideStep[] = [];
  for (let i = 0; i < MOST_STEPS; i++) {
    const stepRow = getItemById(cfg_c_guide, `${number}_${i}`);
    if (!stepRow) break;
    const step = readStep(stepRow);
    steps.push(AT_PET.has(step.id) ? moveToPet(step) : step);
  }
  return { id: number, next: row[next], condition: row[condition], steps };
}
