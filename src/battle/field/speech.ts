import { Game } from '../../core/app/Game';
import type { Entity } from '../../core/ecs/Entity';
import type { Row } from '../../defs/tables/access';
import { t_monster_displayID } from '../../defs/tables/columns';
import type { StageNode } from '../../platform/node/StageNode';
import { type BubbleRecord, type Speaker, WordBubble } from '../../widgets/banner/WordBubble';
import { tm } from '../../rules/time/TimeManager';
import { battlefield } from '../world/battlefield';
import { NameBarMain } from '../world/bars/NameBarMain';
import { looksLikeBoss } from '../world/render/looksLikeBoss';
import { drawnTop, drawnX, drawnY } from '../world/render/RoleSprite';
import { getBossWord } from './taunts';

const BEFORE_WORDS = 200;
const BEFORE_TAUNT = 500;
const TAUNT_SHOWN = 800;
const ABOVE_NAME = 16;

export interface SpeechOptions {
  delayTime?: number;
  /** How long the callback waits after the bubble is gone. */
  cbDelayTime?: number;
  labelShowTime?: number;
  sound?: string;
}

/** From where speech begins over a hero down to his middle. */
const HEAD = 30;

/**
 * At which height somebody speaks: where his words leave his face and his hat free, and a leader also his name and his
 * health over his head.
 */
function speechY(speaker: Entity, sprite: StageNode): number {
  const hasName = !looksLikeBoss(speaker) && sprite.children.some((child) => child instanceof NameBarMain);
  return hasName ? drawnTop(sprite) - ABOVE_NAME : Math.min(drawnY(sprite), drawnTop(sprite) + HEAD);
}

const speakerOf =
  (speaker: Entity, sprite: StageNode): Speaker =>
  (place) => {
    place.x = drawnX(sprite);
    place.y = drawnY(sprite);
    return speaker.actived;
  };

/** Shows words over somebody on the map, and lets them go along with him. */
export function showWords(speaker: Entity, words: Omit<BubbleRecord, 'posX' | 'posY' | 'speaker'>): void {
  const { transform: sprite } = speaker;
  if (!sprite) return;
  const bubble = new WordBubble();
  battlefield.map?.addChild(bubble);
  bubble.dataChanged({
    ...words,
    posX: drawnX(sprite),
    posY: speechY(speaker, sprite),
    speaker: speakerOf(speaker, sprite),
  });
}

/** Lets somebody on the map say something, if he still stands when it is his turn. */
export function addWordAnime(
  word: string,
  target: Entity,
  { delayTime = 0, cbDelayTime = 0, labelShowTime = 0, sound }: SpeechOptions = {},
  cb?: () => void,
): void {
  const speak = (): void => {
    if (!target.transform || !target.actived) return;
    if (sound) Game.instance.playSound(sound);
    showWords(target, { type: 3, word, showTime: labelShowTime, delayTime: cbDelayTime, cb });
  };
  tm.later(speak, undefined, delayTime || BEFORE_WORDS);
}

/** A boss mocks the heroes. */
export function addBossWord(boss: Entity, row: Row<'t_monster'>, delay = BEFORE_TAUNT): void {
  const word = getBossWord(row[t_monster_displayID] ?? 0);
  addWordAnime(word, boss, { delayTime: delay, labelShowTime: TAUNT_SHOWN });
}
