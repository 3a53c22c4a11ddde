/** The maps whose devil bosses each tab of the devil field shows. The guild boss has the tab after these. */
export const DEVIL_TABS: readonly (readonly (number | undefined)[])[] = [[3, 4], [5], [8], [14]];
