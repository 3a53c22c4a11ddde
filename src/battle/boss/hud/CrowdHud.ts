/*
 * Adds inspiring, hiding the other players and the own record to any layout that has the needed
 * parts. The state lives in the running CrowdBattle: clicks are passed to it, and its own record
 * comes back through updateSelfInfo. A screen built on this overrides that method to show more of
 * the record, and must call the base for the inspire text.
 */
import { Game } from '../../../core/app/Game';
import { BattleEvent } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import type { OwnRecord } from '../../../defs/protocol/battleMessages';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { getLang } from '../../../defs/util/lang';
import type { CheckBox } from '../../../platform/controls/CheckBox';
import type { Label } from '../../../platform/controls/Label';
import type { StageNode } from '../../../platform/node/StageNode';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { CrowdBattle } from '../CrowdBattle';
import { confirmInBattle, Hud, type LayoutWith } from './Hud';
import { liftUpperPart } from '../../screens/liftUpperPart';

interface CrowdLayout {
  m_box_DamageUp: StageNode;
  m_txt_Hide: Label;
  m_txt_Inspire: Label;
  m_txt_MyDamage: Label;
}

/** The screen of a fight side by side: inspires, and hiding the others. */
export function CrowdHud<B extends LayoutWith<CrowdLayout>>(Layout: B) {
  return class extends Hud(Layout) {
    override onAwake(): void {
      liftUpperPart(this);
      this.m_box_DamageUp.visible = false;
      this.hear(BattleEvent.evt_boss_damage_self_info, this.updateSelfInfo);
      this.hear(BattleEvent.evt_battle_over, () => (this.m_txt_MyDamage.text = ''));
      // Without a fight or a record yet, the empty object gives an inspire of 0, so the text is
      // filled from the start.
      this.updateSelfInfo(running(CrowdBattle)?.selfInfoData ?? {});
    }

    updateSelfInfo({ inspire = 0 }: OwnRecord): void {
      // The raise grows evenly: 3 inspires at a damageUp of 10 show 30.
      this.m_txt_Inspire.text = getLang(Lang.damageRaised, inspire * BattleMgr.inspireCfg.damageUp);
    }

    /** Only the first of a fight asks. */
    onClickBtnInspire(): void {
      const battle = running(CrowdBattle);
      const { cost, damageUp, maxNum } = BattleMgr.inspireCfg;
      if (!battle) return;
      // The limit comes before the question, so nobody is asked to confirm an inspire that cannot
      // be had.
      if (battle.inspireNum >= maxNum) return Game.instance.error(getLang(Lang.moraleFull));
      // The diamonds are compared with the cost when this runs, which after a question is later
      // than the click. The battle is the one that was running at the click.
      const buy = (): void => {
        if (BattleMgr.diamond < cost) Game.instance.error({ id: id_c_msgCode.noDiamond });
        else battle.syncInspire();
      };
      if (battle.inspireNum > 0) buy();
      else confirmInBattle(id_c_msgCode.guwutips, [getLang(Lang.damageRaises, damageUp), cost], buy);
    }

    onSelectHide({ selected }: CheckBox): void {
      // Without a running fight nothing is hidden, but the text still follows the box.
      running(CrowdBattle)?.hideInBoss(selected);
      this.m_txt_Hide.text = getLang(selected ? Lang.othersHidden : Lang.hideOthers);
    }
  };
}
