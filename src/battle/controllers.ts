import { BattleType, PveBattleType } from '../defs/enums/battle';
import type { BattleClass } from './BattleMgr';
import { bossControllers } from './boss/controllers';
import { MainCity } from './city/MainCity';
import { NormalPveBattle } from './copies/NormalPveBattle';
import { PveBattle } from './copies/PveBattle';
import { TowerBattle } from './copies/TowerBattle';
import { NormalBattle } from './field/NormalBattle';

const { normal, city, pve } = BattleType;
const copy = PveBattleType;

/** Who runs the battles of each kind, by type plus subtype. */
export const controllers: ReadonlyMap<number, BattleClass> = new Map<number, BattleClass>([
  [normal, NormalBattle],
  [city, MainCity],
  ...bossControllers,
  [pve + copy.normal, NormalPveBattle],
  [pve + copy.paTa, TowerBattle],
  ...([copy.vip, copy.vip7, copy.vip10, copy.vip14, copy.vip17, copy.vip19, copy.vip21].map((kind) => [
    pve + kind,
    PveBattle,
  ]) as [number, BattleClass][]),
]);
