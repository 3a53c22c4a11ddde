import { BattleMgr } from '../../../src/battle/BattleMgr';
import { Game } from '../../../src/core/app/Game';
import { renewing } from '../../../src/core/base/renewal';
import { RedDot } from '../../../src/core/screen/RedDot';
import { Scene } from '../../../src/core/screen/Scene';
import { msgType } from '../../../src/defs/enums/app';
import { CheckBox } from '../../../src/platform/controls/CheckBox';
import { ChoiceRow } from '../../../src/platform/controls/ChoiceRow';
import { List } from '../../../src/platform/controls/List';
import { ScrollArea } from '../../../src/platform/controls/ScrollArea';
import { TextInput } from '../../../src/platform/controls/TextInput';
import { ViewStack } from '../../../src/platform/controls/ViewStack';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { BaseDialog } from '../../../src/platform/screen/BaseDialog';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { shownIn, titleOf, wayOut, wordsOf } from './nodes';
import type { Visitor } from './Visitor';

/** Pages that begin anew, by what lets them, and how. */
const MOVING: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  'a closed dialog': {
    CopyGold: 'scrolls to the chosen stage',
    CopySweepReward: 'counts its ten seconds anew',
    DevilField: 'chooses the first boss',
    ForgeMain: 'leads to a piece with a dot',
    ItemDetail: 'offers the greatest count',
    MazeMain: 'plays its entrance',
    RoleAbyss: 'chooses a material in stock',
  },
  'a push of the same': {
    TwoHeroGiftRecharge: 'fades its packs in',
  },
};

const FRAME = 100;
/** In which a page asks for all that it shows, and hears it. */
const RENEWAL = 1200;
/** In which a page closes that takes an answer for its end. */
const CLOSES_WITHIN = 300;
const WORD = '你好';

/** Of every node that shows. */
type Notes<T> = Map<StageNode, T>;
type Look = readonly number[];

/** What the player has chosen on a control; nothing for other nodes. */
function choiceOf(node: StageNode): string {
  const choices: unknown[] = [];
  if (node instanceof ScrollArea)
    choices.push(Math.round(node.vScrollBar?.value ?? 0), Math.round(node.hScrollBar?.value ?? 0));
  if (node instanceof List || node instanceof ChoiceRow || node instanceof ViewStack)
    choices.push(node.selectedIndex);
  if (node instanceof CheckBox) choices.push(node.selected);
  if (node instanceof TextInput) choices.push(node.text);
  return choices.join(' ');
}

/** In tenths, for a finer difference is none. */
const lookOf = ({ x, y, alpha, scaleX, scaleY }: StageNode): Look => [
  Math.round(x * 10),
  Math.round(y * 10),
  Math.round(alpha * 10),
  Math.round(scaleX * 10),
  Math.round(scaleY * 10),
];

const looksLike = (one: Look | undefined, other: Look | undefined): boolean =>
  one === other || (one !== undefined && other !== undefined && one.every((part, i) => part === other[i]));

const lengthOf = (node: StageNode): number => (node instanceof List ? node.length : 0);

const wordsIn = (screen: StageNode): string => shownIn(screen).map(wordsOf).join(' ');

const note = <T>(screen: StageNode, noteOf: (node: StageNode) => T): Notes<T> =>
  new Map(shownIn(screen).map((node) => [node, noteOf(node)]));

/** Scrolls half way, chooses the last row and writes. */
async function choose(visitor: Visitor, screen: StageNode): Promise<void> {
  for (const node of shownIn(screen)) {
    if (node instanceof TextInput) node.type(WORD);
    if (node instanceof ScrollArea)
      for (const bar of [node.vScrollBar, node.hScrollBar]) bar?.scrollTo(bar.max / 2);
    if (node instanceof List && node.selectHandler && node.selectEnable && node.length > 1)
      node.selectedIndex = node.length - 1;
  }
  await visitor.wait(RENEWAL, FRAME);
}

/** News of what the open page is not about must not make it take its own for new. */
function tellOtherActivities(): void {
  const own = (Scene.curView as { m_activityId?: number } | undefined)?.m_activityId;
  const model = Game.getEntity('activityEntity');
  for (const { id } of model.activities) if (id !== own) model.tellActivity(id);
}

