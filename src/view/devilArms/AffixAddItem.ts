import { propName, propValue } from '../../rules/text/properties';
import { AffixAddItemUI } from '../../ui/zel';
import { CountUp } from './CountUp';

/** What the affixes of some arms add to one property. */
export class AffixAddItem extends AffixAddItemUI {
  /** With an old value, the cell counts up from it once. */
  declare dataSource: [property: number, value: number, old?: number];

  private readonly count = new CountUp(this.m_txt_Value, this.m_img_Bg);

  dataChanged(): void {
    const [id, value] = this.dataSource;
    const [old] = this.dataSource.splice(2);
    this.count.stop();
    this.m_txt_Name.text = `${propName(id)}：`;
    this.m_txt_Value.text = propValue(id, old ?? value);
    if (old !== undefined) this.count.play(old, value, (shown) => propValue(id, shown));
  }

  override onDestroy(): void {
    this.count.stop();
  }
}
