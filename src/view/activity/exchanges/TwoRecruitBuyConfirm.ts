export class TwoRecruitBuyConfirm extends countDialog(TwoRecruitBuyConfirmUI) {
  static url = screens.TwoRecruitBuyConfirm.url;

  declare private m_data: RecruitGoods;

  override onOpened(data: RecruitGoods): void {
    this.m_data = data;
    const [{ itemId, needNum }] = data.costCfg;
    this.showGoods(itemCell(data.itemId), [itemId, needNum], data.limitNum - data.buyNum);
    this.m_txt_Info.visible = false;
  }

  onClickSure(): void {
    const { actId, index } = this.m_data;
    if (canPay(this.total)) exeCmd(cmdID.receive, { id: actId, index: `1_${index}_${this.quantity.count}` });
    this.close();
  }
}
