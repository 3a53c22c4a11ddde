/*
 * Connects the events of a fight between players to the panels at the left edge, the kill banner
 * and the result dialog. News of targets split in two: the player's own move the target box, those
 * of others go to the Attackers kept by onAwake. Each change of the own target also refills the
 * player box, whose content a subclass supplies through fillPlayerBox.
 */
import { Scene } from '../../../core/screen/Scene';
import { BattleEvent } from '../../../defs/enums/battle';
import type { BattleNews, KillEvent, ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import type { StageNode } from '../../../platform/node/StageNode';
import { BattleMgr } from '../../BattleMgr';
import { ownTarget } from '../roles';
import { type AttackerRules, Attackers } from './Attackers';
import type { GrpBeAttacked } from './GrpBeAttacked';
import { Hud, type LayoutWith } from './Hud';
import { liftUpperPart } from '../../screens/liftUpperPart';
import type { KillAnime } from './KillAnime';
import { type PlayerBox, showTarget, stackPanels, type TargetBox } from './panels';

export interface DuelLayout extends TargetBox, PlayerBox {
  m_KillShow: KillAnime;
  m_GrpBeAttacked: GrpBeAttacked;
}

/** The screen of a kind in which players attack each other: the target, the attackers, the kills, the result. */
export function DuelHud<B extends LayoutWith<DuelLayout>>(Layout: B, rules?: AttackerRules) {
  abstract class Screen extends Hud(Layout) {
    /** The panels at the left edge, from the top down. */
    get column(): readonly StageNode[] {
      // A subclass with more panels overrides this list, and its order is the order on the screen.
      return [this.m_box_Owner, this.m_box_Attack, this.m_GrpBeAttacked];
    }

    /** Fills the box of the owner, the leader or the attacked player. */
    abstract fillPlayerBox(): void;

    /**
     * Call this and not fillPlayerBox alone, so that the panels are stacked again after each
     * filling.
     */
    updatePlayerBox(): void {
      this.fillPlayerBox();
      stackPanels(this.column);
    }

    override onAwake(): void {
      liftUpperPart(this);
      const attackers = new Attackers(this.m_GrpBeAttacked, rules);
      this.hear(BattleEvent.evt_update_targets, (news: BattleNews['syncTarget']) => {
        // News without a target give undefined, which tells showTarget that the player attacks
        // nobody.
        if (news.id === BattleMgr.userId) this.updateOwnTarget(news.target?.id);
        else attackers.follow(news);
      });
      this.hear(BattleEvent.evt_boss_playerLeave, (ids: readonly number[]) => attackers.remove(ids));
      this.hear(BattleEvent.evt_battle_over, () => attackers.clear());
      this.hear(BattleEvent.evt_server_event, (kill: KillEvent) => this.m_KillShow.showKillAnime(kill));
      this.hear(BattleEvent.evt_battle_result, this.battleResult);
      // This reaches the subclass's fillPlayerBox while onAwake is still running, so whatever that
      // method reads must be usable before the subclass's own onAwake goes on.
      this.updateOwnTarget(ownTarget()?.id);
    }

    updateOwnTarget(id: number | undefined): void {
      showTarget(this, id);
      this.updatePlayerBox();
    }

    battleResult(result: ResultRecord): void {
      Scene.loadDialog(screens.BossFightResult.url, false, { result, fightUI: this });
    }
  }
  return Screen;
}
