import { System } from '../../../core/ecs/System';
import { CpType } from '../../../defs/enums/world';
import type { COtherAI } from './COtherAI';
import { fightFor, isFree } from './SAI';

const MOST = 15;

/** Decides for other players' heroes. There can be many: they take turns. */
export class SOtherAI extends System<COtherAI> {
  protected override interval = 300;

  constructor() {
    super(CpType.OtherAI, 15);
    this.setMaxRuns(MOST);
  }

  override execute(ai: COtherAI): boolean {
    if (isFree(ai)) this.exeManualWay(ai);
    return true;
  }

  exeManualWay(ai: COtherAI): void {
    fightFor(ai);
  }
}
