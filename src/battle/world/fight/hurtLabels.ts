import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { AffixText } from '../../../model/hero/record/devilArms';
import { battlefield } from '../battlefield';
import { isOwn } from '../role/sideOf';
import { createFlyLabel, type FlyLabel, type FlyNumber } from './flyLabels';
import type { HurtData } from './HurtData';

/** The number of a bitmap font. */
const FONTS = { damage: 1, bonus: 2, critical: 3, healing: 5 } as const;
const DAMAGE_SIZE = 26;
/** What the player's own team suffers. */
const SUFFERED = '#ff5a48';
/** Larger numbers are shown in the first of these units that they reach. */
const UNITS = [
  { from: 100_000_000, size: 100_000_000, sign: '亿' },
  { from: 100_000, size: 10_000, sign: '万' },
] as const;

/** A number as labels show it: never longer than five digits. */
export function formatNum(value: number): string {
  const amount = Math.abs(value);
  for (const { from, size, sign } of UNITS) {
    if (amount < from) continue;
    const count = amount / size;
    const rounded = count < 100 ? Math.round(count * 10) / 10 : Math.round(count);
    return `${Math.sign(value) * rounded}${sign}`;
  }
  return `${value}`;
}

/** What one hurt shows: the number, what became of the hit, and a death blow. */
export function getHurtLabels(data: HurtData): FlyLabel[] {
  const labels = numbersOf(data);
  const word = wordOf(data);
  if (word) labels.push(createFlyLabel(0, word));
  if (data.deathBlow) labels.push(createFlyLabel(0, 'txt_death'));
  return labels;
}

export function createHealing(hp: number | string): FlyNumber {
  const label = createFlyLabel(FONTS.healing);
  label.text = `+${hp}`;
  return label;
}

function createDamage(font: number, text: string, colour = ''): FlyNumber {
  const label = createFlyLabel(font);
  if (label.fontSize !== DAMAGE_SIZE) label.fontSize = DAMAGE_SIZE;
  label.color = colour;
  label.text = text;
  return label;
}

/** At the guild boss a blow tells what it scores. */
const isScore = ({ targetRole }: HurtData): boolean =>
  battlefield.kind.blowsScore && targetRole !== undefined && !isOwn(targetRole);

function numbersOf(data: HurtData): FlyLabel[] {
  const { hp, crit, criticalHurt, targetRole } = data;
  if (hp > 0) {
    const gain = formatNum(hp);
    return [isScore(data) ? createDamage(FONTS.bonus, `+${gain}`) : createHealing(gain)];
  }
  if (!(hp < 0)) return [];
  const colour = targetRole && isOwn(targetRole) ? SUFFERED : '';
  const damage = createDamage(crit ? FONTS.critical : FONTS.damage, formatNum(hp), colour);
  const percent = crit ? Math.round(criticalHurt * 100) : 0;
  if (percent <= 0) return [damage];
  const bonus = createDamage(FONTS.bonus, `+${percent}%`, colour);
  bonus.isBonus = true;
  return [damage, bonus];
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
  affixes.map(({ affixName, color }) => getLang(Lang.tinted, color, affixName)).join('');
