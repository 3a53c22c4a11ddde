import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { starSoulTypeKey } from '../../defs/enums/heroes';
import { cmdID, prop_HeartStuntEntity as key } from '../../defs/models/heartStuntEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { id_c_open } from '../../defs/tables/rowIds';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { player } from '../player';
import type { OpenParams, OpenResult } from '../user/unlocking';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    heartStuntEntity: HeartStuntEntity;
  }
}

/** The star signs that the player has signed, and the souls in their trays. */
export class HeartStuntEntity extends FeatureModel('heartStuntEntity', key, features) {
  /** The place of the sign that a screen has last asked about; commands for a tray mean this one. */
  m_starIndex = 0;
  /** The kind of souls that is unfolded for composing, or -1. */
  m_starSoulType: number = starSoulTypeKey.xiuLuo;
  m_initDone = false;

  override init(): void {
    if (this.opening('heartStunt1').isOpen) this.ask(cmdID.getInfo, 'a_heartStunt_getInfo');
  }

  opening(name: keyof typeof id_c_open, about?: OpenParams): OpenResult {
    return player().checkOpen(getOpenConditon(id_c_open[name]), about);
  }

  /** The signed signs by their places. */
  get stateArr(): readonly number[] {
    return this.get<number[]>(key.stateArr) ?? [];
  }
  /** Their lit stars. */
  get heartLvlArr(): readonly number[] {
    return this.get<number[]>(key.heartLvlArr) ?? [];
  }

  /** Answers carry the record either directly or wrapped; a direct one has its id under the wrapper's key. */
  takeRecord(answer: PlainRecord): void {
    const wrapped = answer[dsConsts.ExHeartStuntData.heartStuntData];
    this.set(typeof wrapped === 'object' && wrapped ? wrapped : answer);
    Game.getEntity('heroManagerEntity').renewSkills();
  }
}
