import { copyTypeKey, type CopyType } from '../../defs/enums/fights';
import { id_c_open } from '../../defs/tables/rowIds';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { player } from '../player';
import type { OpenResult } from '../user/unlocking';

/** What has to be unlocked for each kind; the others are always open. */
const UNLOCKS: { readonly [T in CopyType]?: number } = {
  [copyTypeKey.state]: id_c_open.reamCopy,
  [copyTypeKey.hell]: id_c_open.bossCopy,
  [copyTypeKey.vip7]: id_c_open.vip7Copy,
  [copyTypeKey.vip10]: id_c_open.vip10Copy,
  [copyTypeKey.vip14]: id_c_open.vip14Copy,
  [copyTypeKey.vip17]: id_c_open.vip17Copy,
  [copyTypeKey.vip19]: id_c_open.vip19Copy,
  [copyTypeKey.vip21]: id_c_open.vip21Copy,
  [copyTypeKey.paTa]: id_c_open.paTa,
  [copyTypeKey.worldBoss]: id_c_open.worldboss,
  [copyTypeKey.guildBattle]: id_c_open.hanghuizhan,
  [copyTypeKey.nvshen]: id_c_open.nvshen,
  [copyTypeKey.abyss]: id_c_open.shenyuan,
  [copyTypeKey.maze]: id_c_open.maze,
  [copyTypeKey.cooperate]: id_c_open.cooperate,
  [copyTypeKey.csGuildBoss]: id_c_open.devilField5,
};

/** Whether the player has come far enough for a kind of copies. */
export class Opening {
  checkCopyOpen(type: CopyType): OpenResult {
    const row = UNLOCKS[type];
    return player().checkOpen(row === undefined ? null : getOpenConditon(row));
  }
}
