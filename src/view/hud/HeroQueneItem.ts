/*
 * Shows one place of the fight order and reports taps on it by position, which the dialog uses as
 * an index into its list.
 */
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { HeroQuene as event } from '../../defs/screens/statics';
import { t_hero_id, t_hero_job, t_hero_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { LineUpPlace } from '../../model/hero/lineUp';
import { HeroQueneItemUI } from '../../ui/zel';

interface Place extends LineUpPlace {
  /** Its place in the dialog. */
  pos: number;
  isSelect: boolean;
}

/** A hero in the dialog of the fight order. */
export class HeroQueneItem extends HeroQueneItemUI {
  private index = 0;

  dataChanged({ pos, isSelect, heroCfg }: Place): void {
    this.index = pos;
    this.m_txt_Pos.text = getLang(Lang.slotNumber, pos + 1);
    this.m_img_Select.visible = isSelect;
    // A place without a hero's row has its number, mark and index by now, so it can still be
    // tapped and swapped.
    if (!heroCfg) return;
    // A hero without a job gets the background of job 1.
    this.m_img_Bg.skin = getResPath(ResType.rt_queneBg, heroCfg[t_hero_job] ?? 1);
    this.m_img_Hero.skin = getResPath(ResType.rt_avatar, `s${heroCfg[t_hero_id]}`);
    // The job label shows the hero's name.
    this.m_txt_Job.text = getLang(heroCfg[t_hero_name] ?? 0);
  }

  onClickSelect(): void {
    this.emit(event.HERO_SELECT, this.index);
  }
}
