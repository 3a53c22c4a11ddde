import { vi } from 'vitest';
import { Game } from '../../../core/app/Game';
import { BaseMap } from '../../../core/base/BaseMap';
import type { PlainRecord } from '../../../core/base/values';
import type { ModelName } from '../../../defs/models/tables';

/** A player without a server: every model holds his record. What is written later is seen at once. */
export function usePlayer(record: PlainRecord): BaseMap {
  const model = Object.assign(new BaseMap(), { watch() {}, unwatch() {}, getName: () => '' });
  model.set(record);
  vi.spyOn(Game, 'getEntity').mockImplementation((_name: ModelName) => model as never);
  return model;
}
