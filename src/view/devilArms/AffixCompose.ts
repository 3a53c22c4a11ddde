/*
 * Follows the affix sets for the arms it was opened with and builds a panel for each set in the
 * order of the data. When new data comes, the old panels are destroyed first, so none pile up. The
 * panels share the same skill thresholds and arms id.
 */
import type { Value } from '../../core/model/inferred';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { AffixComposeUI } from '../../ui/zel';
import { AffixComposeItem } from './AffixComposeItem';

/** All sets of affixes, first those of which some arms wear the most. */
export class AffixCompose extends AffixComposeUI {
  static url = screens.AffixCompose.url;

  override onOpened({ armId }: { armId: number }): void {
    this.follow('heroManagerEntity', prop_HeroManagerEntity, ['cp_affixCompose', { armId }]);
  }

  set cp_affixCompose({
    armsId,
    affixResArr,
    skillNeedAffixNumArr,
  }: Value<'heroManagerEntity', 'cp_affixCompose'>) {
    this.m_grp_Con.destroyChildren();
    for (const resData of affixResArr) {
      this.m_grp_Con
        .add(new AffixComposeItem())
        .dataChanged({ resData, skillData: skillNeedAffixNumArr, armsId });
    }
  }
}
