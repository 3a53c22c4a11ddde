/*
 * Measures where the targets of the tutorial lie by building the real screens without a browser.
 * `guidePlaces` first sets up files, layouts and runtime classes, on which the screens depend.
 * Then `placeOn` takes one screen at a time: it shows it, lets a finder pick the target, advances
 * the clock so that boxes settle, reads the place and destroys the screen. The results go into a
 * JSON table as x, y, width and height, under the names of the things.
 */
import { NO_FILES } from '../layouts/kit/headless';
import { RUNTIMES } from '../layouts/runtimes';
import { clock } from '../src/platform/clock/Clock';
import { files } from '../src/platform/files/Files';
import { classes } from '../src/platform/layout/ClassRegistry';
import type { StageNode } from '../src/platform/node/StageNode';
import { BaseDialog } from '../src/platform/screen/BaseDialog';
import { BaseView } from '../src/platform/screen/BaseView';
import { dialogs } from '../src/platform/screen/dialogs';
import { stage } from '../src/platform/stage/Stage';
import {
  EquipChooseItemUI,
  EquipChooseUI,
  EquipSmeltUI,
  FairyMainUI,
  FightBottomMenuUI,
  FightLeftMenuUI,
  FightRightMenuUI,
  FightUI,
  ForgeMainUI,
  ForgeStrengthUI,
  MainMenuUI,
  NpcGuideUI,
  PetItemUI,
  PetMainUI,
  RoleMainUI,
  RoleRuneUI,
  RoleSkillUI,
  ShopPetUI,
  TitleMenuUI,
  UnlockAliceUI,
  UnlockJobUI,
  UrgentTaskAcceptUI,
} from '../src/ui/zel';
import { WornAbove } from '../src/view/equip/WornAbove';
import { useLayouts } from '../src/widgets/testing/useLayouts';
import type { MadeFiles } from './make';

/**
 * A finder may also add what the screen lacks, such as a list item. Giving nothing back makes
 * `placeOn` throw.
 */
type Found<S> = (screen: S) => StageNode | null | undefined;

/**
 * Yields a node before its children, so a search meets the outermost match first.
 */
function* within(node: StageNode): Generator<StageNode> {
  yield node;
  for (const child of node.children) yield* within(child);
}

/**
 * Matches either the node's name or its member name, as `m_grp_Alice` needs; the first match in
 * tree order wins, even if others follow.
 */
const named =
  (name: string): Found<StageNode> =>
  (screen) =>
    [...within(screen)].find((node) => node.name === name || node.member === name);

/**
 * The place of something on a screen that stands alone on the stage, with its size. It lies a share of the way down.
 */
function placeOn<S extends StageNode>(Screen: new () => S, find: Found<S>, share = 0.5): number[] {
  const screen = new Screen();
  if (screen instanceof BaseDialog) dialogs.show(screen);
  else stage.add(screen);
  // This runs with the screen already shown and before the clock moves, so that whatever the
  // finder adds is lined up too.
  const target = find(screen);
  if (!target) throw new Error(`${Screen.name} has lost what the tutorial points at`);
  // Boxes line up their children with the next frame.
  clock.advance(100);
  // Size and place are read only after the frame has passed; earlier, children of a box would not
  // be in line yet.
  const { width, height } = target;
  // The point is in the target's own coordinates: at 80 by 200 with a share of 0.16 it is (40,
  // 32), where the default would give (40, 100).
  const { x, y } = target.toStage({ x: width / 2, y: height * share });
  // The next screen must find the stage empty, or it would not stand alone.
  screen.destroy();
  // The position is on the stage, but width and height are the target's own and are not converted.
  return [x, y, width, height].map(Math.round);
}

/** The first piece on offer while nothing is worn. */
function firstOffer(dialog: EquipChooseUI): StageNode {
  new WornAbove(dialog).hide();
  return dialog.m_grp_ChooseEquip.add(new EquipChooseItemUI()).m_img_Choose;
}

/**
 * The page is added by hand, and only that page is searched, not the whole screen.
 */
const strengthening = ({ m_stk_Oper: pages }: ForgeMainUI) =>
  named('Strength')(pages.add(new ForgeStrengthUI()));
const firstPet = (page: PetMainUI): StageNode => page.m_list_GiftList.add(new PetItemUI());

/**
 * The setup has to come before the first `placeOn`. The three menus are registered ahead of the
 * loop because it fills only names that have no class yet; otherwise they would become plain
 * `BaseView` and lose the members that the finders look for.
 */
function guidePlaces() {
  files.source = NO_FILES;
  useLayouts();
  classes.add('runtime.FightBottomMenu', FightBottomMenuUI);
  classes.add('runtime.FightLeftMenu', FightLeftMenuUI);
  classes.add('runtime.FightRightMenu', FightRightMenuUI);
  // Nothing points into the others.
  for (const name of Object.keys(RUNTIMES)) if (!classes.get(name)) classes.add(name, BaseView);
  // Each entry builds a fresh screen, even where several point into `FightUI`, so nothing carries
  // over from one measurement to the next.
  return {
    sure: placeOn(NpcGuideUI, (dialog) => dialog.m_btn_Sure),
    boss: placeOn(FightUI, named('TouchBoss')),
    mage: placeOn(FightUI, named('m_grp_Alice')),
    entrust: placeOn(FightUI, named('EntrustGo')),
    mails: placeOn(FightUI, named('Email')),
    tasks: placeOn(FightUI, named('Task')),
    achievements: placeOn(FightUI, named('Achieve')),
    invitations: placeOn(FightUI, named('Invite')),
    mercenaries: placeOn(FightUI, named('Employ')),
    duels: placeOn(FightUI, named('Pk')),
    dungeons: placeOn(FightUI, named('Monster')),
    bosses: placeOn(FightUI, named('Boss')),
    devils: placeOn(FightUI, named('Devil')),
    city: placeOn(FightUI, named('Home')),
    role: placeOn(MainMenuUI, named('Role')),
    field: placeOn(MainMenuUI, named('Fight')),
    weapon: placeOn(RoleMainUI, (page) => page.m_equip0),
    back: placeOn(TitleMenuUI, named('Back')),
    fairy: placeOn(FairyMainUI, (page) => page.m_btn_Active),
    strengthen: placeOn(ForgeMainUI, strengthening),
    skills: placeOn(RoleSkillUI, (page) => page.m_btn_UpTen),
    smelt: placeOn(EquipSmeltUI, named('Melting')),
    // Its knob is what one pulls.
    lever: placeOn(ShopPetUI, (page) => page.m_img_GanZi, 0.16),
    runes: placeOn(RoleRuneUI, named('Wear')),
    pet: placeOn(PetMainUI, firstPet),
    wear: placeOn(EquipChooseUI, firstOffer),
    wake: placeOn(UnlockAliceUI, named('Sure1')),
    call: placeOn(UnlockJobUI, (page) => page.m_btn_Unlock),
    accept: placeOn(UrgentTaskAcceptUI, (page) => page.m_img_Accept),
  };
}

/** Where the things stand at which the tutorial points. */
export const makeGuidePlaces = (): MadeFiles => ({
  'content/tables/guidePlaces.json': JSON.stringify(guidePlaces()),
});
