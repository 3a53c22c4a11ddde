/*
 * Binds the shared card page to the week card: it follows the player's `cp_weekCard` and hands
 * each value to `showCard`, with `isWeekUser` telling whether the card is held. Buying sends card
 * id 1.
 */
import type { Value } from '../../../core/model/inferred';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { screens } from '../../../defs/screens/screens';
import { WeekCardUI } from '../../../ui/activity';
import { cardPage } from './cardPage';

export class WeekCard extends cardPage(WeekCardUI, 1, type.weekCard) {
  static url = screens.WeekCard.url;
  static info = screens.WeekCard.info;

  override onAwake(): void {
    this.follow('userEntity', prop_UserEntity, 'cp_weekCard');
  }

  set cp_weekCard(card: Value<'userEntity', 'cp_weekCard'>) {
    this.showCard(card.isWeekUser, card);
  }
}
