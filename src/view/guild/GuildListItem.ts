/*
 * Draws one guild of the list and sends a request to join it. The item passes itself with the
 * command, so the answer returns to `on_cmd_guild_joinGuild`. If the guild still has to decide,
 * the row is updated in place and its button turns to "applied".
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { guildJoinConKey } from '../../defs/enums/guild';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { player } from '../../model/player';
import type { GuildRow } from '../../model/guild/membership';
import { levelText } from '../../rules/text/levelText';
import { GuildListItemUI } from '../../ui/zel';

const field = dsConsts.GuildEntity;
const USUAL_SEATS = 100;

/** A guild that can be joined or applied to. */
export class GuildListItem extends GuildListItemUI {
  declare dataSource: GuildRow;

  dataChanged(): void {
    const { guildData: guild, maxMem, appliedArr } = this.dataSource;
    const isClosed = guild[field.joinCon] === guildJoinConKey.cannot;
    // The list holds the ids of the guilds this player has applied to, and decides whether the
    // button is blocked.
    const hasApplied = appliedArr.includes(guild[field.id]);
    this.m_txt_Lv.text = levelText(guild[field.lvl]);
    this.m_txt_Name.text = guild[field.name];
    // An unknown player level counts as 0, so any guild with a level limit above 0 then shows its
    // demand.
    const isTooYoung = guild[field.joinLvl] > (player().get<number>(dsConsts.UserEntity.lvl) ?? 0);
    this.m_txt_Need.text = isTooYoung ? getLang(Lang.guildFromLevel, guild[field.joinLvl]) : '';
    // A capacity of 0 falls back to the usual one: 37 members read "37/100".
    this.m_txt_Num.text = `${guild[field.guildPopulation]}/${maxMem || USUAL_SEATS}`;
    this.m_btn_Join.disabled = isClosed || hasApplied;
    // Closed goes before applied, so a guild that has shut its doors says so even to an applicant.
    this.m_btn_Join.label = getLang(isClosed ? Lang.guildClosed : hasApplied ? Lang.applied : Lang.joinGuild);
  }

  onClickJoin(): void {
    exeCmd(cmdID.joinGuild, { guildId: this.dataSource.guildData[field.id] }, this);
  }

  on_cmd_guild_joinGuild(answer: AnswerTo<'cmd_guild_joinGuild'>): void {
    // Nothing is redrawn after an error or when the player was taken in at once.
    if (answer.errorId !== undefined || answer.isJoin) return;
    // Has to be renewed before the redraw, which reads `appliedArr` from the record.
    this.dataSource.appliedArr = Game.getEntity('guildEntity').guildPersonal.appliedMsg;
    this.dataChanged();
  }
}
