/*
 * Connects the other player's abyss values to an AbyssStage, which does the drawing. The list is
 * followed from the start and asked for again on a change of hero. Answers for a single piece and
 * for a holy side are passed on to the same stage, and the side also fills the property text.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { AbyssEquips } from '../../model/abyss/worn';
import { RoleAbyssOtherUI } from '../../ui/otherPlayer';
import { AbyssStage } from '../abyss/AbyssStage';
import { holyText, sideOf } from '../abyss/holySides';

/** The abyss gear of another player's hero. */
export class RoleAbyssOther extends RoleAbyssOtherUI {
  static url = screens.RoleAbyssOther.url;
  static info = screens.RoleAbyssOther.info;

  private readonly m_stage = new AbyssStage(this, 'enemyManagerEntity');

  override onAwake(): void {
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, 'cp_abyssEquipList');
  }

  set cp_heroChange(_index: number) {
    // The stage forgets first, so an answer to the request below cannot meet what it held for the
    // former hero.
    this.m_stage.forget();
    getEntityInfo('enemyManagerEntity', 'cp_abyssEquipList');
  }

  set cp_abyssEquipList(gear: AbyssEquips) {
    this.m_stage.showList(gear);
  }

  set cp_abyssEquip(piece: Value<'enemyManagerEntity', 'cp_abyssEquip'>) {
    this.m_stage.showPiece(piece);
  }

  set cp_abyssHZFD(value: Value<'enemyManagerEntity', 'cp_abyssHZFD'>) {
    const holy = sideOf(value, value.type);
    this.m_stage.showSide(holy);
    this.m_div_CurProp.innerHTML = holyText(holy.side, holy.cfg);
  }
}