/** What makes a page ask anew or brings it data, without a tap on it. */
const RENEWALS: Readonly<Record<string, (visitor: Visitor) => Promise<void> | void>> = {
  async 'a closed dialog'(visitor) {
    tellOtherActivities();
    const { topmost } = dialogs;
    Game.instance.msgBox({ type: msgType.alert, text: WORD });
    const box = await visitor.until(() => dialogs.topmost !== topmost && dialogs.topmost);
    if (box) dialogs.close(box);
  },
  'a wave of the field': () => Game.getEntity('pointEntity').askAgain(),
  'a lost link': () => renewing(Scene.renew),
  'a push of the same': ({ network }) => network.repeatPushes(),
};

/** The nodes that change by themselves. */
async function findRestless(visitor: Visitor, screen: StageNode): Promise<Set<StageNode>> {
  const restless = new Set<StageNode>();
  let before = note(screen, lookOf);
  for (let time = 0; time < RENEWAL; time += FRAME) {
    await visitor.wait(FRAME, FRAME);
    const now = note(screen, lookOf);
    for (const notes of [before, now])
      for (const node of notes.keys()) if (!looksLike(before.get(node), now.get(node))) restless.add(node);
    before = now;
  }
  return restless;
}

/** What looks different for a while. What has changed for good may be news. */
async function findBlinking(
  visitor: Visitor,
  screen: StageNode,
  before: Notes<Look>,
  passed: () => void,
): Promise<StageNode[]> {
  const changed = new Set<StageNode>();
  let now = before;
  for (let time = 0; time < RENEWAL; time += FRAME) {
    await visitor.wait(FRAME, FRAME);
    passed();
    now = note(screen, lookOf);
    for (const [node, look] of before) if (!looksLike(now.get(node), look)) changed.add(node);
  }
  return [...changed].filter((node) => looksLike(now.get(node), before.get(node)));
}

/** What moves on the screen in front although nobody touches it. */
export async function findMoves(visitor: Visitor, screen: StageNode): Promise<string[]> {
  const { name } = screen.constructor;
  const isOpen = (): boolean => !screen.destroyed && screen.staged;
  await visitor.wait(RENEWAL, FRAME);
  await choose(visitor, screen);
  // Choosing may have opened a dialog.
  if (dialogs.topmost && dialogs.topmost !== screen) {
    dialogs.close(dialogs.topmost);
    await visitor.wait(RENEWAL, FRAME);
  }
  const words = wordsIn(screen);
  const restless = isOpen() ? await findRestless(visitor, screen) : new Set();
  // A dialog that counts down closes by itself.
  const expires = screen instanceof BaseDialog && isOpen() && wordsIn(screen) !== words;
  const faults = new Set<string>();
  for (const [cause, renew] of Object.entries(RENEWALS)) {
    if (!isOpen()) break;
    if (name in (MOVING[cause] ?? {})) continue;
    const choices = note(screen, choiceOf);
    const lengths = note(screen, lengthOf);
    const looks = note(screen, lookOf);
    const fight = BattleMgr.battle;
    await renew(visitor);
    let openFor = 0;
    const blinking = await findBlinking(visitor, screen, looks, () => (openFor += isOpen() ? FRAME : 0));
    // Later it may have closed by itself after a countdown, and at any time because another fight began.
    if (openFor < CLOSES_WITHIN && !expires && BattleMgr.battle === fight)
      faults.add(`${cause} closes ${name}`);
    if (isOpen())
      for (const [node, choice] of note(screen, choiceOf)) {
        const before = choices.get(node) ?? choice;
        // A list that somebody has joined or left cannot always stay where it was.
        if (before !== choice && lengths.get(node) === lengthOf(node))
          faults.add(`${cause} moves ${titleOf(node)} of ${name}: ${before} > ${choice}`);
      }
    for (const node of blinking.filter((one) => !wayOut(one).some((around) => restless.has(around))))
      faults.add(
        `${cause} lets ${node instanceof RedDot ? `the dot on ${titleOf(node.parent!)}` : titleOf(node)} of ${name} blink`,
      );
  }
  return [...faults];
}
