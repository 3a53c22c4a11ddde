import type { CopyFeature } from './feature';

/** The lists of the entrance, by the places of their tabs. */
export const ListType = { challenge: 0, vip: 1, team: 2 } as const;

/** What can be entered beside the field. */
export const lists: CopyFeature = {
  values: {
    cp_getCopyList: (copies, { type }: { type: number }) => {
      const { challenge, vip, team } = ListType;
      const rows: Record<number, () => readonly object[]> = {
        [challenge]: () => copies.getChallengeCopyList(),
        [vip]: () => copies.getNormalCopyList(),
        [team]: () => copies.getTeamCopyList(),
      };
      return { type, copyList: rows[type]?.() ?? [] };
    },
    cp_limitActList: (copies) => copies.getLimitCopyList(),
  },
};
