import { exeCmd } from '../../core/model/commands';
import { onAnswer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { cmdID } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import type { EmployState } from '../../model/mercenary/expeditions';

function screenOf({ isEmploStart, isEmployReward, employData }: EmployState) {
  if (!isEmploStart) return screens.EmployMain;
  if (!isEmployReward) return screens.EmployExplore;
  return employData.eper?.succ ? screens.EmploySucc : screens.EmployFail;
}

/**
 * Opens the screen of the mercenaries' journey that fits its state, which the server knows. Whoever has gone on to
 * another page or to the city meanwhile stays there.
 */
export function openEmploy(): boolean {
  if (!Scene.checkOpen(screens.EmployMain.url)) return false;
  const page = Scene.curView;
  const { city } = Scene.topViewInfo;
  const open = onAnswer(cmdID.getEmployData, (answer) => {
    if (answer.errorId !== undefined) return;
    if (Scene.curView !== page || Scene.topViewInfo.city !== city) return;
    const { url, info } = screenOf(answer);
    Scene.loadView(url, info);
  });
  exeCmd(cmdID.getEmployData, undefined, open);
  return true;
}
