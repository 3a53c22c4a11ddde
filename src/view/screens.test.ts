import { readFileSync } from 'node:fs';
import { beforeAll, expect, expectTypeOf, test } from 'vitest';
import { ChoiceRow } from '../platform/controls/ChoiceRow';
import { clientLayouts } from '../../layouts';
import { Button } from '../platform/controls/Button';
import { CheckBox } from '../platform/controls/CheckBox';
import { List } from '../platform/controls/List';
import { files } from '../platform/files/Files';
import type { StageNode } from '../platform/node/StageNode';
import { CLOSING } from '../platform/screen/dialogs';
import { getEntityPoint } from '../core/model/commands';
import { Scene } from '../core/screen/Scene';
import { screens } from '../defs/screens/screens';
import { useGame } from '../model/testing/useGame';
import { registerClasses } from '../start/registerClasses';
import { NpcTalk } from '../battle/screens/NpcTalk';
import { MsgBox } from '../widgets/popup/MsgBox';
import { ChatMain } from './chat/ChatMain';
import { screenClasses } from './screens';

/** Handlers whose control is not in the layout, as "Screen.onClickName". */
const WITHOUT_CONTROL: readonly string[] = [];

/** Named buttons without a handler of that name, as "Screen.Name". */
const WITHOUT_HANDLER: readonly string[] = [
  // Their lists take the tap as a choice.
  'ExchangeActivityTabItem.Item0',
  // Always hidden: time online leads nowhere.
  'OnLineTurnTableItem.GoTo',
  // The two cells share a layout, and each hides the other's button.
  'StarChangeItem.Strength',
  'StarItem.Change',
  // Hidden: this cell chooses with its check box.
  'SmeltChooseItem.Choose',
  // Hidden: the treasury offers no videos.
  'SpiritTreasure.Watch',
  // Hidden: guild tasks are not claimed, and the ranks of the war have a dialog of their own.
  'GuildTaskItem.Get',
  'GuildBattle.Close',
  'GuildBattle.GuildRank',
  'GuildBattle.PersonRank',
  // They only show what the guide's script does.
  'FakeBossBattle.BtnAttackBoss',
  'FakeBossBattle.BtnAttackOwner',
  // Hidden: destiny bosses are fought one at a time.
  'BossTMItem.Multiple',
];

/** Setters that no model fills, as "Screen.cp_name". */
const WITHOUT_VALUE: readonly string[] = [];

const MODELS = JSON.parse(readFileSync('tools/lists/models.json', 'utf8')) as Record<
  string,
  { keys?: object }
>;

/** Some are made by code alone. */
const SCREENS = [...Object.values(screenClasses), ChatMain, MsgBox, NpcTalk];

let built: StageNode[];

beforeAll(() => {
  useGame();
  for (const [path, layout] of Object.entries(clientLayouts())) files.put(path, layout);
  registerClasses();
  built = SCREENS.map((type) => new type());
});

function membersOf(object: object): string[] {
  const base = Object.getPrototypeOf(object) as object | null;
  return base ? [...Object.getOwnPropertyNames(object), ...membersOf(base)] : [];
}

/** Every node below a screen with those around it, innermost first. A list counts with one cell. */
function* pathsIn(node: StageNode, around: readonly StageNode[] = []): Generator<readonly StageNode[]> {
  const path = [node, ...around];
  yield path;
  const cell = node instanceof List ? node.cellFactory?.() : undefined;
  for (const child of cell ? [cell] : node.children) yield* pathsIn(child, path);
}

const nameOf = (screen: StageNode, member: string): string => `${screen.constructor.name}.${member}`;

/** Both what is wrong, and exceptions that are none any more. */
function expectOnly(found: Iterable<string>, meant: readonly string[]): void {
  expect([...new Set(found)].sort()).toEqual([...meant].sort());
}

test('every onClick and onSelect has a control of its name', () => {
  const lost = built.flatMap((screen) => {
    const members = membersOf(screen);
    const known = new Set([
      ...[...pathsIn(screen)].map(([node]) => `onClick${node.name}`),
      ...members.map((member) => member.replace(/^m_(list|tab|radio|ckb)_/, '+onSelect')),
    ]);
    return members
      .filter((name) => /^on(Click|Select)./.test(name) && !known.has(name) && !known.has(`+${name}`))
      .map((name) => nameOf(screen, name));
  });
  expectOnly(lost, WITHOUT_CONTROL);
});

test('every named button is served by its screen, or by one around that', () => {
  const screenTypes = new Set<unknown>(SCREENS);
  const types = new Set(built.map((screen) => screen.constructor));
  const [buttons, served] = [new Set<string>(), new Set<string>()];
  for (const [node, ...around] of built.flatMap((screen) => [...pathsIn(screen)])) {
    const owner = around.find((one) => screenTypes.has(one.constructor));
    if (!owner || !types.has(owner.constructor)) continue;
    if (!(node instanceof Button) || node instanceof CheckBox || !node.name) continue;
    // Tabs are served by `onSelect…`.
    if (around[0] instanceof ChoiceRow) continue;
    const name = nameOf(owner, node.name);
    buttons.add(name);
    if (CLOSING.has(node.name) || around.some((one) => `onClick${node.name}` in one)) served.add(name);
  }
  expectOnly(
    [...buttons].filter((name) => !served.has(name)),
    WITHOUT_HANDLER,
  );
});

test('every setter of a value or a red dot has the name of one', () => {
  const known = new Set(Object.values(MODELS).flatMap(({ keys = {} }) => Object.keys(keys)));
  const lost = built.flatMap((screen) =>
    membersOf(screen)
      .filter((name) => /^(cp|rd)_/.test(name) && !known.has(name))
      .map((name) => nameOf(screen, name)),
  );
  expectOnly(lost, WITHOUT_VALUE);
});

test('wrong red-dot keys and wrong parameters of screens do not compile', () => {
  const { Bag, BagFull, CopySweep, MailInfo } = screens;
  const neverRun = (): void => {
    getEntityPoint(['rd_bagGroup1']);
    // @ts-expect-error no such key
    getEntityPoint(['rd_bagGroup']);
    // @ts-expect-error told as part of a group, never asked for
    getEntityPoint(['rd_bagItem']);

    Scene.loadView(Bag.url, Bag.info);
    Scene.loadDialog(CopySweep.url, false, { copyId: 1 });
    // @ts-expect-error a wrong field
    Scene.loadDialog(CopySweep.url, false, { id: 1 });
    // @ts-expect-error a wrong type
    Scene.loadView(MailInfo.url, MailInfo.info, '1');
    // @ts-expect-error the parameter is missing
    Scene.loadView(MailInfo.url, MailInfo.info);
    // @ts-expect-error it takes none
    Scene.loadDialog(BagFull.url, false, { copyId: 1 });
  };
  expectTypeOf(neverRun).toBeFunction();
});
