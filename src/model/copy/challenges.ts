import { copyTypeKey as kind, type CopyType } from '../../defs/enums/fights';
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

const OPENS_AT = 1044;

/** Kinds with a screen of their own: texts of the name and of what they give. */
const KINDS = [
  [kind.paTa, 7004, 7016],
  [kind.abyss, 7005, 7017],
  [kind.state, 5113, 7014],
  [kind.hell, 5122, 7015],
] as const;

export class Challenges {
  /** What is open comes first. */
  getChallengeCopyList(this: CopyEntity): ChallengeRow[] {
    const rows = KINDS.map(([type, name, des]): ChallengeRow => {
      const { isOpen, need } = this.checkCopyOpen(type);
      return { type, open: isOpen, name: getLang(name), des: getLang(des), cond: getLang(OPENS_AT, need) };
    });
    return rows.sort((a, b) => Number(b.open) - Number(a.open));
  }
}
