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
