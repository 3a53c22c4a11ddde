import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { CommandOf } from '../../core/model/Feature';
import { spItemIdKey } from '../../defs/enums/items';
import type { Row } from '../../defs/tables/access';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { isGeneralEquip } from '../../defs/util/equipSlots';
import { getItemCfg } from '../../defs/util/items';
import { type Cost, createNeedItem } from '../../rules/item/costs';
import { type CheckResult, type Obstacle, resultOf, shortOf } from '../check';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { type ForgeSlot, forgeSlot } from './slots';

/** What a step costs: gold and one kind of item. */
export interface Price {
  gold?: number | undefined;
  item: number;
  count?: number | undefined;
}

interface Wish {
  part: number;
  isProtect?: 0 | 1;
}

/** One way to raise the slots of a hero, a level at a time. */
export interface Track {
  readonly command: CommandOf<'heroManagerEntity'>;
  readonly route:
    | 'a_hero_strength'
    | 'a_hero_equipRefine'
    | 'a_hero_upStar'
    | 'a_hero_starTop'
    | 'a_hero_upGem'
    | 'a_hero_enchant';
  /** Why a slot cannot be raised now; `undefined` when it can. */
  obstacle(slot: ForgeSlot): Obstacle | undefined;
  /** What a screen shows of a slot. */
  readonly view?: (slot: ForgeSlot) => object;
  /** Sent beside the hero and the slot. */
  more?(wish: Wish): { isAvertDrop: 0 | 1 };
}

const held = (item: number): number => Game.getEntity('userEntity').getItemNum(item);

export const cannotPay = ({ gold = 0, item, count }: Price): Obstacle | undefined =>
  gold > held(spItemIdKey.gold) ? [code.noGolds] : shortOf(item, count);

export const costOf = ({ gold, item, count = 0 }: Price): Cost =>
  createNeedItem(item, count, getItemCfg(item) as Row<'t_item'>, held(item), gold);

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

/** The step that builds a value about one slot of the selected hero. */
export const ofSlot =
  <T>(view: (slot: ForgeSlot) => T) =>
  (heroes: HeroManagerEntity, { part }: { part: number }): T | undefined => {
    heroes.curEquipPart = part;
    const slot = heroes.selectedHero && forgeSlot(heroes.selectedHero, part);
    return slot && view(slot);
  };

/** The step that asks the server to raise a slot, or shows why that cannot be done. */
export const raise =
  (track: Track) =>
  (heroes: HeroManagerEntity, wish: Wish): void => {
    const { selectedHero } = heroes;
    if (!selectedHero) return;
    const { success, code: reason, codeData } = check(heroes, track, null, wish.part);
    if (!success) heroes.error(reason!, codeData);
    else
      heroes.ask(track.command, track.route, {
        heroId: selectedHero.id,
        index: wish.part,
        ...track.more?.(wish),
      });
  };

/** Takes over the changed hero and publishes the list of his slots. */
export function raised(
  heroes: HeroManagerEntity,
  answer: PlainRecord = {},
  list: 'cp_generalEquipList' | 'cp_refineEquipList' = 'cp_generalEquipList',
): PlainRecord | undefined {
  heroes.updateHeroEntityEx(answer);
  if (!heroes.selectedHero) return undefined;
  heroes.publish(list);
  return answer;
}

/** The same for the screens that expect the answer under `data`. */
export function raisedAsData(
  heroes: HeroManagerEntity,
  answer: PlainRecord = {},
): { data: PlainRecord } | undefined {
  return raised(heroes, answer) && { data: answer };
}
