import { exeCmd } from '../../core/model/commands';
import { onAnswer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { cmdID } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import type { EmployState } from '../../model/mercenary/expeditions';
import { battle } from '../../rules/battle';

function screenOf({ isEmploStart, isEmployReward, employData }: EmployState) {
  if (!isEmploStart) return screens.EmployMain;
  if (!isEmployReward) return screens.EmployExplore;
  return employData.eper?.succ ? screens.EmploySucc : screens.EmployFail;
}

/** The open page or, without one, whether the field shows. Bosses of its stages may come there by themselves. */
function place() {
  const { isNormalBattle, isNormalCopy } = battle.running;
  return Scene.isPageOpen ? Scene.curView : isNormalBattle || isNormalCopy;
}

/**
 * Opens the screen of the mercenaries' journey that fits its state, which the server knows. Whoever has gone on to
 * another place meanwhile stays there.
 */
export function openEmploy(): boolean {
  if (!Scene.checkOpen(screens.EmployMain.url)) return false;
  const askedAt = place();
  const open = onAnswer(cmdID.getEmployData, (answer) => {
    if (answer.errorId !== undefined || Scene.opening || place() !== askedAt) return;
    const { url, info } = screenOf(answer);
    Scene.loadView(url, info);
  });
  exeCmd(cmdID.getEmployData, undefined, open);
  return true;
}
