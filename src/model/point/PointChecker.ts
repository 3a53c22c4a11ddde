import { unserved } from '../../core/app/unserved';
import type { DotName } from '../../core/model/dots';
import type { PointEntity } from './PointEntity';

/** Decides what the red dots of one key show. */
export class PointChecker {
  private static readonly pointMap = new Map<DotName, PointChecker>();
  /** The model that publishes the dots; it sets this field itself. */
  static pointEntity: PointEntity;

  /** There is one checker for a key. */
  static register(key: DotName, checker: PointChecker): void {
    PointChecker.pointMap.set(key, checker);
  }
  static get(key: DotName): PointChecker | undefined {
    return PointChecker.pointMap.get(key);
  }

  /** Runs `cal` of the key's checker. */
  static ask(key: DotName, about: unknown, isOR = false): boolean {
    const checker = PointChecker.get(key);
    if (!checker) unserved('dot', key);
    return checker?.cal(about, isOR) ?? false;
  }

  /**
   * For a screen it tells the dots of its key. For the checker of a button that leads there, it only says whether
   * any of them would show.
   */
  cal(_about: unknown = null, _isOR = false): boolean {
    return false;
  }

  /** Publishes a dot even when it has not changed, because a newly opened screen needs it. */
  protected setOne(key: number, value: unknown): void {
    PointChecker.pointEntity.setOne(key, value, true);
  }
}
