const BUTTONS_X = { alone: 185, besideFeeding: 330 };

/** The thanks for the first purchase of diamonds. */
export class FirstRecharge extends activityPage(FirstRechargeUI) {
  static url = screens.FirstRecharge.url;
  static info = screens.FirstRecharge.info;

  override onAwake(): void {
    hangDots(this, { rd_firstRechargeReward: this.m_btn_Get });
    this.cp_fakeData = undefined;
    getEntityInfo('activityEntity', 'cp_fakeData');
  }

  showActivity(data: Shown<'firstRecharge'>): void {
    const hasPaid = Boolean(data.exActivity.isBuyDiamond);
    this.m_list_Reward.array = itemCells(dataOf(data).items);
    this.m_btn_GoTo.visible = !hasPaid;
    this.m_btn_Get.visible = hasPaid;
    this.m_btn_Feeding.visible = data.isCanFeeding;
    this.m_grp_Recharge.x = data.isCanFeeding ? BUTTONS_X.besideFeeding : BUTTONS_X.alone;
    getEntityPoint(['rd_firstRecharge']);
  }

  set cp_fakeData(counts: BuyerCounts | undefined) {
    showBuyers(this.m_txt_Desc, counts, fakeDataTypeKey.payUserNum);
  }

  onClickFeeding(): void {
    Scene.loadView(screens.Feeding.url, screens.Feeding.info, FIXED_ID.feeding);
  }
  onClickGoTo(): void {
    goToStore();
  }
  onClickGet(): void {
    this.claim();
    this.closeItself();
  }
}
