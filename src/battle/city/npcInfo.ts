import * as Lang from '../../defs/lang';
import { LinkMainId as to } from '../../defs/screens/links';

export interface NpcInfo {
  /** Row of the monsters. */
  readonly npcId: number;
  readonly x: number;
  readonly y: number;
  /** Text over the name. */
  readonly title?: number;
  /** Where the way goes on. */
  readonly link: to;
}

export const GODDESS = 800_005;

/** The people who stand in the city, each for a screen. */
export const npcInfo: readonly NpcInfo[] = [
  { npcId: 810_008, x: 360, y: 760, title: Lang.npcNoble, link: to.Noble },
  { npcId: 810_003, x: 280, y: 1960, title: Lang.guild, link: to.GuildMain },
  { npcId: 810_002, x: 880, y: 520, title: Lang.npcTower, link: to.TowerMain },
  { npcId: 810_005, x: 1560, y: 840, title: Lang.worldBoss, link: to.WorldBossMain },
  { npcId: 810_001, x: 1400, y: 2000, title: Lang.arena, link: to.ArenaMain },
  { npcId: GODDESS, x: 920, y: 1120, link: to.Girl },
];
