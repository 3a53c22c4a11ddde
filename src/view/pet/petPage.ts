import type { Animation } from '../../widgets/anim/Animation';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { AskedKey } from '../../core/model/dots';
import type { View } from '../../core/screen/View';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { itemName } from '../../rules/text/cellText';
import type { PetPage } from '../../model/pet/pages';
import { rarityOf } from '../../model/pet/rows';
import { lightStars } from '../../widgets/controls/lightStars';
import { tellReady } from '../../widgets/controls/tellReady';
import { rarityIcon, rarityLight, showFigure } from './petLooks';

interface Stage {
  readonly m_ani_Pet: Animation;
  readonly m_img_Rare: Picture;
  readonly m_img_Light: Picture;
  readonly m_grp_Star: StageNode;
  readonly m_grp_Tips: StageNode;
}

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type PageClass = abstract new (...args: any[]) => View & Stage;

const MARKER = { x: 97, step: 40 };
/** How many of a pet's treats the way to gain them offers. */
const A_SUPPLY = 2000;

export const Treat = { candy: 56, cake: 58 } as const;
export const PROPERTY_INK = '#d38716';

export const findTreat = (treat: number): void => raiseGainWay(treat, A_SUPPLY);

/** The base of a page about one active pet of the selected hero. It asks for its value when it comes to the front. */
export function petPage<L extends PageClass>(
  Layout: L,
  value: 'cp_petForge' | 'cp_petLvUp' | 'cp_petStarUp' | 'cp_petRefine',
) {
  abstract class Page extends Layout {
    protected m_petId = 0;

    override onOpened({ petId }: { petId: number }): void {
      this.m_petId = petId;
      this.askForPet();
    }

    override onEnable(): void {
      super.onEnable();
      this.askForPet();
      tellReady(this);
    }

    override onRefresh(): void {
      this.askForPet();
    }

    protected askForPet(): void {
      if (this.m_petId) getEntityInfo('heroTalismanEntity', value, { id: this.m_petId });
    }

    /** Fills the upper half, and asks for the page's red dots. */
    protected showPet(pet: PetPage, name: Label, aptitude: Label, dots: AskedKey): void {
      const { itemCfg, petData, skillList } = pet;
      const star = petData[2];
      name.text = itemName(itemCfg);
      aptitude.text = getLang(Lang.petAptitude, petData[1]);
      this.m_img_Rare.skin = rarityIcon(rarityOf(pet));
      this.m_img_Light.skin = rarityLight(rarityOf(pet));
      lightStars(this.m_grp_Star, star);
      const next = skillList.find((skill) => skill.star >= star);
      this.m_grp_Tips.visible = next !== undefined;
      if (next) this.m_grp_Tips.x = MARKER.x + MARKER.step * next.star;
      showFigure(this.m_ani_Pet, pet);
      getEntityPoint([dots], [{ petId: this.m_petId }]);
    }
  }
  return Page;
}
