import { exeCmd } from '../../core/model/commands';
import type { Answer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { cmdID } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';

interface Journey {
  isEmploStart: boolean;
  isEmployReward: boolean;
  employData?: { eper?: { succ?: unknown } };
}

function screenOf({ isEmploStart, isEmployReward, employData }: Journey) {
  if (!isEmploStart) return screens.EmployMain;
  if (!isEmployReward) return screens.EmployExplore;
  return employData?.eper?.succ ? screens.EmploySucc : screens.EmployFail;
}

/** Opens the screen of the mercenaries' journey that fits its state, which the server knows. */
export function openEmploy(): boolean {
  if (!Scene.checkOpen(screens.EmployMain.url)) return false;
  const waiting = {
    on_cmd_employ_getEmployData(answer: Answer<Journey>): void {
      if (answer.errorId !== undefined) return;
      const { url, info } = screenOf(answer);
      Scene.loadView(url, info);
    },
  };
  exeCmd(cmdID.getEmployData, undefined, waiting);
  return true;
}
