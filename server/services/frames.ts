import { cmdID as battle } from '../../src/defs/models/battleEntity';

/** These travel in a frame of their own. */
const BATTLE_NEWS = new Set<string>(Object.values(battle).filter((name) => !name.startsWith('cmd_')));

/** The bytes of a push, made once for all who get it. */
export function pushFrame(command: string, value: unknown): Buffer {
  const res = { v: value };
  const frame = BATTLE_NEWS.has(command) ? { cmd: battle.battle, bcmd: command, res } : { cmd: command, res };
  return Buffer.from(JSON.stringify(frame));
}
