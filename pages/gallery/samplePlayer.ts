/*
 * Makes a player record with the server's own functions and then raises it to the wanted level:
 * four heroes, their skills, a piece in each listed slot and one talisman. Pieces live in the
 * player's bag, while a hero's slot holds only the id, so both must be written together. The
 * strength is worked out at the end.
 */
import { rowsOf } from '../../content/data';
import { pieceId, tierOfLevel } from '../../content/tables/equip';
import { newPiece } from '../../server/players/goods';
import { newHero, newPlayer } from '../../server/players/newPlayer';
import { Player } from '../../server/players/Player';
import type { PlayerState } from '../../server/players/records';
import { strengthen } from '../../server/players/strength';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { getEquipTypeByPart } from '../../src/defs/util/equipSlots';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const ID = 7;
const JOBS = [1, 2, 3, 4];
const SLOTS = [0, 1, 2, 3, 8, 9, 10, 11];
const QUALITY = 3;

/** A player of a level with a hero of each job, dressed as players are by then. */
export function samplePlayer(level: number): PlayerState {
  const player = newPlayer({ id: ID, accountId: 1, serverId: 1, name: 'S1.艾登' }, 0);
  player.user[user.lvl] = level;
  player.heroes = JOBS.map((job, place) => newHero(ID, place, job));
  for (const record of player.heroes) {
    record[hero.skillLvlArr].fill(level);
    for (const slot of SLOTS) {
      const template = pieceId(QUALITY, record[hero.tempId], getEquipTypeByPart(slot)!, tierOfLevel(level));
      // Taking the id also moves the counter on, so four heroes with eight slots get 32 different
      // ids.
      const id = player.nextPiece++;
      player.user[user.equipBag][id] = newPiece(template, []);
      record[hero.equipData][slot] = id;
      record[hero.intensifyArr][slot] = level;
    }
  }
  player.heroes[0][hero.talismanAdorn] = rowsOf('t_talisman')[0].id!;
  // Comes after all that is worn and learnt is in place. The wrapper stands round the same record
  // that is returned, and its `save` does nothing.
  strengthen(new Player(player, { features: [], deeds: new Map(), chance: () => 0, save() {} }));
  return player;
}
