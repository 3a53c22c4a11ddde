import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { spItemIdKey } from '../../defs/enums/items';
import type { Row } from '../../defs/tables/access';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { isGeneralEquip } from '../../defs/util/equipSlots';
import { getItemCfg } from '../../defs/util/items';
import { type Cost, createNeedItem } from '../../rules/item/costs';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { HeroCommand, HeroFeature, HeroValue } from '../hero/feature';
import { type ForgeSlot, forgeSlot } from './slots';

/** What a step costs: gold and one kind of item. */
export interface Price {
  gold?: number | undefined;
  item: number;
  count?: number | undefined;
}

/** Why something cannot be done: the code of the message, and its values. */
export type Obstacle = readonly [code: number, ...data: number[]];

interface Wish {
  part: number;
  isProtect?: 0 | 1;
}

/** One way to raise the slots of a hero, a level at a time. */
export interface Track {
  readonly command: HeroCommand;
  readonly route:
    | 'a_hero_strength'
    | 'a_hero_equipRefine'
    | 'a_hero_upStar'
    | 'a_hero_starTop'
    | 'a_hero_upGem'
    | 'a_hero_enchant';
  /** What stands against the next step of a slot. */
  obstacle(slot: ForgeSlot): Obstacle | undefined;
  /** What a screen shows of a slot, under the value's name. */
  readonly view?: readonly [HeroValue, (slot: ForgeSlot) => object];
  /** The list that the answer changes. */
  readonly list?: HeroValue;
  /** Screens find the answer inside a record. */
  readonly isWrapped?: boolean;
  /** Sent beside the hero and the slot. */
  more?(wish: Wish): { isAvertDrop: 0 | 1 };
}

const held = (item: number): number => Game.getEntity('userEntity').getItemNum(item);

export function shortOf(item: number, count = 0): Obstacle | undefined {
  const missing = count - held(item);
  return missing > 0 ? [code.gainWay, item, missing] : undefined;
}

export const cannotPay = ({ gold = 0, item, count }: Price): Obstacle | undefined =>
  gold > held(spItemIdKey.gold) ? [code.noGolds] : shortOf(item, count);

export const costOf = ({ gold, item, count = 0 }: Price): Cost =>
  createNeedItem(item, count, getItemCfg(item) as Row<'t_item'>, held(item), gold);

export function resultOf(obstacle: Obstacle | undefined): CheckResult {
  const [reason = 0, ...codeData] = obstacle ?? [];
  return { success: !obstacle, code: reason, codeData };
}

/** Whether a slot can be raised now; the selected hero's when no place is named. */
export function check(
  heroes: HeroManagerEntity,
  track: Track,
  index: number | null | undefined,
  part: number,
): CheckResult {
  const hero = heroes.getHeroByIndex(index ?? heroes.selectedIndex);
  if (!hero) return resultOf([code.noHero]);
  if (!isGeneralEquip(part)) return resultOf([code.systemError]);
  const slot = forgeSlot(hero, part);
  return resultOf(slot ? track.obstacle(slot) : [code.noEquipNow]);
}

/** Takes over the changed hero, and gives what the waiting screen hears. */
export const raised =
  ({ list = 'cp_generalEquipList', isWrapped }: Pick<Track, 'list' | 'isWrapped'>) =>
  (heroes: HeroManagerEntity, answer: PlainRecord): object | undefined => {
    heroes.updateHeroEntityEx(answer);
    if (!heroes.selectedHero) return undefined;
    heroes.publish(list);
    return isWrapped ? { data: answer } : answer;
  };

/** All that a track does for screens and server. */
export function raising(track: Track): HeroFeature {
  const { command, route, view } = track;
  return {
    values: view && {
      [view[0]]: (heroes: HeroManagerEntity, { part }: Wish) => {
        heroes.curEquipPart = part;
        const slot = heroes.selectedHero && forgeSlot(heroes.selectedHero, part);
        return slot && view[1](slot);
      },
    },
    commands: {
      [command]: (heroes: HeroManagerEntity, wish: Wish) => {
        const { selectedHero } = heroes;
        if (!selectedHero) return;
        const { success, code: reason, codeData } = check(heroes, track, null, wish.part);
        if (!success) heroes.error(reason!, codeData);
        else heroes.ask(command, route, { heroId: selectedHero.id, index: wish.part, ...track.more?.(wish) });
      },
    },
    answers: { [command]: raised(track) },
  };
}
