import { BaseMap } from '../../core/base/BaseMap';
import { dsConsts } from '../../defs/protocol/dsConsts';

const field = dsConsts.GuildGiftBoxEntity;

/** A gift box of the guild, as the server sends it. An update may carry only some of the fields. */
export class GuildGiftBox extends BaseMap {
  get id(): number {
    return this.get<number>(field.id)!;
  }

  /** When the box is gone. */
  get endTime(): number {
    return this.get<number>(field.endTime)!;
  }

  get itemId(): number {
    return this.get<number>(field.giftBoxId)!;
  }
  get giver(): string {
    return this.get<string>(field.userName) ?? '';
  }
  /** The ids of those who have opened it. */
  get takers(): readonly number[] {
    return this.get<number[]>(field.recvers) ?? [];
  }
}
