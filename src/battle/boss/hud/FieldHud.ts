/*
 * Adds to the duel screen a three-row rank, two lists of enemies and a question before leaving.
 * The rules given by the concrete screen supply its texts, its way out and its kind for the
 * waiting time, and go on to DuelHud for the attackers. Changes of users or monsters refill both
 * lists, and synced hp redraws the player box. The rank is not fetched here: a subclass calls
 * showRank with finished texts.
 */
import { BattleEvent } from '../../../defs/enums/battle';
import { RoleType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { getLang } from '../../../defs/util/lang';
import { Box } from '../../../platform/controls/Box';
import { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { StageNode } from '../../../platform/node/StageNode';
import type { VBox } from '../../../platform/controls/VBox';
import { entryWaitLeft, type WaitingKind } from '../../../rules/bossEntries';
import { BattleMgr } from '../../BattleMgr';
import { BossBattle, running } from '../BossBattle';
import { ownTarget, type RoleInfo } from '../roles';
import type { AttackerRules } from './Attackers';
import { DuelHud, type DuelLayout } from './DuelHud';
import { confirmInBattle, type LayoutWith } from './Hud';
import { aroundBoss, fillCaptioned, fillCentred } from './panels';

interface FieldLayout extends DuelLayout {
  m_list_Enemy: List;
  m_list_MEnemy: List;
  m_txt_TitleType: Label;
  m_txt_RankMy: Label;
  m_box_Rank: Box;
  m_box_RankTop: VBox;
}

/**
 * The same object serves this screen and, through its base type, the Attackers.
 */
interface FieldRules extends AttackerRules {
  kind: WaitingKind;
  /** Language ids of the rank's title and of the own place in it. */
  title: number;
  ownPlace: number;
  /** The question before leaving, when the player could come back at once. */
  leaving: number;
  leave: () => void;
}

const CELL = 110;
/**
 * Letters is the length at which a name is cut, height that of one row.
 */
const RANK = { rows: 3, letters: 3, height: 24 };

function rankLabel(): Label {
  const label = new Label('');
  Object.assign(label, { fontSize: 16, color: '#FFFFFF', bold: true });
  return label;
}

/** The screen of a kind of the devil field: a small rank, the enemies, and a wait before the next entry. */
export function FieldHud<B extends LayoutWith<FieldLayout>>(Layout: B, rules: FieldRules) {
  abstract class Screen extends DuelHud(Layout, rules) {
    override onAwake(): void {
      super.onAwake();
      this.hear(BattleEvent.evt_boss_userList_change, this.updateLists);
      this.hear(BattleEvent.evt_boss_monster_change, this.updateLists);
      this.hear(BattleEvent.evt_server_sync_hp, this.updatePlayerBox);
      this.m_txt_TitleType.text = getLang(rules.title);
      // Each row gets the name's label first and the value's second, aligned to the right edge.
      // showRank relies on that order when it takes the children apart.
      for (let place = 0; place < RANK.rows; place++) {
        const row = this.m_box_RankTop.add(new Box());
        row.setSize(this.m_box_RankTop.width, RANK.height);
        row.add(rankLabel());
        row.add(rankLabel()).right = 0;
      }
      // Needs the rows built above. It leaves them blank and shows the player as not listed.
      this.showRank([], -1);
      this.updateLists();
    }

    override get column(): readonly StageNode[] {
      return [this.m_box_Owner, this.m_box_Attack, this.m_box_Rank, this.m_GrpBeAttacked];
    }

    /** The player whom the player attacks. */
    get attackedPlayer(): number | undefined {
      const target = ownTarget();
      // A boss or monster as target gives undefined, as does no target at all, so callers can fall
      // back with `??`.
      return (target?.type === RoleType.player && target.id) || undefined;
    }

    /**
     * Lets everyone into the list of enemies. A subclass can narrow it to leave out those who may
     * not be attacked.
     */
    mayAttack(_other: RoleInfo): boolean {
      return true;
    }

    override updateOwnTarget(id: number | undefined): void {
      super.updateOwnTarget(id);
      // The roles stay the same, but the cells are drawn again for the new target.
      this.m_list_MEnemy.refresh();
    }

    updateLists(): void {
      // Players and monsters can both enter the first list, while things to gather cannot. The
      // second takes all but players, so a monster may stand in both.
      const all = running(BossBattle)?.getListInBattle() ?? [];
      fillCaptioned(
        this.m_list_Enemy,
        all.filter((one) => one.type !== RoleType.gather && this.mayAttack(one)),
      );
      fillCentred(this.m_list_MEnemy, aroundBoss(all.filter(({ type }) => type !== RoleType.player)), CELL);
    }

    /** `ownPlace` counts from 0, and is below that for one who is not listed. */
    showRank(rows: readonly (readonly [name: string, value: string])[], ownPlace: number): void {
      for (const [place, box] of this.m_box_RankTop.children.entries()) {
        const [left, right] = box.children as Label[];
        // A place without a row gives an undefined name, and both labels are then emptied, which
        // clears what an older, longer rank left there.
        const [name, value = ''] = rows[place] ?? [];
        const more = name && name.length > RANK.letters ? '...' : '';
        // "Alexander" in the first row becomes "1.Ale...", while "Bob" in the second fits and
        // becomes "2.Bob".
        left.text = name === undefined ? '' : `${place + 1}.${name.slice(0, RANK.letters)}${more}`;
        right.text = value;
      }
      // An ownPlace of 0 is shown as 1, and -1 as the text for none.
      this.m_txt_RankMy.text = getLang(rules.ownPlace, ownPlace < 0 ? getLang(Lang.none) : ownPlace + 1);
    }

    override onClickBtnQuit(): void {
      // While a wait remains, the question names its seconds. Otherwise the kind's own question is
      // asked. Both lead to the same leave.
      const seconds = entryWaitLeft(rules.kind, BattleMgr.userId);
      confirmInBattle(seconds > 0 ? id_c_msgCode.exitCsGuildBoss : rules.leaving, [seconds], rules.leave);
    }
  }
  return Screen;
}
