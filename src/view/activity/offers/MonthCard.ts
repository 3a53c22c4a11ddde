/*
 * Binds the shared card page to the month card: it follows the player's `cp_monthCard` and hands
 * each value to `showCard`, with `isMonthUser` telling whether the card is held. Buying sends card
 * id 0.
 */
import type { Value } from '../../../core/model/inferred';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { screens } from '../../../defs/screens/screens';
import { MonthCardUI } from '../../../ui/activity';
import { cardPage } from './cardPage';

export class MonthCard extends cardPage(MonthCardUI, 0, type.monthCard) {
  static url = screens.MonthCard.url;
  static info = screens.MonthCard.info;

  override onAwake(): void {
    this.follow('userEntity', prop_UserEntity, 'cp_monthCard');
  }

  set cp_monthCard(card: Value<'userEntity', 'cp_monthCard'>) {
    this.showCard(card.isMonthUser, card);
  }
}
