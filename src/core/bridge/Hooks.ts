import type { StageNode } from '../../platform/node/StageNode';
import type { StyleRecord } from '../../defs/consts/styles';
import type { gc } from '../../defs/gc';
import type { msgType } from '../../defs/enums/app';
import type { CommandTables, KeyTables } from '../../defs/models/tables';
import type { db, TableStore } from '../../defs/tables/access';
import type { getLang } from '../../defs/util/lang';
import type { Game } from '../app/Game';
import type { ModelOf } from '../model/Models';

type Lang = typeof getLang;
type Definitions = typeof gc;
type User = ModelOf<'userEntity'>;
type ClassOf = abstract new (...args: never[]) => object;

/** The player as the hooks around entering and levels see him. */
export interface PlayerCard {
  nickname: string;
  level: number;
  serverId: number;
}

/**
 * What a distribution channel may change in the game. A bridge offers any of them or none. "Replaces" means
 * that the game leaves out its own step; all others run after it.
 */
export interface Hooks extends TableStore {
  fixed_Addspace(screen: StageNode, lang: Lang, heroNameId: number, property: string): void;
  fixed_AlchemistTime(page: StageNode): void;
  /** Replaces the red-dot test of the account-binding entry. */
  fixed_BindingAccount(): boolean;
  /** Replaces the short form of big numbers. */
  fixed_ByWan(lang: Lang, value: number, digits: number, kind: number): string;
  fixed_ChangeExp(screen: StageNode, exp: number, needed: number): void;
  /** Replaces the automatic login; `answer` goes on with the start scene. */
  fixed_CheckVerion(scene: StageNode, answer: (version: { check?: number | string }) => void): void;
  fixed_DivEntrust(label: StageNode, texts: readonly string[], colours: readonly string[]): void;
  fixed_DivInfo(dialog: StageNode): void;
  fixed_DivUnlock(screen: StageNode): void;
  fixed_EmploySucc(dialog: StageNode, lang: Lang): void;
  /** Replaces the start of loading. */
  fixed_EnterGame(scene: StageNode, game: typeof Game, kinds: typeof msgType): void;
  fixed_Entrance(player: PlayerCard): void;
  /** Whether the entry for exchange codes shows. */
  fixed_ExchangeCode(): boolean;
  fixed_Exp(cell: StageNode, exp: number): void;
  fixed_FansTeam(): void;
  /** Replaces a property's name. */
  fixed_ForgePro(): string;
  /** Replaces the evaluation of inherited equipment. */
  fixed_HideAdd(score: number): string;
  fixed_HideMedal(picture: StageNode): void;
  fixed_HideName(label: StageNode, copyName: string): void;
  fixed_HideRank(label: StageNode, rank: number): void;
  fixed_Hidedes(item: object): void;
  /** Replaces the font size of inherited properties. */
  fixed_InheritFontSize(): number;
  /** Replaces the opening of a linked screen. */
  fixed_Jumpview(links: object, mainId: number, param: unknown, subId: number, scene: ClassOf): boolean;
  fixed_LevelUp(player: PlayerCard & { oldLvl: number }): void;
  fixed_OldPrice(pack: object, price: number, rate: number): void;
  /** Replaces the text alignment of message boxes. */
  fixed_OnlyRuStyle(): string;
  fixed_OpenStore(): void;
  fixed_OverloadRebate(cell: StageNode, discount: number, lang: Lang, place?: number): void;
  fixed_SaveGame(): void;
  /** Whether the entry of the shortcut reward shows. */
  fixed_ShortcutReward(user: User): boolean;
  fixed_ShowBuffText(label: StageNode): void;
  /** Replaces the text of a boss drop record. */
  fixed_ShowContent(
    record: object,
    prefixColour: string,
    prefix: string,
    itemColour: string,
    itemName: string,
    bossName: string,
    abyssCopy: number,
    ...texts: string[]
  ): string;
  /** Replaces the way to a payment. */
  fixed_ShowPay(rechargeId?: number): void;
  fixed_ShowSave(menu: StageNode & { m_img_Save: StageNode }, show: boolean): void;
  fixed_ShowShortcut(scene: ClassOf, url: string, level: number, show: boolean): void;
  fixed_Subnum(label: StageNode, lang: Lang, pack: object): void;
  fixed_SwithchServer(scene: StageNode): void;
  /** Replaces what happens when the abyss has no enemy left. */
  fixed_abyssEmptyEnemy(battle: object, states: object, roles: object): unknown;
  fixed_abyssEmptyLoot(battle: object, world: object): unknown;
  fixed_bind(screen: StageNode): void;
  /** Replaces the rest of a boss reward's drawing. */
  fixed_bossItemIcon(cell: StageNode, isOwner: boolean): void;
  /** Replaces the sending of a new name. */
  fixed_changeName(
    commands: CommandTables['userEntity'],
    name: string,
    args: object,
    definitions: Definitions,
    user: User,
  ): unknown;
  /** Replaces the sending of a chat message. */
  fixed_chatSend(
    params: object,
    command: string,
    args: object,
    definitions: Definitions,
    chat: ModelOf<'chatEntity'>,
  ): unknown;
  /** Replaces the test whether something is unlocked. */
  fixed_checkOpen(
    conditions: readonly unknown[] | undefined,
    lang: Lang,
    user: User,
    definitions: Definitions,
    tables: typeof db,
    params: unknown,
    keys: KeyTables['userEntity'],
    utils: object,
    repeated: boolean,
  ): { isOpen: boolean; tips: string };
  /** Replaces the notice of the guild's main screen. */
  fixed_cpGuildMain(guild: object, screen: StageNode): void;
  /** Replaces the item list of a daily pack. */
  fixed_dayLimitRecharge(
    pack: object,
    page: StageNode,
    definitions: Definitions,
    lang: Lang,
    itemData: ClassOf,
    activity: object,
  ): void;
  /** Replaces the prices of the feeding page. */
  fixed_feeding(
    data: object,
    lang: Lang,
    textWidth: (...args: never[]) => number,
    definitions: Definitions,
    itemData: ClassOf,
    page: StageNode,
  ): void;
  fixed_firstPayReport(isFirst: unknown, user: User): void;
  fixed_getSdkData(channelData: object): void;
  /** Replaces a text style where it gives one. */
  fixed_getStyle(id: number): StyleRecord | null | undefined;
  /** Replaces the sending of a guild's foundation. */
  fixed_guildEstablishGuild(
    name: string,
    command: string,
    args: object,
    definitions: Definitions,
    guild: ModelOf<'guildEntity'>,
  ): void;
  fixed_guildName(guild: ModelOf<'guildEntity'>, user: User, definitions: Definitions): void;
  fixed_hidePetIcon(icon: StageNode, isBoxLocked: boolean): void;
  fixed_hideRedClrear(screen: StageNode): void;
  /** Replaces the channel login when the player switches the account. */
  fixed_ingameLogin(): void;
  /** Replaces the rest of the lottery page. */
  fixed_lottery(
    data: object,
    lang: Lang,
    timers: object,
    timerKinds: object,
    timeText: (...args: never[]) => string,
    page: StageNode,
  ): void;
  fixed_lotteryResult(dialog: StageNode): void;
  fixed_nameColor(cell: StageNode, colourId: number): void;
  /** Replaces the start scene's handling of the version answer. */
  fixed_oldJPAndroid(
    version: object,
    scene: StageNode,
    kinds: typeof msgType,
    lang: Lang,
    game: typeof Game,
  ): void;
  fixed_oldToNew(serverIndex: number): void;
  fixed_onChangeName(user: User): void;
  fixed_onCreatUser(user: User): void;
  fixed_onGuildEstablishGuild(guildName: string, user: User): void;
  fixed_payDone(lang: Lang): void;
  /** Replaces the help about player fights. */
  fixed_pkMain(game: Game, pkRow: readonly unknown[], pkOutRow: readonly unknown[]): void;
  /** Replaces the start of music. */
  fixed_playMusic(address: string): void;
  /** Replaces the start of a sound effect. */
  fixed_playSound(address: string): void;
  fixed_policy(screen: StageNode): void;
  fixed_resetLabaView(screen: StageNode): void;
  /** Replaces the sending of a guild notice. */
  fixed_saveGuildNotice(
    notice: string,
    command: string,
    definitions: Definitions,
    guild: ModelOf<'guildEntity'>,
  ): void;
  fixed_setText(label: StageNode, text: string): void;
  fixed_setVisible(label: StageNode, isOpen: boolean): void;
  fixed_showServerTime(menu: StageNode, clock: object): void;
  fixed_showSwithch(scene: StageNode): void;
  /** Replaces the end of music. */
  fixed_stopMusic(): void;
  /** Replaces the end of sound effects. */
  fixed_stopSound(address?: string): void;
  /** Replaces the price of the premium currency. */
  fixed_stroeDiamond(price: number, lang: Lang, cell: StageNode): void;
  fixed_tmFund(data: object, lang: Lang, page: StageNode): void;
  fixed_userName(player: object, user: User, definitions: Definitions): void;

  /** Writes a line to a remote log service. */
  remoteLog(text: string): void;
  /** The version service gives no answer. Replaces the next try. */
  showNetError(): void;
  /** Fetches and unpacks the tables, which the bridge then serves itself as a `TableStore`. */
  download(address: string, progress: (fraction: number) => void, done: () => void, nothing?: null): void;
  onEnter(
    player: { serverId: number },
    answer: (entered: { error?: unknown; token?: string }) => void,
    target?: unknown,
  ): void;
  /** Gets every click on a screen, and calls the handler itself when the player agrees. */
  needDoubleCheck(screen: StageNode, handler: (event: never) => void, event: unknown): void;
  /** True when new players are not welcomed. */
  hideWelcome(): boolean;
  videoRecord(menu: StageNode, answer: (record: VideoAnswer) => void): void;
  videoStop(): void;
  videoShare(answer: (record: VideoAnswer) => void, menu: StageNode): void;
  previewImage(address: string): void;
}

export interface VideoAnswer {
  code: number;
  type: number;
  times: number;
}

export type HookName = keyof Hooks;
