/*
 * Draws one boss of a dungeon chapter: its numbered name, head, border and selection mark. The
 * place in the list, not the boss's own record, decides the border.
 */
import { ResType } from '../../defs/consts/resources';
import { t_monster_displayID, t_monster_name } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { GuildBoss } from '../../model/copy/guildCopies';
import { cellText } from '../../rules/text/cellText';
import { GuildCopyBossItemUI } from '../../ui/zel';

/** Of the captains and the lord, by their places. */
const BORDERS: Readonly<Record<number, number | undefined>> = { 1: 4, 4: 4, 7: 5 };

export class GuildCopyBossItem extends GuildCopyBossItemUI {
  declare dataSource: GuildBoss & { selected?: boolean };

  dataChanged(index: number): void {
    // A record without the flag counts as not selected.
    const { monsterCfg, selected = false } = this.dataSource;
    this.m_txt_Name.text = `${index + 1}.${cellText(monsterCfg[t_monster_name])}`;
    // Places count from 0 while names count from 1: index 7 reads "8." and gets border 5, and
    // index 2 has no entry and falls back to 0.
    this.m_img_bg.skin = getResPath(ResType.rt_itemBorder, BORDERS[index] ?? 0);
    this.m_img_Icon.skin = getResPath(ResType.rt_mhead, monsterCfg[t_monster_displayID]!);
    this.m_img_Select.visible = selected;
  }
}
