import type { AskedKey, DotName } from '../../core/model/dots';
import * as Lang from '../../defs/lang';
import type { ValueName } from '../../defs/models/tables';
import type { ForgeEquip } from '../../model/forge/slots';
import { getLang } from '../../defs/util/lang';

export const Tab = { strength: 0, star: 1, gem: 2, enchant: 3, spirit: 4 } as const;

interface ForgeTab {
  /** What the page shows of a slot, and the dots that belong to it. */
  readonly value: Extract<
    ValueName<'heroManagerEntity'>,
    `cp_equip${'Strength' | 'Star' | 'Gem' | 'Enchant' | 'Spirit'}`
  >;
  readonly slotDots: readonly AskedKey[];
  /** The dot on the tab itself. */
  readonly dot: DotName;
  /** The level that the cells show. */
  level?(slot: ForgeEquip): number;
  /** The name under which the page is unlocked. */
  readonly lock?: string;
}

/** The pages of the forge in the order of their tabs. */
export const TABS: readonly ForgeTab[] = [
  {
    value: 'cp_equipStrength',
    slotDots: ['rd_equipStrengthRefine'],
    dot: 'rd_forgeStrength',
    level: (slot) => slot.strengthLvl,
  },
  {
    value: 'cp_equipStar',
    slotDots: ['rd_equipStarGroup1'],
    dot: 'rd_forgeUpStar',
    level: (slot) => slot.starLvl,
  },
  {
    value: 'cp_equipGem',
    slotDots: ['rd_equipGemUp'],
    dot: 'rd_forgeGem',
    level: (slot) => slot.gemLvl,
  },
  {
    value: 'cp_equipEnchant',
    slotDots: ['rd_equipEnchant'],
    dot: 'rd_forgeEnchant',
    level: (slot) => slot.enchantLvl,
    lock: 'Enchant',
  },
  {
    value: 'cp_equipSpirit',
    slotDots: ['rd_spiritGroup2', 'rd_spiritGroup1'],
    dot: 'rd_forgeSpirit',
    lock: 'SpiritEquip',
  },
];

/** The level of a slot as its cell shows it on a tab. */
export function levelText(tab: number, slot: ForgeEquip): string {
  const level = TABS[tab].level?.(slot) ?? 0;
  if (level === 0) return '';
  return tab === Tab.star ? getLang(Lang.stars, level) : `+${level}`;
}
