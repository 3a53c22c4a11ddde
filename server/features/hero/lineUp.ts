/*
 * Stores the order in which a player's heroes fight, sent as a list of hero ids.
 */
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { id, fightSort } = dsConsts.HeroEntity;

/** The order in which the heroes stand in a fight. */
export const lineUp: Feature = {
  answers: {
    a_hero_saveFightList({ player }, { fightArr }) {
      const { heroes } = player.state;
      const order = Array.isArray(fightArr) ? fightArr : [];
      const places = heroes.map((hero) => order.indexOf(hero[id]));
      // Equal length with every hero found means each id occurs once; a repeated id would leave
      // another hero without a place.
      if (order.length !== heroes.length || places.includes(-1)) refuse('paramsError');
      heroes.forEach((hero, i) => (hero[fightSort] = places[i]));
      return heroes;
    },
  },
};
