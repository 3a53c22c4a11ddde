/*
 * Presents a single pet with its rarity, job, properties and figure. Opening asks for the pet by
 * its id, and the cp_petInfoById setter fills the dialog from the three rows it receives: the item
 * gives the name, tailsCfg the grade, job and bars, and the monster the moving figure. The request
 * returns nothing here, so the dialog depends on the watch set up in onAwake.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_monster_displayID,
  t_talisman_job,
  t_talisman_skillStar,
  t_talisman_topProp,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { readNumbers } from '../../rules/text/parameters';
import { PetInfoUI } from '../../ui/zel';
import { createUIAnime } from '../../widgets/anim/createUIAnime';
import { tellReady } from '../../widgets/controls/tellReady';
import { rarityLight } from './petLooks';

/** By job, from 1. */
const JOBS = [Lang.swordsmanPet, Lang.magePet, Lang.archerPet, Lang.knightPet];

/** Shows a pet that the player has just won. */
export class PetInfo extends PetInfoUI {
  static url = screens.PetInfo.url;

  override onAwake(): void {
    this.watch('heroTalismanEntity', prop_HeroTalismanEntity);
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened({ petId }: { petId: number }): void {
    getEntityInfo('heroTalismanEntity', 'cp_petInfoById', { petId });
  }

  set cp_petInfoById({ itemCfg, tailsCfg, monsterCfg }: Value<'heroTalismanEntity', 'cp_petInfoById'>) {
    // A missing grade or job counts as 1. The defaults replace only undefined, so a stored 0 would
    // pass through.
    const { [t_talisman_skillStar]: grade = 1, [t_talisman_job]: job = 1 } = tailsCfg;
    this.m_img_UpRare.skin = this.m_img_Rare.skin = getResPath(ResType.rt_petRareIcon, grade);
    this.m_img_PetBg.skin = getResPath(ResType.rt_petBg, grade);
    this.m_img_Light.skin = rarityLight(grade);
    this.m_img_JobIco.skin = getResPath(ResType.rt_petJobIcon, job);
    this.m_txt_UpName.text = this.m_txt_PetName.text = itemName(itemCfg);
    // Jobs count from 1 and the array from 0: job 3 reads index 2, the archer's text.
    this.m_txt_Job.text = getLang(JOBS[job - 1]);

    const item = new ItemData(itemCfg);
    item.setPetCfg(tailsCfg);
    // Set after setPetCfg, so that the frame chosen here by grade is the one that stays.
    item.m_quality = getResPath(ResType.rt_quality, grade);
    this.m_item_Pet.dataChanged(null, item);

    const blocks = readNumbers(tailsCfg[t_talisman_topProp]);
    // Each group is a bar whose children are its blocks, shown from the first on. The numbers 3,
    // 5, 2, 4 show three blocks in the first bar and five in the second. A missing number hides
    // the whole bar, and one above the count of blocks shows them all.
    [this.m_grp_Prop0, this.m_grp_Prop1, this.m_grp_Prop2, this.m_grp_Prop3].forEach((bar, k) => {
      bar.children.forEach((block, i) => (block.visible = i < (blocks.at(k) ?? 0)));
    });
    // Without a monster row or a display id no figure is created, and the rest of the dialog still
    // stands.
    const id = monsterCfg?.[t_monster_displayID];
    if (id) createUIAnime(this.m_ani_Pet, { id, preix: 'monster_stage/m' });
  }

  onClickSure(): void {
    this.close();
  }
}
