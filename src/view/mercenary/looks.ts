/*
 * Helpers shared by the mercenary screens: they turn a candidate's table rows into texts, finds
 * into item cells and a currency into its picture. Two of them also move between screens, to an
 * item's tip and back to the hall.
 */
import type { List } from '../../platform/controls/List';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { screens } from '../../defs/screens/screens';
import { t_employ_exploreSucc, t_hero_note } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { ShowItem } from '../../model/mercenary/EmployEntity';
import type { Candidate } from '../../model/mercenary/hiring';
import type { ItemData } from '../../rules/item/ItemData';
import { cellText } from '../../rules/text/cellText';
import { amountCell } from '../../widgets/item/amountCell';

export const nameOf = ({ cfg_t_hero }: Candidate): string => cellText(cfg_t_hero[t_hero_note]);

/**
 * The table holds hundredths of a percent: 8550 becomes 85.5%. A missing value counts as 0%.
 */
export const chanceOf = ({ cfg_t_employ }: Candidate): string =>
  `${(cfg_t_employ[t_employ_exploreSucc] ?? 0) / 100}%`;

/**
 * The duration is in seconds and is rounded up to whole minutes, so 60 gives 1 and 61 gives 2. The
 * unit is the id of a language text.
 */
export const minutesOf = ({ ep }: Candidate, unit: number): string =>
  `${Math.ceil(ep.duration / 60)}${getLang(unit)}`;

export const coinPicture = (isDiamond: boolean): string =>
  getResPath(ResType.rt_commRes, isDiamond ? 'ico_diamond' : 'ico_gold', ResFolder.comm1);

export const findCells = (finds: readonly ShowItem[]): ItemData[] =>
  finds.map(({ cfg_t_item, num }) => amountCell(cfg_t_item, num));

/** Opens the tip of a find, and leaves it free to be tapped again. */
export function showFind(list: List, index: number): void {
  // The cast relies on the list having been filled by findCells.
  Scene.loadDialog(screens.ItemDetail.url, false, list.recordAt(index) as ItemData);
  list.selectedIndex = -1;
}

export function backToHall(): void {
  Scene.loadView(screens.EmployMain.url, screens.EmployMain.info, undefined, true);
}
