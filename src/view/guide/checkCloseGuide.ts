import { clock } from '../../platform/clock/Clock';
import { stage } from '../../platform/stage/Stage';
import type { StageNode } from '../../platform/node/StageNode';
import { Scene } from '../../core/screen/Scene';
import { TType } from '../../defs/enums/app';
import { tm } from '../../rules/time/TimeManager';
import { GuideMgr } from './GuideMgr';

const IDLE = 2000;
const GUIDE_BEGUN = 100;
/** Shows the way back to the field. */
const WAY_BACK = 10_139;

/** Whoever stays idle in a screen after a guide is led out of it. The result is for `tm.clear`. */
export function checkCloseGuide(screen: object): number {
  return tm.loop(
    () => {
      const guider = GuideMgr.instance;
      if (!guider || guider.m_inGuide) return true;
      if (!Scene.isNoDialog) return false;
      guider.start(WAY_BACK);
      return true;
    },
    screen,
    IDLE,
  );
}

/** Watches a screen for that from now on, when a guide has led into it. The result ends the watch. */
export function watchIdle(screen: StageNode): () => void {
  const guider = GuideMgr.instance;
  if (!guider?.m_inGuide || !GuideMgr.needGuide) return () => {};
  let check: number | undefined;
  const again = (): void => {
    tm.clear(check, TType.loop);
    check = checkCloseGuide(screen);
  };
  stage.on('click', screen, again);
  guider.on(GuideMgr.evt_guideDone, again, screen);
  return () => {
    tm.clear(check, TType.loop);
    stage.off('click', screen, again);
    guider.off(GuideMgr.evt_guideDone, again, screen);
  };
}

/** The same for a screen whose guide begins only after it has opened. */
export function leadOutWhenIdle(screen: StageNode): () => void {
  let end: (() => void) | undefined;
  const begin = (): void => {
    end = watchIdle(screen);
  };
  clock.timers.once(GUIDE_BEGUN, screen, begin);
  return () => {
    clock.timers.clear(screen, begin);
    end?.();
  };
}
