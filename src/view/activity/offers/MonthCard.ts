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
