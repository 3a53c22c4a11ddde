import { Game } from '../../core/app/Game';
import { quietly } from '../../core/screen/binding';
import * as Lang from '../../defs/lang';
import { AffixItem as statics } from '../../defs/screens/statics';
import { t_affix_job } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { type Affix, fitsJob } from '../../model/devilArms/affixes';
import { AffixItemUI } from '../../ui/zel';
import { affixColour, affixName, setPicture, showAffixDetail } from './affixViews';

export interface AffixChoice extends Pick<Affix, 'affixCfg' | 'affixResCfg'> {
  isSelect: boolean;
  /** The arms that are to wear it and their job, where it is about arms. */
  armsId?: number;
  curJob?: number;
  /** Hears that the player has changed the tick. */
  delegate: { onTicked(choice: AffixChoice): void };
}

/** An affix with a box to tick; that of another job is locked. */
export class AffixItem extends AffixItemUI {
  /** The names of the arms, by job from 1. */
  static readonly armsNameArr = statics.armsNameArr;

  declare dataSource: AffixChoice;

  dataChanged(): void {
    const { affixCfg, affixResCfg, curJob, isSelect } = this.dataSource;
    const fits = fitsJob(affixCfg, curJob);
    this.m_txt_Name.text = affixName(affixCfg);
    this.m_txt_Name.color = this.m_txt_Name.underlineColor = affixColour(affixCfg);
    this.m_img_Type.visible = affixResCfg !== null;
    if (affixResCfg) this.m_img_Type.skin = setPicture(affixResCfg);
    this.m_img_Lock.visible = this.m_ckb_Box.disabled = !fits;
    quietly(() => (this.m_ckb_Box.selected = fits && isSelect));
  }

  onSelectBox(): void {
    this.dataSource.isSelect = this.m_ckb_Box.selected;
    this.dataSource.delegate.onTicked(this.dataSource);
  }

  onClickLock(): void {
    const arms = AffixItem.armsNameArr[(this.dataSource.affixCfg[t_affix_job] ?? 1) - 1];
    Game.instance.msgBox(getLang(Lang.affixOnlyFor, getLang(arms)));
  }

  onClickTouch(): void {
    showAffixDetail(this.dataSource.affixCfg, this.dataSource.armsId);
  }
}
