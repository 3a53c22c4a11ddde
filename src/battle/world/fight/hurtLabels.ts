import { getLang } from '../../../defs/util/lang';
import type { AffixText } from '../../../model/hero/record/devilArms';
import { createFlyLabel, type FlyLabel, type FlyNumber } from './flyLabels';
import type { HurtData } from './HurtData';

/** The number of a bitmap font. */
const FONTS = { damage: 1, bonus: 2, critical: 3, healing: 5 } as const;
const DAMAGE_SIZE = 35;
/** A text in a colour. */
const TINTED = 1029;
/** Larger numbers are shown in ten thousands. */
const BIG = 1_000_000;
const STEP = 10_000;

/** A number as labels show it. */
export function formatNum(value: number): number {
  const size = Math.abs(value);
  return size < BIG ? value : Math.sign(value) * Math.round(size / STEP) * STEP;
}

/** What one hurt shows: the number, what became of the hit, and a death blow. */
export function getHurtLabels(data: HurtData): FlyLabel[] {
  const labels: FlyLabel[] = [];
  if (data.hp > 0) labels.push(createHealing(formatNum(data.hp)));
  if (data.hp < 0) addDamage(labels, data);
  const word = wordOf(data);
  if (word) labels.push(createFlyLabel(0, word));
  if (data.deathBlow) labels.push(createFlyLabel(0, 'txt_death'));
  return labels;
}

export function createHealing(hp: number): FlyNumber {
  const label = createFlyLabel(FONTS.healing);
  label.text = `+${hp}`;
  return label;
}

function createDamage(font: number, text: string): FlyNumber {
  const label = createFlyLabel(font);
  if (label.fontSize !== DAMAGE_SIZE) label.fontSize = DAMAGE_SIZE;
  label.text = text;
  return label;
}

function addDamage(labels: FlyLabel[], { hp, crit, criticalHurt }: HurtData): void {
  labels.push(createDamage(crit ? FONTS.critical : FONTS.damage, `${formatNum(hp)}`));
  const percent = crit ? Math.round(criticalHurt * 100) : 0;
  if (percent <= 0) return;
  const bonus = createDamage(FONTS.bonus, `+${percent}%`);
  bonus.isBonus = true;
  labels.push(bonus);
}

function wordOf(data: HurtData): string | undefined {
  if (data.invincible) return 'txt_immune';
  if (data.miss) return data.dodgeAddHp === 0 ? 'txt_miss' : 'txt_dodge';
  if (data.isHp2) return 'txt_shield';
  return data.mb ? 'txt_stun' : undefined;
}

/** The affixes of the devil arm that struck. */
export function getMoWangLabels({ fromRole, mowangArmId = '' }: HurtData): FlyLabel[] {
  const texts = fromRole?.getCiZhuiStringShow(parseInt(mowangArmId, 10));
  if (!texts) return [];
  const label = createFlyLabel(1, undefined, true);
  label.m_div_Str1.innerHTML = joined(texts[0]);
  label.m_div_Str2.innerHTML = joined(texts[1]);
  return [label];
}

const joined = (affixes: readonly AffixText[]): string =>
  affixes.map(({ affixName, color }) => getLang(TINTED, color, affixName)).join('');
