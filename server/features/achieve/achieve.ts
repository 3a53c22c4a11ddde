import { fameProperties, raiseTier, raiseWall } from '../../players/fame';
import type { Feature } from '../Feature';

/** What players do with the points of their achievements and daily tasks. */
export const fame: Feature = {
  properties: ({ user }) => fameProperties(user),

  answers: {
    a_achieve_levelUp: ({ player }) => raiseTier(player.user),
    a_achieve_cybLevelUp: ({ player }) => raiseWall(player.user),
  },
};
