import {
  c_gem_effectPro1,
  c_gem_effectPro2,
  c_gem_effectPro3,
  c_gem_effectPro4,
  c_gem_effectType1,
  c_gem_effectType2,
  c_gem_effectType3,
  c_gem_effectType4,
  c_gem_gemId0,
  c_gem_gemId1,
  c_gem_gemId2,
  c_gem_gemId3,
  c_gem_items1,
  c_gem_items1_para,
  c_gem_items2,
  c_gem_items2_para,
  c_gem_items3,
  c_gem_items3_para,
  c_gem_items4,
  c_gem_items4_para,
} from '../defs/tables/columns';
import { type ListText, readNumbers } from './text/parameters';

/** Where a gem's row tells of its four stones: picture, name with its values, property and its value. */
export const GEM_STONES = [
  [c_gem_gemId0, c_gem_items1, c_gem_items1_para, c_gem_effectType1, c_gem_effectPro1],
  [c_gem_gemId1, c_gem_items2, c_gem_items2_para, c_gem_effectType2, c_gem_effectPro2],
  [c_gem_gemId2, c_gem_items3, c_gem_items3_para, c_gem_effectType3, c_gem_effectPro3],
  [c_gem_gemId3, c_gem_items4, c_gem_items4_para, c_gem_effectType4, c_gem_effectPro4],
] as const;

/** The player's level that a gem asks for, from ascending steps such as "10,50"; nothing below the first of them. */
export const levelForGem = (steps: readonly ListText[], gemLvl: number): number | undefined =>
  steps.map((step) => readNumbers(step)).findLast(([from]) => from <= gemLvl)?.[1];
