/*
 * Connects the hero manager with the server and the screens: it selects a hero, asks to save a
 * partner's looks, and takes in pushed hero records and game events. Answers first update the
 * manager's heroes and then publish or tell what changed. Game events go through the `EVENTS`
 * table, which picks a step by the event's number.
 */
import { itemGetTypeKey } from '../../defs/enums/items';
import { GameEventTypeKey } from '../../defs/enums/server';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_skill, cfg_t_talismanSkill } from '../../defs/tables/columns';
import { Game } from '../../core/app/Game';
import { type Feature, told } from '../../core/model/Feature';
import { addJobNews } from '../partner/jobNews';
import { showGains } from './gains';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { HeroEntity } from './record/HeroEntity';
import type { HeroRecord } from './record/records';

/** A partner from one of these is shown by the screen that gave it. */
const SHOWN_ELSEWHERE = new Set<number>([
  itemGetTypeKey.shop,
  itemGetTypeKey.event,
  itemGetTypeKey.recharge,
  itemGetTypeKey.entrust,
]);

/** Where new skills are found: those of heroes and those of pets. */
const SKILL_TABLES = [cfg_t_skill, cfg_t_talismanSkill] as const;

/** A skill that was just learnt, after the place of its table in `SKILL_TABLES`. */
export type NewSkill =
  readonly [kind: 0, row: Row<'t_skill'>] | readonly [kind: 1, row: Row<'t_talismanSkill'>];

/**
 * One shape serves all events, and each step reads just the fields it needs.
 */
interface GameEvent {
  [dsConsts.GameEvent.evt]: number;
  [dsConsts.GameEvent.evData]: { getType: number; tempId: number; type: number; skillIds: number[] };
}

/** The selected hero, and the server's pushes about heroes. */
export const roster = {
  values: {
    cp_unlockPartner: told<number>(),
    cp_gift_equip_changed: told<HeroEntity>(),
    cp_getFightskill: told<NewSkill[]>(),
    cp_heroChange: (heroes: HeroManagerEntity) => heroes.selectedIndex,
    cp_roleHeroInfo: (heroes: HeroManagerEntity) => heroes.selectedHero?.cfg ?? undefined,
  },

  commands: {
    [cmdID.heroChange]: (heroes: HeroManagerEntity, { index }: { index: number }) => {
      heroes.selectedIndex = index;
    },

    /** Gives the hero of a job the looks and skills of a partner. */
    [cmdID.saveFightHero]: (heroes: HeroManagerEntity, { job, tempId }: { job: number; tempId: number }) => {
      // Without a hero of that job nothing is sent. The reply comes back through the answer of the
      // same command below.
      const hero = heroes.getHeroByJob(job);
      if (hero) heroes.ask(cmdID.saveFightHero, 'a_hero_saveHeroTmpId', { hid: hero.id, tid: tempId });
    },
  },

  answers: {
    // The record goes in before the publishing, so that listeners read the new state.
    [cmdID.saveFightHero]: (heroes: HeroManagerEntity, record: HeroRecord) => {
      heroes.updateHeroEntity(record);
      heroes.publish('cp_partnerHeroAll');
      heroes.publishHeroMap();
      heroes.publish('cp_heroList');
      return record;
    },

    [cmdID.update]: (heroes: HeroManagerEntity, records: readonly HeroRecord[] = []) => {
      for (const record of records) {
        const known = heroes.getHeroById(record[dsConsts.HeroEntity.id] as number);
        // The old properties have to be taken before the update, or there would be nothing to
        // compare. A hero that was not known yet is updated without a display of gains.
        const before = known?.getCurProp();
        heroes.updateHeroEntity(record);
        if (known && before) showGains(heroes, before, known);
      }
    },

    [cmdID.updateHeroSkin]: (heroes: HeroManagerEntity, record: object) => heroes.set(record),

    [cmdID.eventHeroSkin]: (heroes: HeroManagerEntity, event?: GameEvent) => {
      // An event number without a step is ignored, as is a push without an event.
      if (event) EVENTS[event[dsConsts.GameEvent.evt]]?.(heroes, event[dsConsts.GameEvent.evData]);
    },
  },
} satisfies Feature<'heroManagerEntity'>;

/**
 * Index 2 is the `evData` field of `GameEvent`.
 */
type EventStep = (heroes: HeroManagerEntity, data: GameEvent[2]) => void;

/**
 * Stands below `roster` although it is used there; that works because it is read when an event
 * arrives, after the module has been set up.
 */
const EVENTS: Readonly<Record<number, EventStep | undefined>> = {
  [GameEventTypeKey.addHeroSkin]: (heroes, { getType, tempId }) => {
    // The job news is recorded for any source; just the unlock display depends on where the
    // partner came from.
    addJobNews(tempId);
    if (!SHOWN_ELSEWHERE.has(getType)) heroes.tell('cp_unlockPartner', tempId);
  },
  [GameEventTypeKey.rechargeOK]: () => Game.getEntity('rechargeEntity').reqUnfinishPay(),
  [GameEventTypeKey.addSkill]: (heroes, { type, skillIds }) => {
    // `type` is the place in `SKILL_TABLES`, 0 for heroes and 1 for pets, and travels on as
    // `kind`. Another type gives an empty list, which is still told. Ids without a row are
    // dropped.
    const table = SKILL_TABLES[type];
    const rows = table ? skillIds.map((id) => getItemById(table, id)) : [];
    heroes.tell(
      'cp_getFightskill',
      rows.filter((row) => row !== null).map((row) => [type, row] as NewSkill),
    );
  },
};
