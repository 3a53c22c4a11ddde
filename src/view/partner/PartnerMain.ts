/*
 * Runs the screen with three tabs: all partners, those who fight, and artifacts. Choosing a tab
 * goes through onSelectOper, which settles the job filter and calls onSelectJob; that asks for the
 * list belonging to the tab. The cp_ setters filter the answer by m_job, fill the visible list and
 * then ask for its red dots. m_index and m_job are shared by all these steps, so both must be set
 * before a request goes out.
 */
import { clock } from '../../platform/clock/Clock';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { heroJobKey } from '../../defs/enums/heroes';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { t_hero_job } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { bindClickEvent, quietly } from '../../core/screen/binding';
import type { ListedArtifact } from '../../model/partner/artifacts';
import type { ListedPartner } from '../../model/partner/partners';
import { PartnerMainUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { markRows } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';
import { gameMenu } from '../hud/GameMenu';
import { combatText, partnerName } from './partnerLooks';

const Page = { people: 0, fight: 1, artifacts: 2 };
/**
 * In the order of the tabs and of Page, because onAwake pairs names with tab children by position.
 */
const TAB_DOTS = ['rd_partnerHero', 'rd_partnerFight', 'rd_partnerWeapon'] as const;
const JOBS = [1, 2, 3, 4] as const;
const ALL_JOBS = 0;
/** Links name a job's place in the fight from here on; the artifacts follow them. */
const FIRST_JOB_LINK = 3;
const ARTIFACT_LINK = 7;
const BLINK = { times: 10, ms: 200 };

type Job = (typeof JOBS)[number];

/** All partners, who of them fights, and their artifacts. */
export class PartnerMain extends PartnerMainUI {
  static url = screens.PartnerMain.url;
  static info = screens.PartnerMain.info;

  /**
   * -1 means that no page has been chosen, which keeps onEnable from requesting anything before
   * that.
   */
  private m_index = -1;
  private m_job: Job | typeof ALL_JOBS = ALL_JOBS;
  private m_blinks = 0;

  override onAwake(): void {
    const dots = Object.fromEntries(TAB_DOTS.map((name, tab) => [name, this.m_tab_Oper.children[tab]]));
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.m_index]);
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    for (const job of JOBS) bindClickEvent(this[`m_grp_Job${job}`], this, () => this.onSelectJob(job));
  }

  override onOpened(params?: { subId?: number }): void {
    // Sub ids 3 to 6 give jobs 1 to 4: 5 - 3 + 1 = 3. Without a sub id the result is -2, which
    // matches no job, so the people page opens unless the link is the one for artifacts.
    const job = JOBS.find((one) => one === (params?.subId ?? 0) - FIRST_JOB_LINK + 1);
    const page = job ? Page.fight : params?.subId === ARTIFACT_LINK ? Page.artifacts : Page.people;
    if (job) this.m_job = job;
    quietly(() => (this.m_tab_Oper.selectedIndex = page));
    this.onSelectOper(page);
  }

  override onEnable(): void {
    // Showing the screen again runs the current page once more, so its list and dots are requested
    // afresh.
    if (this.m_index >= 0) this.onSelectOper(this.m_index);
    tellReady(this);
  }

  onSelectOper(page: number): void {
    // Set first, since onSelectJob chooses its request by m_index.
    this.m_index = this.m_stk_Oper.selectedIndex = page;
    this.m_grp_Type.visible = this.m_txt_Num.visible = page !== Page.fight;
    if (page !== Page.fight) quietly(() => (this.m_radio_Job.selectedIndex = ALL_JOBS));
    // The fight page always needs one job: ALL_JOBS is 0 and therefore falls through to the
    // default, while a job set by a link is kept. The other pages start unfiltered, which also
    // forgets the job chosen for the fight.
    this.onSelectJob(page === Page.fight ? this.m_job || heroJobKey.zs : ALL_JOBS);
    getEntityPoint(['rd_partnerGroup1']);
  }

  onSelectJob(job: Job | typeof ALL_JOBS): void {
    this.m_job = job;
    // Without this a blink still waiting would go on with the newly chosen job's frame.
    clock.timers.clear(this, this.blink);
    getEntityInfo(
      'heroManagerEntity',
      this.m_index === Page.artifacts ? 'cp_partnerArtifactList' : 'cp_partnerHeroAll',
    );
  }

  /**
   * ALL_JOBS lets every row through. The job defaults to the chosen one, but the fight page passes
   * each job in turn.
   */
  private ofJob<T extends { heroCfg: Row<'t_hero'> }>(list: readonly T[], job: number = this.m_job): T[] {
    return list.filter(({ heroCfg }) => job === ALL_JOBS || heroCfg[t_hero_job] === job);
  }

  set cp_partnerHeroAll(all: ListedPartner[]) {
    const kept = this.ofJob(all);
    if (this.m_index === Page.people) {
      const owned = kept.filter(({ state }) => state !== CommonState.hero_skin_nothave);
      this.m_list_AllHero.array = kept;
      // Owned out of listed, both after the filter: 12 owned among 40 kept reads "12/40".
      this.m_txt_Num.text = `${owned.length}/${kept.length}`;
      getEntityPoint(['rd_partnerHeroList'], [{ job: this.m_job }]);
    } else if (this.m_index === Page.fight) {
      // Each row is copied, so that the delegate is not written into the partners that came with
      // the answer.
      this.m_list_FightHero.array = kept.map((partner) => ({ ...partner, delegate: this }));
      // Uses the unfiltered list, because the places of all four jobs are drawn whichever one is
      // chosen.
      for (const job of JOBS) this.showFighter(job, this.ofJob(all, job));
      getEntityPoint(['rd_partnerGroup2']);
    }
    gameMenu()?.updateMainMenuRed();
  }

  private showFighter(job: Job, partners: readonly ListedPartner[]): void {
    const fighter = partners.find(({ state }) => state === CommonState.hero_skin_inbattle);
    // A place without a fighter cannot be clicked and shows its lock text instead of his details.
    this[`m_grp_Job${job}`].mouseEnabled = this[`m_grp_JobInfo${job}`].visible = fighter !== undefined;
    this[`m_txt_JobLock${job}`].visible = !fighter;
    if (!fighter) return;
    this[`m_img_BattleHero${job}`].skin = getResPath(ResType.rt_avatar, fighter.heroId);
    this[`m_txt_BattleName${job}`].text = partnerName(fighter.heroCfg);
    // Adds up the combat of every listed partner of the job, not just the fighter's: 500, 300 and
    // 0 give 800.
    this[`m_txt_BattleCombat${job}`].text = combatText(partners.reduce((sum, { combat }) => sum + combat, 0));
    this[`m_img_Select${job}`].visible = job === this.m_job;
  }

  set cp_partnerArtifactList(all: ListedArtifact[]) {
    const kept = this.ofJob(all);
    this.m_list_Artifact.array = kept;
    this.m_txt_Num.text = `${kept.filter(({ state }) => state === CommonState.arms_active).length}/${kept.length}`;
    getEntityPoint(['rd_partnerArtifactList'], [{ job: this.m_job }]);
  }

  set rd_partnerHeroList(flags: readonly boolean[]) {
    markRows(this.m_list_AllHero, flags);
  }
  set rd_partnerArtifactList(flags: readonly boolean[]) {
    markRows(this.m_list_Artifact, flags);
  }

  /** Another partner has taken the place of the chosen job. */
  changeFightHeroFlash(): void {
    // Control names exist for jobs 1 to 4 alone, so "all jobs" has nothing to flash.
    if (this.m_job === ALL_JOBS) return;
    playAniAndHide(this[`m_ani_ChangeHero${this.m_job}`]);
    this.m_blinks = BLINK.times;
    this.blink();
  }

  private blink(): void {
    if (this.m_job === ALL_JOBS) return;
    // Counts down before testing: from 10 the first step gives 9 and hides the frame, 8 shows it,
    // and so on. The last step gives 0, so the frame ends up visible after 1800 ms.
    this[`m_img_Select${this.m_job}`].visible = --this.m_blinks % 2 === 0;
    if (this.m_blinks > 0) clock.timers.once(BLINK.ms, this, this.blink);
  }
}
