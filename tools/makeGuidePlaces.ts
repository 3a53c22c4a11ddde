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

type Found<S> = (screen: S) => StageNode | null | undefined;

function* within(node: StageNode): Generator<StageNode> {
  yield node;
  for (const child of node.children) yield* within(child);
}

const named =
  (name: string): Found<StageNode> =>
  (screen) =>
    [...within(screen)].find((node) => node.name === name || node.member === name);

interface Words<S> {
  /** What stays free between the place and the words about it. */
  over?: Found<S>;
  under?: Found<S>;
  /** How far down its node the place lies. */
  share?: number;
}

/**
 * The place of something on a screen that stands alone on the stage, its width, and the edge past which words stand.
 */
function placeOn<S extends StageNode>(
  Screen: new () => S,
  find: Found<S>,
  { over, under, share = 0.5 }: Words<S> = {},
): number[] {
  const screen = new Screen();
  if (screen instanceof BaseDialog) dialogs.show(screen);
  else stage.add(screen);
  const part = (wanted: Found<S>): StageNode => {
    const node = wanted(screen);
    if (!node) throw new Error(`${Screen.name} has lost what the tutorial points at`);
    return node;
  };
  const target = part(find);
  const free = over ?? under;
  const kept = free && part(free);
  // Boxes line up their children with the next frame.
  clock.advance(100);
  const { x, y } = target.toStage({ x: target.width / 2, y: target.height * share });
  const edges = kept ? [kept.toStage({ x: 0, y: under ? kept.height : 0 }).y] : [];
  screen.destroy();
  return [x, y, target.width, ...edges].map(Math.round);
}

/** The first piece on offer while nothing is worn. */
function firstOffer(dialog: EquipChooseUI): StageNode {
  new WornAbove(dialog).hide();
  return dialog.m_grp_ChooseEquip.add(new EquipChooseItemUI()).m_img_Choose;
}

const strengthening = ({ m_stk_Oper: pages }: ForgeMainUI) =>
  named('Strength')(pages.add(new ForgeStrengthUI()));
const firstPet = (page: PetMainUI): StageNode => page.m_list_GiftList.add(new PetItemUI());

function guidePlaces() {
  files.source = NO_FILES;
  useLayouts();
  classes.add('runtime.FightBottomMenu', FightBottomMenuUI);
  classes.add('runtime.FightLeftMenu', FightLeftMenuUI);
  classes.add('runtime.FightRightMenu', FightRightMenuUI);
  // Nothing points into the others.
  for (const name of Object.keys(RUNTIMES)) if (!classes.get(name)) classes.add(name, BaseView);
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
    back: placeOn(TitleMenuUI, named('Back'), { under: (bar) => bar }),
    fairy: placeOn(FairyMainUI, (page) => page.m_btn_Active, { over: (page) => page.m_txt_WingName }),
    strengthen: placeOn(ForgeMainUI, strengthening, { over: named('m_grp_Gold') }),
    skills: placeOn(RoleSkillUI, (page) => page.m_btn_UpTen, { over: (page) => page.m_grp_BottomItem }),
    smelt: placeOn(EquipSmeltUI, named('Melting'), { under: (dialog) => dialog }),
    // Its knob is what one pulls.
    lever: placeOn(ShopPetUI, (page) => page.m_img_GanZi, {
      over: (page) => page.m_txt_ItemNum1,
      share: 0.16,
    }),
    runes: placeOn(RoleRuneUI, named('Wear')),
    pet: placeOn(PetMainUI, firstPet, { under: (page) => page.m_list_GiftList.children.at(-1) }),
    wear: placeOn(EquipChooseUI, firstOffer, { under: (dialog) => dialog.m_grp_ChooseEquip.children.at(-1) }),
    wake: placeOn(UnlockAliceUI, named('Sure1'), { over: (page) => page.m_grp_Box1 }),
    call: placeOn(UnlockJobUI, (page) => page.m_btn_Unlock, { over: (page) => page.m_txt_Info }),
    accept: placeOn(UrgentTaskAcceptUI, (page) => page.m_img_Accept),
  };
}

/** Where the things stand at which the tutorial points. */
export const makeGuidePlaces = (): MadeFiles => ({
  'content/tables/guidePlaces.json': JSON.stringify(guidePlaces()),
});
