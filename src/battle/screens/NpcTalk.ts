import { Timeline } from '../../platform/clock/Timeline';
import { Layer, stage } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { NpcTalkUI } from '../../ui/zel';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { BattleMgr } from '../BattleMgr';

const STAY_MS = 4000;

/** By the side from which the speaker comes: left, right. */
const SIDES = [
  { picture: 'npc_ta3', from: -500, to: 0 },
  { picture: 'npc_ta4', from: 670, to: 170 },
] as const;
/** The pictures of both speakers. */
export const SPEAKERS = SIDES.map(({ picture }) => getResPath(ResType.rt_commRes, picture, ResFolder.comm2));

const SLIDE = { ms: 400, pause: 400 };
const SQUASHES = [
  [0.85, 1.15],
  [1.15, 0.85],
  [0.95, 1.05],
  [1.05, 0.95],
  [1, 1],
];
const SQUASH_MS = 100;

export interface NpcWords {
  /** 0 comes from the left, 1 from the right. */
  direction: number;
  langId: number;
  sound?: string | undefined;
  /** The story goes on with it when the speaker has gone. */
  cb?: (() => void) | undefined;
}

/** Somebody slides in and speaks in the middle of a scripted fight, where else the last line of the chat runs. */
export class NpcTalk extends NpcTalkUI {
  private m_cb: (() => void) | undefined;
  private m_way: Timeline | undefined;

  dataChanged({ direction, langId, sound, cb }: NpcWords): void {
    const { picture, from, to } = SIDES[direction ? 1 : 0];
    const { m_grp_Info: panel } = this;
    Scene.showChatLine(false);
    this.m_cb = cb;
    this.m_img_Npc.skin = getResPath(ResType.rt_commRes, picture, ResFolder.comm2);
    this.m_txt_Talk.text = getLang(langId);
    panel.x = from;
    this.m_way?.stop();
    this.m_way = new Timeline().to(panel, { x: to }, SLIDE);
    for (const [scaleX, scaleY] of SQUASHES) this.m_way.to(panel, { scaleX, scaleY }, { ms: SQUASH_MS });
    this.m_way.play({ done: () => this.speak(sound) });
  }

  private speak(sound: string | undefined): void {
    const end = newDate().getTime() + STAY_MS;
    const write = (ms: number): string => getLang(Lang.goOnIn, ms / 1000);
    countDown(this.m_btn_Sure, end, write, () => this.destroy());
    if (sound) Game.instance.playSound(sound);
  }

  onClickHide(): void {
    this.destroy();
  }

  override onDestroy(): void {
    const { m_cb: goOn } = this;
    this.m_way?.stop();
    Scene.showChatLine(true);
    stopCountDown(this.m_btn_Sure);
    this.m_cb = undefined;
    if (!BattleMgr.isNormalBattle) goOn?.();
    super.onDestroy();
  }
}

/** Lets somebody speak above the fight; `cb` carries the fight on. */
export function addNpcTalk(langId: number, direction: number, sound?: string, cb?: () => void): void {
  const talk = new NpcTalk();
  talk.dataChanged({ direction, langId, sound, cb });
  talk.zOrder = Layer.gains;
  talk.mouseThrough = true;
  stage.add(talk);
}
