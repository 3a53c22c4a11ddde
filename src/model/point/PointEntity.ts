import { clock } from '../../platform/clock/Clock';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import type { AskedKey } from '../../core/model/dots';
import { renewing } from '../../core/base/renewal';
import { Scene } from '../../core/screen/Scene';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { PointChecker } from './PointChecker';
import { player } from '../player';

declare module '../../core/model/Models' {
  interface Models {
    pointEntity: PointEntity;
  }
}

interface Question {
  keys?: readonly AskedKey[];
  /** One for each key. */
  params?: readonly unknown[];
}

/** What the last question for a key was about, and the page that was open then. */
interface Asked {
  about: unknown;
  page: { readonly destroyed: boolean } | undefined;
}

/** Red dots show from this player level on. */
const FROM_LEVEL = 5;
const SETTLED_AFTER = 10;
/** Of the bar below the field and most pages. */
const BAR: AskedKey = 'rd_mainMenuGroup1';
/** They are told once: the first counts cells of the list that came with it, the second takes the news away. */
const TOLD_ONCE: ReadonlySet<AskedKey> = new Set(['rd_bagRedNum', 'rd_partnerGroup2']);

const dots = {
  commands: {
    cmd_get_entity_point: (points: PointEntity, question: Question) => points.compute(question),
    cmd_add_refresh_points: (points: PointEntity, question: Question) => points.keepFresh(question, true),
    cmd_remove_refresh_points: (points: PointEntity, question: Question) => points.keepFresh(question, false),
  },
} satisfies Feature<'pointEntity'>;

/** The red dots. They are computed when a screen asks, and told to all screens. */
export class PointEntity extends FeatureModel('pointEntity', prop_PointEntity, { dots }) {
  /** Keys whose dots are recomputed without a screen asking. */
  private readonly m_checkList = new Set<AskedKey>();
  /** The questions of open pages, the latest last. */
  private readonly asked = new Map<AskedKey, Asked>();

  constructor() {
    super();
    PointChecker.pointEntity = this;
  }

  compute({ keys = [], params = [] }: Question): void {
    if (player().getLvl() < FROM_LEVEL) return;
    keys.forEach((key, i) => {
      const about = params[i] ?? null;
      this.asked.delete(key);
      if (Scene.isPageOpen) this.asked.set(key, { about, page: Scene.curView });
      PointChecker.ask(key, about);
    });
  }

  /** Asks once more for open pages and the bar below them: the field has brought something. */
  askAgain(): void {
    if (player().getLvl() < FROM_LEVEL) return;
    renewing(() => {
      for (const [key, { about, page }] of this.asked) {
        if (page?.destroyed) this.asked.delete(key);
        else if (key !== BAR && !TOLD_ONCE.has(key)) PointChecker.ask(key, about);
      }
      PointChecker.ask(BAR, null);
    });
  }

  /** Adds keys to those that are computed without being asked for, or removes them. */
  keepFresh({ keys = [] }: Question, isKept: boolean): void {
    const before = this.m_checkList.size;
    for (const key of keys) this.m_checkList[isKept ? 'add' : 'delete'](key);
    if (this.m_checkList.size !== before) clock.timers.frameOnce(SETTLED_AFTER, this, this.refresh);
  }
  private refresh(): void {
    for (const key of this.m_checkList) PointChecker.ask(key, null, true);
  }
}
