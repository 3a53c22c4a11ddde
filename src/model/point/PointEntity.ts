import { clock } from '../../platform/clock/Clock';
import type { CmdImpl } from '../../core/model/CmdImpl';
import { Model } from '../../core/model/Model';
import { cmdID, prop_PointEntity } from '../../defs/models/pointEntity';
import { PointChecker } from './PointChecker';
import { player } from '../player';

declare module '../../core/model/Models' {
  interface Models {
    pointEntity: PointEntity;
  }
}

interface Question {
  keys?: readonly string[];
  /** One for each key. */
  params?: readonly unknown[];
}

/** Newcomers see no dots. */
const FROM_LEVEL = 5;
const SETTLED_AFTER = 10;

const numbers: Readonly<Record<string, number | undefined>> = prop_PointEntity;

const checkerOf = (key: string): PointChecker | undefined => PointChecker.get(numbers[key] ?? -1);

/** The red dots. They are computed when a screen asks, and told to all screens. */
export class PointEntity extends Model {
  /** Keys whose dots are looked after without being asked for. */
  private readonly m_checkList = new Set<string>();

  constructor() {
    super();
    this.registerServices(Object.values(cmdID));
    PointChecker.pointEntity = this;
  }

  cmd_get_entity_point(command: CmdImpl): void {
    if (player().getLvl() < FROM_LEVEL) return;
    const { keys = [], params = [] } = command.params as Question;
    keys.forEach((key, i) => checkerOf(key)?.cal(params[i] ?? null));
  }

  cmd_add_refresh_points(command: CmdImpl): void {
    this.changeList(command, (key) => this.m_checkList.add(key));
  }
  cmd_remove_refresh_points(command: CmdImpl): void {
    this.changeList(command, (key) => this.m_checkList.delete(key));
  }

  private changeList(command: CmdImpl, change: (key: string) => unknown): void {
    const before = this.m_checkList.size;
    (command.params as Question).keys?.forEach(change);
    if (this.m_checkList.size !== before) clock.timers.frameOnce(SETTLED_AFTER, this, this.refresh);
  }
  private refresh(): void {
    for (const key of this.m_checkList) checkerOf(key)?.cal(null, true);
  }
}
