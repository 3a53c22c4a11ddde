/*
 * Shows the damage ranking of an all-people boss, the player's own damage and a hint while his
 * damage is multiplied. Each ranking that arrives is drawn and also remembered, because the result
 * dialog is opened with the latest one. The pulsing of the hint lives in a field, so that it runs
 * once at most and ends with the screen.
 */
import { Scene } from '../../../core/screen/Scene';
import { BattleEvent } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import type { OwnRecord, RankRow, ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Timeline } from '../../../platform/clock/Timeline';
import { formatByWan } from '../../../rules/text/numbers';
import { QMBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { getExtraHurt } from '../QMBossBattle';
import { CrowdHud } from './CrowdHud';
import { showTopThree } from './panels';
import { pulse } from './pulse';

/** By the factor of the player's damage. */
const HINTS: Readonly<Record<number, { text: number; colour: string } | undefined>> = {
  2: { text: Lang.doubleDamage, colour: '#51ff7e' },
  4: { text: Lang.fourfoldDamage, colour: '#ff6f6f' },
};

/** The screen of an all-people boss. */
export class QMBossBattle extends CrowdHud(QMBossBattleUI) {
  /**
   * Stays undefined until the first ranking arrives, and is then handed to the result dialog as it
   * is.
   */
  private ranks: readonly RankRow[] | undefined;
  private beating: Timeline | undefined;

  override get resultUrl(): string {
    return screens.TeamFightResult.url;
  }

  override onAwake(): void {
    super.onAwake();
    this.hear(BattleEvent.evt_boss_damage_rank, this.updateRank);
    this.hear(BattleEvent.evt_battle_result, (result: ResultRecord) =>
      Scene.loadDialog(screens.TeamFightResult.url, false, [result, this.ranks]),
    );
  }

  override onDestroy(): void {
    this.beating?.stop();
    super.onDestroy();
  }

  override updateSelfInfo(record: OwnRecord): void {
    super.updateSelfInfo(record);
    // The ranking writes this text too, so whichever message came last is the one that shows.
    this.m_txt_MyDamage.text = formatByWan(record.hurt ?? 0, 0);
  }

  private updateRank(ranks: readonly RankRow[]): void {
    // A factor other than 2 or 4 has no entry, which hides the box below.
    const hint = HINTS[getExtraHurt()];
    this.ranks = ranks;
    showTopThree(
      this,
      ranks.map(({ nickName, hurt }) => [nickName, formatByWan(hurt, 0)]),
    );
    // A player who is not in the ranking gets 0.
    this.m_txt_MyDamage.text = formatByWan(
      ranks.find(({ userId }) => userId === BattleMgr.userId)?.hurt ?? 0,
      0,
    );
    this.m_box_DamageUp.visible = hint !== undefined;
    if (hint) {
      // Rankings keep arriving while the hint is up, and a pulse that already runs is kept instead
      // of starting a second.
      this.beating ??= pulse(this.m_box_DamageUp);
      this.m_txt_DamageUp.text = getLang(hint.text);
      this.m_txt_DamageUp.color = hint.colour;
    } else {
      this.beating?.stop();
      // Must be emptied as well as stopped, or the next hint would find the old pulse and not
      // beat.
      this.beating = undefined;
    }
  }
}
