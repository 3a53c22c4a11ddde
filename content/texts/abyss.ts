/*
 * Words for abyss equipment, the moon badge, the abyss codex and their resonance, by language id.
 */
import { tint, type Texts } from './text';

/**
 * A `tint` takes its colour before its value, so `holySummary` wants six arguments: name, colour
 * and value, twice over.
 */
export const abyss: Texts = {
  13: ['abyssEquipment', '深渊装备'],
  37: ['moonBadge', '暗月徽章'],
  38: ['abyssCodex', '深渊法典'],
  39: ['attackBonus', '攻击加成'],
  40: ['lifeBonus', '生命加成'],
  41: ['holySummary', `%s：${tint()}　%s：${tint('%s%')}`],
  42: ['holyProperty', `%s：${tint()}<br>`],
  47: ['badgeProperties', '暗月徽章属性'],
  48: ['codexProperties', '深渊法典属性'],
  49: ['holyRate', `%s：${tint('%s%')}<br>`],
  50: ['abyssStonesBack', '分解可得深渊魔石%s'],
  73: ['propertiesNow', '当前属性'],
  74: ['propertiesWhenMade', '合成后属性'],
  76: ['resonanceNow', '%s级共鸣（%s件）：'],
  77: ['resonanceLevel', '-%s级共鸣-'],
  78: ['resonancePieces', '%s件：'],
};
