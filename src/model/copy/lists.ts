import type { Feature } from '../../core/model/Feature';
import type { CopyEntity } from './CopyEntity';

/** The lists of the entrance, by the places of their tabs. */
export const ListType = { challenge: 0, vip: 1, team: 2 } as const;

/** What can be entered beside the field. */
export const lists = {
  values: {
    cp_getCopyList: (copies: CopyEntity, { type }: { type: number }) => {
      const { challenge, vip, team } = ListType;
      const rows: Record<number, () => object[]> = {
        [challenge]: () => copies.getChallengeCopyList(),
        [vip]: () => copies.getNormalCopyList(),
        [team]: () => copies.getTeamCopyList(),
      };
      return { type, copyList: rows[type]?.() ?? [] };
    },
    cp_limitActList: (copies: CopyEntity) => copies.getLimitCopyList(),
  },
} satisfies Feature<'copyEntity'>;
