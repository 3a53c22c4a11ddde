import { Game } from '../../core/app/Game';
import type { Entity } from '../../core/ecs/Entity';
import type { Row } from '../../defs/tables/access';
import { t_monster_displayID } from '../../defs/tables/columns';
import { WordBubble } from '../../widgets/banner/WordBubble';
import { tm } from '../../rules/time/TimeManager';
import { battlefield } from '../world/battlefield';
import { drawnX, drawnY } from '../world/render/RoleSprite';
import { getBossWord } from './taunts';

const BEFORE_WORDS = 200;
const BEFORE_TAUNT = 500;

export interface SpeechOptions {
  delayTime?: number;
  /** How long the callback waits after the bubble is gone. */
  cbDelayTime?: number;
  labelShowTime?: number;
  sound?: string;
}

/** Lets somebody on the map say something, if he still stands when it is his turn. */
export function addWordAnime(
  word: string,
  target: Entity,
  { delayTime = 0, cbDelayTime = 0, labelShowTime = 0, sound }: SpeechOptions = {},
  cb?: () => void,
): void {
  const speak = (): void => {
    const { transform: sprite, actived, destroyed } = target;
    if (!sprite || !actived || destroyed) return;
    if (sound) Game.instance.playSound(sound);
    const bubble = new WordBubble();
    battlefield.map?.addChild(bubble);
    const [posX, posY] = [drawnX(sprite), drawnY(sprite)];
    bubble.dataChanged({ type: 3, word, posX, posY, showTime: labelShowTime, delayTime: cbDelayTime, cb });
  };
  tm.later(speak, undefined, delayTime || BEFORE_WORDS);
}

/** A boss mocks the heroes. */
export function addBossWord(boss: Entity, row: Row<'t_monster'>, delay = BEFORE_TAUNT): void {
  const shout = (): void => addWordAnime(getBossWord(row[t_monster_displayID] ?? 0), boss);
  tm.later(shout, undefined, delay);
}
