import { copyTypeKey as kind, type CopyType } from '../../defs/enums/fights';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { CopyEntity } from './CopyEntity';

export interface ChallengeRow {
  type: CopyType;
  open: boolean;
  name: string;
  /** What it mostly gives. */
  des: string;
  /** When it opens. */
  cond: string;
}

/** Kinds with a screen of their own: texts of the name and of what they give. */
const KINDS = [
  [kind.paTa, Lang.challengeTower, Lang.towerGains],
  [kind.abyss, Lang.challengeAbyss, Lang.abyssGains],
  [kind.state, Lang.expTrial, Lang.expTrialGains],
  [kind.hell, Lang.goldTrial, Lang.goldTrialGains],
] as const;

export class Challenges {
  /** What is open comes first. */
  getChallengeCopyList(this: CopyEntity): ChallengeRow[] {
    const rows = KINDS.map(([type, name, des]): ChallengeRow => {
      const { isOpen, need } = this.checkCopyOpen(type);
      return {
        type,
        open: isOpen,
        name: getLang(name),
        des: getLang(des),
        cond: getLang(Lang.opensAtLevel, need),
      };
    });
    return rows.sort((a, b) => Number(b.open) - Number(a.open));
  }
}
