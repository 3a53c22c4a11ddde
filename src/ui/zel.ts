// Made by tools/makeLayouts.ts from layouts/features: change those, not this file.

import type { Box } from '../platform/controls/Box';
import type { HBox } from '../platform/controls/HBox';
import type { VBox } from '../platform/controls/VBox';
import type { Picture } from '../platform/controls/Picture';
import type { Label } from '../platform/controls/Label';
import type { Button } from '../platform/controls/Button';
import type { CheckBox } from '../platform/controls/CheckBox';
import type { TextInput } from '../platform/controls/TextInput';
import type { List } from '../platform/controls/List';
import type { Panel } from '../platform/controls/Panel';
import type { Tab } from '../platform/controls/Tab';
import type { RadioGroup } from '../platform/controls/RadioGroup';
import type { ViewStack } from '../platform/controls/ViewStack';
import type { ProgressBar } from '../platform/controls/ProgressBar';
import type { RichText } from '../platform/controls/RichText';
import type { Shape } from '../platform/controls/Shape';
import { viewLayout, dialogLayout, sceneLayout } from './layoutClass';
import type { Part } from './Parts';

/**
 * The extends clause calls sceneLayout once, when the module loads, and gets a base class that
 * belongs to this address alone. Only this class and FightUI are scenes here; the others are views
 * or dialogs. The fields are declare-only and emit no code, because a plain field under define
 * semantics would be reset to undefined after the base constructor returns and lose a control
 * placed there during construction.
 */
export class IndexUI extends sceneLayout('zel/Index') {
  declare m_img_Bg: Picture;
  declare m_img_Tips: Picture;
  declare m_txt_Version: Label;
  declare m_txt_Credit: Label;
  /**
   * The fields of a class are flat, whatever the nesting in its layout. The type does not tell
   * which of the controls below sit on which page of this stack.
   */
  declare m_stk_Info: ViewStack;
  declare m_img_ServerStatus: Picture;
  declare m_txt_ServerName: Label;
  declare m_btn_Switch: Button;
  declare m_btn_Switching: Button;
  /**
   * The m_txt_ prefix covers two types in this class: the account and password entries are
   * TextInput, while m_txt_Title and m_txt_Des are Label. Go by the declared type before reading
   * typed text.
   */
  declare m_txt_Account: TextInput;
  declare m_txt_Password: TextInput;
  declare m_ckb_Remember: CheckBox;
  /**
   * A second set of entries, separate from m_txt_Account and m_txt_Password. A handler has to read
   * the set that belongs to its action, since nothing here copies text between them.
   */
  declare m_txt_NewAccount: TextInput;
  declare m_txt_NewPassword: TextInput;
  declare m_txt_ConfimPassword: TextInput;
  declare m_txt_Title: Label;
  declare m_txt_Des: Label;
  /**
   * Two bars with a label each: by name m_bar_LoadingTop goes with m_txt_Top and m_bar_LoadingDown
   * with m_txt_Down. Nothing in this class ties a bar to its label, so both need an update when
   * the progress moves.
   */
  declare m_bar_LoadingTop: ProgressBar;
  declare m_txt_Top: Label;
  declare m_bar_LoadingDown: ProgressBar;
  declare m_txt_Down: Label;
  declare m_img_Freward: Picture;
  declare m_grp_Info: Box;
  declare m_txt_Info: Label;
  declare m_btn_Sure: Button;
}

export class ArenaItemUI extends viewLayout('zel/ArenaItem') {
  declare m_txt_Name: Label;
  declare m_img_Avatar: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_Combat: Label;
  declare m_grp_Res: HBox;
  declare m_txt_Cost: Label;
  /**
   * Differs from m_btn_Battle only in its prefix, yet one is a Picture and the other a Button. A
   * wrong prefix still compiles wherever only members common to both types are used.
   */
  declare m_img_Battle: Picture;
  declare m_btn_Battle: Button;
  declare m_btn_Sweep: Button;
}

/**
 * The base comes from dialogLayout, so this can be used where a Dialog is called for.
 * ArenaLogItemUI below comes from viewLayout and has View as its base instead.
 */
export class ArenaLogUI extends dialogLayout('zel/ArenaLog') {
  declare m_txt_Title: Label;
  declare m_list_Log: List;
}

export class ArenaLogItemUI extends viewLayout('zel/ArenaLogItem') {
  declare m_txt_Time: Label;
  /**
   * The m_div_ fields in this module are RichText. The m_txt_ prefix is less strict and may stand
   * for a Label, a TextInput or a RichText.
   */
  declare m_div_Des: RichText;
}

export class ArenaMainUI extends viewLayout('zel/ArenaMain') {
  declare m_txt_Times: Label;
  /**
   * Easily mixed up with m_txt_RefreshCd, as m_txt_Times is with m_txt_BuyTimes. All four are
   * Label, so the compiler does not catch the wrong choice.
   */
  declare m_txt_CDTime: Label;
  declare m_txt_MyRank: Label;
  declare m_txt_MyCup: Label;
  declare m_txt_RefreshCd: Label;
  declare m_txt_BuyTimes: Label;
  declare m_list_Battle: List;
}

export class ArenaRankUI extends viewLayout('zel/ArenaRank') {
  declare m_img_Role: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Combat: Label;
  /**
   * The columns count from 1, and the player's own line uses the same numbers: column 2 is
   * m_txt_Item2 above and m_txt_MyItem2 below. There is no column 0.
   */
  declare m_txt_Item1: Label;
  declare m_txt_Item2: Label;
  declare m_list_Rank: List;
  declare m_txt_MyRank: Label;
  declare m_txt_MyItem1: Label;
  declare m_txt_MyItem2: Label;
}

export class ArenaRankItemUI extends viewLayout('zel/ArenaRankItem') {
  declare m_img_Rank: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_Name: Label;
  declare m_img_Avatar: Picture;
  /**
   * The name here is m_txt_Conbat, while ArenaRankUI and ArenaItemUI have m_txt_Combat. A helper
   * that takes any of the three classes cannot reach the label by one field name.
   */
  declare m_txt_Conbat: Label;
  declare m_txt_Item1: Label;
  declare m_txt_Item2: Label;
}

export class ArenaRewardUI extends dialogLayout('zel/ArenaReward') {
  declare m_list_Reward: List;
}

/**
 * Gold and prestige have one label each, and there is no group or list to hold more. A third kind
 * of reward needs a change in the layouts this module is made from, not in this class.
 */
export class ArenaRewardItemUI extends viewLayout('zel/ArenaRewardItem') {
  declare m_txt_Rank: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Prestige: Label;
}

export class AvatarItemUI extends viewLayout('zel/AvatarItem') {
  declare m_img_Ico: Picture;
  /**
   * Nothing in this class links this Picture to m_ckb_Select. If the two are to agree, whoever
   * changes the selection has to set both.
   */
  declare m_img_Light: Picture;
  declare m_ckb_Select: CheckBox;
}

export class AvatarSettingUI extends dialogLayout('zel/AvatarSetting') {
  declare m_txt_Title: Label;
  declare m_list_Head: List;
}

export class BagUI extends viewLayout('zel/Bag') {
  /**
   * A Tab without a ViewStack beside it, unlike BossWarUI with m_tab_Boss and m_stk_Boss. There is
   * one m_list_Bag for all tabs, so a tab change means new data for the same list rather than
   * another page.
   */
  declare m_tab_Oper: Tab;
  declare m_list_Bag: List;
  declare m_grp_EquipInfo: Box;
  declare m_btn_Smelt: Button;
  declare m_txt_Capacity: Label;
  declare m_btn_Decompose: Button;
}

export class BagFullUI extends dialogLayout('zel/BagFull') {
  declare m_txt_Title: Label;
  declare m_div_Info: RichText;
}

export class BattleLoadUI extends viewLayout('zel/BattleLoad') {
  declare m_txt_Title: Label;
}

export class BossWarUI extends viewLayout('zel/BossWar') {
  /**
   * The Tab and the ViewStack are two controls, and this class has no handler that links them. A
   * change of the tab has to be carried over to the stack by the code that uses the view.
   */
  declare m_tab_Boss: Tab;
  declare m_stk_Boss: ViewStack;
  declare m_list_QMBoss: List;
  declare m_list_ZLBoss: List;
  declare m_list_Drop: List;
  declare m_grp_NumInfo: Box;
  declare m_txt_ChallengeNum: Label;
  declare m_img_TicketIcon: Picture;
  /**
   * Each instance owns its controls. Writing this label does not change the m_txt_TicketNum of an
   * open BossMultipleFightUI, nor the other way round.
   */
  declare m_txt_TicketNum: Label;
  declare m_txt_RecoveTime: Label;
}

export class BossCommItemUI extends viewLayout('zel/BossCommItem') {
  declare m_grp_Info: Box;
  declare m_img_Boss: Picture;
  /**
   * Title and Fight each occur twice, as m_img_Title with m_txt_Title and as m_img_Fight with
   * m_btn_Fight. Search for the whole name, prefix included, when changing one of them.
   */
  declare m_img_Title: Picture;
  declare m_txt_Title: Label;
  declare m_grp_Reward: HBox;
  declare m_txt_Open: Label;
  declare m_btn_Fight: Button;
  declare m_btn_Multiple: Button;
  declare m_img_Fight: Picture;
  declare m_grp_Warning: Box;
  declare m_ckb_Follow: CheckBox;
  declare m_txt_Time: Label;
}

export class BossDestinyUI extends viewLayout('zel/BossDestiny') {
  declare m_grp_Close: Box;
  declare m_grp_Reward: HBox;
  declare m_grp_Open: Box;
  /**
   * The two sides are not mirror images: picture and check box exist for Left and Right, but a box
   * is declared only for Left. Code that builds names from the side finds no m_box_Right among the
   * fields.
   */
  declare m_box_Left: Box;
  declare m_img_Left: Picture;
  declare m_ckb_Left: CheckBox;
  declare m_img_Right: Picture;
  declare m_ckb_Right: CheckBox;
  declare m_list_Boss: List;
  declare m_grp_Tips: Box;
  declare m_txt_Note: Label;
  declare m_txt_Refresh: Label;
}

export class BossDropItemUI extends viewLayout('zel/BossDropItem') {
  declare m_txt_Time: Label;
  /**
   * RichText in spite of the m_txt_ prefix, while m_txt_Time just above is a Label. The declared
   * type decides what may be called on the field.
   */
  declare m_txt_Content: RichText;
}

export class BossOtherWorldUI extends viewLayout('zel/BossOtherWorld') {
  declare m_txt_Owner: Label;
  declare m_list_Boss: List;
  declare m_txt_Name: Label;
  declare m_img_Danger: Picture;
  /**
   * One of three animation parts in this class, with m_ani_Full and m_ani_Open. They share one
   * type, so starting the wrong one is not a compile error.
   */
  declare m_ani_Boss: Part<'Animation'>;
  /**
   * A Picture, not a ProgressBar, so it has none of the members that a ProgressBar adds. The
   * caller has to turn a ratio such as 30 of 120, a quarter, into a change of the picture itself.
   */
  declare m_img_Pro: Picture;
  declare m_img_Box: Picture;
  /**
   * The value and its maximum are two labels, as are m_txt_FatigueNum and m_txt_FatigueMax. A
   * reading such as 30 of 100 therefore takes two writes, 30 here and 100 in m_txt_BoxMax.
   */
  declare m_txt_BoxPoint: Label;
  declare m_txt_BoxMax: Label;
  declare m_ani_Full: Part<'Animation'>;
  declare m_ani_Open: Part<'Animation'>;
  declare m_grp_Reward: Box;
  declare m_txt_FatigueNum: Label;
  declare m_txt_FatigueMax: Label;
  declare m_btn_Fight: Button;
  declare m_txt_Open: Label;
}

export class BossYJItemUI extends viewLayout('zel/BossYJItem') {
  declare m_grp_Info: Box;
  declare m_img_Select: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Tips: Label;
  declare m_txt_Time: Label;
}

/**
 * Shares m_txt_Title, m_list_Owner and m_list_Join with BossRewardInfoUI, which adds two boxes.
 * The two have no class in common below Dialog, so shared code should ask for the three fields and
 * not test with instanceof.
 */
export class BossFieldRewardInfoUI extends dialogLayout('zel/BossFieldRewardInfo') {
  declare m_txt_Title: Label;
  declare m_list_Owner: List;
  declare m_list_Join: List;
}

export class BossItemIconUI extends viewLayout('zel/BossItemIcon') {
  /**
   * The icon is held as a part and not inherited. What belongs to the icon is reached through this
   * field, while the two HBoxes and the number label belong to this class.
   */
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_grp_Low: HBox;
  declare m_grp_High: HBox;
  declare m_txt_Num: Label;
}

export class BossMultipleFightUI extends dialogLayout('zel/BossMultipleFight') {
  declare m_txt_Title: Label;
  declare m_txt_TicketNum: Label;
  declare m_txt_ChallengeNum: Label;
  declare m_txt_FightNum: Label;
  /**
   * The only choice in the dialog, and no Button is declared beside it. Its state has to be read
   * from the check box itself at the moment it matters.
   */
  declare m_ckb_Multiple: CheckBox;
}

export class BossRewardInfoUI extends dialogLayout('zel/BossRewardInfo') {
  declare m_txt_Title: Label;
  declare m_list_Owner: List;
  declare m_list_Join: List;
  /**
   * ZL comes before QM here, while BossWarUI declares m_list_QMBoss before m_list_ZLBoss. Match
   * the two classes by the ending of the name and not by position.
   */
  declare m_box_ZLBoss: Box;
  declare m_box_QMBoss: Box;
}

export class BossTipsUI extends dialogLayout('zel/BossTips') {
  declare m_txt_Title: Label;
  declare m_list_Boss: List;
}

export class BossTipsItemUI extends viewLayout('zel/BossTipsItem') {
  /**
   * The check box belongs to a row, so its value has to be stored under the boss which that row
   * shows. If a list uses the row again for another boss, the box must be set anew or it keeps the
   * former state.
   */
  declare m_ckb_Setting: CheckBox;
  declare m_txt_Name: Label;
  declare m_txt_Lvl: Label;
  declare m_txt_Not: Label;
}

export class BossEnemyItemUI extends viewLayout('zel/BossEnemyItem') {
  declare m_img_Boss: Picture;
  /**
   * The state of a row is spread over Select, Mask, Cover and Die, four separate pictures. When a
   * row is filled a second time, each control that the new data does not touch keeps what the old
   * data left there.
   */
  declare m_img_Select: Picture;
  declare m_txt_Lv: Label;
  declare m_img_Mask: Picture;
  declare m_txt_Per: Label;
  declare m_img_Cover: Picture;
  declare m_txt_Time: Label;
  declare m_img_Die: Picture;
  declare m_txt_Tipes: Label;
}

/**
 * Not a subclass of BossEnemyItemUI but a separate view with its own layout. It has m_img_Head
 * where that class has m_img_Boss, so row code cannot be moved over unchanged.
 */
export class BossEnemyItemNUI extends viewLayout('zel/BossEnemyItemN') {
  declare m_img_Bg: Picture;
  declare m_img_Head: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Extra: Label;
}

export class BossEnterInfoUI extends viewLayout('zel/BossEnterInfo') {
  declare m_img_Head: Picture;
  declare m_txt_Name: Label;
}

export class BossFightBarUI extends viewLayout('zel/BossFightBar') {
  /**
   * A plain Box. The m_box_ prefix is no promise of that: m_box_Get in CopyGoldUI is an HBox and
   * m_box_Star in CopyWinOrFailUI is a VBox.
   */
  declare m_box_Bgs: Box;
  declare m_txt_Name: Label;
  declare m_txt_BarNum: Label;
  declare m_box_Boss: Box;
  declare m_img_Boss: Picture;
  declare m_img_Reward: Picture;
  declare m_img_Strategy: Picture;
  declare m_box_Shield: Box;
  /**
   * The one ProgressBar of this class. There is no m_bar_Hp as in BossFightBarNormalUI, so code
   * that drives a health bar through that field works only with the other class.
   */
  declare m_bar_Shield: ProgressBar;
  declare m_txt_Shield: Label;
}

export class BossFightBarNormalUI extends viewLayout('zel/BossFightBarNormal') {
  declare m_bar_Hp: ProgressBar;
  declare m_txt_Name: Label;
  declare m_txt_HpNum: Label;
}

/**
 * Shares m_img_Select, m_img_Boss and m_txt_Name only in part with the other enemy rows:
 * BossEnemyItemUI has no m_txt_Name, and BossEnemyItemNUI has neither picture. Each row class
 * needs its own fill code.
 */
export class BossFightEnemyItemUI extends viewLayout('zel/BossFightEnemyItem') {
  declare m_img_Select: Picture;
  declare m_img_Bg: Picture;
  declare m_img_Boss: Picture;
  declare m_txt_Attack: Label;
  declare m_txt_Name: Label;
  declare m_txt_Type: Label;
}

export class BossPickScoreUI extends viewLayout('zel/BossPickScore') {
  declare m_grp_Box: Box;
  /**
   * Here too the progress is a Picture and the figures are two labels. For 25 of 50 the caller
   * writes both numbers and works out the half for the picture.
   */
  declare m_img_Pro: Picture;
  declare m_img_Box: Picture;
  declare m_txt_Cur: Label;
  declare m_txt_Max: Label;
}

export class BossWarningUI extends viewLayout('zel/BossWarning') {
  declare m_img_Bg: Picture;
}

export class BossCSGuildResultUI extends dialogLayout('zel/BossCSGuildResult') {
  declare m_img_Bg: Picture;
  /**
   * Rank is both a Picture and a Label here, whereas BossCSWorldResultUI has only m_txt_Rank. A
   * rank shown by picture in this dialog has to be written as text in the other.
   */
  declare m_img_Rank: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_Name: Label;
  declare m_list_Reward: List;
  declare m_txt_Own: Label;
  declare m_btn_OK: Button;
}

export class BossCSWorldResultUI extends dialogLayout('zel/BossCSWorldResult') {
  declare m_img_Bg: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_DamageNum: Label;
  declare m_list_Reward: List;
  /**
   * Differs from m_txt_GFirst by one letter, and both are Label. Keep the two apart by the full
   * name.
   */
  declare m_txt_First: Label;
  declare m_txt_GFirst: Label;
  declare m_btn_OK: Button;
}

export class BossFightResultUI extends dialogLayout('zel/BossFightResult') {
  declare m_img_Bg: Picture;
  /**
   * Winning and losing share one dialog, each with a box of its own: this one and m_box_Lost.
   * Nothing in this class chooses between them, so the code that fills the dialog must settle both
   * boxes on every use, or a former result can stay in view.
   */
  declare m_box_Win: Box;
  declare m_txt_Title: Label;
  declare m_img_Head: Picture;
  declare m_txt_Name: Label;
  declare m_list_Reward: List;
  declare m_txt_Tips: Label;
  declare m_box_Lost: Box;
  declare m_img_Winner: Picture;
  declare m_txt_Winner: Label;
  declare m_box_Share: Box;
  declare m_list_Share: List;
  /**
   * Three buttons can be pressed here, and each needs a handler of its own. One bound to m_btn_OK
   * alone does not answer m_btn_Exit or m_btn_Next.
   */
  declare m_btn_Exit: Button;
  declare m_btn_Next: Button;
  declare m_btn_OK: Button;
}

export class BoxRewardUI extends dialogLayout('zel/BoxReward') {
  declare m_txt_Title: Label;
  declare m_list_Item: List;
  declare m_grp_Res: Box;
  declare m_txt_Num: Label;
  /**
   * m_btn_Get and m_btn_Back are separate ways out of the dialog, so only the handler of this one
   * should carry out the claim.
   */
  declare m_btn_Get: Button;
  declare m_btn_Back: Button;
}

export class BuffItemUI extends viewLayout('zel/BuffItem') {
  declare m_img_Buff: Picture;
  declare m_txt_Time: Label;
}

export class BugChatUI extends viewLayout('zel/BugChat') {
  declare m_txt_Id: Label;
  declare m_txt_Input: TextInput;
  declare m_pan_BugChat: Panel;
  /**
   * The VBox has the same ending as the Panel above. ChatMainUI has only a Panel, m_pan_Chat, so
   * code that adds messages to a VBox field cannot be used there as it is.
   */
  declare m_grp_BugChat: VBox;
  declare m_btn_Send: Button;
}

export class ChatMainUI extends viewLayout('zel/ChatMain') {
  declare m_pan_Chat: Panel;
  /**
   * A TextInput here, although m_txt_Content in BossDropItemUI is RichText and in MailInfoUI a
   * Label. The same field name does not promise the same type from class to class.
   */
  declare m_txt_Content: TextInput;
  declare m_btn_Send: Button;
  declare m_btn_Barrage: Button;
  declare m_tab_Chat: Tab;
}

export class ChatSettingUI extends dialogLayout('zel/ChatSetting') {
  declare m_txt_Title: Label;
  /**
   * No button is declared for accepting the two choices. Their state has to be taken from the
   * check boxes, either when they change or when the dialog closes.
   */
  declare m_ckb_Barrage: CheckBox;
  declare m_ckb_AutoBuy: CheckBox;
}

export class ChatSysItemUI extends viewLayout('zel/ChatSysItem') {
  /**
   * The only field this row has in common with ChatUserItemUI. Code that handles both kinds of
   * line can count on m_div_Chat but on no name, avatar or medal.
   */
  declare m_div_Chat: RichText;
}

export class ChatUserItemUI extends viewLayout('zel/ChatUserItem') {
  declare m_img_Avatar: Picture;
  declare m_img_Vipbg: Picture;
  declare m_txt_Vip: Label;
  declare m_img_Medal: Picture;
  declare m_txt_Name: Label;
  declare m_img_Chatqp: Picture;
  declare m_img_Arrow: Picture;
  declare m_div_Chat: RichText;
}

export class DanmuUI extends viewLayout('zel/Danmu') {
  declare m_pan_Danmu: Panel;
}

export class CityBottomMenuUI extends viewLayout('zel/CityBottomMenu') {
  declare m_grp_Bg: Box;
  declare m_txt_Oper: Label;
  declare m_grp_Content: Box;
  /**
   * The six entries from here to m_img_Goddess are Pictures, not Buttons. They lack what Button
   * adds, so a look for pressed or disabled has to be set on the picture by the caller.
   */
  declare m_img_Noble: Picture;
  declare m_img_Guild: Picture;
  declare m_img_Tower: Picture;
  declare m_img_Boss: Picture;
  declare m_img_Arena: Picture;
  declare m_img_Goddess: Picture;
}

export class CityRoleUI extends viewLayout('zel/CityRole') {
  declare m_btn_Info: Button;
  declare m_btn_PK: Button;
}

export class CityStatueUI extends viewLayout('zel/CityStatue') {
  declare m_img_Pedestal: Picture;
  /**
   * Spelled with a small r, and names are case-sensitive: the m_img_Role of other classes is not a
   * field of this one.
   */
  declare m_img_role: Picture;
  declare m_grp_Title: Box;
  declare m_img_Title: Picture;
  /**
   * The title has a Picture and an animation part. Both fields are declared and nothing here picks
   * one, so changing from one form to the other means clearing the first as well as setting the
   * second.
   */
  declare m_ani_Title: Part<'Animation'>;
  declare m_grp_Name: Box;
  declare m_txt_Name: Label;
}

export class CityTopMenuUI extends viewLayout('zel/CityTopMenu') {
  /**
   * An HBox with no field for a single entry, unlike CityBottomMenuUI with its six named pictures.
   * Entries have to be reached as children of the box.
   */
  declare m_grp_Content: HBox;
}

export class CombatTipUI extends viewLayout('zel/CombatTip') {
  declare m_txt_Combat: Label;
  declare m_ani_Combat: Part<'Animation'>;
}

/**
 * The same six fields as EquipChooseUI, with the same types and from the same factory. To the
 * compiler the two are interchangeable, so passing the wrong dialog is not reported. At run time
 * each still builds the layout of its own address.
 */
export class ContractChooseUI extends dialogLayout('zel/ContractChoose') {
  declare m_txt_Title: Label;
  declare m_grp_CurPro: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_CurPro: RichText;
  declare m_pan_ChooseEquip: Panel;
  declare m_grp_ChooseEquip: VBox;
}

export class ContractUpStarUI extends dialogLayout('zel/ContractUpStar') {
  declare m_txt_Title: Label;
  declare m_grp_Content: Box;
  /**
   * The pair m_item_Cur and m_item_Next needs a next level. At the top there is none, and
   * m_grp_Max with m_item_Max stands apart for that case, so the caller fills either the pair or
   * the single icon.
   */
  declare m_item_Cur: Part<'ItemIcon'>;
  declare m_item_Next: Part<'ItemIcon'>;
  declare m_grp_Info: VBox;
  declare m_grp_Cost: HBox;
  declare m_txt_NeedLv: Label;
  declare m_btn_UpStar: Button;
  declare m_grp_Max: Box;
  declare m_item_Max: Part<'ItemIcon'>;
}

export class CooperateStoryUI extends dialogLayout('zel/CooperateStory') {
  declare m_img_Mask: Picture;
  declare m_img_Top: Picture;
  declare m_img_Bottom: Picture;
  declare m_grp_Info: Box;
  declare m_txt_Title: Label;
  declare m_pan_Show: Panel;
  /**
   * The text comes in two labels with m_txt_Need declared between them, so a whole story cannot be
   * set with one assignment. The numbers start at 1.
   */
  declare m_txt_story1: Label;
  declare m_txt_Need: Label;
  declare m_txt_story2: Label;
}

export class CooperateStrategyUI extends dialogLayout('zel/CooperateStrategy') {
  declare m_txt_Title: Label;
  declare m_list_Info: List;
}

export class CooperateTeamItemUI extends viewLayout('zel/CooperateTeamItem') {
  declare m_img_Head: Picture;
  declare m_txt_Reborn: Label;
  declare m_txt_Name: Label;
  declare m_txt_Guild: Label;
}

export class CopyEntranceUI extends viewLayout('zel/CopyEntrance') {
  declare m_tab_Copy: Tab;
  declare m_stk_Copy: ViewStack;
  /**
   * Three lists stand beside one Tab and one ViewStack: Challenge, Normal and Team. They are
   * separate controls, so new data for one leaves the other two as they were.
   */
  declare m_list_Challenge: List;
  declare m_list_Normal: List;
  declare m_txt_Gold: Label;
  declare m_txt_Diamond: Label;
  declare m_list_Team: List;
}

/**
 * This class and the next three, up to CopyTeamItemUI, all have m_txt_Open, but the way in
 * differs: no button is declared here, CopyLimitItemUI has m_btn_Enter, and the other two have
 * m_btn_Fight. A common click handler has to allow for that.
 */
export class CopyChallengeItemUI extends viewLayout('zel/CopyChallengeItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
  declare m_txt_Open: Label;
  /**
   * An HBox here, but m_grp_Loot is a plain Box in CopyNormalItemUI and CopyTeamItemUI. Code that
   * relies on the box to line its children up would not get this from the other two.
   */
  declare m_grp_Loot: HBox;
  declare m_txt_Loot: Label;
}

export class CopyLimitItemUI extends viewLayout('zel/CopyLimitItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Open: Label;
  declare m_txt_PlayInfo: Label;
  declare m_btn_Enter: Button;
}

export class CopyNormalItemUI extends viewLayout('zel/CopyNormalItem') {
  declare m_grp_Copy: Box;
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
  declare m_grp_Loot: Box;
  declare m_txt_LootArea: Label;
  declare m_txt_Info: Label;
  declare m_txt_Num: Label;
  declare m_grp_Cost: HBox;
  declare m_txt_Cost: Label;
  /**
   * Sweep and Fight have a Picture and a Button each. CopyGoldUI and CopyLootUI have the two
   * buttons too, but only m_img_Fight, so a helper for these views cannot take this picture for
   * granted.
   */
  declare m_img_Sweep: Picture;
  declare m_btn_Sweep: Button;
  declare m_img_Fight: Picture;
  declare m_btn_Fight: Button;
  declare m_txt_Open: Label;
}

export class CopyTeamItemUI extends viewLayout('zel/CopyTeamItem') {
  declare m_txt_Name: Label;
  declare m_img_Icon: Picture;
  declare m_txt_Story: Label;
  declare m_txt_Open: Label;
  declare m_grp_Loot: Box;
  declare m_btn_Fight: Button;
}

export class CopyGoldUI extends viewLayout('zel/CopyGold') {
  declare m_ani_Monster: Part<'Animation'>;
  declare m_list_Boss: List;
  /**
   * An HBox, while m_box_PGet just below is a plain Box. CopyGoldWinUI declares the same pair with
   * the same types, so one routine can fill the rewards in both.
   */
  declare m_box_Get: HBox;
  declare m_box_PGet: Box;
  declare m_txt_NeedLv: Label;
  declare m_txt_MaxNum: Label;
  declare m_txt_WDesc: Label;
  declare m_txt_TimeLeft: Label;
  declare m_img_Item: Picture;
  declare m_txt_CostNum: Label;
  declare m_img_Fight: Picture;
  declare m_btn_Fight: Button;
  declare m_btn_Sweep: Button;
  /**
   * Ticket, fake and diamond figures are separate labels next to m_txt_CostNum. All are Label, so
   * only the name keeps a value from landing in the wrong one.
   */
  declare m_txt_TicketNum: Label;
  declare m_txt_FakeNum: Label;
  declare m_txt_Diamond: Label;
}

export class CopyGoldItemUI extends viewLayout('zel/CopyGoldItem') {
  declare m_grp_Info: Box;
  declare m_img_Select: Picture;
  declare m_img_Bg: Picture;
  declare m_img_Icon: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Progress: Label;
  /**
   * The lock and m_img_Select are separate pictures. Choosing a row changes nothing about its
   * lock, so the caller has to test for a locked row before it acts on the choice.
   */
  declare m_img_Lock: Picture;
}

export class CopyGoldWinUI extends dialogLayout('zel/CopyGoldWin') {
  declare m_img_Bg: Picture;
  declare m_txt_Progress: Label;
  /**
   * Stands for the case in which nothing is left to pass, beside the ordinary m_txt_Progress. A
   * dialog that is opened again has to set this picture both ways, shown and hidden.
   */
  declare m_img_AllPass: Picture;
  declare m_btn_OK: Button;
  declare m_txt_Get: Label;
  declare m_box_Get: HBox;
  declare m_txt_PGet: Label;
  declare m_box_PGet: Box;
}

export class CopyExpUI extends viewLayout('zel/CopyExp') {
  declare m_img_Castle: Picture;
  declare m_txt_Gold: Label;
  declare m_txt_Diamond: Label;
  declare m_txt_Ticket: Label;
  /**
   * CopyExpItemUI has an m_btn_Add as well. The two are different buttons on different objects, so
   * a handler must be bound to the view or to the row, whichever is meant.
   */
  declare m_btn_Add: Button;
  declare m_list_Copy: List;
}

export class CopyExpItemUI extends viewLayout('zel/CopyExpItem') {
  declare m_grp_Info: Box;
  declare m_img_Bg: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Exp: Label;
  declare m_img_Icon: Picture;
  declare m_grp_Star: Box;
  declare m_grp_Num: HBox;
  declare m_txt_Num: Label;
  /**
   * Three buttons share a row: Add, Open and UpRune. A click on one of them needs both the button
   * and the entry of the row to be known, as the fields of this class say nothing about the entry.
   */
  declare m_btn_Add: Button;
  declare m_btn_Open: Button;
  declare m_btn_UpRune: Button;
  declare m_txt_Open: Label;
}

export class CopyLootUI extends dialogLayout('zel/CopyLoot') {
  declare m_txt_Title: Label;
  declare m_txt_LeftNum: Label;
  declare m_btn_Add: Button;
  declare m_txt_Cost: Label;
  declare m_txt_Exp: Label;
  declare m_list_Loot: List;
  declare m_img_Fight: Picture;
  /**
   * Has a picture of the same name, m_img_Fight, while m_btn_Sweep below has none. Code that
   * treats the two buttons alike must not expect an m_img_Sweep.
   */
  declare m_btn_Fight: Button;
  declare m_btn_Sweep: Button;
}

export class CopyAbyssUI extends viewLayout('zel/CopyAbyss') {
  /**
   * The points reached and their limit are written to two labels. With 40 of 200, the 40 goes here
   * and the 200 to m_txt_LimitPoint.
   */
  declare m_txt_CurPoint: Label;
  declare m_txt_LimitPoint: Label;
  declare m_txt_TicketNum: Label;
  declare m_txt_Refresh: Label;
  declare m_list_Copy: List;
}

export class CopyAbyssItemUI extends viewLayout('zel/CopyAbyssItem') {
  declare m_grp_Info: Box;
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
  declare m_grp_Reward: HBox;
  declare m_grp_Cost: Box;
  declare m_txt_Cost: Label;
  /**
   * Combat, Warning and Need are three labels and not one message line. A row that no longer has a
   * warning must clear that label itself, since writing another one does not remove it.
   */
  declare m_txt_Combat: Label;
  declare m_txt_Warning: Label;
  declare m_txt_Need: Label;
  declare m_btn_Fight: Button;
}

export class CopyAbyssMultipleUI extends dialogLayout('zel/CopyAbyssMultiple') {
  declare m_txt_Title: Label;
  /**
   * Three labels counted from 0, so the third choice is m_txt_Cost2. No buttons with matching
   * numbers are declared, which leaves only the labels to be filled by index.
   */
  declare m_txt_Cost0: Label;
  declare m_txt_Cost1: Label;
  declare m_txt_Cost2: Label;
}

export class CopySweepUI extends dialogLayout('zel/CopySweep') {
  declare m_txt_Title: Label;
  declare m_txt_Times: Label;
  declare m_btn_AddTimes: Button;
  declare m_txt_ItemName: Label;
  declare m_txt_ItemNum: Label;
  declare m_txt_CurTimes: Label;
  /**
   * Four steps by name: ten down, one down, one up, ten up. The buttons hold no limits, so the
   * caller has to bound the count before writing m_txt_CurTimes: from 7, a step of ten down would
   * give -3.
   */
  declare m_btn_SubTen: Button;
  declare m_btn_Sub: Button;
  declare m_btn_Add: Button;
  declare m_btn_AddTen: Button;
  declare m_btn_Cancel: Button;
  declare m_btn_Do: Button;
}

export class CopySweepRewardUI extends dialogLayout('zel/CopySweepReward') {
  declare m_txt_Title: Label;
  declare m_list_Reward: List;
  declare m_btn_OK: Button;
  /**
   * Again and OK are separate, and the cost of another round has its own group, m_grp_Need. The
   * cost must be brought up to date after each round, since the dialog does not read it itself.
   */
  declare m_btn_Again: Button;
  declare m_txt_WipeNum: Label;
  declare m_grp_Need: HBox;
  declare m_img_NeedItem: Picture;
  declare m_txt_NeedNum: Label;
}

export class CopyWinOrFailUI extends dialogLayout('zel/CopyWinOrFail') {
  declare m_img_Bg: Picture;
  declare m_box_Star: VBox;
  declare m_txt_TimeUse: Label;
  declare m_list_Reward: List;
  /**
   * Four buttons end this dialog: PaTaExit, PaTaNext, FailOK and OK. They are distinct fields with
   * no shared handler here, so a new outcome has to state which of them it shows and what each
   * does.
   */
  declare m_btn_PaTaExit: Button;
  declare m_btn_PaTaNext: Button;
  declare m_btn_FailOK: Button;
  declare m_btn_OK: Button;
  declare m_box_Upwarn: Box;
  declare m_txt_Desc: Label;
}

export class CouponUI extends dialogLayout('zel/Coupon') {
  declare m_txt_Title: Label;
  /**
   * Holds whatever was typed, which includes nothing at all. The text has to be checked before it
   * is sent, since the class declares no rule for it.
   */
  declare m_txt_Code: TextInput;
}

export class DailyShareUI extends viewLayout('zel/DailyShare') {
  declare m_list_Items: List;
  declare m_txt_Time: Label;
  declare m_btn_Share: Button;
  declare m_txt_Name: Label;
  /**
   * One of three lists, with m_list_Items above and m_list_Record below. Each needs its own data;
   * filling one does not refresh another.
   */
  declare m_list_Five: List;
  declare m_img_ShareBg: Picture;
  declare m_pan_PanelBar: Panel;
  declare m_img_Share: Picture;
  /**
   * Five stars, 0 to 4, that pair by index with m_txt_Person0 to m_txt_Person4: the third star is
   * m_img_star2 and its label m_txt_Person2.
   */
  declare m_img_star0: Picture;
  declare m_img_star1: Picture;
  declare m_img_star2: Picture;
  declare m_img_star3: Picture;
  declare m_img_star4: Picture;
  declare m_txt_Person0: Label;
  declare m_txt_Person1: Label;
  declare m_txt_Person2: Label;
  declare m_txt_Person3: Label;
  declare m_txt_Person4: Label;
  declare m_txt_Friends: Label;
  declare m_list_Record: List;
}

export class DailyShareItemUI extends viewLayout('zel/DailyShareItem') {
  /**
   * Written with a small i, so m_grp_Item is not a field here. The icon next to it, m_item_Icon,
   * is a different control.
   */
  declare m_grp_item: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_Num: RichText;
  declare m_img_Isget: Picture;
}

export class DevilArmsUI extends viewLayout('zel/DevilArms') {
  /**
   * The Tab and m_stk_Devil have to be kept in step by the caller. DevilArmsOtherUI has neither,
   * so code that changes pages applies to this class alone.
   */
  declare m_tab_Devil: Tab;
  declare m_stk_Devil: ViewStack;
  declare m_pan_Affix: Panel;
  declare m_grp_Affix: Box;
  declare m_div_Affix: RichText;
  declare m_img_Arm: Picture;
  /**
   * DevilArmsOtherUI has this animation too, but m_ani_UnLock and m_ani_Evolution exist only here.
   * Shared code can start just this one.
   */
  declare m_ani_Arms: Part<'Animation'>;
  declare m_ani_UnLock: Part<'Animation'>;
  declare m_txt_Lvl: Label;
  declare m_txt_AffixMaxNum: Label;
  declare m_btn_AddAffix: Button;
  declare m_list_AffixProp: List;
  declare m_img_EnergyBg: Picture;
  /**
   * DevilArmsOtherUI calls its label m_txt_Energy and has no m_img_EnergyBg. A function that fills
   * both screens needs the right name for each.
   */
  declare m_txt_EnergyNum: Label;
  declare m_grp_Star: Box;
  /**
   * Ten pictures, 0 to 9, twice as many as in DailyShareUI, which stops at 4 with the same names.
   * A shared loop must take its upper bound from the class and not from the name.
   */
  declare m_img_star0: Picture;
  declare m_img_star1: Picture;
  declare m_img_star2: Picture;
  declare m_img_star3: Picture;
  declare m_img_star4: Picture;
  declare m_img_star5: Picture;
  declare m_img_star6: Picture;
  declare m_img_star7: Picture;
  declare m_img_star8: Picture;
  declare m_img_star9: Picture;
  declare m_grp_StarAni: Box;
  declare m_pro_Exp: ProgressBar;
  declare m_txt_Exp: Label;
  declare m_img_Skill: Picture;
  declare m_div_SkillDes: RichText;
  declare m_grp_Need: Box;
  declare m_txt_Res: Label;
  declare m_img_Need: Picture;
  /**
   * Name and number of the needed item are two labels, so an item change means writing both,
   * besides the picture m_img_Need.
   */
  declare m_txt_NeedName: Label;
  declare m_txt_NeedNum: Label;
  declare m_txt_affixUp: Label;
  declare m_btn_Deformed: Button;
  /**
   * UpOne, UpAll, UpGrade and Deformed are four different actions on one arm. While one of them is
   * running, the others stay open to clicks unless the caller disables them, as nothing here does
   * so.
   */
  declare m_btn_UpOne: Button;
  declare m_btn_UpAll: Button;
  declare m_btn_UpGrade: Button;
  declare m_txt_Tip: Label;
  declare m_list_Arms: List;
  declare m_ani_Evolution: Part<'Animation'>;
}

export class DevilFieldUI extends viewLayout('zel/DevilField') {
  declare m_tab_BossTab: Tab;
  declare m_txt_Owner: Label;
  declare m_txt_Lv: Label;
  declare m_txt_Name: Label;
  declare m_txt_NextTime: Label;
  declare m_txt_Ttile: Label;
  declare m_list_Boss: List;
  declare m_ani_Boss: Part<'Animation'>;
  declare m_grp_Reward: Box;
  declare m_grp_Times: Box;
  /**
   * Number and maximum are separate labels. For 2 of 5 write 2 here and 5 to m_txt_PlMax.
   */
  declare m_txt_PlNum: Label;
  declare m_txt_PlMax: Label;
  declare m_grp_BattleInfo: Box;
  declare m_grp_Tips: Box;
  declare m_txt_Tips: Label;
  /**
   * An ItemIcon part under the prefix m_ele_, where the other icons of this module mostly use
   * m_item_. A search for icons by prefix passes over this one; a search for the type finds it.
   */
  declare m_ele_item: Part<'ItemIcon'>;
  declare m_btn_Fight: Button;
  declare m_txt_BossSetting: Label;
}

export class DevilHelpInfoUI extends dialogLayout('zel/DevilHelpInfo') {
  declare m_txt_Title: Label;
  /**
   * There is no Tab here. The pages are chosen with m_btn_Rule, m_btn_Reward1 and m_btn_Reward2,
   * so the caller has to map each of the three buttons to a page of this stack.
   */
  declare m_stk_Info: ViewStack;
  /**
   * Spelled with a small r, while the box and the text beside it are m_box_Rule and m_div_Rule.
   * Names built from the one word Rule miss this Panel.
   */
  declare m_pan_rule: Panel;
  declare m_box_Rule: Box;
  declare m_div_Rule: RichText;
  /**
   * The numbers of the lists and buttons agree and start at 1: m_btn_Reward1 goes with
   * m_list_Reward1, m_btn_Reward2 with m_list_Reward2.
   */
  declare m_list_Reward1: List;
  declare m_list_Reward2: List;
  declare m_btn_Rule: Button;
  declare m_btn_Reward1: Button;
  declare m_btn_Reward2: Button;
}

export class DevilRewardItemUI extends viewLayout('zel/DevilRewardItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
  declare m_grp_Reward: HBox;
}

export class EmployMainUI extends viewLayout('zel/EmployMain') {
  declare m_txt_Time: Label;
  declare m_img_Icon: Picture;
  declare m_txt_Price: Label;
  declare m_grp_Reward: Box;
  /**
   * The view has two lists, and the module has a row class for each kind: EmployItemUI and
   * EmployMsgItemUI. Their fields differ wholly, so a row of one kind cannot be filled with the
   * data of the other.
   */
  declare m_list_Employ: List;
  declare m_list_Msg: List;
  declare m_btn_Change: Button;
}

export class EmployItemUI extends viewLayout('zel/EmployItem') {
  declare m_img_Title: Picture;
  declare m_txt_Name: Label;
  declare m_img_Icon: Picture;
  declare m_img_Type: Picture;
  declare m_txt_Time: Label;
  declare m_txt_Rate: Label;
}

export class EmployMsgItemUI extends viewLayout('zel/EmployMsgItem') {
  declare m_div_Msg: RichText;
}

/**
 * Shares m_img_Icon, m_txt_Time and m_txt_Rate with EmployItemUI, but the name of the person is in
 * m_txt_Role here and in m_txt_Name there.
 */
export class EmployInfoUI extends dialogLayout('zel/EmployInfo') {
  declare m_txt_Title: Label;
  declare m_img_Role: Picture;
  declare m_txt_Role: Label;
  declare m_txt_Deep: Label;
  declare m_txt_Time: Label;
  declare m_txt_Rate: Label;
  declare m_list_Reward: List;
  declare m_img_Icon: Picture;
  declare m_txt_Num: Label;
}

/**
 * This view, EmployFailUI and EmploySuccUI have only m_img_Role in common. They are three classes
 * and not three states of one, so moving from one result to another means replacing the view.
 */
export class EmployExploreUI extends viewLayout('zel/EmployExplore') {
  declare m_img_Role: Picture;
  declare m_txt_Jslnum: Label;
  declare m_txt_Rate: Label;
  declare m_txt_Time: Label;
  declare m_btn_Speed: Button;
  declare m_list_Reward: List;
}

export class EmployFailUI extends viewLayout('zel/EmployFail') {
  declare m_img_Role: Picture;
  /**
   * Picture and number pair by a suffix that starts at 1: m_img_Item1 with m_txt_Num1, m_img_Item2
   * with m_txt_Num2. There is no third pair.
   */
  declare m_img_Item1: Picture;
  declare m_txt_Num1: Label;
  declare m_img_Item2: Picture;
  declare m_txt_Num2: Label;
}

export class EmploySuccUI extends viewLayout('zel/EmploySucc') {
  declare m_img_Role: Picture;
  declare m_txt_Title: Label;
  declare m_txt_Num: Label;
  /**
   * Six rewards with five fields each, tied by the suffix 0 to 5: group, icon, cover, light and
   * opening animation. The fourth reward is suffix 3, that is m_grp_Box3, m_item_Item3,
   * m_img_Cover3, m_img_Light3 and m_ani_Open3. With fewer than six rewards the groups left over
   * have to be dealt with by the caller.
   */
  declare m_grp_Box0: Box;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_img_Cover0: Picture;
  declare m_img_Light0: Picture;
  declare m_ani_Open0: Part<'Animation'>;
  declare m_grp_Box1: Box;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_img_Cover1: Picture;
  declare m_img_Light1: Picture;
  declare m_ani_Open1: Part<'Animation'>;
  declare m_grp_Box2: Box;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_img_Cover2: Picture;
  declare m_img_Light2: Picture;
  declare m_ani_Open2: Part<'Animation'>;
  declare m_grp_Box3: Box;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_img_Cover3: Picture;
  declare m_img_Light3: Picture;
  declare m_ani_Open3: Part<'Animation'>;
  declare m_grp_Box4: Box;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_img_Cover4: Picture;
  declare m_img_Light4: Picture;
  declare m_ani_Open4: Part<'Animation'>;
  declare m_grp_Box5: Box;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_img_Cover5: Picture;
  declare m_img_Light5: Picture;
  declare m_ani_Open5: Part<'Animation'>;
  declare m_grp_ExtReward: Box;
  /**
   * Extra rewards have an icon only, with no cover, light or animation, and run from 0 to 2. The
   * opening steps written for the six boxes cannot be applied to them.
   */
  declare m_item_Ex0: Part<'ItemIcon'>;
  declare m_item_Ex1: Part<'ItemIcon'>;
  declare m_item_Ex2: Part<'ItemIcon'>;
}

export class EquipBatchSmeltUI extends dialogLayout('zel/EquipBatchSmelt') {
  declare m_txt_Title: Label;
  declare m_ckb_Retain: CheckBox;
  /**
   * Five pairs of count and button, numbered from 1 to 5. A zero-based index needs one added:
   * index 0 is m_txt_Num1 with m_btn_Smelt1.
   */
  declare m_txt_Num1: Label;
  declare m_btn_Smelt1: Button;
  declare m_txt_Num2: Label;
  declare m_btn_Smelt2: Button;
  declare m_txt_Num3: Label;
  declare m_btn_Smelt3: Button;
  declare m_txt_Num4: Label;
  declare m_btn_Smelt4: Button;
  declare m_txt_Num5: Label;
  declare m_btn_Smelt5: Button;
}

export class EquipBreakUI extends viewLayout('zel/EquipBreak') {
  /**
   * The group and m_txt_Empty are both declared, and no code here makes them exclude each other.
   * When there is something to show, the caller has to clear the empty text as well.
   */
  declare m_grp_Info: Box;
  declare m_item_Crystal: Part<'ItemIcon'>;
  declare m_ani_Crystal: Part<'Animation'>;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
  declare m_txt_NeedLv: Label;
  declare m_txt_Max: Label;
  declare m_btn_Break: Button;
  declare m_txt_Empty: Label;
}

export class EquipBreakCompUI extends dialogLayout('zel/EquipBreakComp') {
  declare m_txt_Title: Label;
  /**
   * The rune pair m_item_Rune and m_ani_Rune takes the place that m_item_Crystal and m_ani_Crystal
   * have in EquipBreakUI. Name, info, maximum and break button have the same names in both.
   */
  declare m_item_Rune: Part<'ItemIcon'>;
  declare m_ani_Rune: Part<'Animation'>;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
  declare m_grp_Cost: Box;
  declare m_item_Cost: Part<'ItemIcon'>;
  declare m_txt_Max: Label;
  declare m_btn_Break: Button;
}

export class EquipChooseUI extends dialogLayout('zel/EquipChoose') {
  declare m_txt_Title: Label;
  declare m_grp_CurPro: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_CurPro: RichText;
  declare m_pan_ChooseEquip: Panel;
  /**
   * A VBox with the same ending as the Panel above it. The rows are not fields, so they have to be
   * found among the children, and old ones must be removed before the choice is filled again.
   */
  declare m_grp_ChooseEquip: VBox;
}

export class EquipChooseItemUI extends viewLayout('zel/EquipChooseItem') {
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_Info: RichText;
  /**
   * Choose exists as a Button, a Picture and a CheckBox in this one row. Whether a row is ticked
   * can be read from the CheckBox only; the other two have no such state of their own in these
   * fields.
   */
  declare m_btn_Choose: Button;
  declare m_img_Choose: Picture;
  declare m_ckb_Choose: CheckBox;
}

export class EquipInheritUI extends viewLayout('zel/EquipInherit') {
  declare m_img_Piece: Picture;
  declare m_txt_Name: Label;
  declare m_item_Cur: Part<'ItemIcon'>;
  /**
   * Spelled with a small c, although icon and group are m_item_Cur and m_grp_Cur. No m_ani_Next is
   * declared either, so only the current item has an animation.
   */
  declare m_ani_cur: Part<'Animation'>;
  declare m_item_Next: Part<'ItemIcon'>;
  declare m_grp_Cur: Box;
  declare m_img_Arrow: Picture;
  declare m_txt_CurLv: Label;
  declare m_txt_CurEva: Label;
  /**
   * A VBox for the current properties, but m_grp_NextProp below is a plain Box. Lines added to the
   * second are not sure to be stacked in the way of the first.
   */
  declare m_grp_CurProp: VBox;
  declare m_grp_Next: Box;
  declare m_txt_NextLv: Label;
  declare m_txt_NextEva: Label;
  declare m_grp_NextProp: Box;
  declare m_grp_Cost: Box;
  declare m_item_Cost: Part<'ItemIcon'>;
  declare m_txt_CostName: Label;
  /**
   * What is owned and what is needed are two labels. Decide whether it is enough on the numbers
   * themselves, because as text "10" sorts before "9".
   */
  declare m_txt_AllNum: Label;
  declare m_txt_NeedNum: Label;
  declare m_txt_Limit: Label;
  declare m_txt_Max: Label;
  /**
   * Upgrade and Inherit are two buttons on one view. Which one applies depends on the item, and
   * this class does not decide it, so set both whenever the item changes.
   */
  declare m_btn_Upgrade: Button;
  declare m_btn_Inherit: Button;
}

export class EquipSaleUI extends dialogLayout('zel/EquipSale') {
  declare m_txt_Title: Label;
  declare m_btn_Info: Button;
  /**
   * Six pairs of check box and count, declared from 5 down to 1 and then Low. The pairs are
   * m_ckb_Choose5 with m_txt_Num5 and so on, and m_ckb_Low with m_txt_NumLow. A loop over 1 to 5
   * leaves out Low, which has to be handled by itself.
   */
  declare m_ckb_Choose5: CheckBox;
  declare m_txt_Num5: Label;
  declare m_ckb_Choose4: CheckBox;
  declare m_txt_Num4: Label;
  declare m_ckb_Choose3: CheckBox;
  declare m_txt_Num3: Label;
  declare m_ckb_Choose2: CheckBox;
  declare m_txt_Num2: Label;
  declare m_ckb_Choose1: CheckBox;
  declare m_txt_Num1: Label;
  declare m_ckb_Low: CheckBox;
  declare m_txt_NumLow: Label;
}

export class EquipSmeltUI extends dialogLayout('zel/EquipSmelt') {
  declare m_txt_Title: Label;
  /**
   * Nine slots, 0 to 8, each an icon followed by its own animation. Unlike EquipBatchSmeltUI,
   * whose pairs start at 1, the first slot here is 0 and the last is 8.
   */
  declare m_item_Equip0: Part<'ItemIcon'>;
  declare m_ani_Smelt0: Part<'Animation'>;
  declare m_item_Equip1: Part<'ItemIcon'>;
  declare m_ani_Smelt1: Part<'Animation'>;
  declare m_item_Equip2: Part<'ItemIcon'>;
  declare m_ani_Smelt2: Part<'Animation'>;
  declare m_item_Equip3: Part<'ItemIcon'>;
  declare m_ani_Smelt3: Part<'Animation'>;
  declare m_item_Equip4: Part<'ItemIcon'>;
  declare m_ani_Smelt4: Part<'Animation'>;
  declare m_item_Equip5: Part<'ItemIcon'>;
  declare m_ani_Smelt5: Part<'Animation'>;
  declare m_item_Equip6: Part<'ItemIcon'>;
  declare m_ani_Smelt6: Part<'Animation'>;
  declare m_item_Equip7: Part<'ItemIcon'>;
  declare m_ani_Smelt7: Part<'Animation'>;
  declare m_item_Equip8: Part<'ItemIcon'>;
  declare m_ani_Smelt8: Part<'Animation'>;
  /**
   * EquipBatchSmeltUI has a check box of the same name. They are two controls, so a choice made in
   * one dialog appears in the other only if the caller carries it over.
   */
  declare m_ckb_Retain: CheckBox;
}

export class FightBottomMenuUI extends viewLayout('zel/FightBottomMenu') {
  declare m_grp_Other: Box;
  declare m_grp_ErgentTask: Box;
  declare m_img_Entrust: Picture;
  declare m_grp_Pro: Box;
  /**
   * The entrusted task has this bar and m_txt_Pro; the win progress further down has m_bar_WinPro
   * and m_txt_WinPro. Take both fields from the same pair, since the types alone would allow a
   * cross.
   */
  declare m_bar_Pro: ProgressBar;
  declare m_txt_Pro: Label;
  /**
   * Written with a small e, while the picture and the text are m_img_Entrust and m_div_Entrust.
   * The exact case matters.
   */
  declare m_ani_entrust: Part<'Animation'>;
  declare m_div_Entrust: RichText;
  declare m_txt_EnGo: Label;
  declare m_img_Enarrow: Picture;
  declare m_ani_Get: Part<'Animation'>;
  declare m_img_Guide: Picture;
  declare m_grp_Boss: Box;
  declare m_ani_Boss: Part<'Animation'>;
  declare m_img_Circle: Picture;
  declare m_img_Arrow: Picture;
  declare m_img_Boss: Picture;
  declare m_img_TouchBoss: Picture;
  declare m_bar_WinPro: ProgressBar;
  declare m_txt_WinPro: Label;
  declare m_grp_AutoFight: Box;
  declare m_img_AutoFight: Picture;
  /**
   * The second arrow and circle carry a 2, while the first ones, m_img_Arrow and m_img_Circle,
   * have no number. There is no m_img_Arrow1, so names cannot be built by counting from 1.
   */
  declare m_img_Arrow2: Picture;
  declare m_img_Circle2: Picture;
  declare m_img_AllPass: Picture;
  declare m_grp_Alice: Box;
  declare m_img_Alice: Picture;
  declare m_grp_CopyAward: Box;
  /**
   * Box occurs here as a Picture and next as an animation part, m_ani_Box, with m_ani_Open beside
   * them. The three do not follow one another by themselves, so the order of closed, opening and
   * open is up to the caller.
   */
  declare m_img_Box: Picture;
  declare m_ani_Box: Part<'Animation'>;
  declare m_img_Role: Picture;
  declare m_txt_Progress: Label;
  declare m_ani_Open: Part<'Animation'>;
  declare m_ani_Achieve: Part<'Animation'>;
  /**
   * One small dialog frame with a title and a close button, and three groups after it: MiniBoss,
   * MiniEquip and MiniLvUpGift. Nothing here keeps them apart, so showing one calls for hiding the
   * other two.
   */
  declare m_grp_MiniDlg: Box;
  declare m_txt_MiniTitle: Label;
  declare m_btn_MiniClose: Button;
  declare m_grp_MiniBoss: Box;
  declare m_img_MiniBoss: Picture;
  declare m_txt_bossLv: Label;
  declare m_txt_MiniBoss: Label;
  declare m_btn_MiniFight: Button;
  declare m_grp_MiniEquip: Box;
  declare m_item_MiniEquip: Part<'ItemIcon'>;
  declare m_btn_MiniEquip: Button;
  declare m_grp_MiniLvUpGift: Box;
  /**
   * Only an icon is declared for this group. The boss has m_btn_MiniFight and the equipment
   * m_btn_MiniEquip, but there is no button field for the gift.
   */
  declare m_item_MiniLvUpGift: Part<'ItemIcon'>;
}

export class FightLeftMenuUI extends viewLayout('zel/FightLeftMenu') {
  declare m_grp_Content: Box;
  declare m_grp_PkGo: Box;
  /**
   * A Picture, although the prefix suggests a Button. Members that only Button has cannot be used
   * on it, and a list of all buttons made by type does not include it.
   */
  declare m_btn_PkGo: Picture;
  declare m_txt_PkEmenyName: Label;
  declare m_txt_PkEmenyLvl: Label;
  declare m_img_Employ: Picture;
  declare m_img_Pk: Picture;
  declare m_img_Monster: Picture;
  declare m_img_Boss: Picture;
  /**
   * The picture and m_ani_Devil have the same ending and are separate controls, the only entry of
   * this menu with both among the entries from m_img_Employ to m_img_Home.
   */
  declare m_img_Devil: Picture;
  declare m_ani_Devil: Part<'Animation'>;
  declare m_img_Home: Picture;
}

export class FightMidMenuUI extends viewLayout('zel/FightMidMenu') {
  declare m_grp_Icon: Box;
  declare m_img_Icon: Picture;
  declare m_txt_Info: Label;
}

export class FightReviveUI extends dialogLayout('zel/FightRevive') {
  declare m_txt_Title: Label;
  /**
   * Two groups for two kinds of revival, this one and m_grp_Devil. By name m_btn_NormalOk goes
   * with the first; Safe, Quit and RightNow are declared after the second. Only the group in use
   * should answer clicks.
   */
  declare m_grp_Normal: Box;
  declare m_txt_Free: Label;
  declare m_txt_Advice: Label;
  declare m_btn_NormalOk: Button;
  /**
   * The need of the normal case. The price in the other case is m_grp_Price, also an HBox, so the
   * compiler does not tell the two apart.
   */
  declare m_grp_Need: HBox;
  declare m_grp_Devil: Box;
  declare m_txt_Devil: Label;
  declare m_btn_Safe: Button;
  declare m_btn_Quit: Button;
  declare m_btn_RightNow: Button;
  declare m_grp_Price: HBox;
}

export class FightRightMenuUI extends viewLayout('zel/FightRightMenu') {
  declare m_grp_Video: Box;
  /**
   * Record, Stop, Share and Save are Pictures, each its own control. Which of them make sense
   * depends on whether a recording is running, and that state is not kept in this class.
   */
  declare m_img_Record: Picture;
  declare m_img_Stop: Picture;
  declare m_img_Share: Picture;
  declare m_img_Save: Picture;
  declare m_grp_Buff: HBox;
  declare m_grp_Icon: Box;
  declare m_grp_Month: Box;
  declare m_grp_Week: Box;
  /**
   * The only one of the three groups Month, Week and Alchemist that has a time label. A timer that
   * refreshes the menu has nothing to write for the other two.
   */
  declare m_grp_Alchemist: Box;
  declare m_txt_AlchemistTime: Label;
  declare m_img_Invite: Picture;
  declare m_img_Email: Picture;
  declare m_img_Task: Picture;
  declare m_img_Achieve: Picture;
  /**
   * The picture to press and m_img_RechargeTips are two fields with one being the start of the
   * other's name. A search by prefix finds both.
   */
  declare m_img_Recharge: Picture;
  declare m_img_RechargeTips: Picture;
}

export class FightTopMenuUI extends viewLayout('zel/FightTopMenu') {
  declare m_img_Shrink: Picture;
  declare m_img_Add: Picture;
  declare m_grp_Items: Box;
}

export class FightTreasureItemUI extends viewLayout('zel/FightTreasureItem') {
  declare m_item_Key: Part<'ItemIcon'>;
  declare m_txt_isLock: Label;
}

/**
 * The scene declares two boxes only. The menus, such as FightTopMenuUI or FightLeftMenuUI, are
 * views with layouts of their own and no fields of this scene, so they cannot be reached through
 * it by name.
 */
export class FightUI extends sceneLayout('zel/Fight') {
  declare m_grp_sp: Box;
  declare m_grp_menu: Box;
}

export class FlyMsgUI extends viewLayout('zel/FlyMsg') {
  declare m_div_Msg: RichText;
}

/**
 * No field is declared, yet the class is not idle: the inherited createChildren still builds the
 * layout of this address. Controls without a field can be reached only as children.
 */
export class GameMenuUI extends viewLayout('zel/GameMenu') {}

/**
 * Two independent tips with a group and a text each, numbered 1 and 2. m_grp_Ground and
 * m_img_Arrow carry no number and are declared with the first; the second tip has no arrow of its
 * own.
 */
export class GuideTipsUI extends viewLayout('zel/GuideTips') {
  declare m_grp_Info1: Box;
  declare m_grp_Ground: Box;
  declare m_img_Arrow: Picture;
  declare m_txt_Info1: Label;
  declare m_grp_Info2: Box;
  declare m_txt_Info2: Label;
}

export class HurtCiZhuUI extends viewLayout('zel/HurtCiZhu') {
  /**
   * The second text is declared before the first. Go by the suffix, as the place in the list says
   * nothing about the order of use.
   */
  declare m_div_Str2: RichText;
  declare m_div_Str1: RichText;
}

export class LevelUpUI extends viewLayout('zel/LevelUp') {
  /**
   * The animation and the level text are separate, so the new level has to be written before the
   * animation starts if the two are to show the same moment.
   */
  declare m_ani_Up: Part<'Animation'>;
  declare m_grp_Lv: VBox;
  declare m_txt_Lv: Label;
}

export class LootItemUI extends viewLayout('zel/LootItem') {
  declare m_img_Box: Picture;
  declare m_img_Loot: Picture;
  declare m_img_Light: Picture;
  declare m_txt_Name: Label;
}

export class MainMenuUI extends viewLayout('zel/MainMenu') {
  /**
   * The same pair, m_grp_Chat and m_div_Chat with the same types, is in TeamOrganizeUI. A chat
   * line written to one does not reach the other.
   */
  declare m_grp_Chat: Box;
  declare m_div_Chat: RichText;
}

export class GainItemUI extends viewLayout('zel/GainItem') {
  declare m_grp_Box: Box;
  declare m_img_Bg: Picture;
  declare m_txt_Order: Label;
  declare m_txt_Info: Label;
}

export class GainWayUI extends dialogLayout('zel/GainWay') {
  declare m_grp_Bg: Box;
  declare m_txt_Title: Label;
  declare m_grp_Way1: Box;
  declare m_item_Icon1: Part<'ItemIcon'>;
  /**
   * The empty-list texts count from 0 while the ways count from 1. The first way, with m_grp_Way1
   * and m_list_Way1, has m_txt_Noway0, and the second has m_txt_Noway1: subtract one from the
   * number of the way.
   */
  declare m_txt_Noway0: Label;
  declare m_list_Way1: List;
  declare m_grp_Way2: Box;
  declare m_txt_Num: Label;
  declare m_img_BuyNum: Picture;
  declare m_txt_Limit: Label;
  /**
   * The digits of the cost pictures do not mean way 1 and way 2. Both are declared among the
   * fields of the second way: this one next to m_txt_AllPrice, and m_img_Cost1 next to
   * m_txt_Price.
   */
  declare m_img_Cost2: Picture;
  declare m_txt_AllPrice: Label;
  /**
   * The icon of the second way. m_item_Icon1 above belongs to the first, so a change of the wanted
   * item has to reach both icons.
   */
  declare m_item_Icon2: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_img_Cost1: Picture;
  declare m_txt_Price: Label;
  declare m_btn_Buy: Button;
  declare m_btn_Recharge: Button;
  declare m_txt_Noway1: Label;
  declare m_list_Way2: List;
}

export class GetItemUI extends viewLayout('zel/GetItem') {
  declare m_grp_Content: Box;
  declare m_txt_Name: Label;
  declare m_txt_Num: Label;
}

export class GetNewSkillUI extends dialogLayout('zel/GetNewSkill') {
  declare m_grp_NewSkill: Box;
  declare m_img_SkillIcon: Picture;
  declare m_txt_Name: Label;
}

export class GetRewardsInfoUI extends dialogLayout('zel/GetRewardsInfo') {
  /**
   * Beside the list there is only an animation: neither a title nor a button is declared. Closing
   * the dialog cannot be bound to a named button.
   */
  declare m_list_Rewards: List;
  declare m_ani_Flash: Part<'Animation'>;
}

export class ItemComposeUI extends dialogLayout('zel/ItemCompose') {
  declare m_txt_Title: Label;
  declare m_txt_Name: Label;
  declare m_item_Target: Part<'ItemIcon'>;
  /**
   * The materials have a common HBox and no fields of their own, so their number is open. When
   * another target is shown, the former materials must be taken out first or they stay beside the
   * new ones.
   */
  declare m_grp_Material: HBox;
  declare m_btn_Compose: Button;
}

export class ItemDetailUI extends dialogLayout('zel/ItemDetail') {
  declare m_txt_Title: Label;
  declare m_grp_Content: Box;
  declare m_img_Bg: Picture;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_txt_Part: Label;
  declare m_txt_Info: Label;
  declare m_pan_Detail: Panel;
  declare m_grp_Detail: VBox;
  declare m_txt_Detail: Label;
  /**
   * One dialog serves many kinds of item, and this stack separates their controls. All of them are
   * flat fields, thirteen buttons in total, so choosing a page and filling the fields that sit on
   * it are two steps which the caller must keep in agreement.
   */
  declare m_stk_Oper: ViewStack;
  declare m_btn_GetWay: Button;
  declare m_btn_Wear: Button;
  declare m_btn_Comp: Button;
  /**
   * Not the same as m_btn_RewardSure near the end. A handler for confirming a reward bound here
   * would react to the wrong button.
   */
  declare m_btn_Sure: Button;
  declare m_txt_Num: Label;
  declare m_txt_SaleTips: Label;
  declare m_grp_Cost: Box;
  declare m_txt_CostTitle: Label;
  declare m_img_CostItem: Picture;
  declare m_txt_CostNum: Label;
  declare m_btn_UseItem: Button;
  declare m_btn_SaleItem: Button;
  declare m_btn_OpenBox: Button;
  declare m_txt_Energy: Label;
  declare m_btn_SaleEquip: Button;
  declare m_btn_DecoEquip: Button;
  /**
   * Lock and Unlock are two buttons and not one with two texts. After the state of the item
   * changes, both have to be set, or the one just pressed stays offered.
   */
  declare m_btn_Unlock: Button;
  declare m_btn_Lock: Button;
  declare m_txt_State: Label;
  declare m_txt_NeedLv: Label;
  declare m_grp_Reward: Box;
  declare m_list_Reward: List;
  declare m_txt_RewardTips: Label;
  /**
   * Selecting and confirming are separate presses: this button and m_btn_RewardSure. The selection
   * made in between is kept in neither of them.
   */
  declare m_btn_SelectReward: Button;
  declare m_btn_RewardSure: Button;
}

/**
 * ItemIcon is also the key that the m_item_ and m_equip fields of this module pass to Part. A
 * change to this layout should be checked against those small uses as well as the large ones.
 */
export class ItemIconUI extends viewLayout('zel/ItemIcon') {
  declare m_grp_Content: Box;
  declare m_img_Bg: Picture;
  declare m_img_Icon: Picture;
  declare m_img_SpBg: Picture;
  declare m_img_SpIco: Picture;
  declare m_img_Job: Picture;
  declare m_img_Quality: Picture;
  /**
   * Three separate locks: slot, box and equipment. An icon used again for another item has to set
   * all three, because clearing one says nothing about the others.
   */
  declare m_img_SlotLock: Picture;
  declare m_img_BoxLock: Picture;
  declare m_img_EquipLock: Picture;
  declare m_img_Add: Picture;
  declare m_img_Select: Picture;
  /**
   * The descriptions are not uniform. 1 and 2 have a group and a label, 3 has a label only, there
   * is no 4, and 5 is the Picture m_img_Des5. A loop over 1 to 5 would therefore break at the
   * third step.
   */
  declare m_grp_Des1: Box;
  declare m_txt_Des1: Label;
  declare m_grp_Des2: Box;
  declare m_txt_Des2: Label;
  declare m_txt_Des3: Label;
  declare m_img_Des5: Picture;
  declare m_ani_Item: Part<'Animation'>;
  declare m_img_Rare: Picture;
}

export class JumpWayUI extends dialogLayout('zel/JumpWay') {
  declare m_txt_Title: Label;
  /**
   * Like LvlUpWayUI a title and one list, but the list fields differ in name, m_list_JumpTo here
   * and m_list_Way there. The two dialogs are thus different types to the compiler.
   */
  declare m_list_JumpTo: List;
}

export class LvlUpWayUI extends dialogLayout('zel/LvlUpWay') {
  declare m_txt_Title: Label;
  declare m_list_Way: List;
}

export class FairyAwakenUI extends viewLayout('zel/FairyAwaken') {
  declare m_txt_Name: Label;
  declare m_list_Fairy: List;
  declare m_txt_Combat: Label;
  declare m_img_Show: Picture;
  declare m_grp_Ani: Box;
  declare m_ani_Fairy: Part<'Animation'>;
  declare m_txt_Not: Label;
  declare m_grp_Cur: HBox;
  declare m_txt_CurLv: Label;
  /**
   * RichText for the current level; the next level has m_div_NextProp, with its own level label.
   * At the highest level there is no next, and m_txt_Max has to take over from m_grp_Next.
   */
  declare m_div_CurProp: RichText;
  declare m_txt_Max: Label;
  declare m_img_Arrow: Picture;
  declare m_grp_Next: HBox;
  declare m_txt_NextLv: Label;
  declare m_div_NextProp: RichText;
  declare m_div_Inborn: RichText;
  /**
   * Four skill parts of one type: the inborn one without a number, then 0 to 2. A loop over the
   * numbers leaves out the inborn skill, which also has a text of its own, m_div_Inborn.
   */
  declare m_skill_Inborn: Part<'FairySkillItem'>;
  declare m_skill_Item0: Part<'FairySkillItem'>;
  declare m_skill_Item1: Part<'FairySkillItem'>;
  declare m_skill_Item2: Part<'FairySkillItem'>;
  declare m_grp_Cost: Box;
  declare m_txt_CostTitle: Label;
  declare m_img_Cost: Picture;
  declare m_txt_CostName: Label;
  /**
   * Owned and needed are two labels. With 3 owned and 5 needed the caller writes both and works
   * out for itself that the cost is not met.
   */
  declare m_txt_CostHave: Label;
  declare m_txt_CostNeed: Label;
  declare m_txt_Cond: Label;
  /**
   * Awaken and Upgrade are two buttons for one fairy at different stages. Set both when another
   * fairy is chosen, since the list does not do so.
   */
  declare m_btn_Awaken: Button;
  declare m_btn_Upgrade: Button;
}

export class FairyItemUI extends viewLayout('zel/FairyItem') {
  /**
   * Written m_Img_ with a capital I, as is m_Img_Select below. The usual m_img_Icon is not a field
   * of this class, and the compiler rejects it.
   */
  declare m_Img_Icon: Picture;
  declare m_txt_Name: Label;
  declare m_Img_Select: Picture;
}

export class FairyMainUI extends viewLayout('zel/FairyMain') {
  declare m_img_Bg: Picture;
  declare m_ani_Fairy: Part<'Animation'>;
  declare m_txt_Attack: Label;
  declare m_txt_Hp: Label;
  declare m_txt_Defence: Label;
  declare m_txt_MagicDefence: Label;
  declare m_txt_Combat: Label;
  declare m_bar_Exp: ProgressBar;
  declare m_txt_ExpPoint: Label;
  declare m_img_Active: Picture;
  declare m_img_Pray: Picture;
  declare m_ani_Pray: Part<'Animation'>;
  declare m_img_Awaken: Picture;
  declare m_list_Skill: List;
  declare m_txt_WingLv: Label;
  declare m_txt_WingName: Label;
  /**
   * The stars have one box here and one for their animations, m_grp_StarAni. Single stars have no
   * fields as they have in DevilArmsUI, so they must be addressed as children of these boxes.
   */
  declare m_grp_Star: Box;
  declare m_grp_StarAni: Box;
  /**
   * Each way of training has a button and a number: m_btn_Normal with m_txt_NormalNum, m_btn_High
   * with m_txt_HighNum. The numbers have to be refreshed after either button is used.
   */
  declare m_btn_Normal: Button;
  declare m_txt_NormalNum: Label;
  declare m_btn_High: Button;
  declare m_txt_HighNum: Label;
  /**
   * The word Active occurs as a Button here and as the Picture m_img_Active above. Evolution
   * likewise is a Button and an animation part.
   */
  declare m_btn_Active: Button;
  declare m_btn_Evolution: Button;
  declare m_btn_OneKey: Button;
  /**
   * Gold, diamonds and tears have a label each. FairyPrayUI has only the last two under these
   * names, so a refresh shared by both views must treat gold as optional.
   */
  declare m_txt_NumGold: Label;
  declare m_txt_NumDiamond: Label;
  declare m_txt_NumTears: Label;
  declare m_txt_Max: Label;
  declare m_ani_Evolution: Part<'Animation'>;
}

export class FairyPrayUI extends viewLayout('zel/FairyPray') {
  declare m_img_Bg: Picture;
  declare m_ani_Fairy: Part<'Animation'>;
  declare m_txt_Name: Label;
  declare m_grp_Pray: Box;
  declare m_txt_LeftLv: Label;
  declare m_txt_RightLv: Label;
  declare m_img_Select: Picture;
  declare m_txt_WingTitle: Label;
  declare m_txt_CurLv: Label;
  /**
   * Properties come in two columns, 1 and 2, for the current and the next level. Column 1 is
   * m_div_CurPorp1 beside m_div_NextPorp1; the spelling must be kept as it stands.
   */
  declare m_div_CurPorp1: RichText;
  declare m_div_CurPorp2: RichText;
  declare m_box_NextLv: Box;
  declare m_txt_NextLv: Label;
  declare m_div_NextPorp1: RichText;
  declare m_div_NextPorp2: RichText;
  declare m_grp_Need: Box;
  declare m_txt_NeedNum: Label;
  /**
   * Decides whether diamonds may be used in place of what is missing. Read it at the moment of
   * m_btn_Pray, because the box can be changed at any time before that.
   */
  declare m_ckb_UseDiamond: CheckBox;
  declare m_btn_Pray: Button;
  /**
   * For the highest level, where m_box_NextLv has nothing to show. The two are independent
   * controls, so set both on every refresh.
   */
  declare m_txt_LvMax: Label;
  declare m_txt_SuccessRate: Label;
  declare m_txt_UpLvNeed: Label;
  declare m_txt_NumDiamond: Label;
  declare m_txt_NumTears: Label;
}

export class FairySkillInfoUI extends dialogLayout('zel/FairySkillInfo') {
  declare m_txt_Title: Label;
  declare m_img_Border: Picture;
  declare m_Img_Skill: Picture;
  declare m_txt_Info: Label;
  declare m_txt_Cond: Label;
}

export class FairySkillItemUI extends viewLayout('zel/FairySkillItem') {
  declare m_grp_Skill: Box;
  declare m_img_Skill: Picture;
  declare m_ani_Skill: Part<'Animation'>;
}

export class FairyTrainUI extends dialogLayout('zel/FairyTrain') {
  declare m_txt_Title: Label;
  /**
   * Two CheckBox fields and no RadioGroup as in PartnerMainUI. Both can be ticked at once unless
   * the caller clears one when the other is set.
   */
  declare m_ckb_Common: CheckBox;
  declare m_ckb_Advanced: CheckBox;
  declare m_img_Item: Picture;
  declare m_txt_ItemNeed: Label;
  declare m_ckb_UseDiamond: CheckBox;
  declare m_txt_CurLv: Label;
  declare m_txt_CurStar: Label;
  declare m_txt_NextLv: Label;
  declare m_txt_DiamondNeed: Label;
}

export class FishDetailUI extends dialogLayout('zel/FishDetail') {
  declare m_txt_Title: Label;
  declare m_item_Reward: Part<'ItemIcon'>;
  declare m_txt_FishName: Label;
  declare m_img_FishPic: Picture;
  declare m_ani_OpenBox: Part<'Animation'>;
  declare m_txt_Desc: Label;
  declare m_txt_HaveNum: Label;
  /**
   * Open and Fish are separate buttons for one entry: by name one opens a box and one goes
   * fishing. The caller has to choose by the kind of entry shown.
   */
  declare m_btn_Open: Button;
  declare m_btn_Fish: Button;
  declare m_grp_FishInfo: Box;
  declare m_div_FishType: RichText;
  /**
   * Three of the names differ only by My: the best fish at all and the player's own. The texts
   * m_div_MaxFish and m_div_MyMaxFish go with the pictures m_img_MaxFish and m_img_MyMaxFish.
   */
  declare m_div_MaxFish: RichText;
  declare m_div_MyMaxFish: RichText;
  declare m_img_MaxFish: Picture;
  declare m_img_MyMaxFish: Picture;
  declare m_img_FishWeight: Picture;
  declare m_txt_FishWeight: Label;
  declare m_img_TopRank: Picture;
}

export class FishRankItemUI extends viewLayout('zel/FishRankItem') {
  declare m_txt_UserName: Label;
  declare m_txt_FishInfo: Label;
  declare m_img_Rank: Picture;
  declare m_img_Fish: Picture;
  /**
   * A List inside a row that is itself shown in a list. Each row therefore needs its own reward
   * data, and a row used again has to replace that data even if the new entry has none.
   */
  declare m_list_Rewards: List;
  declare m_txt_Rank: Label;
}

export class FishRankUI extends viewLayout('zel/FishRank') {
  declare m_list_Rank: List;
  declare m_txt_SelfResult: Label;
  declare m_txt_EndTime: Label;
  declare m_btn_GoFishing: Button;
}

export class FisheryUI extends viewLayout('zel/Fishery') {
  declare m_img_FisheryBg: Picture;
  declare m_txt_tips: Label;
  /**
   * The start and the end have an animation each, and the picture of the rod and arrow lie in
   * m_grp_Fishing. Starting the second does not stop the first, so the order is up to the caller.
   */
  declare m_ani_FishStart: Part<'Animation'>;
  declare m_ani_FishEnd: Part<'Animation'>;
  declare m_grp_Fishing: Box;
  declare m_img_FishingRod: Picture;
  declare m_img_Arrow: Picture;
  declare m_btn_Finish: Button;
  declare m_grp_SelectBait: Box;
  declare m_btn_Bait: Button;
  declare m_btn_GoldBait: Button;
  /**
   * The costs are numbered 1 and 2, each with a text, a picture and a number, but the buttons are
   * m_btn_Bait and m_btn_GoldBait without numbers. The link between button and cost has to be
   * written out.
   */
  declare m_txt_Cost1: Label;
  declare m_img_Cost1: Picture;
  declare m_txt_CostNum1: Label;
  declare m_txt_Cost2: Label;
  declare m_img_Cost2: Picture;
  declare m_txt_CostNum2: Label;
  declare m_img_BestFish: Picture;
  declare m_txt_Title: Label;
  declare m_txt_BestResult: Label;
}

export class FishingUI extends viewLayout('zel/Fishing') {
  declare m_grp_tips: Box;
  declare m_txt_Time: Label;
  declare m_txt_Desc: RichText;
  declare m_tab_Fishing: Tab;
  declare m_grp_Item0: Box;
  declare m_txt_Title: Label;
  /**
   * Three fishing grounds counted from 1, while the groups of the two tabs count from 0. An index
   * from one series must not be used for the other.
   */
  declare m_img_Fishery1: Picture;
  declare m_img_Fishery2: Picture;
  declare m_img_Fishery3: Picture;
  /**
   * A Fishery part in spite of the m_grp_ prefix. The controls declared in FisheryUI, such as
   * m_btn_Finish, are therefore to be looked for on this part and not on the view.
   */
  declare m_grp_Fishery: Part<'Fishery'>;
  /**
   * A FishRank part, while m_grp_Item0 above is a plain Box. The two numbers look alike but only
   * what Box and the part have in common can be used on either.
   */
  declare m_grp_Item1: Part<'FishRank'>;
}

export class ForgeGemUI extends viewLayout('zel/ForgeGem') {
  /**
   * Four gems, 0 to 3, with a picture, a name and a property each. The second gem is
   * m_img_GemIcon1, m_txt_GemName1 and m_txt_GemPro1.
   */
  declare m_img_GemIcon0: Picture;
  declare m_txt_GemName0: Label;
  declare m_txt_GemPro0: Label;
  declare m_img_GemIcon1: Picture;
  declare m_txt_GemName1: Label;
  declare m_txt_GemPro1: Label;
  declare m_img_GemIcon2: Picture;
  declare m_txt_GemName2: Label;
  declare m_txt_GemPro2: Label;
  declare m_img_GemIcon3: Picture;
  declare m_txt_GemName3: Label;
  declare m_txt_GemPro3: Label;
  /**
   * At the highest level there is nothing more to pay, so this text and m_grp_Cost are
   * alternatives. Nothing here links them; set both on each refresh.
   */
  declare m_txt_Max: Label;
  declare m_grp_Cost: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_img_Upgrade: Picture;
  declare m_btn_Upgrade: Button;
}

export class ForgeMagicUI extends viewLayout('zel/ForgeMagic') {
  declare m_txt_MagicLv: Label;
  declare m_txt_NoFall: Label;
  declare m_txt_Max: Label;
  declare m_txt_Rate: Label;
  /**
   * Three property lines, 0 to 2, each with an arrow, a current and a next value. An item with
   * fewer properties leaves lines over, and all three fields of such a line have to be cleared.
   */
  declare m_img_Arrow0: Picture;
  declare m_txt_CurPro0: Label;
  declare m_txt_NextPro0: Label;
  declare m_img_Arrow1: Picture;
  declare m_txt_CurPro1: Label;
  declare m_txt_NextPro1: Label;
  declare m_img_Arrow2: Picture;
  declare m_txt_CurPro2: Label;
  declare m_txt_NextPro2: Label;
  declare m_grp_FallInfo: Box;
  /**
   * The level after a fall and the safe level are two labels of m_grp_FallInfo by their place in
   * the list. m_txt_NoFall further up is the third text on the subject and must not contradict
   * them.
   */
  declare m_txt_FallLv: Label;
  declare m_txt_SafeLv: Label;
  declare m_grp_Cost: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_txt_CostGold: Label;
  declare m_grp_Prevent: HBox;
  /**
   * The only input about the prevention cost. Its state has to be read when m_btn_Magic is
   * pressed, and m_txt_PreventAll compared with m_txt_PreventNeed as numbers, not as text.
   */
  declare m_ckb_Prevent: CheckBox;
  declare m_img_PreventCost: Picture;
  declare m_txt_PreventName: Label;
  declare m_txt_PreventAll: Label;
  declare m_txt_PreventNeed: Label;
  declare m_grp_Need: Box;
  declare m_txt_Need: Label;
  /**
   * Go and Magic are different buttons, declared after the group that holds the unmet need. Only
   * one of them fits a given state, so both have to be set together.
   */
  declare m_btn_Go: Button;
  declare m_btn_Magic: Button;
}

export class ForgeMainUI extends viewLayout('zel/ForgeMain') {
  declare m_tab_Oper: Tab;
  declare m_txt_Name: Label;
  declare m_img_Equip: Picture;
  declare m_stk_Oper: ViewStack;
  declare m_grp_CommonEquip: Box;
  /**
   * Eight common slots in the order 0 to 3, then 11 down to 8. Slots 4 to 7 have no fields here,
   * unlike in RoleMainUI, so a loop from 0 to 11 must skip them.
   */
  declare m_equip0: Part<'ItemIcon'>;
  declare m_equip1: Part<'ItemIcon'>;
  declare m_equip2: Part<'ItemIcon'>;
  declare m_equip3: Part<'ItemIcon'>;
  declare m_equip11: Part<'ItemIcon'>;
  declare m_equip10: Part<'ItemIcon'>;
  declare m_equip9: Part<'ItemIcon'>;
  declare m_equip8: Part<'ItemIcon'>;
  declare m_grp_SpiritEquip: Box;
  /**
   * Six spirit slots, 19 to 24, declared as 19, 20, 23, 22, 21, 24. The set is complete, but the
   * third field is slot 23 and not 21.
   */
  declare m_equip19: Part<'ItemIcon'>;
  declare m_equip20: Part<'ItemIcon'>;
  declare m_equip23: Part<'ItemIcon'>;
  declare m_equip22: Part<'ItemIcon'>;
  declare m_equip21: Part<'ItemIcon'>;
  declare m_equip24: Part<'ItemIcon'>;
  /**
   * Belongs to the view as a whole: one text for both m_grp_CommonEquip and m_grp_SpiritEquip. It
   * must be judged again when the kind of equipment changes.
   */
  declare m_txt_EmptyEquip: Label;
  declare m_grp_Gold: Box;
  declare m_img_Gold: Picture;
  declare m_txt_GoldNum: Label;
  declare m_grp_Diamond: Box;
  declare m_img_Diamond: Picture;
  declare m_txt_DiamondNum: Label;
}

export class ForgeRefineUI extends viewLayout('zel/ForgeRefine') {
  declare m_txt_Name: Label;
  declare m_img_Equip: Picture;
  declare m_grp_Info: Box;
  declare m_txt_Info: Label;
  declare m_txt_CurPro: Label;
  declare m_txt_NextPro: Label;
  declare m_txt_Success: Label;
  declare m_txt_Max: Label;
  declare m_txt_Need: Label;
  declare m_grp_Cost: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_txt_CostGold: Label;
  declare m_btn_Refine: Button;
  declare m_grp_Equip: Box;
  /**
   * The same eight slots and the same order as in ForgeMainUI: 0 to 3, then 11 down to 8. There
   * are no spirit slots here, and the empty text is m_txt_Empty instead of m_txt_EmptyEquip.
   */
  declare m_equip0: Part<'ItemIcon'>;
  declare m_equip1: Part<'ItemIcon'>;
  declare m_equip2: Part<'ItemIcon'>;
  declare m_equip3: Part<'ItemIcon'>;
  declare m_equip11: Part<'ItemIcon'>;
  declare m_equip10: Part<'ItemIcon'>;
  declare m_equip9: Part<'ItemIcon'>;
  declare m_equip8: Part<'ItemIcon'>;
  declare m_txt_Empty: Label;
  /**
   * Gold and diamonds with group, picture and number have the same six names in ForgeMainUI, so
   * one refresh routine can serve both views if it asks only for these fields.
   */
  declare m_grp_Gold: Box;
  declare m_img_Gold: Picture;
  declare m_txt_GoldNum: Label;
  declare m_grp_Diamond: Box;
  declare m_img_Diamond: Picture;
  declare m_txt_DiamondNum: Label;
}

export class ForgeSpiritUI extends viewLayout('zel/ForgeSpirit') {
  declare m_div_AddPro1: RichText;
  declare m_div_AddPro2: RichText;
  declare m_div_SuitPro: RichText;
  declare m_txt_Info: Label;
  declare m_grp_Open: Box;
  /**
   * A Label, while m_btn_Unlock below is the Button. m_btn_Go and m_btn_AddSpirit stand beside it,
   * so three buttons compete for one slot and the caller has to settle which are offered.
   */
  declare m_txt_Unlock: Label;
  declare m_txt_Open: Label;
  declare m_btn_Go: Button;
  declare m_txt_Preview: Label;
  declare m_img_Decompose: Picture;
  declare m_img_Treasure: Picture;
  declare m_btn_Unlock: Button;
  declare m_btn_AddSpirit: Button;
}

export class ForgeStarUI extends viewLayout('zel/ForgeStar') {
  declare m_txt_StarInfo: Label;
  declare m_txt_StarCurPro: Label;
  declare m_txt_StarNextPro: Label;
  declare m_txt_Max: Label;
  declare m_txt_FailTip: Label;
  /**
   * Star and break have separate texts for info, current and next value: m_txt_StarCurPro against
   * m_txt_BreakCurPro, and so on. The group exists for the break alone, so the star texts have to
   * be handled one by one.
   */
  declare m_grp_Break: Box;
  declare m_txt_BreakInfo: Label;
  declare m_txt_BreakCurPro: Label;
  declare m_txt_BreakNextPro: Label;
  declare m_grp_Cost: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_txt_CostGold: Label;
  /**
   * A check box of this name is also in EquipSaleUI. The name is all they share, and the state of
   * one says nothing about the other.
   */
  declare m_ckb_Low: CheckBox;
  declare m_img_UpStar: Picture;
  /**
   * The button for the star; m_btn_Break stands beside it. The animation m_ani_UpStar has no
   * counterpart for the break.
   */
  declare m_btn_UpStar: Button;
  declare m_btn_Break: Button;
  declare m_ani_UpStar: Part<'Animation'>;
}

export class ForgeStrengthUI extends viewLayout('zel/ForgeStrength') {
  declare m_txt_RefineTip: Label;
  declare m_txt_CurPro: Label;
  declare m_txt_NextPro: Label;
  declare m_txt_Max: Label;
  declare m_grp_Cost: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_txt_CostGold: Label;
  /**
   * ForgeRefineUI has a button of the same name. Here it stands next to m_btn_Strength and goes
   * with m_txt_RefineTip, so the two must not share a handler without checking which view sent the
   * click.
   */
  declare m_btn_Refine: Button;
  declare m_btn_Strength: Button;
  declare m_ani_Btn: Part<'Animation'>;
  /**
   * By name it acts on all items, while m_btn_Strength acts on one. The cost labels above are
   * single fields, so they can describe just one of the two at a time.
   */
  declare m_btn_StrengAll: Button;
}

export class GrowItemUI extends viewLayout('zel/GrowItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
  declare m_txt_Desc: Label;
}

export class GrowMainUI extends viewLayout('zel/GrowMain') {
  declare m_list_Grow: List;
}

export class HalidomBoxCompoundUI extends dialogLayout('zel/HalidomBoxCompound') {
  declare m_txt_Title: Label;
  declare m_list_Rewards: List;
}

export class HalidomBoxItemUI extends viewLayout('zel/HalidomBoxItem') {
  declare m_img_Bg: Picture;
  declare m_img_Light: Picture;
  declare m_img_Cost: Picture;
  /**
   * Owned number and need are two labels, and m_ckb_Remind belongs to the row. A row that is
   * filled again must take the check from the data of the new box.
   */
  declare m_txt_HaveNum: Label;
  declare m_txt_NeedItem: Label;
  declare m_ckb_Remind: CheckBox;
}

export class HalidomBoxUI extends dialogLayout('zel/HalidomBox') {
  declare m_txt_Title: Label;
  declare m_list_Box: List;
  declare m_div_Info: RichText;
  /**
   * Next to a list, this text is for the case without entries. The list does not switch it, so it
   * has to be set each time the data changes.
   */
  declare m_txt_Empty: Label;
}

export class HalidomItemUI extends viewLayout('zel/HalidomItem') {
  declare m_item_Icon: Part<'ItemIcon'>;
  /**
   * Time and unlock text are separate labels, and one can be left over from an earlier entry.
   * Write both whenever the item is filled, with an empty text for the one that does not apply.
   */
  declare m_txt_Time: Label;
  declare m_txt_Unlock: Label;
}

export class HalidomUseItemUI extends viewLayout('zel/HalidomUseItem') {
  declare m_div_Msg: RichText;
  declare m_txt_Time: Label;
}

export class HeroItemUI extends viewLayout('zel/HeroItem') {
  /**
   * A slot is either usable, with this group, or locked, with m_grp_Unlock. The two groups do not
   * exclude each other by themselves.
   */
  declare m_grp_Normal: Box;
  declare m_img_Icon: Picture;
  declare m_img_Select: Picture;
  declare m_img_Pos: Picture;
  declare m_grp_Unlock: Box;
  declare m_txt_Unlock: Label;
  declare m_img_Lock: Picture;
}

export class HeroMenuUI extends viewLayout('zel/HeroMenu') {
  declare m_txt_Name: Label;
  declare m_txt_Combat: Label;
  declare m_img_Pet: Picture;
  declare m_img_Inherit: Picture;
  /**
   * Four slots, 0 to 3, typed as HeroItem parts, the key that agrees with the address of
   * HeroItemUI. HeroMenuOtherUI uses HeroItemOther parts under the same names.
   */
  declare m_heroItem0: Part<'HeroItem'>;
  declare m_heroItem1: Part<'HeroItem'>;
  declare m_heroItem2: Part<'HeroItem'>;
  declare m_heroItem3: Part<'HeroItem'>;
}

export class HeroQueneItemUI extends viewLayout('zel/HeroQueneItem') {
  declare m_img_Bg: Picture;
  declare m_img_Hero: Picture;
  declare m_txt_Pos: Label;
  declare m_txt_Job: Label;
  declare m_img_Select: Picture;
}

export class HeroQueneUI extends dialogLayout('zel/HeroQuene') {
  declare m_txt_Title: Label;
  /**
   * An HBox and not a List: no data can be handed to it for rows to be made. The caller adds the
   * entries and must remove the old ones first.
   */
  declare m_grp_Hero: HBox;
}

export class InheritEquipBagItemUI extends viewLayout('zel/InheritEquipBagItem') {
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_Info: RichText;
  /**
   * Upgrade, Compose and Decompose share a row. AbyssEquipBagItemUI has only the last of them, so
   * a common handler can rely on m_btn_Decompose alone.
   */
  declare m_btn_Upgrade: Button;
  declare m_btn_Compose: Button;
  declare m_btn_Decompose: Button;
}

/**
 * The same three fields as AbyssEquipBagUI, with the same types. The compiler lets one stand for
 * the other, although their rows differ in class and in buttons.
 */
export class InheritEquipBagUI extends dialogLayout('zel/InheritEquipBag') {
  declare m_txt_Title: Label;
  declare m_list_Equip: List;
  declare m_txt_Empty: Label;
}

export class MagicSchoolUI extends viewLayout('zel/MagicSchool') {
  /**
   * Two Shapes, so the figure and the lines can be redrawn apart from each other. These are the
   * only Shape fields in this module.
   */
  declare m_spr_Graph: Shape;
  declare m_spr_Line: Shape;
  /**
   * Five books numbered from 1 to 5, each with a picture and an animation. There is no book 0, so
   * a zero-based index needs one added: index 4 is m_img_Book5.
   */
  declare m_img_Book1: Picture;
  declare m_ani_Book1: Part<'Animation'>;
  declare m_img_Book2: Picture;
  declare m_ani_Book2: Part<'Animation'>;
  declare m_img_Book3: Picture;
  declare m_ani_Book3: Part<'Animation'>;
  declare m_img_Book4: Picture;
  declare m_ani_Book4: Part<'Animation'>;
  declare m_img_Book5: Picture;
  declare m_ani_Book5: Part<'Animation'>;
  declare m_txt_MagicLv: Label;
  declare m_txt_BookLv: Label;
  /**
   * Names and values on the left and right are two labels, while the whole text of the properties
   * is the RichText m_div_Prop further down. They are three fields to clear when the book changes.
   */
  declare m_txt_PropLeft: Label;
  declare m_txt_PropRight: Label;
  declare m_txt_Exp: Label;
  declare m_bar_Exp: ProgressBar;
  declare m_div_Prop: RichText;
  declare m_btn_Reset: Button;
  declare m_btn_Study: Button;
  declare m_txt_Cost: Label;
  declare m_txt_Point: Label;
  declare m_btn_Add: Button;
}

export class MagicStoneUI extends dialogLayout('zel/MagicStone') {
  declare m_txt_Title: Label;
  declare m_item_Stone: Part<'ItemIcon'>;
  /**
   * The name of the stone, while m_txt_Name near the end stands with m_img_Need and m_txt_Num.
   * Both are Label, so the wrong one would be accepted.
   */
  declare m_txt_ItemName: Label;
  /**
   * Four heroes, 0 to 3, with six fields each: group, selection, picture, job, use and point. For
   * the last hero all six end in 3. Selecting one means clearing m_img_Select on the other three.
   */
  declare m_grp_Hero0: Box;
  declare m_img_Select0: Picture;
  declare m_img_Hero0: Picture;
  declare m_txt_Job0: Label;
  declare m_txt_Use0: Label;
  declare m_txt_Point0: Label;
  declare m_grp_Hero1: Box;
  declare m_img_Select1: Picture;
  declare m_img_Hero1: Picture;
  declare m_txt_Job1: Label;
  declare m_txt_Use1: Label;
  declare m_txt_Point1: Label;
  declare m_grp_Hero2: Box;
  declare m_img_Select2: Picture;
  declare m_img_Hero2: Picture;
  declare m_txt_Job2: Label;
  declare m_txt_Use2: Label;
  declare m_txt_Point2: Label;
  declare m_grp_Hero3: Box;
  declare m_img_Select3: Picture;
  declare m_img_Hero3: Picture;
  declare m_txt_Job3: Label;
  declare m_txt_Use3: Label;
  declare m_txt_Point3: Label;
  declare m_img_Need: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Num: Label;
  declare m_btn_Use: Button;
}

export class MaidCafeUI extends viewLayout('zel/MaidCafe') {
  declare m_txt_LuxuryLv: Label;
  declare m_txt_ReputationLv: Label;
  declare m_txt_MaidLv: Label;
  /**
   * One Tab and one ViewStack serve three levels shown at the top. The fields below are flat and
   * repeat their words from page to page, so check the letters De, Adv or Maid before using one.
   */
  declare m_tab_Maid: Tab;
  declare m_stk_Maid: ViewStack;
  declare m_txt_Exp: Label;
  declare m_txt_Charge: Label;
  declare m_txt_ExpPer: Label;
  declare m_txt_ChargePer: Label;
  /**
   * Experience and charge have total labels and labels per unit, m_txt_ExpPer and m_txt_ChargePer.
   * After this button is used the totals change, while the rates do not have to.
   */
  declare m_btn_GetExp: Button;
  declare m_txt_DeLv: Label;
  declare m_txt_DeCurAdd: Label;
  declare m_txt_DeCurTotal: Label;
  /**
   * Holds the next level of the decoration. At the highest level there is no next, and this group
   * with m_grp_DeNeed has to be dealt with, as neither depends on the other here.
   */
  declare m_grp_DeNext: Box;
  declare m_txt_DeNextLv: Label;
  declare m_txt_DeNextAdd: Label;
  declare m_txt_DeNextTotal: Label;
  declare m_grp_DeNeed: HBox;
  declare m_img_Itemico: Picture;
  /**
   * The name and number of the item needed for decoration. The corresponding labels for
   * advertising carry a prefix, m_txt_AdvItemName and m_txt_AdvItemNum, so these two are easily
   * taken for general ones.
   */
  declare m_txt_ItemName: Label;
  declare m_txt_ItemNum: Label;
  /**
   * One of three refusal texts: m_txt_CanNot, m_txt_AdCanNot and m_txt_MaidCanNot. This one has no
   * section in its name and is declared among the decoration fields.
   */
  declare m_txt_CanNot: Label;
  declare m_img_Decoration: Picture;
  declare m_btn_Decoration: Button;
  /**
   * The word order changes here: the decoration has m_txt_DeCurAdd, the advertising
   * m_txt_CurAdvLv. A name cannot be put together from section and word by one rule.
   */
  declare m_txt_CurAdvLv: Label;
  declare m_txt_CurAdvCharge: Label;
  declare m_txt_CurAdvExp: Label;
  declare m_txt_CurAdvExpP: Label;
  declare m_grp_AdvNext: Box;
  declare m_txt_NextAdvLv: Label;
  declare m_txt_NextAdvCharge: Label;
  declare m_txt_NextAdvExp: Label;
  declare m_txt_NextAdvExpP: Label;
  /**
   * A plain Box, while m_grp_DeNeed is an HBox. A helper written for the first need group cannot
   * lean on the row layout in this one.
   */
  declare m_grp_AdvNeed: Box;
  declare m_img_AdvNeed: Picture;
  declare m_txt_AdvItemName: Label;
  declare m_txt_AdvItemNum: Label;
  declare m_txt_AdCanNot: Label;
  declare m_btn_Propaganda: Button;
  declare m_txt_CurMaidLv: Label;
  declare m_div_MaidCurProp: RichText;
  declare m_grp_MaidNext: Box;
  declare m_txt_NextMaidLv: Label;
  declare m_div_MaidNextProp: RichText;
  declare m_txt_MaidCanNot: Label;
  declare m_grp_MaidNeed: Box;
  /**
   * A VBox for several needed items, where the other two sections have one item with named labels.
   * The number of lines is open, so old ones must be removed before new ones are added.
   */
  declare m_box_MaidNeedItems: VBox;
  declare m_img_Train: Picture;
  declare m_btn_Train: Button;
  declare m_txt_Success: Label;
}

export class MaidTradeUI extends dialogLayout('zel/MaidTrade') {
  declare m_txt_Title: Label;
  declare m_txt_Lv: Label;
  declare m_txt_Day: Label;
  declare m_txt_ExpAdd: Label;
  /**
   * Spelled with a small l, so m_txt_Limit, which other classes have, is not a field here.
   */
  declare m_txt_limit: Label;
  declare m_txt_Times: Label;
  declare m_txt_Need: Label;
  declare m_txt_Exp: Label;
}

export class MailInfoUI extends viewLayout('zel/MailInfo') {
  declare m_txt_Title: Label;
  declare m_img_Get: Picture;
  /**
   * A Label here, after the TextInput of ChatMainUI and the RichText of BossDropItemUI under the
   * same name. The text of a mail can be set but not edited through it.
   */
  declare m_txt_Content: Label;
  declare m_list_Reward: List;
  /**
   * Get and Sure are separate buttons, and m_img_Get is a picture besides. A mail with rewards and
   * one without need different buttons, which the caller has to choose.
   */
  declare m_btn_Get: Button;
  declare m_btn_Sure: Button;
}

export class MailItemUI extends viewLayout('zel/MailItem') {
  /**
   * Read and received are independent: the groups Unread and Read tell the first, the pictures
   * Unget and Get the second. A mail can be read while its reward is still waiting, so do not
   * derive one pair from the other.
   */
  declare m_grp_Unread: Box;
  declare m_grp_Read: Box;
  declare m_txt_Title: Label;
  declare m_txt_Time: Label;
  declare m_img_Unget: Picture;
  declare m_img_Get: Picture;
}

export class MailSystemUI extends viewLayout('zel/MailSystem') {
  /**
   * The pair m_img_Castle and m_img_Host comes back in GuildListUI, RoleInheritUI and other views.
   * Each view has its own pictures, so setting them here does not affect the rest.
   */
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_list_Mail: List;
  declare m_btn_Get: Button;
  declare m_txt_Empty: Label;
}

export class MazeAwardItemUI extends viewLayout('zel/MazeAwardItem') {
  declare m_img_Rank: Picture;
  declare m_txt_Score: Label;
  declare m_grp_Reward: HBox;
}

export class MazeMainUI extends viewLayout('zel/MazeMain') {
  declare m_txt_Jifen: Label;
  declare m_txt_TimeLabel: Label;
  declare m_txt_Time: Label;
  declare m_ani_Maze: Part<'Animation'>;
  declare m_img_Bg: Picture;
  /**
   * The doors count 0 to 2 by their pictures and animations, but groups exist only as m_grp_Door
   * without a number and m_grp_Door1. Do not look for m_grp_Door0 or m_grp_Door2.
   */
  declare m_grp_Door: Box;
  /**
   * Each door has an inner and an outer picture and an opening animation under one number. Door 2
   * is m_img_DoorIn2, m_img_DoorOut2 and m_ani_Open2, and m_ani_Show2 further down carries the
   * same number.
   */
  declare m_img_DoorIn0: Picture;
  declare m_img_DoorOut0: Picture;
  declare m_ani_Open0: Part<'Animation'>;
  declare m_grp_Door1: Box;
  declare m_img_DoorIn1: Picture;
  declare m_img_DoorOut1: Picture;
  declare m_ani_Open1: Part<'Animation'>;
  declare m_img_DoorIn2: Picture;
  declare m_img_DoorOut2: Picture;
  declare m_ani_Open2: Part<'Animation'>;
  declare m_img_Light: Picture;
  declare m_img_NoMaze: Picture;
  declare m_img_Tip: Picture;
  declare m_grp_Open: Box;
  declare m_txt_Des: Label;
  declare m_item_Award: Part<'ItemIcon'>;
  declare m_img_Key: Picture;
  declare m_txt_Num: Label;
  declare m_ani_Show0: Part<'Animation'>;
  declare m_ani_Show1: Part<'Animation'>;
  declare m_ani_Show2: Part<'Animation'>;
  /**
   * One animation for failing, against three numbered ones for showing. It does not name a door,
   * so the door concerned has to be known to the caller.
   */
  declare m_ani_Fail: Part<'Animation'>;
}

export class MazeRankItemUI extends viewLayout('zel/MazeRankItem') {
  declare m_img_Rank: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_Name: Label;
  declare m_img_Role: Picture;
  declare m_txt_Score: Label;
  /**
   * HBoxes for a row, and m_txt_NoAward as a Label. In MazeRankUI the group m_grp_HasAward is a
   * Box and the lack of an award is a Box too, m_grp_NoAward, so the two classes need separate
   * code.
   */
  declare m_grp_HasAward: HBox;
  declare m_grp_Reward: HBox;
  declare m_txt_NoAward: Label;
}

export class MazeRankUI extends viewLayout('zel/MazeRank') {
  /**
   * The award list and the rank list stand beside one Tab and one stack. Both lists exist from the
   * start, so each can be filled whichever page is open.
   */
  declare m_tab_Rank: Tab;
  declare m_stk_Main: ViewStack;
  declare m_list_Award: List;
  declare m_img_Role: Picture;
  declare m_grp_ChInfo: Box;
  declare m_txt_Name: Label;
  declare m_txt_Score: Label;
  declare m_img_FirstRank: Picture;
  declare m_grp_FHasoAward: HBox;
  declare m_grp_ChReward: Box;
  declare m_txt_Fnoaward: Label;
  declare m_list_Rank: List;
  declare m_txt_Myrank: Label;
  declare m_txt_MyScore: Label;
  /**
   * Alternative to m_grp_HasAward just below. Both are boxes without a link between them, so a
   * change of rank must set the two in opposite ways.
   */
  declare m_grp_NoAward: Box;
  declare m_grp_HasAward: Box;
  declare m_grp_Reward: Box;
}

export class MazeRewardUI extends dialogLayout('zel/MazeReward') {
  declare m_ani_Cup: Part<'Animation'>;
  /**
   * One award only: a single icon, not a list. If there are several, the caller has to choose
   * which of them this dialog shows.
   */
  declare m_item_Award: Part<'ItemIcon'>;
  declare m_btn_OK: Button;
  declare m_txt_Score: Label;
}

export class MsgBoxUI extends dialogLayout('zel/MsgBox') {
  declare m_grp_Info: Box;
  declare m_pan_Info: Panel;
  declare m_div_Info: RichText;
  /**
   * The check has to be read before the dialog is filled for its next message, since a later use
   * can change it. Set it on each opening, or it keeps the answer to the last question.
   */
  declare m_ckb_IsCheck: CheckBox;
  /**
   * Three buttons: Cancel, Sure and Yes. Sure and Yes are different controls that may both mean
   * agreement, so a confirm action bound to one is not reached through the other.
   */
  declare m_btn_Cancel: Button;
  declare m_btn_Sure: Button;
  declare m_btn_Yes: Button;
}

export class MidItemUI extends viewLayout('zel/MidItem') {
  declare m_img_Icon: Picture;
  declare m_ani_Effect: Part<'Animation'>;
}

export class NameBarBaseUI extends viewLayout('zel/NameBarBase') {
  declare m_txt_Lv: Label;
  declare m_txt_Name: Label;
  /**
   * Two health bars, and both are ProgressBar. Which one applies is decided by the caller, and the
   * other has to be hidden or it keeps its former value.
   */
  declare m_bar_Hp: ProgressBar;
  declare m_bar_Hp2: ProgressBar;
}

/**
 * Repeats the four fields of NameBarBaseUI without extending it. To the compiler this class fits
 * wherever that type is asked for, as both come from viewLayout, but instanceof NameBarBaseUI is
 * false for it.
 */
export class NameBarMainUI extends viewLayout('zel/NameBarMain') {
  declare m_grp_Medal: Box;
  declare m_img_Medal: Picture;
  declare m_grp_Content: HBox;
  /**
   * By place in the list the level label m_txt_NobleLv goes with this box. Achievement and rebirth
   * have a label and no box, so hiding those works on the label itself.
   */
  declare m_grp_Noble: Box;
  declare m_txt_NobleLv: Label;
  declare m_txt_AchieveLv: Label;
  declare m_txt_RebirthLv: Label;
  declare m_img_AngelEquip: Picture;
  declare m_txt_Lv: Label;
  declare m_txt_Name: Label;
  declare m_bar_Hp: ProgressBar;
  declare m_bar_Hp2: ProgressBar;
}

export class NickSettingUI extends dialogLayout('zel/NickSetting') {
  declare m_txt_Title: Label;
  /**
   * A TextInput here and in GuildCreateUI, while m_txt_Name is a Label in the rest of this module.
   * What is read from it was typed by the player and can be empty or too long.
   */
  declare m_txt_Name: TextInput;
}

export class NormalCopyPosterUI extends dialogLayout('zel/NormalCopyPoster') {
  declare m_txt_Title: Label;
  declare m_ani_Boss: Part<'Animation'>;
  declare m_txt_Name: Label;
  declare m_list_Rewards: List;
  declare m_btn_Go: Button;
}

export class NoticeContentUI extends dialogLayout('zel/NoticeContent') {
  declare m_txt_Title: Label;
  /**
   * The title exists as a Picture and as a Label. A notice with a text title needs the picture
   * cleared, and the other way round.
   */
  declare m_img_Title: Picture;
  declare m_pan_Notice: Panel;
  declare m_txt_Notice: Label;
}

export class NoticeUI extends dialogLayout('zel/Notice') {
  declare m_txt_Title: Label;
  /**
   * Two Pictures and no Button: whatever can be chosen here has to be caught on the pictures
   * themselves.
   */
  declare m_img_Notice: Picture;
  declare m_img_Activityinfo: Picture;
}

/**
 * A dialog, while NpcTalkUI below is a view. They share the picture, the button and the text, and
 * the view adds m_grp_Info. Opening and closing differ with the base class, so the two cannot be
 * swapped.
 */
export class NpcGuideUI extends dialogLayout('zel/NpcGuide') {
  declare m_img_Npc: Picture;
  declare m_btn_Sure: Button;
  declare m_txt_Talk: Label;
}

export class NpcTalkUI extends viewLayout('zel/NpcTalk') {
  declare m_grp_Info: Box;
  declare m_btn_Sure: Button;
  declare m_img_Npc: Picture;
  declare m_txt_Talk: Label;
}

export class OfflineGainUI extends dialogLayout('zel/OfflineGain') {
  /**
   * Mask, Top and Bottom occur together in CooperateStoryUI and UrgentTaskListUI as well. The last
   * of these is a view and not a dialog, so shared code should ask for the three pictures and not
   * for a base class.
   */
  declare m_img_Mask: Picture;
  declare m_img_Top: Picture;
  declare m_img_Bottom: Picture;
  declare m_grp_Bg: Box;
  declare m_grp_Main: Box;
  declare m_div_OfflineTime: RichText;
  /**
   * Experience and gold each have an HBox and a label. If only one was gained, the box of the
   * other has to be hidden, because emptying the label leaves whatever else the box holds.
   */
  declare m_grp_Exp: HBox;
  declare m_txt_OfflineExp: Label;
  declare m_grp_Gold: HBox;
  declare m_txt_OfflineGold: Label;
  /**
   * Tells what was sold without being kept, so it does not belong to the entries of
   * m_list_OfflineItem. Counting the list gives no answer for it.
   */
  declare m_txt_AutoSell: Label;
  declare m_list_OfflineItem: List;
}

export class OfflineItemUI extends viewLayout('zel/OfflineItem') {
  declare m_img_Icon: Picture;
  declare m_txt_ItemInfo: Label;
}

export class GuildApplyUI extends dialogLayout('zel/GuildApply') {
  declare m_txt_Title: Label;
  declare m_txt_MemberNum: Label;
  declare m_list_Apply: List;
}

export class GuildApplyItemUI extends viewLayout('zel/GuildApplyItem') {
  declare m_txt_Lv: Label;
  declare m_txt_Name: Label;
  declare m_txt_Combat: Label;
}

export class GuildCreateUI extends dialogLayout('zel/GuildCreate') {
  declare m_txt_Title: Label;
  /**
   * A second TextInput named m_txt_Name, beside that of NickSettingUI. No limit is declared, so
   * length and emptiness have to be checked by the caller.
   */
  declare m_txt_Name: TextInput;
}

export class GuildListUI extends viewLayout('zel/GuildList') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_list_Guild: List;
}

export class GuildListItemUI extends viewLayout('zel/GuildListItem') {
  declare m_txt_Lv: Label;
  declare m_txt_Name: Label;
  declare m_txt_Need: Label;
  declare m_txt_Num: Label;
  declare m_btn_Join: Button;
}

export class GuildMainUI extends viewLayout('zel/GuildMain') {
  declare m_txt_Notice: Label;
  declare m_txt_Name: Label;
  declare m_txt_President: Label;
  declare m_txt_Lv: Label;
  /**
   * The guild's own experience, which has only this label. The member's is m_txt_MemExp and has
   * the bar m_bar_MemExp as well.
   */
  declare m_txt_Exp: Label;
  declare m_txt_Id: Label;
  declare m_txt_Members: Label;
  declare m_txt_Rank: Label;
  declare m_tab_Guild: Tab;
  declare m_stk_Guild: ViewStack;
  /**
   * From here to m_grp_AncientBattle the ways in are boxes and not buttons, with two labels
   * declared among them. A click handler goes on the box, and members that only Button has are not
   * available.
   */
  declare m_grp_Copy: Box;
  declare m_grp_Boss: Box;
  declare m_grp_Task: Box;
  declare m_grp_Donate: Box;
  declare m_grp_Treasure: Box;
  declare m_txt_TreasureLvl: Label;
  declare m_grp_Flag: Box;
  declare m_txt_Combat: Label;
  declare m_grp_RedEnvelopes: Box;
  declare m_grp_AncientBattle: Box;
  declare m_btn_Manage: Button;
  declare m_txt_MenLvl: Label;
  declare m_txt_MemLvlTitle: Label;
  declare m_bar_MemExp: ProgressBar;
  declare m_txt_MemExp: Label;
  declare m_div_Unlock: RichText;
  declare m_txt_Nobility: Label;
  declare m_txt_Job: Label;
  declare m_txt_DonatePoint: Label;
}

export class GuildManageUI extends dialogLayout('zel/GuildManage') {
  declare m_txt_Title: Label;
  /**
   * Five actions from Apply to Exit, and nothing here depends on the rank of the member. The
   * caller has to hide or refuse what the member may not do, above all Dissolve.
   */
  declare m_btn_Apply: Button;
  declare m_btn_Notice: Button;
  declare m_btn_Setting: Button;
  declare m_btn_Dissolve: Button;
  declare m_btn_Exit: Button;
}

export class GuildMemberUI extends viewLayout('zel/GuildMember') {
  declare m_txt_Lvl: Label;
  declare m_txt_Num: Label;
  declare m_list_Member: List;
}

export class GuildMemberDetailUI extends dialogLayout('zel/GuildMemberDetail') {
  declare m_txt_Title: Label;
  declare m_img_Hero: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Job: Label;
  declare m_txt_Combat: Label;
  declare m_txt_Act: Label;
  declare m_txt_Nobility: Label;
  /**
   * Called m_txt_GuildLvl here, but m_txt_MemLvl in GuildNobilityUI, although hero, name, job,
   * combat, act and nobility have the same names in both classes.
   */
  declare m_txt_GuildLvl: Label;
  /**
   * Six buttons act on the member who is shown, and none of them holds that member. Keep the
   * member with the dialog and replace it on each opening, or a press acts on the one before.
   */
  declare m_btn_Transfer: Button;
  declare m_btn_Relieve: Button;
  declare m_btn_Kick: Button;
  declare m_btn_Grant: Button;
  declare m_btn_Promote: Button;
  declare m_btn_Detail: Button;
}

export class GuildMemberItemUI extends viewLayout('zel/GuildMemberItem') {
  declare m_img_NameBg: Picture;
  declare m_txt_Job: Label;
  declare m_txt_Name: Label;
  declare m_img_Avatar: Picture;
  declare m_txt_Nobility: Label;
  /**
   * One letter and a prefix separate this from m_txt_Lvl just below. Both are Label, so a mix-up
   * of the two levels is visible only on the screen.
   */
  declare m_txt_MemLv: Label;
  declare m_txt_Lvl: Label;
  declare m_txt_State: Label;
  declare m_txt_Conbat: Label;
  declare m_txt_Donate: Label;
}

export class GuildNobilityUI extends viewLayout('zel/GuildNobility') {
  declare m_img_Hero: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Job: Label;
  declare m_txt_Combat: Label;
  declare m_txt_Act: Label;
  declare m_txt_Nobility: Label;
  declare m_txt_MemLvl: Label;
  /**
   * The choice is made in the list but carried out with m_btn_SetNobility. Pressing the button
   * without a chosen row is possible, so that case needs a check.
   */
  declare m_list_Nobility: List;
  declare m_btn_SetNobility: Button;
}

export class GuildNobilityItemUI extends viewLayout('zel/GuildNobilityItem') {
  declare m_txt_Num: Label;
  declare m_txt_Title: Label;
  /**
   * Level, number and flag each have two labels here: m_txt_LvlRequir with m_txt_NeedLv,
   * m_txt_NumRequir with m_txt_LimitCount, m_txt_FlagAdd with m_txt_Add. Caption and value can
   * therefore be set apart.
   */
  declare m_txt_LvlRequir: Label;
  declare m_txt_NeedLv: Label;
  declare m_txt_NumRequir: Label;
  declare m_txt_LimitCount: Label;
  declare m_txt_FlagAdd: Label;
  declare m_txt_Add: Label;
  declare m_txt_Open: Label;
  declare m_img_Select: Picture;
}

export class GuildNoticeUI extends dialogLayout('zel/GuildNotice') {
  declare m_txt_Title: Label;
  /**
   * A TextInput, while GuildMainUI shows its m_txt_Notice in a Label. Text typed here reaches the
   * main view only when the caller writes it there.
   */
  declare m_txt_Notice: TextInput;
}

export class GuildSearchUI extends dialogLayout('zel/GuildSearch') {
  declare m_txt_Title: Label;
  declare m_grp_Search: Box;
  /**
   * The search text. In other classes m_txt_Guild is a Label, so a helper that fills guild names
   * by this field must not be given this dialog.
   */
  declare m_txt_Guild: TextInput;
  declare m_list_Result: List;
}

export class GuildSettingUI extends dialogLayout('zel/GuildSetting') {
  declare m_txt_Title: Label;
  /**
   * Both settings are Label, not TextInput, so they cannot be typed over. The value itself has to
   * be kept by the caller, and the label only repeats it.
   */
  declare m_txt_JoinCon: Label;
  declare m_txt_Lvl: Label;
}

export class GuildDonateUI extends viewLayout('zel/GuildDonate') {
  declare m_txt_GuildLv: Label;
  declare m_bar_Exp: ProgressBar;
  declare m_txt_Exp: Label;
  /**
   * Six values for the current level, with the same six endings for the next: Lv, Member, Combat,
   * Nobility, Treasure and Copy. Going from m_txt_CurCopy to m_txt_NextCopy is just a change of
   * Cur to Next.
   */
  declare m_txt_CurLv: Label;
  declare m_txt_CurMember: Label;
  declare m_txt_CurCombat: Label;
  declare m_txt_CurNobility: Label;
  declare m_txt_CurTreasure: Label;
  declare m_txt_CurCopy: Label;
  /**
   * Groups the next values only. At the highest level this group goes and m_txt_Max comes, while
   * the six current values stay.
   */
  declare m_grp_NextProp: Box;
  declare m_txt_NextLv: Label;
  declare m_txt_NextMember: Label;
  declare m_txt_NextCombat: Label;
  declare m_txt_NextNobility: Label;
  declare m_txt_NextTreasure: Label;
  declare m_txt_NextCopy: Label;
  declare m_txt_Max: Label;
  declare m_list_Donate: List;
  /**
   * The welfare has its own bar and label, separate from m_bar_Exp and m_txt_Exp of the guild. A
   * donation may touch both, so refresh them together.
   */
  declare m_bar_Welfare: ProgressBar;
  declare m_txt_Welfare: Label;
  /**
   * Three boxes, 0 to 2, with a group, a picture, the needed amount and an animation each. The
   * amounts differ from box to box, so each one has to be compared with the welfare on its own.
   */
  declare m_grp_Box0: Box;
  declare m_img_Box0: Picture;
  declare m_txt_Need0: Label;
  declare m_ani_Box0: Part<'Animation'>;
  declare m_grp_Box1: Box;
  declare m_img_Box1: Picture;
  declare m_txt_Need1: Label;
  declare m_ani_Box1: Part<'Animation'>;
  declare m_grp_Box2: Box;
  declare m_img_Box2: Picture;
  declare m_txt_Need2: Label;
  declare m_ani_Box2: Part<'Animation'>;
}

export class GuildDonateItemUI extends viewLayout('zel/GuildDonateItem') {
  declare m_img_Double: Picture;
  declare m_txt_Title: Label;
  declare m_txt_Progress: Label;
  declare m_img_Icon: Picture;
  declare m_txt_Donate: Label;
  declare m_txt_Welfare: Label;
  /**
   * A Label for what is done, beside the button that does it. After the last donation of a kind
   * the two have to change over together.
   */
  declare m_txt_Got: Label;
  declare m_btn_Donate: Button;
}

export class GuildFlagUI extends viewLayout('zel/GuildFlag') {
  declare m_txt_FlagLv: Label;
  declare m_txt_Title: Label;
  declare m_txt_AddValue: Label;
  /**
   * This text and m_div_NextValue are a pair, but the names run Pre and Next, not Cur and Next as
   * in GuildDonateUI.
   */
  declare m_div_PreValue: RichText;
  declare m_div_NextValue: RichText;
  declare m_btn_Detail: Button;
}

export class GuildGiftBoxItemUI extends viewLayout('zel/GuildGiftBoxItem') {
  declare m_txt_Name: Label;
  declare m_txt_BoxName: Label;
  /**
   * Time and expiry are two labels. A row whose box has run out must change m_txt_Expire and the
   * button m_btn_Receive, since no control here watches the clock.
   */
  declare m_txt_Time: Label;
  declare m_txt_Cost: Label;
  declare m_txt_Expire: Label;
  declare m_grp_Reward: Box;
  /**
   * Done is a Picture and Receive a Button. They stand for the states after and before, so set
   * both when a row is filled.
   */
  declare m_img_Done: Picture;
  declare m_btn_Receive: Button;
}

export class GuildGiftBoxUI extends viewLayout('zel/GuildGiftBox') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_txt_Donate: Label;
  declare m_list_Gifts: List;
  declare m_txt_Empty: Label;
}

export class GuildGiftPackItemUI extends viewLayout('zel/GuildGiftPackItem') {
  declare m_img_Select: Picture;
  declare m_img_Icon: Picture;
}

export class GuildGiftPackUI extends viewLayout('zel/GuildGiftPack') {
  declare m_list_Gift: List;
  declare m_img_Icon: Picture;
  declare m_txt_Title: Label;
  declare m_txt_Desc: Label;
  declare m_grp_Reward: HBox;
  declare m_txt_Diamond: Label;
  /**
   * The picture and m_btn_Get share an ending, as they do in MailInfoUI. One is for looking at and
   * one for pressing; keep the prefix in mind.
   */
  declare m_img_Get: Picture;
  declare m_btn_Get: Button;
}

export class GuildRankItemUI extends viewLayout('zel/GuildRankItem') {
  declare m_img_Bg: Picture;
  declare m_img_Rank: Picture;
  declare m_img_Place: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_Name: Label;
  declare m_txt_GuildId: Label;
  declare m_txt_ExtValue: Label;
  declare m_txt_Chairman: Label;
}

export class GuildRankUI extends viewLayout('zel/GuildRank') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_tab_Rank: Tab;
  declare m_txt_Title: Label;
  declare m_txt_Rank: Label;
  /**
   * A caption in a Label of its own, so its wording can change with m_tab_Rank. Caption and
   * m_txt_Lvl have to be changed in one go, or the value stands under the wrong word.
   */
  declare m_txt_LvlTitle: Label;
  declare m_txt_Lvl: Label;
  declare m_list_Rank: List;
}

export class GuildTaskUI extends viewLayout('zel/GuildTask') {
  /**
   * Three weekly rewards, 0 to 2, with a group, a picture, an animation and a label each.
   */
  declare m_grp_Week0: Box;
  declare m_img_Week0: Picture;
  declare m_ani_Week0: Part<'Animation'>;
  declare m_txt_Week0: Label;
  declare m_grp_Week1: Box;
  declare m_img_Week1: Picture;
  declare m_ani_Week1: Part<'Animation'>;
  declare m_txt_Week1: Label;
  declare m_grp_Week2: Box;
  declare m_img_Week2: Picture;
  declare m_ani_Week2: Part<'Animation'>;
  declare m_txt_Week2: Label;
  declare m_list_Task: List;
  declare m_txt_DayPoint: Label;
  declare m_bar_Day: ProgressBar;
  /**
   * Five daily rewards, 0 to 4, with only a group and a label each. The steps for the weekly ones,
   * which also use m_img_Week and m_ani_Week fields, have nothing to work on here.
   */
  declare m_grp_Day0: Box;
  declare m_txt_Day0: Label;
  declare m_grp_Day1: Box;
  declare m_txt_Day1: Label;
  declare m_grp_Day2: Box;
  declare m_txt_Day2: Label;
  declare m_grp_Day3: Box;
  declare m_txt_Day3: Label;
  declare m_grp_Day4: Box;
  declare m_txt_Day4: Label;
  declare m_txt_Reward: Label;
  declare m_item_Reward: Part<'ItemIcon'>;
}

export class GuildTreasureResultUI extends dialogLayout('zel/GuildTreasureResult') {
  declare m_txt_Title: Label;
  declare m_list_Reward: List;
  /**
   * The 1 and 2 of the groups number the groups, while the figures in the labels are amounts.
   * m_txt_ExployCost1 and m_txt_ExployCost10 are declared with the first group, m_txt_Explor10 and
   * m_txt_Explor100 with the second.
   */
  declare m_grp_Button1: Box;
  declare m_txt_ExployCost1: Label;
  declare m_txt_ExployCost10: Label;
  declare m_grp_Button2: Box;
  declare m_txt_Explor10: Label;
  declare m_txt_Explor100: Label;
}

export class GuildTreasureUI extends viewLayout('zel/GuildTreasure') {
  declare m_grp_Reward: Box;
  declare m_txt_Donate: Label;
  declare m_btn_Explore1: Button;
  declare m_txt_Explor1: Label;
  declare m_btn_Explore10: Button;
  declare m_txt_Explor10: Label;
  /**
   * Only the hundredfold exploration has a group around it; the single and tenfold ones have a
   * button and a label each. It alone can be hidden as one piece.
   */
  declare m_grp_Explore100: Box;
  declare m_btn_Explore100: Button;
  declare m_txt_Explor100: Label;
}

export class GuildBattleEnemyItemUI extends viewLayout('zel/GuildBattleEnemyItem') {
  declare m_img_Enemy: Picture;
  declare m_img_Select: Picture;
  declare m_txt_Name: Label;
  declare m_txt_guildName: Label;
  declare m_txt_Pillar: Label;
}

export class GuildBattlePillarItemUI extends viewLayout('zel/GuildBattlePillarItem') {
  declare m_txt_Holding: Label;
  declare m_txt_GName: Label;
}

export class GuildBattleRankItemUI extends viewLayout('zel/GuildBattleRankItem') {
  /**
   * One row class for two kinds of ranking. The guild half has number, name and score; the player
   * half has rank, user, guild and m_txt_Score2. The 2 is needed because all fields of a class
   * share one set of names.
   */
  declare m_grp_Guild: Box;
  declare m_txt_Num: Label;
  declare m_txt_Name: Label;
  declare m_txt_Score: Label;
  declare m_grp_Player: Box;
  declare m_txt_Rank: Label;
  declare m_txt_UserName: Label;
  declare m_txt_GuildName: Label;
  declare m_txt_Score2: Label;
}

export class GuildCopyBossItemUI extends viewLayout('zel/GuildCopyBossItem') {
  /**
   * A small b, while GuildCopyItemUI has m_img_Bg. A shared row helper has to know both spellings.
   */
  declare m_img_bg: Picture;
  declare m_img_Icon: Picture;
  declare m_img_Select: Picture;
  declare m_txt_Name: Label;
}

export class GuildCopyDetailUI extends viewLayout('zel/GuildCopyDetail') {
  declare m_txt_CopyName: Label;
  declare m_txt_Progress: Label;
  declare m_txt_BossName: Label;
  declare m_list_Boss: List;
  declare m_ani_Boss: Part<'Animation'>;
  declare m_txt_Wave: Label;
  /**
   * Two rewards in two HBoxes, one for passing and one for the kill. Fill each from its own data,
   * and empty both when another boss is chosen.
   */
  declare m_grp_PassReward: HBox;
  declare m_grp_KillReward: HBox;
  declare m_btn_Chanllenge: Button;
  /**
   * While the waiting time runs, this group and its label are used, and m_btn_Chanllenge is not of
   * use. Neither reacts to the other, so the end of the time must set both.
   */
  declare m_grp_CdTime: Box;
  declare m_txt_CdTime: Label;
  declare m_txt_Open: Label;
  declare m_txt_Tips: Label;
}

export class GuildCopyItemUI extends viewLayout('zel/GuildCopyItem') {
  declare m_img_Bg: Picture;
  declare m_img_Select: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Progress: Label;
}

export class GuildCopyUI extends viewLayout('zel/GuildCopy') {
  declare m_list_Copy: List;
  declare m_txt_Name: Label;
  declare m_txt_Progress: Label;
  declare m_txt_ResetTime: Label;
  declare m_txt_ResetTips: Label;
  declare m_txt_Open: Label;
  declare m_grp_Reward: HBox;
  /**
   * Reset and Enter are different buttons for the chosen copy. m_txt_ResetTime and m_txt_ResetTips
   * describe the first only.
   */
  declare m_btn_Reset: Button;
  declare m_btn_Enter: Button;
}

export class GuildCopyWinOrFailUI extends dialogLayout('zel/GuildCopyWinOrFail') {
  declare m_img_Bg: Picture;
  /**
   * Win and fail have a box each, and also an exit each: m_btn_Exit here and m_btn_FExit for the
   * other. A handler for leaving has to be bound to both.
   */
  declare m_box_Win: Box;
  declare m_btn_Exit: Button;
  declare m_btn_Next: Button;
  declare m_item_Reward: Part<'ItemIcon'>;
  declare m_btn_OK: Button;
  declare m_box_Fail: Box;
  declare m_btn_FExit: Button;
}

export class GuildWarChairmanRewardUI extends dialogLayout('zel/GuildWarChairmanReward') {
  declare m_txt_Title: Label;
  declare m_list_Reward: List;
}

export class GuildWarDisMemItemUI extends viewLayout('zel/GuildWarDisMemItem') {
  declare m_txt_NickName: Label;
  declare m_txt_OnlineStatus: Label;
  declare m_txt_Position: Label;
  declare m_txt_GuildAct: Label;
}

export class GuildWarDisRewardItemUI extends viewLayout('zel/GuildWarDisRewardItem') {
  declare m_item_Item: Part<'ItemIcon'>;
  declare m_txt_ItemName: Label;
}

export class GuildWarDistributeRewardUI extends dialogLayout('zel/GuildWarDistributeReward') {
  declare m_txt_Title: Label;
  /**
   * Rewards and members are two lists, and their rows come from two different classes with no
   * field in common. A distribution needs a choice in each, so check both before it is carried
   * out.
   */
  declare m_list_Rewards: List;
  declare m_list_Mems: List;
}

export class GuildWarExploreSuccessUI extends viewLayout('zel/GuildWarExploreSuccess') {
  /**
   * The same six sets of five fields as in EmploySuccUI, but declared from 5 down to 0. Names and
   * types agree, so code that goes by suffix serves both, while code that goes by position would
   * run backwards here. There is no group for extra rewards.
   */
  declare m_grp_Box5: Box;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_img_Cover5: Picture;
  declare m_img_Light5: Picture;
  declare m_ani_Open5: Part<'Animation'>;
  declare m_grp_Box4: Box;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_img_Cover4: Picture;
  declare m_img_Light4: Picture;
  declare m_ani_Open4: Part<'Animation'>;
  declare m_grp_Box3: Box;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_img_Cover3: Picture;
  declare m_img_Light3: Picture;
  declare m_ani_Open3: Part<'Animation'>;
  declare m_grp_Box2: Box;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_img_Cover2: Picture;
  declare m_img_Light2: Picture;
  declare m_ani_Open2: Part<'Animation'>;
  declare m_grp_Box1: Box;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_img_Cover1: Picture;
  declare m_img_Light1: Picture;
  declare m_ani_Open1: Part<'Animation'>;
  declare m_grp_Box0: Box;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_img_Cover0: Picture;
  declare m_img_Light0: Picture;
  declare m_ani_Open0: Part<'Animation'>;
  declare m_txt_Title: Label;
  declare m_txt_ReamTimes: Label;
}

export class GuildWarExploreUI extends dialogLayout('zel/GuildWarExplore') {
  declare m_txt_Title: Label;
  declare m_list_Reward: List;
  /**
   * The cost has a picture and a label, and they describe the next press of this button. Refresh
   * them after each exploration if the price or the stock can change.
   */
  declare m_btn_Explore: Button;
  declare m_img_Cost: Picture;
  declare m_txt_Cost: Label;
}

export class GuildWarMainUI extends viewLayout('zel/GuildWarMain') {
  /**
   * Three Pictures serve as ways in, and m_btn_GoBattle is the one Button. Handlers for the first
   * three go on the pictures.
   */
  declare m_img_BattleReward: Picture;
  declare m_img_Explore: Picture;
  declare m_img_Distribution: Picture;
  declare m_txt_Time: Label;
  declare m_txt_Desc: Label;
  declare m_btn_GoBattle: Button;
}

export class GuildWarRankItemUI extends viewLayout('zel/GuildWarRankItem') {
  declare m_txt_Rank: Label;
  declare m_txt_Name: Label;
  declare m_txt_LeaderName: Label;
  declare m_txt_Score: Label;
}

export class GuildWarRankRewardUI extends viewLayout('zel/GuildWarRankReward') {
  declare m_tab_Ancient: Tab;
  declare m_stk_Ancient: ViewStack;
  declare m_txt_Champion: Label;
  /**
   * Five lists in one view. The names are not built alike: it is m_list_PersonalRank but
   * m_list_PersonReward, so a name made from a common word fails for one of them.
   */
  declare m_list_LastRank: List;
  declare m_list_PersonalRank: List;
  declare m_grp_LordReward: HBox;
  declare m_list_GuildReward: List;
  declare m_list_PersonReward: List;
  declare m_list_ScoreReward: List;
}

export class GuildWarRewardItemUI extends viewLayout('zel/GuildWarRewardItem') {
  declare m_img_Rank: Picture;
  /**
   * Rank is a Picture and a Label here. Places without a picture need the label, and a row used
   * again has to set both.
   */
  declare m_txt_Rank: Label;
  declare m_grp_Reward: HBox;
}

export class GuildWarScoreItemUI extends viewLayout('zel/GuildWarScoreItem') {
  declare m_txt_Score: Label;
  declare m_item_Reward: Part<'ItemIcon'>;
}

export class MedalCapsuleItemUI extends viewLayout('zel/MedalCapsuleItem') {
  declare m_item_Capsule: Part<'ItemIcon'>;
  declare m_div_Props: RichText;
  declare m_div_AllAdd: RichText;
  /**
   * The bar and the label of the same ending show the same uses. For 3 of 10 the bar gets 0.3 of
   * its range and the label the two numbers, in two separate steps.
   */
  declare m_bar_Times: ProgressBar;
  declare m_txt_Times: Label;
  declare m_btn_Use: Button;
}

export class MedalCapsuleUI extends dialogLayout('zel/MedalCapsule') {
  declare m_txt_Title: Label;
  declare m_list_Capsule: List;
}

export class MedalChangeItemUI extends viewLayout('zel/MedalChangeItem') {
  declare m_img_Medal: Picture;
  /**
   * An animation part under the prefix m_anime_, while the prefix in most classes is m_ani_. A
   * search for animations should go by the type.
   */
  declare m_anime_Medal: Part<'Animation'>;
}

export class MedalChangeUI extends dialogLayout('zel/MedalChange') {
  declare m_txt_Title: Label;
  declare m_grp_Medal: Box;
  /**
   * The medal in use has a Picture and an animation part, as in MedalTitleUI with the same two
   * names. A change of medal has to be made in both views if both are open.
   */
  declare m_img_CurMedal: Picture;
  declare m_anime_CurMedal: Part<'Animation'>;
  declare m_list_Medal: List;
}

export class MedalCupUI extends viewLayout('zel/MedalCup') {
  declare m_txt_MedalLv: Label;
  declare m_img_Cup: Picture;
  declare m_ani_MedalCup: Part<'Animation'>;
  declare m_img_Capsule: Picture;
  declare m_txt_NoProp: Label;
  declare m_div_CurProp: RichText;
  declare m_txt_Max: Label;
  declare m_grp_Next: Box;
  /**
   * A small n, unlike m_div_NextProp of other classes. The current text is m_div_CurProp, so the
   * pair does not follow one way of writing.
   */
  declare m_div_nextProp: RichText;
  /**
   * Three cups, 0 to 2, with a group, a picture, a label and an animation each. m_img_Cup and
   * m_ani_MedalCup above have no number and stand apart from them.
   */
  declare m_grp_Cup0: Box;
  declare m_img_Cup0: Picture;
  declare m_txt_Cup0: Label;
  declare m_ani_Cup0: Part<'Animation'>;
  declare m_grp_Cup1: Box;
  declare m_img_Cup1: Picture;
  declare m_txt_Cup1: Label;
  declare m_ani_Cup1: Part<'Animation'>;
  declare m_grp_Cup2: Box;
  declare m_img_Cup2: Picture;
  declare m_txt_Cup2: Label;
  declare m_ani_Cup2: Part<'Animation'>;
  declare m_grp_Need: HBox;
  declare m_txt_UpPoint: Label;
  declare m_btn_Upgrade: Button;
  declare m_ani_upgradeCup: Part<'Animation'>;
}

export class MedalItemUI extends viewLayout('zel/MedalItem') {
  declare m_item_Medal: Part<'ItemIcon'>;
  declare m_txt_Str: Label;
  declare m_txt_MedalCombat: Label;
  declare m_txt_TimeLeft: Label;
  declare m_txt_MedalScore: Label;
  declare m_img_Medal: Picture;
  /**
   * Active and Strength are two buttons for one medal, before and after it is owned by their
   * names. Only the second has a picture of the same ending.
   */
  declare m_btn_Active: Button;
  declare m_img_Strength: Picture;
  declare m_btn_Strength: Button;
}

export class MedalMainUI extends viewLayout('zel/MedalMain') {
  declare m_tab_Medal: Tab;
  declare m_stk_Medal: ViewStack;
  declare m_list_MedalWay: List;
}

export class MedalStrengthUI extends viewLayout('zel/MedalStrength') {
  declare m_img_Castle: Picture;
  /**
   * The medal exists three times: as an icon, as the Picture m_img_Medal and as the animation part
   * m_anime_Medal. All three have to follow when another medal is shown.
   */
  declare m_item_Medal: Part<'ItemIcon'>;
  declare m_img_Role: Picture;
  declare m_img_Medal: Picture;
  declare m_anime_Medal: Part<'Animation'>;
  declare m_txt_StrLv: Label;
  declare m_div_CurProp: RichText;
  declare m_grp_StrNextLv: Box;
  declare m_txt_StrNextLv: Label;
  declare m_div_NextProp: RichText;
  declare m_txt_Max: Label;
  /**
   * What is needed, as an icon; the name and the number are plain labels below it. m_item_Medal is
   * of the same type, so the two icons can be mixed up unnoticed.
   */
  declare m_item_Need: Part<'ItemIcon'>;
  declare m_grp_Need: Box;
  declare m_txt_Name: Label;
  declare m_txt_Num: Label;
  declare m_txt_Hight: Label;
  declare m_btn_Strength: Button;
}

export class MedalTitleUI extends viewLayout('zel/MedalTitle') {
  declare m_img_CurMedal: Picture;
  declare m_btn_Change: Button;
  declare m_list_Medal: List;
  /**
   * Two labels tell that there is no medal, this one and m_txt_NoMedal, in a class that has both
   * the medal in use and a list. Decide for each of them separately.
   */
  declare m_txt_NoMedalE: Label;
  declare m_txt_NoMedal: Label;
  declare m_anime_CurMedal: Part<'Animation'>;
}

export class MedalWayItemUI extends viewLayout('zel/MedalWayItem') {
  declare m_item_Medal: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_div_Score: RichText;
  declare m_txt_GetWay: Label;
  /**
   * A Picture for what is already owned, while m_txt_GetWay tells how to get it. A row has use for
   * one of the two, and both must be set when it is filled.
   */
  declare m_img_Get: Picture;
}

export class NobleBannerItemUI extends viewLayout('zel/NobleBannerItem') {
  declare m_img_Banner: Picture;
}

export class NobleLvlUpUI extends viewLayout('zel/NobleLvlUp') {
  declare m_img_Noble: Picture;
  declare m_txt_Title: Label;
  /**
   * From here to m_img_DailyGot the ten fields are the same as in NobleUI, names and types alike.
   * One routine can fill both, provided that it leaves the level to the caller: it is
   * m_txt_NobleLvl here and m_txt_Lv there.
   */
  declare m_txt_DiscountLv: Label;
  declare m_grp_Reward0: HBox;
  declare m_btn_Buy: Button;
  declare m_grp_DiscountPrice: Box;
  declare m_txt_DiscountPrice: Label;
  declare m_img_DiscountGot: Picture;
  declare m_txt_DailyLv: Label;
  declare m_grp_Reward1: HBox;
  declare m_btn_Receive: Button;
  declare m_img_DailyGot: Picture;
  declare m_ani_LvlUp: Part<'Animation'>;
  declare m_txt_NobleLvl: Label;
}

export class NobleUI extends viewLayout('zel/Noble') {
  declare m_txt_Lv: Label;
  declare m_grp_BarPoint: Box;
  declare m_bar_Point: ProgressBar;
  declare m_txt_Point: Label;
  declare m_txt_AddPrice: Label;
  declare m_txt_AccPoint: Label;
  declare m_list_Banner: List;
  declare m_txt_WelfareLv: Label;
  declare m_img_Left: Picture;
  /**
   * Left and Right are Pictures that frame a list of banners. At either end of the list one of
   * them has nowhere to go, which is for the caller to handle.
   */
  declare m_img_Right: Picture;
  declare m_btn_Join: Button;
  declare m_txt_JoinPrice: Label;
  declare m_txt_DiscountLv: Label;
  declare m_grp_Reward0: HBox;
  declare m_btn_Buy: Button;
  declare m_grp_DiscountPrice: Box;
  /**
   * Price and m_img_DiscountGot belong to the states before and after buying. m_btn_Buy is a third
   * control, so a purchase changes all three.
   */
  declare m_txt_DiscountPrice: Label;
  declare m_img_DiscountGot: Picture;
  declare m_txt_DailyLv: Label;
  declare m_grp_Reward1: HBox;
  declare m_btn_Receive: Button;
  declare m_img_DailyGot: Picture;
  /**
   * Written in small letters throughout. It is a Label apart from m_txt_Lv, m_txt_WelfareLv,
   * m_txt_DiscountLv and m_txt_DailyLv, and each of the five has to be written by itself.
   */
  declare m_txt_highlv: Label;
}

export class PKEnemyUI extends viewLayout('zel/PKEnemy') {
  /**
   * Two reward icons, 0 and 1, as fixed fields. A third reward would have no place, and a single
   * one leaves the second icon to be cleared.
   */
  declare m_item_Reward0: Part<'ItemIcon'>;
  declare m_item_Reward1: Part<'ItemIcon'>;
  declare m_txt_Times: Label;
  declare m_txt_CD: Label;
  declare m_grp_Cost: HBox;
  declare m_txt_Cost: Label;
  declare m_list_Role: List;
}

export class PKInfoUI extends viewLayout('zel/PKInfo') {
  declare m_img_Role: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Score: Label;
  declare m_txt_Red: Label;
  declare m_bar_Red: ProgressBar;
  declare m_txt_Tips: Label;
  declare m_btn_Clear: Button;
}

export class PKMainUI extends viewLayout('zel/PKMain') {
  /**
   * The view declares nothing but the Tab and its stack. Other PK views, such as PKRankUI, have
   * classes of their own, and their controls are not fields here.
   */
  declare m_tab_PK: Tab;
  declare m_stk_PK: ViewStack;
}

export class PKMilitaryRankUI extends viewLayout('zel/PKMilitaryRank') {
  declare m_txt_Rank: Label;
  declare m_img_RankBg: Picture;
  declare m_img_RankIcon: Picture;
  /**
   * Three groups, Left, Right and Center, each with its own RichText. Which are used depends on
   * the number of properties, so clear the texts that are left over.
   */
  declare m_grp_Left: Box;
  declare m_div_LeftProp: RichText;
  declare m_grp_Right: Box;
  declare m_div_RightProp: RichText;
  declare m_grp_Center: Box;
  declare m_div_CentertProp: RichText;
  declare m_txt_Effect: Label;
  declare m_img_EffectIcon: Picture;
  declare m_div_SkillDes: RichText;
  declare m_grp_NextAdd: HBox;
  declare m_txt_NextValue: Label;
  declare m_grp_Cost: HBox;
  declare m_txt_CostName: Label;
  declare m_txt_CostNum: Label;
  declare m_txt_Max: Label;
  declare m_btn_Upgrade: Button;
}

export class PKRankItemUI extends viewLayout('zel/PKRankItem') {
  declare m_img_Rank: Picture;
  declare m_txt_Rank: Label;
  declare m_img_NameBg: Picture;
  declare m_txt_Name: Label;
  declare m_img_Avatar: Picture;
  declare m_txt_Guild: Label;
  declare m_txt_Combat: Label;
  /**
   * Two item pairs, 0 and 1, while PKRankUI has a third for the champion. Data with three items
   * cannot be shown in full by this row.
   */
  declare m_img_Item0: Picture;
  declare m_txt_Item0: Label;
  declare m_img_Item1: Picture;
  declare m_txt_Item1: Label;
  declare m_txt_Cup: Label;
  declare m_btn_BattleItem: Button;
}

export class PKRankUI extends viewLayout('zel/PKRank') {
  declare m_img_CpRole: Picture;
  declare m_txt_CpName: Label;
  declare m_txt_CpCup: Label;
  declare m_txt_CpGuild: Label;
  declare m_txt_CpCombat: Label;
  /**
   * Three item pairs, 0 to 2, for the champion, but the player's own line has only m_img_MyItem0
   * and m_img_MyItem1 with their labels. A loop over both must stop at 1 for the second.
   */
  declare m_img_CpItem0: Picture;
  declare m_txt_CpItem0: Label;
  declare m_img_CpItem1: Picture;
  declare m_txt_CpItem1: Label;
  declare m_img_CpItem2: Picture;
  declare m_txt_CpItem2: Label;
  declare m_list_Rank: List;
  declare m_txt_MyRank: Label;
  declare m_txt_MyCup: Label;
  declare m_img_MyItem0: Picture;
  declare m_txt_MyItem0: Label;
  declare m_img_MyItem1: Picture;
  declare m_txt_MyItem1: Label;
  declare m_btn_Battle: Button;
}

export class PKRecordItemUI extends viewLayout('zel/PKRecordItem') {
  declare m_txt_Result: Label;
  declare m_txt_Name: Label;
  declare m_txt_Time: Label;
  declare m_txt_Pk: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Exp: Label;
  /**
   * A Label for a remark, beside four others for result, points, gold and experience. An entry
   * without a remark has to empty it, since rows can carry text over.
   */
  declare m_txt_Tips: Label;
  declare m_grp_Item: Box;
}

export class PKRecordUI extends dialogLayout('zel/PKRecord') {
  declare m_txt_Title: Label;
  declare m_list_Record: List;
}

export class PKRoleItemUI extends viewLayout('zel/PKRoleItem') {
  /**
   * The row has a group for a rival and m_grp_NoRole for an empty place with its waiting time. Set
   * both, as one does not hide the other.
   */
  declare m_grp_Role: Box;
  declare m_txt_RoleName: Label;
  declare m_txt_RoleBattle: Label;
  declare m_txt_KeyGet: Label;
  declare m_img_Avatar: Picture;
  declare m_img_Battle: Picture;
  declare m_grp_NoRole: Box;
  declare m_txt_Time: Label;
}

export class PVPBattleUI extends dialogLayout('zel/PVPBattle') {
  declare m_txt_Title: Label;
  declare m_img_Role: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Exp: Label;
  /**
   * A Label, where PKRoleItemUI has m_img_Battle and PKRankUI m_btn_Battle. It can show a text,
   * but no Button is declared in this dialog.
   */
  declare m_txt_Battle: Label;
}

export class PvpWinOrFailUI extends dialogLayout('zel/PvpWinOrFail') {
  declare m_img_Bg: Picture;
  /**
   * Three kinds of fight share this dialog, each with its own box: this one, m_box_Arena and
   * m_box_QieCuo. The caller picks one and has to switch off the other two, or the remains of the
   * last fight stay visible.
   */
  declare m_box_PK: Box;
  declare m_box_Rival: Box;
  declare m_img_Rival: Picture;
  declare m_txt_Rival: Label;
  /**
   * The last letters tell whose figure it is: R is declared beside the rival, M beside m_img_My
   * and E beside the enemy. All three are Label, so the compiler does not help.
   */
  declare m_txt_CombatR: Label;
  declare m_box_CurRank: HBox;
  declare m_txt_Rank: Label;
  /**
   * Up and NoChange are two boxes about the rank. There is none for a fall, so that case has no
   * field of its own here.
   */
  declare m_box_Up: Box;
  declare m_txt_UpNum: Label;
  declare m_box_NoChange: Box;
  declare m_txt_CupNum: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Exp: Label;
  declare m_txt_Tips: Label;
  declare m_box_Arena: Box;
  declare m_img_My: Picture;
  declare m_txt_Name: Label;
  declare m_txt_CombatM: Label;
  declare m_img_Enemy: Picture;
  declare m_txt_Enemy: Label;
  declare m_txt_CombatE: Label;
  declare m_txt_Fail: Label;
  declare m_txt_Win: Label;
  declare m_img_WinR: Picture;
  declare m_txt_Hnum: Label;
  declare m_box_Key: HBox;
  declare m_txt_Knum: Label;
  declare m_txt_Gnum: Label;
  declare m_box_QieCuo: Box;
  declare m_img_Head: Picture;
  declare m_txt_Qicuo: Label;
  declare m_list_Reward: List;
  /**
   * FailOK and OK are two buttons, as in CopyWinOrFailUI, which also has m_box_Upwarn. Both need
   * the closing action, since only one of them fits a result.
   */
  declare m_btn_FailOK: Button;
  declare m_btn_OK: Button;
  declare m_box_Upwarn: Box;
}

export class PartnerArtifactDetailUI extends viewLayout('zel/PartnerArtifactDetail') {
  declare m_grp_Role: Box;
  declare m_ani_Role: Part<'Animation'>;
  declare m_grp_Arms: Box;
  declare m_img_Pic: Picture;
  declare m_ani_Pic: Part<'Animation'>;
  declare m_txt_HeroName: Label;
  declare m_img_Name: Picture;
  declare m_btn_Equip: Button;
  declare m_txt_CurLv: Label;
  /**
   * A VBox, as is m_grp_NextProp. Lines are added as children, so the former ones must go before
   * another artifact is filled in.
   */
  declare m_grp_CurProp: VBox;
  declare m_txt_ArtifactNot: Label;
  declare m_txt_NextLv: Label;
  declare m_grp_NextProp: VBox;
  declare m_txt_Max: Label;
  declare m_grp_SkillIcon: Box;
  declare m_img_SkillIcon: Picture;
  declare m_txt_SkillInfo: Label;
  /**
   * Current, next and missing skill are separate: this label, m_grp_SkillNext with
   * m_txt_SkillNext, and m_txt_SkillNot. An artifact that is not yet active needs the last one and
   * not the first two.
   */
  declare m_txt_SkillCur: Label;
  declare m_grp_SkillNext: HBox;
  declare m_txt_SkillNext: Label;
  declare m_txt_SkillNot: Label;
  declare m_grp_Cost: HBox;
  declare m_txt_CostTitle: Label;
  declare m_img_CostItem: Picture;
  declare m_txt_CostName: Label;
  /**
   * Owned, while m_txt_CostItem is the amount needed. With 8 and 10 both are written, and the
   * comparison is made on the numbers.
   */
  declare m_txt_AllItem: Label;
  declare m_txt_CostItem: Label;
  declare m_btn_Active: Button;
  declare m_btn_Upgrade: Button;
  declare m_txt_NotHero: Label;
}

export class PartnerArtifactItemUI extends viewLayout('zel/PartnerArtifactItem') {
  declare m_img_Icon: Picture;
  declare m_img_Head: Picture;
  declare m_txt_HeroName: Label;
  declare m_txt_Name: Label;
  declare m_txt_State: Label;
  declare m_txt_Combat: Label;
}

export class PartnerBiographyUI extends viewLayout('zel/PartnerBiography') {
  declare m_grp_Type: Box;
  /**
   * Three chapters, 0 to 2, with five fields each: group, reward picture, mask, wing and title.
   * The second chapter is everything that ends in 1.
   */
  declare m_grp_Biog0: Box;
  declare m_img_Receive0: Picture;
  declare m_img_Mask0: Picture;
  declare m_img_Wing0: Picture;
  declare m_txt_Title0: Label;
  declare m_grp_Biog1: Box;
  declare m_img_Receive1: Picture;
  declare m_img_Mask1: Picture;
  declare m_img_Wing1: Picture;
  declare m_txt_Title1: Label;
  declare m_grp_Biog2: Box;
  declare m_img_Receive2: Picture;
  declare m_img_Mask2: Picture;
  declare m_img_Wing2: Picture;
  declare m_txt_Title2: Label;
  declare m_grp_Detail: Box;
  declare m_txt_Name: Label;
  declare m_grp_Biography: Box;
  declare m_txt_BiogName: Label;
  declare m_pan_Biography: Panel;
  declare m_txt_Biography: Label;
  /**
   * Shown in place of m_grp_Biography while a chapter is closed. The animation m_ani_Lock is a
   * separate part, so the group should change only when the animation has run, if it is to be
   * seen.
   */
  declare m_grp_Lock: Box;
  declare m_img_Unlock: Picture;
  declare m_txt_Unlock: Label;
  declare m_txt_Progress: Label;
  declare m_img_RewardIcon: Picture;
  declare m_txt_RewardName: Label;
  declare m_img_RewardFinish: Picture;
  declare m_ani_Lock: Part<'Animation'>;
}

export class PartnerDetailUI extends viewLayout('zel/PartnerDetail') {
  declare m_grp_Info: Box;
  declare m_img_Role: Picture;
  declare m_grp_Menu: Box;
  /**
   * Four menu pictures, 0 to 3, beside one ViewStack. They take the part of a Tab, so the chosen
   * look of a picture and the page of the stack both have to be set.
   */
  declare m_img_Menu0: Picture;
  declare m_img_Menu1: Picture;
  declare m_img_Menu2: Picture;
  declare m_img_Menu3: Picture;
  declare m_grp_Detail: Box;
  declare m_stk_Info: ViewStack;
  declare m_txt_Name: Label;
  /**
   * The prefix is m_panel_ here, although the type is the same Panel as for the m_pan_ fields.
   * StarSoulComposeUI writes it this way too.
   */
  declare m_panel_Introduction: Panel;
  declare m_txt_Introduction: Label;
  /**
   * Left and Right step through partners. The first and last need care, as the buttons know
   * neither the list nor its ends.
   */
  declare m_btn_Left: Button;
  declare m_btn_Right: Button;
  declare m_img_Tip: Picture;
  declare m_grp_Unlock: Box;
  declare m_bar_Target: ProgressBar;
  declare m_txt_Target: Label;
  declare m_img_Lock: Picture;
  declare m_txt_GetWay: Label;
  declare m_ani_Unlock: Part<'Animation'>;
}

export class PartnerItemUI extends viewLayout('zel/PartnerItem') {
  declare m_img_Bg: Picture;
  declare m_img_Hero: Picture;
  declare m_img_OnBattle: Picture;
  declare m_img_Quality: Picture;
  declare m_txt_Name: Label;
  declare m_grp_Info: Box;
  declare m_img_Pledge: Picture;
  declare m_grp_Star: Box;
  declare m_img_Combat: Picture;
  declare m_txt_Combat: Label;
  /**
   * For a partner not yet owned, with m_txt_GetWay; m_grp_Info is for one that is. The two boxes
   * have to be set in opposite ways for each row.
   */
  declare m_grp_Unlock: Box;
  declare m_txt_GetWay: Label;
  declare m_btn_GoBattle: Button;
}

export class PartnerMainUI extends viewLayout('zel/PartnerMain') {
  declare m_tab_Oper: Tab;
  declare m_stk_Oper: ViewStack;
  declare m_list_AllHero: List;
  /**
   * Four jobs numbered from 1 to 4, each with seven fields: two groups, hero, selection, name,
   * combat and lock text. The third job is all that ends in 3. There is no job 0.
   */
  declare m_grp_Job1: Box;
  declare m_grp_JobInfo1: Box;
  declare m_img_BattleHero1: Picture;
  declare m_img_Select1: Picture;
  declare m_txt_BattleName1: Label;
  declare m_txt_BattleCombat1: Label;
  declare m_txt_JobLock1: Label;
  declare m_grp_Job2: Box;
  declare m_grp_JobInfo2: Box;
  declare m_img_BattleHero2: Picture;
  declare m_img_Select2: Picture;
  declare m_txt_BattleName2: Label;
  declare m_txt_BattleCombat2: Label;
  declare m_txt_JobLock2: Label;
  declare m_grp_Job3: Box;
  declare m_grp_JobInfo3: Box;
  declare m_img_BattleHero3: Picture;
  declare m_img_Select3: Picture;
  declare m_txt_BattleName3: Label;
  declare m_txt_BattleCombat3: Label;
  declare m_txt_JobLock3: Label;
  declare m_grp_Job4: Box;
  declare m_grp_JobInfo4: Box;
  declare m_img_BattleHero4: Picture;
  declare m_img_Select4: Picture;
  declare m_txt_BattleName4: Label;
  declare m_txt_BattleCombat4: Label;
  declare m_txt_JobLock4: Label;
  declare m_list_FightHero: List;
  declare m_list_Artifact: List;
  declare m_grp_Type: Box;
  /**
   * A RadioGroup, so one job is chosen at a time, unlike a set of check boxes. A change of it
   * calls for new data in the list concerned.
   */
  declare m_radio_Job: RadioGroup;
  declare m_txt_Num: Label;
  /**
   * The animations for a changed hero carry the same numbers 1 to 4 as the jobs, though they are
   * declared far from them at the end.
   */
  declare m_ani_ChangeHero1: Part<'Animation'>;
  declare m_ani_ChangeHero2: Part<'Animation'>;
  declare m_ani_ChangeHero3: Part<'Animation'>;
  declare m_ani_ChangeHero4: Part<'Animation'>;
}

export class PartnerPledgeUI extends viewLayout('zel/PartnerPledge') {
  declare m_grp_Pledge: Box;
  declare m_img_Mask: Picture;
  declare m_txt_Active: Label;
  declare m_txt_Lv: Label;
  declare m_grp_Cur: Box;
  /**
   * Current and next properties are each a VBox in a box of its own. m_txt_Not stands between them
   * for a level with no current ones.
   */
  declare m_grp_CurProp: VBox;
  declare m_txt_Not: Label;
  declare m_grp_Next: Box;
  declare m_grp_NextProp: VBox;
  declare m_grp_Cost: HBox;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostName: Label;
  declare m_txt_CostNum: Label;
  declare m_btn_Gift: Button;
  declare m_txt_Max: Label;
  /**
   * Heart and Lvlup are two animations, for a gift and for a new level by their names. A gift that
   * also raises the level can call for both.
   */
  declare m_ani_Heart: Part<'Animation'>;
  declare m_ani_Lvlup: Part<'Animation'>;
}

export class PartnerSkillItemUI extends viewLayout('zel/PartnerSkillItem') {
  declare m_img_Icon: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Active: Label;
  declare m_txt_Effect: Label;
  declare m_txt_Value: Label;
}

export class PartnerStarUI extends viewLayout('zel/PartnerStar') {
  declare m_grp_Star: Box;
  declare m_grp_AniStar: Box;
  declare m_list_Skill: List;
  /**
   * One HBox for two costs, whose fields are numbered 0 and 1. If only one cost applies, the
   * picture, name and number of the second have to be hidden singly, since there is no group for
   * each.
   */
  declare m_grp_Cost: HBox;
  declare m_img_CostIcon0: Picture;
  declare m_txt_CostName0: Label;
  declare m_txt_CostNum0: Label;
  declare m_img_CostIcon1: Picture;
  declare m_txt_CostName1: Label;
  declare m_txt_CostNum1: Label;
  declare m_img_Star: Picture;
  declare m_btn_Star: Button;
  declare m_txt_Max: Label;
  declare m_ani_Lvlup: Part<'Animation'>;
}

export class PledgeDetailUI extends dialogLayout('zel/PledgeDetail') {
  declare m_txt_Title: Label;
  declare m_grp_Prop: VBox;
  declare m_txt_UnlockLv: Label;
  /**
   * A Label for the state after m_btn_Active was used. The two stand for after and before, so set
   * both when the dialog opens.
   */
  declare m_txt_Actived: Label;
  declare m_grp_Cost: HBox;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostName: Label;
  declare m_txt_CostNum: Label;
  declare m_btn_Active: Button;
}

export class PetChangeItemUI extends viewLayout('zel/PetChangeItem') {
  declare m_txt_Name: Label;
  declare m_item_Gift: Part<'ItemIcon'>;
  declare m_txt_Zizhi: Label;
  declare m_txt_Star: Label;
  declare m_img_Select: Picture;
  declare m_btn_Change: Button;
}

export class PetChangeUI extends viewLayout('zel/PetChange') {
  declare m_img_Owner: Picture;
  declare m_list_Pet: List;
}

export class PetCompFormulaUI extends dialogLayout('zel/PetCompFormula') {
  declare m_txt_Title: Label;
  declare m_list_Formula: List;
}

export class PetComposeUI extends viewLayout('zel/PetCompose') {
  /**
   * Two places, 0 and 1, each with a group, an icon and a picture to remove it. Nothing here
   * prevents the same pet from being put in both, so the caller has to check.
   */
  declare m_grp_Comp0: Box;
  declare m_item_Comp0: Part<'ItemIcon'>;
  declare m_img_Remove0: Picture;
  declare m_grp_Comp1: Box;
  declare m_item_Comp1: Part<'ItemIcon'>;
  declare m_img_Remove1: Picture;
  declare m_ani_Compose: Part<'Animation'>;
  declare m_list_Compose: List;
}

/**
 * The light, the pet animation, the rarity, m_grp_Tips and m_grp_Star come back with the same
 * names and types in PetFeedUI, PetStrengthUI and PetUpStarUI. One routine can show the pet in all
 * four views if it keeps to these five.
 */
export class PetDetailUI extends viewLayout('zel/PetDetail') {
  declare m_img_Light: Picture;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_img_Rare: Picture;
  declare m_txt_GiftName: Label;
  declare m_txt_QianLi: Label;
  declare m_txt_Lv: Label;
  declare m_grp_Tips: Box;
  declare m_grp_Star: Box;
  /**
   * The columns end in L and R here, but PetShowUI writes m_div_PropLeft and m_div_PropRight for
   * its own. The two views need separate names in shared code.
   */
  declare m_div_PropL: RichText;
  declare m_div_PropR: RichText;
  declare m_list_Skill: List;
  declare m_img_Feed: Picture;
  declare m_img_Strength: Picture;
  declare m_btn_Feed: Button;
  declare m_btn_Strength: Button;
  declare m_btn_UpStar: Button;
}

export class PetFeedUI extends viewLayout('zel/PetFeed') {
  declare m_img_Light: Picture;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_img_Rare: Picture;
  declare m_txt_GiftName: Label;
  declare m_txt_GiftZiZhi: Label;
  declare m_grp_Tips: Box;
  declare m_grp_Star: Box;
  declare m_div_Prop: RichText;
  declare m_txt_Max: Label;
  /**
   * Points and percent both exist twice: m_txt_CurPoint with m_txt_UpPoint, and m_txt_CurPer with
   * this label. All are Label, so take care which figure goes where.
   */
  declare m_txt_UpPer: Label;
  declare m_txt_CurPoint: Label;
  declare m_txt_UpPoint: Label;
  declare m_txt_CurPer: Label;
  declare m_grp_Cost: HBox;
  declare m_img_Cost: Picture;
  declare m_txt_CostName: Label;
  declare m_txt_CostNum: Label;
  declare m_grp_Protect: Box;
  /**
   * The Ckb occurs twice in the name, once as prefix. The state decides about the protection, so
   * read it at the press of a button, not in advance.
   */
  declare m_ckb_CkbUse: CheckBox;
  declare m_txt_Diamond: Label;
  declare m_bar_Zizhi: ProgressBar;
  declare m_txt_BarLabel: Label;
  declare m_img_BtnUpOne: Picture;
  /**
   * One and ten steps have a button each, and only the first has a picture with the same ending.
   * Ten steps can run out of material midway, a case the cost labels for one step do not show.
   */
  declare m_btn_BtnUpOne: Button;
  declare m_btn_BtnUpTen: Button;
}

export class PetFormulaItemUI extends viewLayout('zel/PetFormulaItem') {
  /**
   * The icon with the number 2 is declared before 0 and 1. By position the first field would be
   * taken for pet 0, so use the suffix.
   */
  declare m_item_Pet2: Part<'ItemIcon'>;
  declare m_item_Pet0: Part<'ItemIcon'>;
  declare m_item_Pet1: Part<'ItemIcon'>;
  declare m_txt_Rate: Label;
}

export class PetInfoUI extends dialogLayout('zel/PetInfo') {
  declare m_txt_Title: Label;
  declare m_img_Light: Picture;
  declare m_img_UpRare: Picture;
  declare m_txt_UpName: Label;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_img_PetBg: Picture;
  /**
   * The pet is present as an icon and, above, as the animation m_ani_Pet; the rarity also has two
   * pictures, m_img_UpRare and m_img_Rare. Each pair has to be filled as a whole.
   */
  declare m_item_Pet: Part<'ItemIcon'>;
  declare m_img_Rare: Picture;
  declare m_img_JobIco: Picture;
  declare m_txt_PetName: Label;
  declare m_txt_Job: Label;
  /**
   * Four property lines, 0 to 3, as HBoxes without named labels inside. Their texts must be found
   * among the children.
   */
  declare m_grp_Prop0: HBox;
  declare m_grp_Prop1: HBox;
  declare m_grp_Prop2: HBox;
  declare m_grp_Prop3: HBox;
}

export class PetItemUI extends viewLayout('zel/PetItem') {
  declare m_img_Bg: Picture;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_img_Lock: Picture;
  declare m_item_Gift: Part<'ItemIcon'>;
  declare m_img_Rare: Picture;
  declare m_img_Open: Picture;
  declare m_txt_NotHave: Label;
  declare m_txt_title: Label;
  /**
   * A caption by its name, while m_txt_Combat below takes the figure. Writing the number here
   * would replace the caption.
   */
  declare m_txt_labelCombat: Label;
  declare m_txt_Combat: Label;
  declare m_btn_Active: Button;
  declare m_ani_Active: Part<'Animation'>;
}

export class PetMainUI extends viewLayout('zel/PetMain') {
  declare m_img_Castle: Picture;
  /**
   * Two pictures of the owner, one beside and one below, where MailSystemUI and others have a
   * single m_img_Host. Which of the two is wanted may depend on the page of m_stk_Pet.
   */
  declare m_img_OwnerBeside: Picture;
  declare m_img_OwnerBelow: Picture;
  declare m_tab_Pet: Tab;
  declare m_stk_Pet: ViewStack;
  declare m_list_GiftList: List;
  declare m_list_GongMing: List;
}

export class PetResonanceItemUI extends viewLayout('zel/PetResonanceItem') {
  declare m_txt_Title: Label;
  declare m_txt_PropStr: Label;
  declare m_grp_Item: Box;
  declare m_ani_Gongming: Part<'Animation'>;
}

export class PetShowUI extends viewLayout('zel/PetShow') {
  /**
   * For the case without a pet, against m_grp_Info with one. The light and the animation are
   * declared between the two and have to be settled as well.
   */
  declare m_grp_Empty: Box;
  declare m_img_Light: Picture;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_grp_Info: Box;
  declare m_img_Rare: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Lv: Label;
  declare m_txt_PropTitle: Label;
  declare m_txt_Combat: Label;
  declare m_txt_GiftNum: Label;
  declare m_txt_GongMingNum: Label;
  declare m_txt_SkillNum: Label;
  declare m_div_PropLeft: RichText;
  declare m_div_PropRight: RichText;
}

export class PetStarResultUI extends dialogLayout('zel/PetStarResult') {
  declare m_txt_Title: Label;
  declare m_txt_CurStar: Label;
  declare m_txt_NextStar: Label;
  declare m_txt_CurZiZhi: Label;
  declare m_txt_NextZiZhi: Label;
  /**
   * Three results for the skill: none, not active, or shown in m_grp_Skill. They exclude one
   * another, and each of the three controls has to be set on every opening.
   */
  declare m_txt_NoSkill: Label;
  declare m_txt_SkillNotActive: Label;
  declare m_grp_Skill: Box;
  declare m_img_Skill: Picture;
  declare m_txt_SkillName: Label;
  declare m_txt_SkillDesc: Label;
}

export class PetStrengthUI extends viewLayout('zel/PetStrength') {
  declare m_img_Light: Picture;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_img_Rare: Picture;
  declare m_txt_Name: Label;
  declare m_txt_ZiZhi: Label;
  declare m_grp_Tips: Box;
  declare m_grp_Star: Box;
  declare m_txt_LimitStar: Label;
  declare m_txt_NextOpen: Label;
  declare m_txt_NextLimitStar: Label;
  declare m_grp_Cur: Box;
  declare m_txt_CurLv: Label;
  declare m_div_CurProp: RichText;
  declare m_grp_Next: Box;
  declare m_txt_NextLv: Label;
  declare m_div_NextProp: RichText;
  declare m_img_Tri: Picture;
  declare m_grp_Need: Box;
  /**
   * Each of the two costs has an HBox of its own, 0 and 1. One cost can thus be hidden whole,
   * which PartnerStarUI, with one box for both, does not allow.
   */
  declare m_grp_Cost0: HBox;
  declare m_img_Cost0: Picture;
  declare m_txt_CostName0: Label;
  declare m_txt_CostNum0: Label;
  declare m_grp_Cost1: HBox;
  declare m_img_Cost1: Picture;
  declare m_txt_CostName1: Label;
  declare m_txt_CostNum1: Label;
  declare m_txt_LvMax: Label;
  declare m_img_Upgrade: Picture;
  declare m_btn_Upgrade: Button;
}

export class PetUpStarUI extends viewLayout('zel/PetUpStar') {
  declare m_img_Light: Picture;
  declare m_ani_Pet: Part<'Animation'>;
  declare m_img_Rare: Picture;
  declare m_txt_Name: Label;
  declare m_txt_ZiZhi: Label;
  declare m_grp_Tips: Box;
  declare m_grp_Star: Box;
  declare m_grp_LimitPotential: Box;
  /**
   * A limit on the potential, declared with a group, beside the separate m_txt_CanNot. The reasons
   * for refusal are told by different controls, so clear those that no longer hold.
   */
  declare m_txt_LimitPotential: Label;
  declare m_txt_CanNot: Label;
  declare m_list_Skill: List;
  declare m_grp_Cost: HBox;
  declare m_img_Cost: Picture;
  declare m_txt_CostName: Label;
  declare m_txt_CostNum: Label;
  declare m_btn_UpStar: Button;
  declare m_txt_Success: Label;
}

export class RoleAbyssUI extends viewLayout('zel/RoleAbyss') {
  declare m_grp_Equip: Box;
  /**
   * Eight slots in the order 12, 13, 14, hz, 17, 16, 15, fd, the same as in RoleAbyssOtherUI.
   * Numbers alone reach only six of them.
   */
  declare m_equip12: Part<'ItemIcon'>;
  declare m_equip13: Part<'ItemIcon'>;
  declare m_equip14: Part<'ItemIcon'>;
  declare m_equiphz: Part<'ItemIcon'>;
  declare m_equip17: Part<'ItemIcon'>;
  declare m_equip16: Part<'ItemIcon'>;
  declare m_equip15: Part<'ItemIcon'>;
  declare m_equipfd: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_img_Icon: Picture;
  declare m_grp_Ani: Box;
  declare m_ani_Icon: Part<'Animation'>;
  /**
   * Two halves are numbered throughout: m_grp_Info1 with m_grp_Cost1 and m_txt_Max1, m_grp_Info2
   * with m_grp_Cost2 and m_txt_Max2. m_grp_Cost1 is an HBox but m_grp_Cost2 a Box.
   */
  declare m_grp_Info1: Box;
  declare m_img_CurBg: Picture;
  declare m_grp_CurProp: Box;
  declare m_txt_CurTitle: Label;
  declare m_div_CurProp: RichText;
  declare m_grp_NextProp: Box;
  declare m_div_NextProp: RichText;
  declare m_grp_Cost1: HBox;
  declare m_img_CostItem: Picture;
  declare m_txt_AllItem: Label;
  declare m_txt_CostItem: Label;
  declare m_txt_Max1: Label;
  declare m_txt_Need: Label;
  declare m_btn_Compose: Button;
  declare m_btn_NorPromote: Button;
  declare m_grp_Info2: Box;
  declare m_btn_SeniorInfo: Button;
  declare m_div_AddProp: RichText;
  declare m_txt_Max2: Label;
  declare m_grp_Cost2: Box;
  /**
   * Here the digit counts the items within m_grp_Cost2, from 0 to 3. It has nothing to do with the
   * 1 and 2 of the cost groups.
   */
  declare m_item_Cost0: Part<'ItemIcon'>;
  declare m_item_Cost1: Part<'ItemIcon'>;
  declare m_item_Cost2: Part<'ItemIcon'>;
  declare m_item_Cost3: Part<'ItemIcon'>;
  declare m_bar_Senior: ProgressBar;
  /**
   * The experience reached and the amount to be added are two labels beside one bar. With 60 and
   * 15 the bar still stands for 60 until the promotion is done, unless the caller shows a preview.
   */
  declare m_txt_AllExp: Label;
  declare m_txt_AddExp: Label;
  declare m_btn_OneKey: Button;
  declare m_btn_SenPromote: Button;
  declare m_btn_Activate: Button;
  declare m_img_Resonate: Picture;
  declare m_img_Bag: Picture;
  declare m_ani_Resonate: Part<'Animation'>;
  declare m_ani_Activate: Part<'Animation'>;
}

export class RoleContractUI extends viewLayout('zel/RoleContract') {
  declare m_grp_Content: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_StarLv: Label;
  declare m_txt_Lv: Label;
  declare m_grp_CurLvProp: Box;
  declare m_grp_CurLvVal: VBox;
  declare m_grp_NextLvProp: Box;
  declare m_grp_NextLvVal: VBox;
  /**
   * The limit and the highest level are different texts: the first can be lifted by some
   * condition, the second cannot. m_txt_Max further down belongs to the cost of stars or levels
   * and is a third one.
   */
  declare m_txt_LvlLimit: Label;
  declare m_txt_LvlMax: Label;
  /**
   * A VBox here and a Box in RoleContractOtherUI. A routine for both contract views has to place
   * the lines itself.
   */
  declare m_grp_StarProp: VBox;
  declare m_grp_Cost: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_AllItem: Label;
  declare m_txt_CostItem: Label;
  declare m_txt_Max: Label;
  declare m_btn_UpStar: Button;
  declare m_btn_Upgrade: Button;
  declare m_grp_Replace: Box;
  declare m_txt_Empty: Label;
}

export class RoleInheritUI extends viewLayout('zel/RoleInherit') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_list_Equip: List;
}

export class RoleMainUI extends viewLayout('zel/RoleMain') {
  declare m_img_Role: Picture;
  declare m_img_Job: Picture;
  declare m_txt_Name: Label;
  declare m_grp_Equip: Box;
  /**
   * The same order as in RoleMainOtherUI: 0 to 3, 11 down to 8, then 4 to 7 after m_grp_Crystal.
   * Only a look at the suffix gives the slot.
   */
  declare m_equip0: Part<'ItemIcon'>;
  declare m_equip1: Part<'ItemIcon'>;
  declare m_equip2: Part<'ItemIcon'>;
  declare m_equip3: Part<'ItemIcon'>;
  declare m_equip11: Part<'ItemIcon'>;
  declare m_equip10: Part<'ItemIcon'>;
  declare m_equip9: Part<'ItemIcon'>;
  declare m_equip8: Part<'ItemIcon'>;
  declare m_grp_Crystal: Box;
  declare m_equip4: Part<'ItemIcon'>;
  declare m_equip5: Part<'ItemIcon'>;
  declare m_equip6: Part<'ItemIcon'>;
  declare m_equip7: Part<'ItemIcon'>;
  /**
   * Numbered 4 to 7 like the crystal slots, so slot 5 has m_ani_Crystal5. In RoleMainOtherUI the
   * four are called m_ani_Tring4 to m_ani_Tring7.
   */
  declare m_ani_Crystal4: Part<'Animation'>;
  declare m_ani_Crystal5: Part<'Animation'>;
  declare m_ani_Crystal6: Part<'Animation'>;
  declare m_ani_Crystal7: Part<'Animation'>;
  declare m_grp_Contract: Box;
  declare m_img_ContractIcon: Picture;
  /**
   * Angel and demon have two animations each, the first without a number and the second with a 2.
   * When the contract changes from one to the other, the former pair has to be stopped.
   */
  declare m_ani_angel: Part<'Animation'>;
  declare m_ani_angel2: Part<'Animation'>;
  declare m_ani_demon: Part<'Animation'>;
  declare m_ani_demon2: Part<'Animation'>;
  declare m_img_ContractBg: Picture;
  declare m_txt_ContractName: Label;
  declare m_img_Tip: Picture;
}

export class RolePropertyUI extends viewLayout('zel/RoleProperty') {
  declare m_pan_Property: Panel;
  declare m_div_Id: RichText;
  /**
   * Four texts, 1 to 4, with no 0. m_div_Id and m_div_PropFormula are further RichText fields that
   * a loop over the numbers leaves out.
   */
  declare m_div_Prop1: RichText;
  declare m_div_Prop2: RichText;
  declare m_div_Prop3: RichText;
  declare m_div_Prop4: RichText;
  declare m_div_PropFormula: RichText;
}

export class RoleRuneUI extends viewLayout('zel/RoleRune') {
  declare m_txt_Name: Label;
  declare m_grp_Rune: Box;
  /**
   * Six runes, 0 to 5, each followed by its animation. The icons have no type prefix, m_rune0 and
   * not m_item_rune0, so they are written like the m_equip fields.
   */
  declare m_rune0: Part<'ItemIcon'>;
  declare m_ani_rune0: Part<'Animation'>;
  declare m_rune1: Part<'ItemIcon'>;
  declare m_ani_rune1: Part<'Animation'>;
  declare m_rune2: Part<'ItemIcon'>;
  declare m_ani_rune2: Part<'Animation'>;
  declare m_rune3: Part<'ItemIcon'>;
  declare m_ani_rune3: Part<'Animation'>;
  declare m_rune4: Part<'ItemIcon'>;
  declare m_ani_rune4: Part<'Animation'>;
  declare m_rune5: Part<'ItemIcon'>;
  declare m_ani_rune5: Part<'Animation'>;
  declare m_div_Info: RichText;
  declare m_txt_Max: Label;
  declare m_img_Wear: Picture;
  declare m_btn_Wear: Button;
  declare m_btn_Upgrade: Button;
}

export class RoleSkillItemUI extends viewLayout('zel/RoleSkillItem') {
  declare m_grp_Info: Box;
  declare m_img_Bg1: Picture;
  declare m_img_Bg2: Picture;
  declare m_txt_Name: Label;
  declare m_img_Icon: Picture;
  declare m_txt_Info: Label;
  declare m_txt_NeedLv: Label;
  /**
   * Gold and item costs are two HBoxes, each with its own label. A skill without an item cost has
   * the second hidden, while m_txt_NeedLv may stand in for both when the level is too low.
   */
  declare m_grp_CostGold: HBox;
  declare m_txt_CostGold: Label;
  declare m_grp_CostItem: HBox;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_btn_Upgrade: Button;
}

export class RoleSkillUI extends viewLayout('zel/RoleSkill') {
  /**
   * The stock at the top and the cost at the bottom repeat their words: m_txt_AllGold and
   * m_txt_AllItem against m_txt_CostGold and m_txt_CostItem. Each of the four is a label of its
   * own.
   */
  declare m_grp_TopItem: HBox;
  declare m_txt_AllGold: Label;
  declare m_grp_AllItem: Box;
  declare m_img_AllItem: Picture;
  declare m_txt_AllItem: Label;
  declare m_list_Skill: List;
  declare m_grp_BottomItem: Box;
  declare m_txt_CostGold: Label;
  declare m_grp_CostItem: Box;
  declare m_img_CostItem: Picture;
  declare m_txt_CostItem: Label;
  declare m_txt_Max: Label;
  /**
   * By name it raises ten levels at once, so the costs above are those of a run and not of a
   * single step, which the rows of RoleSkillItemUI show for themselves.
   */
  declare m_btn_UpTen: Button;
}

export class PickAnimeUI extends viewLayout('zel/PickAnime') {
  declare m_img_Circle: Picture;
  declare m_box_Tips: Box;
  declare m_txt_Tips: Label;
  declare m_txt_Extra: Label;
}

export class PickBarUI extends viewLayout('zel/PickBar') {
  /**
   * A bar made of two Pictures and no ProgressBar. The caller has to move or size the mask to show
   * a share; m_img_PillarBar and m_img_PillarMask in PillarItemInMapUI are the same pairing.
   */
  declare m_img_Bar: Picture;
  declare m_img_Mask: Picture;
}

export class PillarItemInMapUI extends viewLayout('zel/PillarItemInMap') {
  declare m_anime_Pillar: Part<'Animation'>;
  declare m_txt_GuildName: Label;
  declare m_box_PillarBar: Box;
  declare m_img_PillarBar: Picture;
  declare m_img_PillarMask: Picture;
}

export class RankItemUI extends viewLayout('zel/RankItem') {
  declare m_img_Rank: Picture;
  declare m_txt_Rank: Label;
  declare m_img_NameBg: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Lvl: Label;
  declare m_img_Avatar: Picture;
  declare m_grp_Des: HBox;
  declare m_txt_Des: Label;
  declare m_txt_Value: Label;
  declare m_txt_Guild: Label;
}

export class RankUI extends viewLayout('zel/Rank') {
  declare m_tab_Rank: Tab;
  declare m_txt_UserName: Label;
  declare m_grp_Ani: HBox;
  /**
   * The picture of the first player, while m_img_Avatar below is that of the user. Both are
   * Picture, and the fields from m_txt_MyName on belong to the user's own line.
   */
  declare m_img_FirstAvatar: Picture;
  declare m_grp_UserName: Box;
  declare m_txt_Achieve: Label;
  declare m_txt_Valve: Label;
  declare m_txt_Guild: Label;
  declare m_list_Rank: List;
  declare m_txt_MyName: Label;
  declare m_txt_MyLvl: Label;
  declare m_img_Avatar: Picture;
  declare m_txt_MyRank: Label;
  declare m_txt_MyRankDes: Label;
  declare m_txt_MyRankValue: Label;
}

export class RebateItemUI extends viewLayout('zel/RebateItem') {
  declare m_txt_Desc: Label;
  declare m_txt_Num: Label;
  declare m_list_Rewards: List;
  declare m_btn_Get: Button;
  /**
   * Stands for the state after m_btn_Get was pressed. A row must set both, and its own list of
   * rewards as well.
   */
  declare m_img_HasGet: Picture;
}

export class RechargeDlgUI extends dialogLayout('zel/RechargeDlg') {
  declare m_txt_Title: Label;
  declare m_txt_Name: Label;
  declare m_txt_UID: Label;
  declare m_img_QRCode: Picture;
}

export class TaskItemUI extends viewLayout('zel/TaskItem') {
  declare m_txt_TaskTitle: Label;
  declare m_txt_TaskAim: Label;
  declare m_img_TaskBg: Picture;
  declare m_img_TaskIco: Picture;
  declare m_txt_TaskDesc: Label;
  /**
   * Two rewards, 0 and 1, with a picture and a number each. A task with one reward leaves the
   * second pair to be hidden.
   */
  declare m_img_Res0: Picture;
  declare m_txt_ResNum0: Label;
  declare m_img_Res1: Picture;
  declare m_txt_ResNum1: Label;
  /**
   * Three states meet here: Go before the aim is reached, Get when it is, Done afterwards. Go and
   * Get have both a Picture and a Button, so five controls have to agree for each row.
   */
  declare m_img_Done: Picture;
  declare m_img_Get: Picture;
  declare m_btn_Get: Button;
  declare m_img_Go: Picture;
  declare m_btn_Go: Button;
}

export class TaskMainUI extends viewLayout('zel/TaskMain') {
  declare m_tab_Task: Tab;
  declare m_stk_Task: ViewStack;
  declare m_txt_WeekPoint: Label;
  /**
   * The two weekly boxes have fields by number, 0 and 1. The daily ones have only the common boxes
   * m_grp_DailyBox, m_grp_DailyNum and m_grp_DailyAni, so they must be matched by their place
   * among the children.
   */
  declare m_grp_WeekBox0: Box;
  declare m_img_WeekBox0: Picture;
  declare m_ani_WeekBox0: Part<'Animation'>;
  declare m_grp_WeekBox1: Box;
  declare m_img_WeekBox1: Picture;
  declare m_ani_WeekBox1: Part<'Animation'>;
  declare m_list_Task: List;
  declare m_grp_DayRate: Box;
  declare m_txt_DailyPoint: Label;
  declare m_bar_DailyPoint: ProgressBar;
  declare m_grp_DailyBox: Box;
  declare m_grp_DailyNum: Box;
  declare m_grp_DailyAni: Box;
  declare m_txt_CybLv: Label;
  /**
   * Current and next properties have a group and a RichText each. At the top level the next pair
   * and m_grp_Cost have nothing to show, and m_txt_LvMax takes over.
   */
  declare m_grp_Cur: Box;
  declare m_div_CurProp: RichText;
  declare m_grp_Next: Box;
  declare m_div_NextProp: RichText;
  declare m_txt_CybEfLv: Label;
  declare m_div_LvDesc: RichText;
  declare m_grp_Cost: Box;
  declare m_txt_Cost: Label;
  declare m_txt_LvMax: Label;
  declare m_btn_Upgrade: Button;
  declare m_list_Limit: List;
}

export class TeamBossAttackItemUI extends viewLayout('zel/TeamBossAttackItem') {
  declare m_box_Enemy: Box;
  declare m_img_Head: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Guild: Label;
}

export class TeamBriberyItemUI extends viewLayout('zel/TeamBriberyItem') {
  declare m_txt_Name: Label;
  declare m_item_Wine: Part<'ItemIcon'>;
  declare m_txt_Num: Label;
  declare m_div_Tips: RichText;
  /**
   * Use needs at least one in stock and Buy does not. The number is only a text in m_txt_Num, so
   * the stock has to be taken from the data.
   */
  declare m_btn_Use: Button;
  declare m_btn_Buy: Button;
}

export class TeamBriberyUI extends dialogLayout('zel/TeamBribery') {
  declare m_txt_Title: Label;
  declare m_list_Wine: List;
}

export class TeamFightResultUI extends dialogLayout('zel/TeamFightResult') {
  declare m_img_Bg: Picture;
  declare m_box_Win: Box;
  declare m_img_Rank: Picture;
  declare m_txt_Rank: Label;
  declare m_txt_Exp: Label;
  declare m_list_Reward: List;
  declare m_btn_OK: Button;
}

export class TeamOrganizeTipUI extends dialogLayout('zel/TeamOrganizeTip') {
  declare m_txt_Show: Label;
}

export class TeamOrganizeUI extends dialogLayout('zel/TeamOrganize') {
  declare m_txt_Title: Label;
  /**
   * Three boxes, 0 to 2, but pictures only for 1 and 2. A loop over the three places must not look
   * for m_img_Role0.
   */
  declare m_box_Role0: Box;
  declare m_box_Role1: Box;
  declare m_box_Role2: Box;
  declare m_img_Role1: Picture;
  declare m_img_Role2: Picture;
  declare m_list_Reward: List;
  /**
   * A text for waiting beside m_btn_Battle. As members come and go both change, so refresh them
   * together.
   */
  declare m_txt_Wait: Label;
  declare m_btn_Battle: Button;
  declare m_grp_Chat: Box;
  declare m_div_Chat: RichText;
}

export class TeamRatingUI extends viewLayout('zel/TeamRating') {
  declare m_txt_Grade: Label;
  declare m_img_TopMoon: Picture;
  declare m_grp_Left: Box;
  declare m_div_CurProp: RichText;
  declare m_grp_Right: Box;
  declare m_box_Next: Box;
  declare m_txt_Top: Label;
  declare m_div_NextProp: RichText;
  /**
   * A Label with the prefix m_label_ instead of m_txt_. Searching for labels by prefix passes over
   * it.
   */
  declare m_label_Cur: Label;
  declare m_div_CurInfo: RichText;
  declare m_bar_Exp: ProgressBar;
  declare m_txt_Exp: Label;
  declare m_img_Up: Picture;
  declare m_btn_Buy: Button;
  declare m_btn_Up: Button;
  /**
   * A small u, while the picture and the button are m_img_Up and m_btn_Up. The three are used
   * together, so mind the spelling.
   */
  declare m_ani_up: Part<'Animation'>;
}

export class TowerGainUI extends dialogLayout('zel/TowerGain') {
  declare m_txt_Title: Label;
  declare m_list_Reward: List;
  declare m_img_Cost: Picture;
  declare m_txt_Num: Label;
  declare m_txt_Times: Label;
}

export class TowerItemUI extends viewLayout('zel/TowerItem') {
  declare m_ani_Boss: Part<'Animation'>;
  declare m_img_Box: Picture;
  declare m_img_Pass: Picture;
  declare m_txt_Floor: Label;
  declare m_img_Exp: Picture;
  declare m_txt_Exp: Label;
}

export class TowerMainUI extends viewLayout('zel/TowerMain') {
  /**
   * Three floors, 0 to 2, as TowerItem parts. What TowerItemUI declares, such as m_txt_Floor, is a
   * matter of each part; the m_txt_Floor of this view is a different label.
   */
  declare m_item_Boss0: Part<'TowerItem'>;
  declare m_item_Boss1: Part<'TowerItem'>;
  declare m_item_Boss2: Part<'TowerItem'>;
  declare m_txt_Point: Label;
  declare m_txt_Time: Label;
  declare m_img_Rank: Picture;
  declare m_img_Reward: Picture;
  declare m_img_Explore: Picture;
  declare m_txt_Explore: Label;
  declare m_txt_Floor: Label;
  declare m_grp_Reward: Box;
  declare m_btn_Fight: Button;
  declare m_grp_Cost: Box;
  declare m_txt_Cost: Label;
  /**
   * Replaces the fight button and the cost once everything is passed, by its name. None of the
   * three hides the others by itself.
   */
  declare m_txt_Pass: Label;
}

export class TowerTreasuryUI extends dialogLayout('zel/TowerTreasury') {
  declare m_txt_Title: Label;
  declare m_txt_CurFloor: Label;
  declare m_list_Reward: List;
  declare m_grp_Info: Box;
  declare m_txt_StrengthTimes: Label;
  declare m_txt_DiamondTimes: Label;
  declare m_txt_StrengthCost: Label;
  /**
   * Only the diamond way has a button field. The strength way has its times and its cost as
   * labels, but no m_btn_Strength is declared.
   */
  declare m_btn_Diamond: Button;
  declare m_img_Cost: Picture;
  declare m_txt_DiamondCost: Label;
  declare m_txt_OpenNeed: Label;
}

export class TitleMenuUI extends viewLayout('zel/TitleMenu') {
  declare m_grp_Fix: Box;
  declare m_btn_Info: Button;
  declare m_txt_Title: Label;
}

export class UnlockAliceUI extends viewLayout('zel/UnlockAlice') {
  declare m_img_Bg: Picture;
  /**
   * Two steps, each in a box with its own button: m_btn_Sure1 and m_btn_Sure2. The first press
   * leads on to the second box, so the two need different handlers.
   */
  declare m_grp_Box1: Box;
  declare m_txt_Word: Label;
  declare m_txt_Tip: Label;
  declare m_btn_Sure1: Button;
  declare m_grp_Box2: Box;
  declare m_txt_Talk: Label;
  declare m_btn_Sure2: Button;
}

export class UnlockJobUI extends viewLayout('zel/UnlockJob') {
  declare m_img_Role: Picture;
  declare m_txt_Info: Label;
  declare m_btn_Unlock: Button;
  declare m_ani_Unlock: Part<'Animation'>;
}

export class UrgentTaskAcceptUI extends viewLayout('zel/UrgentTaskAccept') {
  declare m_txt_Word: Label;
  declare m_txt_Name: Label;
  declare m_pan_Panel: Panel;
  declare m_txt_Artical: Label;
  declare m_img_Accept: Picture;
  /**
   * Accept and Close are two answers. Closing must not count as accepting, so only this button may
   * start the task.
   */
  declare m_btn_Accept: Button;
  declare m_btn_Close: Button;
}

export class UrgentTaskItemUI extends viewLayout('zel/UrgentTaskItem') {
  declare m_txt_Des: Label;
  declare m_txt_Value: Label;
  declare m_grp_Reward: HBox;
  /**
   * Go and Get are buttons for before and after the aim is reached, and m_img_Down is a third
   * state. Exactly one of them fits a row at a time.
   */
  declare m_btn_Go: Button;
  declare m_btn_Get: Button;
  declare m_img_Down: Picture;
}

/**
 * A view, while UrgentTaskSuccUI is a dialog. Both have m_img_Banner, but they are put on screen
 * through different base classes.
 */
export class UrgentTaskListUI extends viewLayout('zel/UrgentTaskList') {
  declare m_img_Mask: Picture;
  declare m_img_Top: Picture;
  declare m_img_Bottom: Picture;
  declare m_grp_Main: Box;
  declare m_img_Banner: Picture;
  declare m_item_Reward: Part<'ItemIcon'>;
  declare m_bar_Task: ProgressBar;
  declare m_txt_Bar: Label;
  declare m_img_Check: Picture;
  declare m_img_Guide: Picture;
  declare m_list_Task: List;
}

export class UrgentTaskSuccUI extends dialogLayout('zel/UrgentTaskSucc') {
  declare m_txt_Title: Label;
  declare m_img_Banner: Picture;
  declare m_ani_Complate: Part<'Animation'>;
}

export class UserMenuUI extends viewLayout('zel/UserMenu') {
  declare m_grp_Fix: Box;
  declare m_img_Head: Picture;
  declare m_txt_Gold: Label;
  declare m_txt_Diamond: Label;
  declare m_btn_Diamond: Button;
  declare m_txt_Lv: Label;
  /**
   * The bar has m_txt_Percent as its text, and the level is in m_txt_Lv. When a level is passed
   * the bar starts again, so all three change together.
   */
  declare m_bar_Exp: ProgressBar;
  declare m_txt_Percent: Label;
  declare m_txt_Rate: Label;
  declare m_txt_Add: Label;
  declare m_txt_Name: Label;
  declare m_txt_Combat: Label;
}

export class UserPolicyUI extends dialogLayout('zel/UserPolicy') {
  declare m_txt_Title: Label;
  declare m_pan_Policy: Panel;
  declare m_div_Content: RichText;
}

export class UserSettingUI extends dialogLayout('zel/UserSetting') {
  declare m_txt_Title: Label;
  declare m_img_Head: Picture;
  declare m_txt_Name: Label;
  /**
   * Three switches without a button to accept them. The handler of each box has to store its
   * value, or the choice is lost when the dialog is gone.
   */
  declare m_ckb_Sound: CheckBox;
  declare m_ckb_Music: CheckBox;
  declare m_ckb_Frame: CheckBox;
  declare m_btn_Bound: Button;
  declare m_btn_Policy: Button;
}

/**
 * Has no fields, so its type is no more than that of a bare dialog layout. Every class here that
 * comes from dialogLayout therefore passes for a WaitingUI with the compiler, and only instanceof
 * tells them apart.
 */
export class WaitingUI extends dialogLayout('zel/Waiting') {}

export class WelcomeUI extends dialogLayout('zel/Welcome') {
  declare m_btn_Go: Button;
}

/**
 * Another dialog without fields, and to the compiler the same type as WaitingUI. The address is
 * the only difference between the two classes.
 */
export class WifiUI extends dialogLayout('zel/Wifi') {}

export class WordBubbleUI extends viewLayout('zel/WordBubble') {
  declare m_grp_Info: Box;
  declare m_img_Bg: Picture;
  declare m_txt_Word: Label;
}

export class WBossDamageRewardUI extends viewLayout('zel/WBossDamageReward') {
  declare m_list_Reward: List;
}

export class WorldBossBillUI extends dialogLayout('zel/WorldBossBill') {
  declare m_txt_Title: Label;
  declare m_list_Rewards: List;
  declare m_txt_Time: Label;
  declare m_txt_Des: Label;
  declare m_btn_Go: Button;
}

export class WorldBossMainUI extends viewLayout('zel/WorldBossMain') {
  declare m_tab_Boss: Tab;
  declare m_stk_Boss: ViewStack;
  declare m_txt_Time: Label;
  declare m_ani_Boss: Part<'Animation'>;
  declare m_txt_Name: Label;
  /**
   * The health has this bar and the label m_txt_Hp. A refresh that sets only one leaves figure and
   * bar in disagreement.
   */
  declare m_bar_Hp: ProgressBar;
  declare m_txt_Hp: Label;
  declare m_btn_Reward: Button;
  declare m_grp_BossInfo: Box;
  declare m_txt_BossInfo: Label;
  declare m_btn_Battle: Button;
  declare m_txt_Empty: Label;
  declare m_img_Host: Picture;
  declare m_pan_Msg: Panel;
  /**
   * Messages go into the VBox, and m_pan_Msg is the Panel of the same ending. The lines have no
   * upper bound here, so the caller has to drop old ones in a long fight.
   */
  declare m_grp_Msg: VBox;
  declare m_list_Halidom: List;
}

export class WorldBossRankItemUI extends viewLayout('zel/WorldBossRankItem') {
  declare m_txt_Rank: Label;
  declare m_img_Rank: Picture;
  declare m_txt_Name: Label;
  /**
   * For a rank that nobody holds. Name, damage and rewards are separate controls and have to be
   * treated along with it.
   */
  declare m_txt_Empty: Label;
  declare m_txt_Damage: Label;
  declare m_grp_Reward: HBox;
}

export class WorldBossRankUI extends viewLayout('zel/WorldBossRank') {
  declare m_tab_Rank: Tab;
  declare m_stk_Rank: ViewStack;
  /**
   * Two rankings side by side, personal and guild. The own result goes to m_txt_SelfRank and
   * m_txt_SelfDamage for the first, and to m_txt_GuildRank and m_txt_GuildDamage for the second.
   */
  declare m_list_Personal: List;
  declare m_txt_SelfRank: Label;
  declare m_txt_SelfDamage: Label;
  declare m_list_Guild: List;
  declare m_txt_GuildRank: Label;
  declare m_txt_GuildDamage: Label;
}

export class WorldBossRewardItemUI extends viewLayout('zel/WorldBossRewardItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
  declare m_txt_Damage: Label;
  declare m_grp_Reward: HBox;
  declare m_grp_Receive: Box;
  declare m_btn_Receive: Button;
  /**
   * The picture for what was received; the button of the same ending and the box m_grp_Receive are
   * different fields. Keep the prefix when searching.
   */
  declare m_img_Receive: Picture;
}

export class WorldBossRewardUI extends viewLayout('zel/WorldBossReward') {
  declare m_tab_Reward: Tab;
  declare m_stk_Reward: ViewStack;
  declare m_img_Host: Picture;
  declare m_list_Guild: List;
  /**
   * An HBox for the lucky reward, beside three lists for guild, output and damage. It takes
   * children and not a data list, so it has to be emptied by hand.
   */
  declare m_grp_Luck: HBox;
  declare m_list_Output: List;
  declare m_list_Damage: List;
}

export class AddToHomeUI extends dialogLayout('zel/AddToHome') {
  declare m_btn_Cliam: Button;
  declare m_btn_Go: Button;
  declare m_grp_Reward: HBox;
}

export class ServerChangeUI extends dialogLayout('zel/ServerChange') {
  declare m_txt_Title: Label;
  declare m_btn_History: Button;
  /**
   * The lists depend on each other: the chosen group decides what m_list_Server holds. A change of
   * group therefore has to refill the second list and drop the server chosen before.
   */
  declare m_list_Group: List;
  declare m_list_Server: List;
}

export class ServerGroupItemUI extends viewLayout('zel/ServerGroupItem') {
  declare m_btn_Group: Button;
}

export class ServerItemUI extends viewLayout('zel/ServerItem') {
  declare m_img_Bg: Picture;
  declare m_img_Status: Picture;
  declare m_txt_Name: Label;
}

export class ShortcutUI extends dialogLayout('zel/Shortcut') {
  declare m_img_Tips: Picture;
  declare m_txt_Reward: Label;
}

export class SignInUI extends viewLayout('zel/SignIn') {
  declare m_img_signBg: Picture;
  declare m_img_Chest: Picture;
  declare m_item_Gift: Part<'ItemIcon'>;
  declare m_txt_Month: Label;
  declare m_list_Reward: List;
}

export class SignItemUI extends viewLayout('zel/SignItem') {
  /**
   * Four pictures mark the day: SupplementBg, SignToday, Signed and Supplement. A cell that is
   * filled again for another month must set all four.
   */
  declare m_img_SupplementBg: Picture;
  declare m_img_SignToday: Picture;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_img_Signed: Picture;
  declare m_img_Supplement: Picture;
}

export class SystemNoticeUI extends viewLayout('zel/SystemNotice') {
  declare m_div_Notice: RichText;
}

export class SeckillItemUI extends viewLayout('zel/SeckillItem') {
  declare m_grp_Info: Box;
  declare m_txt_Name: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_img_Rebate: Picture;
  declare m_txt_Rebate: Label;
  declare m_img_OriIcon: Picture;
  /**
   * Original and reduced price have a picture and a label each, while ShopItemUI has one price
   * only, m_img_CostIcon with m_txt_CostNum. A shared row routine has to deal with both forms.
   */
  declare m_txt_OriPrice: Label;
  declare m_img_RebIcon: Picture;
  declare m_txt_RebPrice: Label;
  declare m_txt_Times: Label;
  declare m_img_Received: Picture;
}

export class ShopAbyssUI extends viewLayout('zel/ShopAbyss') {
  declare m_txt_Tip: Label;
  declare m_grp_Cost: HBox;
  declare m_txt_Cost: Label;
  declare m_grp_All: Box;
  /**
   * Six cards, 0 to 5, with a group, an icon, a mask and an opening animation each. The icon
   * should be filled before the animation of the same number runs, or the former item comes into
   * view.
   */
  declare m_grp_Item0: Box;
  declare m_item_Icon0: Part<'ItemIcon'>;
  declare m_img_Mask0: Picture;
  declare m_ani_Open0: Part<'Animation'>;
  declare m_grp_Item1: Box;
  declare m_item_Icon1: Part<'ItemIcon'>;
  declare m_img_Mask1: Picture;
  declare m_ani_Open1: Part<'Animation'>;
  declare m_grp_Item2: Box;
  declare m_item_Icon2: Part<'ItemIcon'>;
  declare m_img_Mask2: Picture;
  declare m_ani_Open2: Part<'Animation'>;
  declare m_grp_Item3: Box;
  declare m_item_Icon3: Part<'ItemIcon'>;
  declare m_img_Mask3: Picture;
  declare m_ani_Open3: Part<'Animation'>;
  declare m_grp_Item4: Box;
  declare m_item_Icon4: Part<'ItemIcon'>;
  declare m_img_Mask4: Picture;
  declare m_ani_Open4: Part<'Animation'>;
  declare m_grp_Item5: Box;
  declare m_item_Icon5: Part<'ItemIcon'>;
  declare m_img_Mask5: Picture;
  declare m_ani_Open5: Part<'Animation'>;
}

export class ShopArenaUI extends viewLayout('zel/ShopArena') {
  declare m_txt_RefreshTime: Label;
  declare m_txt_Prestige: Label;
  declare m_list_Goods: List;
}

export class ShopBuyConfirmUI extends dialogLayout('zel/ShopBuyConfirm') {
  declare m_txt_Title: Label;
  declare m_txt_Num: Label;
  declare m_img_CostItemIco: Picture;
  declare m_txt_CostItemNum: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
  /**
   * The detail has a Label here and a RichText next, m_div_Detail. The endings are equal, so fill
   * one and clear the other.
   */
  declare m_txt_Detail: Label;
  declare m_div_Detail: RichText;
}

export class ShopGroceriesUI extends viewLayout('zel/ShopGroceries') {
  /**
   * Gold, score and diamonds have the same three names in ShopMysticUI, ShopSeckillUI and
   * StoreGoldUI. A single routine for the balance can serve these four views.
   */
  declare m_txt_Gold: Label;
  declare m_txt_Score: Label;
  declare m_txt_Diamond: Label;
  declare m_list_Goods: List;
}

export class ShopItemUI extends viewLayout('zel/ShopItem') {
  declare m_grp_Info: Box;
  declare m_txt_Name: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_grp_Rebate: Box;
  declare m_img_Rebate: Picture;
  declare m_txt_Rebate: Label;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostNum: Label;
  declare m_img_Received: Picture;
}

export class ShopMainUI extends viewLayout('zel/ShopMain') {
  /**
   * Five ways in: Groce, Mystic, Pet, Seckill and Arena. There is no field for ShopAbyssUI, so
   * that view cannot be opened from a box declared here.
   */
  declare m_grp_Groce: Box;
  declare m_grp_Mystic: Box;
  declare m_grp_Pet: Box;
  declare m_grp_Seckill: Box;
  declare m_grp_Arena: Box;
}

export class ShopMysticUI extends viewLayout('zel/ShopMystic') {
  declare m_txt_RefreshTime: Label;
  declare m_txt_RefreshCost: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Score: Label;
  declare m_txt_Diamond: Label;
  declare m_list_Goods: List;
}

export class ShopPetItemUI extends viewLayout('zel/ShopPetItem') {
  declare m_div_ShopPetInfo: RichText;
}

export class ShopPetResultUI extends dialogLayout('zel/ShopPetResult') {
  declare m_txt_Title: Label;
  /**
   * Ten results, 0 to 9, matched by number with m_ani_Light0 to m_ani_Light9. A single draw fills
   * only number 0, and the nine others have to be cleared.
   */
  declare m_item_Pet0: Part<'ItemIcon'>;
  declare m_item_Pet1: Part<'ItemIcon'>;
  declare m_item_Pet2: Part<'ItemIcon'>;
  declare m_item_Pet3: Part<'ItemIcon'>;
  declare m_item_Pet4: Part<'ItemIcon'>;
  declare m_item_Pet5: Part<'ItemIcon'>;
  declare m_item_Pet6: Part<'ItemIcon'>;
  declare m_item_Pet7: Part<'ItemIcon'>;
  declare m_item_Pet8: Part<'ItemIcon'>;
  declare m_item_Pet9: Part<'ItemIcon'>;
  declare m_ani_Light0: Part<'Animation'>;
  declare m_ani_Light1: Part<'Animation'>;
  declare m_ani_Light2: Part<'Animation'>;
  declare m_ani_Light3: Part<'Animation'>;
  declare m_ani_Light4: Part<'Animation'>;
  declare m_ani_Light5: Part<'Animation'>;
  declare m_ani_Light6: Part<'Animation'>;
  declare m_ani_Light7: Part<'Animation'>;
  declare m_ani_Light8: Part<'Animation'>;
  declare m_ani_Light9: Part<'Animation'>;
  /**
   * Three extra icons, 0 to 2, without a light of their own. A loop written for the ten results
   * cannot simply run on into these.
   */
  declare m_item_ExtraItem0: Part<'ItemIcon'>;
  declare m_item_ExtraItem1: Part<'ItemIcon'>;
  declare m_item_ExtraItem2: Part<'ItemIcon'>;
  declare m_btn_Again: Button;
  /**
   * Food and diamonds are two ways to pay for m_btn_Again, each with a group, a picture and a
   * label. Show the one that applies and hide the other as a group.
   */
  declare m_grp_Food: HBox;
  declare m_img_Food: Picture;
  declare m_txt_Food: Label;
  declare m_grp_Diamond: HBox;
  declare m_img_Diamond: Picture;
  declare m_txt_Diamond: Label;
}

export class ShopPetUI extends viewLayout('zel/ShopPet') {
  /**
   * A small b here, unlike the m_img_Bg of many other classes.
   */
  declare m_img_bg: Picture;
  declare m_grp_Prizes: Box;
  declare m_grp_Tips: Box;
  declare m_list_History: List;
  /**
   * The needed items count from 1, with a picture and a number each. The price in diamonds has
   * other names, m_img_DiamondIco and m_txt_CostNum.
   */
  declare m_img_NeedItem1: Picture;
  declare m_txt_ItemNum1: Label;
  declare m_img_NeedItem2: Picture;
  declare m_txt_ItemNum2: Label;
  declare m_img_DiamondIco: Picture;
  declare m_txt_CostNum: Label;
  declare m_img_CatFoodIco: Picture;
  /**
   * Switches to ten draws at once. The cost shown has to follow each change of it, as the labels
   * do not know about the check box.
   */
  declare m_ckb_Ten: CheckBox;
  declare m_img_GanZi: Picture;
  declare m_btn_Go: Button;
  declare m_img_GanZiDown: Picture;
  declare m_img_Egg: Picture;
  declare m_img_EggMask: Picture;
  declare m_grp_SSR: Box;
  /**
   * Three pictures, 1 to 3, beside the two animations m_ani_Ganzi and m_ani_Result. All of these
   * have to be back at their start before m_btn_Go may be pressed again.
   */
  declare m_img_Roll1: Picture;
  declare m_img_Roll2: Picture;
  declare m_img_Roll3: Picture;
  declare m_ani_Ganzi: Part<'Animation'>;
  declare m_ani_Result: Part<'Animation'>;
  declare m_img_Result: Picture;
  declare m_img_Protect: Picture;
}

export class ShopSeckillUI extends viewLayout('zel/ShopSeckill') {
  declare m_txt_RefreshTime: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Score: Label;
  declare m_txt_Diamond: Label;
  declare m_list_Goods: List;
}

export class StoreDiamondItemUI extends viewLayout('zel/StoreDiamondItem') {
  declare m_txt_Diamond: Label;
  declare m_img_Icon: Picture;
  /**
   * The tag has a box around its label, so an offer without one is handled by hiding the box.
   * Emptying m_txt_Tag alone would leave the box.
   */
  declare m_grp_Tag: Box;
  declare m_txt_Tag: Label;
  declare m_txt_Score: Label;
  declare m_txt_Price: Label;
}

export class StoreDiamondUI extends viewLayout('zel/StoreDiamond') {
  declare m_txt_DiaNum: Label;
  declare m_txt_DsNum: Label;
  declare m_list_Recharge: List;
}

export class StoreGoldItemUI extends viewLayout('zel/StoreGoldItem') {
  declare m_txt_GetNum: Label;
  declare m_img_Icon: Picture;
  /**
   * StoreDiamondItemUI has no such button, only labels, a picture and a box. The two store rows
   * cannot share a click handler that looks for m_btn_Buy.
   */
  declare m_btn_Buy: Button;
  declare m_txt_Cost: Label;
}

export class StoreGoldUI extends viewLayout('zel/StoreGold') {
  declare m_txt_Gold: Label;
  declare m_txt_Score: Label;
  declare m_txt_Diamond: Label;
  declare m_list_Exchange: List;
  declare m_txt_Info: Label;
}

export class AbyssEquipBagItemUI extends viewLayout('zel/AbyssEquipBagItem') {
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_Info: Label;
  declare m_btn_Decompose: Button;
}

export class AbyssEquipBagUI extends dialogLayout('zel/AbyssEquipBag') {
  declare m_txt_Title: Label;
  declare m_list_Equip: List;
  declare m_txt_Empty: Label;
}

export class AbyssEquipPropertyUI extends dialogLayout('zel/AbyssEquipProperty') {
  declare m_txt_Title: Label;
  declare m_div_Info: RichText;
}

/**
 * No m_txt_Title is declared, nor in MsgBoxUI or SpiritPreviewUI. A helper that sets the title of
 * any dialog has to allow for its absence.
 */
export class AbyssEquipResonateUI extends dialogLayout('zel/AbyssEquipResonate') {
  declare m_grp_Content: Box;
  declare m_txt_Preview: Label;
  declare m_grp_CurProp: VBox;
  declare m_grp_All: Box;
  declare m_pan_SuitProp: Panel;
  declare m_grp_SuitPro: Box;
}

export class AchieveSkillItemUI extends viewLayout('zel/AchieveSkillItem') {
  declare m_img_Icon: Picture;
  declare m_div_Desc: RichText;
}

export class AchievementDetailUI extends viewLayout('zel/AchievementDetail') {
  declare m_img_Achievement: Picture;
  declare m_txt_TopMax: Label;
  declare m_div_NextProp: RichText;
  declare m_box_StarBox: Box;
  declare m_list_AchieveList: List;
  declare m_bar_Point: ProgressBar;
  declare m_txt_AchievePoint: Label;
  /**
   * Two columns for the totals, ending in L and R, beside m_div_NextProp for the next step. The
   * spelling Porp has to be kept in code that reads them.
   */
  declare m_div_TotalPorpL: RichText;
  declare m_div_TotalPorpR: RichText;
  declare m_ani_Achievement: Part<'Animation'>;
}

export class AchievementUI extends viewLayout('zel/Achievement') {
  declare m_txt_Achievement: Label;
  declare m_img_Achievement: Picture;
  declare m_btn_Detail: Button;
  /**
   * Upgrade and m_btn_Receive are different actions: one raises the rank, the other takes rewards.
   * Each changes other controls of the view, so refresh after both.
   */
  declare m_btn_Upgrade: Button;
  declare m_img_Upgrade: Picture;
  declare m_grp_Star: Box;
  declare m_grp_Ani: Box;
  declare m_bar_Achievement: ProgressBar;
  declare m_txt_Point: Label;
  declare m_img_skillIcon: Picture;
  declare m_div_Desc: RichText;
  /**
   * Two texts for having nothing more: no next step, and all claimed in m_txt_AllClaimed. They can
   * hold at different times, so test each by itself.
   */
  declare m_txt_NotNext: Label;
  declare m_txt_AllClaimed: Label;
  declare m_list_Achievement: List;
  declare m_btn_Receive: Button;
}

export class ActiveSpecialMedalUI extends dialogLayout('zel/ActiveSpecialMedal') {
  declare m_btn_Active: Button;
  declare m_item_Active: Part<'ItemIcon'>;
  declare m_img_Circle: Picture;
}

export class AffixAddItemUI extends viewLayout('zel/AffixAddItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Value: Label;
}

export class AffixBreakUI extends viewLayout('zel/AffixBreak') {
  declare m_list_Affix: List;
  /**
   * Five colours as separate check boxes, from Red to Green. Any number of them can be ticked at
   * once, so the selection is the union of the five and can be empty.
   */
  declare m_ckb_RedBox: CheckBox;
  declare m_ckb_OrangeBox: CheckBox;
  declare m_ckb_PurpleBox: CheckBox;
  declare m_ckb_BlueBox: CheckBox;
  declare m_ckb_GreenBox: CheckBox;
  /**
   * Chosen pieces and the yield are two labels, this one and m_txt_GetNum. Both depend on the
   * ticks and on the list, and must follow either.
   */
  declare m_txt_number: Label;
  declare m_txt_GetNum: Label;
  declare m_txt_Empty: Label;
}

export class AffixComposeItemUI extends viewLayout('zel/AffixComposeItem') {
  declare m_img_Bg: Picture;
  /**
   * A VBox here, but a plain Box under the same name in AffixEditeUI. Take the type from the class
   * at hand.
   */
  declare m_grp_Box: VBox;
  declare m_img_Type: Picture;
  declare m_grp_Affix: Box;
  declare m_div_Prop: RichText;
}

export class AffixComposeUI extends dialogLayout('zel/AffixCompose') {
  declare m_txt_Title: Label;
  declare m_pan_Con: Panel;
  declare m_grp_Con: VBox;
}

export class AffixEditeUI extends viewLayout('zel/AffixEdite') {
  declare m_pan_Affix: Panel;
  declare m_grp_Box: Box;
  declare m_div_Affix: RichText;
  declare m_list_Affix: List;
  declare m_txt_Num: Label;
}

export class AffixExtUI extends dialogLayout('zel/AffixExt') {
  declare m_txt_Title: Label;
  declare m_bar_Num: ProgressBar;
  declare m_txt_Num: Label;
  declare m_item_Affix: Part<'ItemIcon'>;
  declare m_txt_Addnum: Label;
  declare m_txt_Tip: Label;
  /**
   * Written with a small m. The usual m_txt_Max is not a field of this class.
   */
  declare m_txt_max: Label;
  declare m_btn_Use: Button;
}

export class AffixItemUI extends viewLayout('zel/AffixItem') {
  /**
   * The row has a check box and also m_img_Touch, a Picture. A click caught by the picture does
   * not change the box by itself.
   */
  declare m_ckb_Box: CheckBox;
  declare m_img_Type: Picture;
  declare m_img_Touch: Picture;
  declare m_txt_Name: Label;
  declare m_img_Lock: Picture;
}

export class AgeArmsItemUI extends viewLayout('zel/AgeArmsItem') {
  declare m_img_Bg: Picture;
  declare m_img_Light: Picture;
}

export class SmeltChooseUI extends dialogLayout('zel/SmeltChoose') {
  declare m_txt_Title: Label;
  declare m_pan_Equip: Panel;
  /**
   * The VBox for the equipment, next to the Panel m_pan_Equip. m_txt_Num has to be counted again
   * whenever a piece is chosen or dropped.
   */
  declare m_grp_Equip: VBox;
  declare m_txt_Num: Label;
}

export class SpiritChooseUI extends dialogLayout('zel/SpiritChoose') {
  declare m_txt_Title: Label;
  declare m_grp_CurPro: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_CurPro: RichText;
  declare m_pan_ChooseEquip: Panel;
  declare m_grp_ChooseEquip: VBox;
  /**
   * The one field that EquipChooseUI does not have; the other six agree with it. This dialog can
   * thus be given to code that expects an EquipChooseUI, but not the other way round.
   */
  declare m_radio_Change: RadioGroup;
}

export class SpiritDecomposeUI extends dialogLayout('zel/SpiritDecompose') {
  declare m_txt_Title: Label;
  /**
   * Five pairs of count and button, 1 to 5, the same scheme as in EquipBatchSmeltUI with Decompose
   * for Smelt. Index 0 is pair 1.
   */
  declare m_txt_Num1: Label;
  declare m_btn_Decompose1: Button;
  declare m_txt_Num2: Label;
  declare m_btn_Decompose2: Button;
  declare m_txt_Num3: Label;
  declare m_btn_Decompose3: Button;
  declare m_txt_Num4: Label;
  declare m_btn_Decompose4: Button;
  declare m_txt_Num5: Label;
  declare m_btn_Decompose5: Button;
}

export class SpiritExploreResultUI extends dialogLayout('zel/SpiritExploreResult') {
  declare m_txt_Title: Label;
  declare m_grp_Item: Box;
  /**
   * Stock, single and tenfold cost have a picture and a label each, with the same names in
   * SpiritTreasureUI. The buttons m_btn_Explore1 and m_btn_Explore10 exist only there.
   */
  declare m_img_All: Picture;
  declare m_txt_All: Label;
  declare m_img_One: Picture;
  declare m_txt_One: Label;
  declare m_img_Ten: Picture;
  declare m_txt_Ten: Label;
}

export class SpiritPreviewUI extends dialogLayout('zel/SpiritPreview') {
  declare m_div_CurPro: RichText;
  declare m_pan_SuitPro: Panel;
  declare m_grp_SuitPro: VBox;
}

export class SpiritTreasureUI extends viewLayout('zel/SpiritTreasure') {
  declare m_grp_Item: Box;
  declare m_img_All: Picture;
  declare m_txt_All: Label;
  declare m_btn_Explore1: Button;
  declare m_img_One: Picture;
  declare m_txt_One: Label;
  declare m_btn_Explore10: Button;
  declare m_img_Ten: Picture;
  declare m_txt_Ten: Label;
  declare m_grp_Video: Box;
  declare m_txt_Video: Label;
}

export class StarChangeUI extends dialogLayout('zel/StarChange') {
  declare m_txt_Title: Label;
  /**
   * Two halves in one dialog: this group with m_list_Change, and m_grp_Select with m_list_Select.
   * When one half gives way to the other, both groups have to be set.
   */
  declare m_grp_Change: Box;
  declare m_list_Change: List;
  declare m_txt_Lvl: Label;
  declare m_txt_Point: Label;
  declare m_grp_Select: Box;
  declare m_list_Select: List;
  declare m_txt_Tips: Label;
}

export class StarDetailUI extends viewLayout('zel/StarDetail') {
  declare m_tab_Star: Tab;
  declare m_grp_Constellation: Box;
  declare m_img_Bg: Picture;
  declare m_txt_Layer: Label;
  declare m_grp_AniPoint: Box;
  declare m_stk_Star: ViewStack;
  /**
   * The page groups are m_grp_item0 and, further down, m_grp_item1, with a small i. They are plain
   * boxes, and m_stk_Star is the control that holds the page number.
   */
  declare m_grp_item0: Box;
  declare m_grp_Info: Box;
  declare m_txt_PropName: Label;
  declare m_txt_PropValue: Label;
  declare m_txt_Max: Label;
  /**
   * Costs come first, in Res0 for power and Res1 for gold; what is owned follows in Res2 and Res3.
   * To compare like with like add 2: power is 0 against 2, gold is 1 against 3.
   */
  declare m_grp_Res0: Box;
  declare m_txt_PowerCost: Label;
  declare m_grp_Res1: Box;
  declare m_txt_GoldCost: Label;
  declare m_grp_Res2: Box;
  declare m_txt_PowerHave: Label;
  declare m_grp_Res3: Box;
  declare m_txt_GoldHave: Label;
  /**
   * Auto starts a run, Stop ends it, and Add takes one step, going by the names. While a run goes
   * on Stop has to be offered and the other two not, which nothing here arranges.
   */
  declare m_btn_Auto: Button;
  declare m_btn_Add: Button;
  declare m_btn_Stop: Button;
  declare m_grp_item1: Box;
  declare m_img_Skill: Picture;
  declare m_txt_AddSkil: Label;
  declare m_txt_SkillDes: Label;
  declare m_div_Left: RichText;
  declare m_div_Right: RichText;
}

export class StarItemUI extends viewLayout('zel/StarItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Title: Label;
  declare m_txt_Tips: Label;
  declare m_grp_Des0: HBox;
  declare m_txt_DesName0: Label;
  declare m_txt_DesValue0: Label;
  declare m_grp_Des1: HBox;
  declare m_txt_DesValue1: Label;
  declare m_grp_Des2: HBox;
  declare m_txt_DesName2: Label;
  declare m_txt_DesValue2: Label;
  /**
   * Sign, Strength and Change belong to different states of a star. Set all three for each row,
   * and m_img_Strength with the second.
   */
  declare m_btn_Sign: Button;
  declare m_btn_Strength: Button;
  declare m_img_Strength: Picture;
  declare m_btn_Change: Button;
}

export class StarSoulChangeUI extends dialogLayout('zel/StarSoulChange') {
  declare m_txt_Title: Label;
  declare m_grp_CurPro: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_div_Prop: RichText;
  declare m_list_StarSoul: List;
  declare m_txt_Desc: Label;
}

export class StarSoulCompItemUI extends viewLayout('zel/StarSoulCompItem') {
  /**
   * One row class for two levels of a tree: the parent group with name and arrow, the child group
   * with name and selection. An entry uses one of the groups, so the other has to be switched off.
   */
  declare m_grp_Parent: Box;
  declare m_txt_ParentName: Label;
  declare m_img_Arrow: Picture;
  declare m_grp_Child: Box;
  declare m_txt_ChildName: Label;
  declare m_img_Select: Picture;
}

export class StarSoulComposeUI extends dialogLayout('zel/StarSoulCompose') {
  declare m_txt_Title: Label;
  declare m_panel_StarSoul: Panel;
  declare m_grp_StarSoul: Box;
  /**
   * Left and Right each have an icon and a RichText. They show two sides of one step, so never
   * fill one side without the other.
   */
  declare m_item_Left: Part<'ItemIcon'>;
  declare m_item_Right: Part<'ItemIcon'>;
  declare m_div_Left: RichText;
  declare m_div_Right: RichText;
  declare m_grp_Need: HBox;
  declare m_btn_Compose: Button;
}

export class StarSoulItemUI extends viewLayout('zel/StarSoulItem') {
  declare m_img_Bg: Picture;
  declare m_img_Icon: Picture;
  declare m_txt_Lv: Label;
  declare m_img_Open: Picture;
  declare m_txt_Open: Label;
  /**
   * The animations have different ranges: Light goes from 1 to 3, Select and Unlock from 1 to 2. A
   * common loop to 3 would run past the last two.
   */
  declare m_ani_Light1: Part<'Animation'>;
  declare m_ani_Light2: Part<'Animation'>;
  declare m_ani_Light3: Part<'Animation'>;
  declare m_ani_Select1: Part<'Animation'>;
  declare m_ani_Select2: Part<'Animation'>;
  declare m_ani_Unlock1: Part<'Animation'>;
  declare m_ani_Unlock2: Part<'Animation'>;
}

export class StarSpriteUI extends viewLayout('zel/StarSprite') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_list_Star: List;
}

export class StarTrayUI extends viewLayout('zel/StarTray') {
  declare m_grp_StarSoul: Box;
  declare m_grp_Info: Box;
  declare m_txt_Name: Label;
  declare m_div_Left: RichText;
  declare m_div_Right: RichText;
  /**
   * For a tray place without a soul, against m_grp_Info with one. Compose and Change are declared
   * outside of any choice between the two and need their own decision.
   */
  declare m_txt_Empty: Label;
  declare m_btn_Compose: Button;
  declare m_btn_Change: Button;
}

export class SkillSetUI extends viewLayout('zel/SkillSet') {
  declare m_radio_Type: RadioGroup;
  /**
   * This and m_txt_Prop are TextInput, while m_txt_Des is a Label under the same prefix. What is
   * typed is text, so a number in it has to be converted and checked before use.
   */
  declare m_txt_Skill: TextInput;
  declare m_btn_Skillset: Button;
  declare m_txt_Prop: TextInput;
  declare m_pan_Des: Panel;
  declare m_txt_Des: Label;
}

export class StoryFightUI extends dialogLayout('zel/StoryFight') {
  declare m_txt_Title: Label;
  declare m_img_Banner: Picture;
  /**
   * The only button field of the dialog, and the banner is a Picture. No other way on is declared.
   */
  declare m_btn_Go: Button;
}

export class StrategyItemUI extends viewLayout('zel/StrategyItem') {
  declare m_img_Boss: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Danger: Label;
  /**
   * RichText for the body, while name and danger are Label. Only this field can be expected to
   * take what RichText adds over a plain text.
   */
  declare m_div_Info: RichText;
}

/** In the order of registration. */
export const zelLayouts = {
  IndexUI,
  ArenaItemUI,
  ArenaLogUI,
  ArenaLogItemUI,
  ArenaMainUI,
  ArenaRankUI,
  ArenaRankItemUI,
  ArenaRewardUI,
  ArenaRewardItemUI,
  AvatarItemUI,
  AvatarSettingUI,
  BagUI,
  BagFullUI,
  BattleLoadUI,
  BossWarUI,
  BossCommItemUI,
  BossDestinyUI,
  BossDropItemUI,
  BossOtherWorldUI,
  BossYJItemUI,
  BossFieldRewardInfoUI,
  BossItemIconUI,
  BossMultipleFightUI,
  BossRewardInfoUI,
  BossTipsUI,
  BossTipsItemUI,
  BossEnemyItemUI,
  BossEnemyItemNUI,
  BossEnterInfoUI,
  BossFightBarUI,
  BossFightBarNormalUI,
  BossFightEnemyItemUI,
  BossPickScoreUI,
  BossWarningUI,
  BossCSGuildResultUI,
  BossCSWorldResultUI,
  BossFightResultUI,
  BoxRewardUI,
  BuffItemUI,
  BugChatUI,
  ChatMainUI,
  ChatSettingUI,
  ChatSysItemUI,
  ChatUserItemUI,
  DanmuUI,
  CityBottomMenuUI,
  CityRoleUI,
  CityStatueUI,
  CityTopMenuUI,
  CombatTipUI,
  ContractChooseUI,
  ContractUpStarUI,
  CooperateStoryUI,
  CooperateStrategyUI,
  CooperateTeamItemUI,
  CopyEntranceUI,
  CopyChallengeItemUI,
  CopyLimitItemUI,
  CopyNormalItemUI,
  CopyTeamItemUI,
  CopyGoldUI,
  CopyGoldItemUI,
  CopyGoldWinUI,
  CopyExpUI,
  CopyExpItemUI,
  CopyLootUI,
  CopyAbyssUI,
  CopyAbyssItemUI,
  CopyAbyssMultipleUI,
  CopySweepUI,
  CopySweepRewardUI,
  CopyWinOrFailUI,
  CouponUI,
  DailyShareUI,
  DailyShareItemUI,
  DevilArmsUI,
  DevilFieldUI,
  DevilHelpInfoUI,
  DevilRewardItemUI,
  EmployMainUI,
  EmployItemUI,
  EmployMsgItemUI,
  EmployInfoUI,
  EmployExploreUI,
  EmployFailUI,
  EmploySuccUI,
  EquipBatchSmeltUI,
  EquipBreakUI,
  EquipBreakCompUI,
  EquipChooseUI,
  EquipChooseItemUI,
  EquipInheritUI,
  EquipSaleUI,
  EquipSmeltUI,
  FightBottomMenuUI,
  FightLeftMenuUI,
  FightMidMenuUI,
  FightReviveUI,
  FightRightMenuUI,
  FightTopMenuUI,
  FightTreasureItemUI,
  FightUI,
  FlyMsgUI,
  GameMenuUI,
  GuideTipsUI,
  HurtCiZhuUI,
  LevelUpUI,
  LootItemUI,
  MainMenuUI,
  GainItemUI,
  GainWayUI,
  GetItemUI,
  GetNewSkillUI,
  GetRewardsInfoUI,
  ItemComposeUI,
  ItemDetailUI,
  ItemIconUI,
  JumpWayUI,
  LvlUpWayUI,
  FairyAwakenUI,
  FairyItemUI,
  FairyMainUI,
  FairyPrayUI,
  FairySkillInfoUI,
  FairySkillItemUI,
  FairyTrainUI,
  FishDetailUI,
  FishRankItemUI,
  FishRankUI,
  FisheryUI,
  FishingUI,
  ForgeGemUI,
  ForgeMagicUI,
  ForgeMainUI,
  ForgeRefineUI,
  ForgeSpiritUI,
  ForgeStarUI,
  ForgeStrengthUI,
  GrowItemUI,
  GrowMainUI,
  HalidomBoxCompoundUI,
  HalidomBoxItemUI,
  HalidomBoxUI,
  HalidomItemUI,
  HalidomUseItemUI,
  HeroItemUI,
  HeroMenuUI,
  HeroQueneItemUI,
  HeroQueneUI,
  InheritEquipBagItemUI,
  InheritEquipBagUI,
  MagicSchoolUI,
  MagicStoneUI,
  MaidCafeUI,
  MaidTradeUI,
  MailInfoUI,
  MailItemUI,
  MailSystemUI,
  MazeAwardItemUI,
  MazeMainUI,
  MazeRankItemUI,
  MazeRankUI,
  MazeRewardUI,
  MsgBoxUI,
  MidItemUI,
  NameBarBaseUI,
  NameBarMainUI,
  NickSettingUI,
  NormalCopyPosterUI,
  NoticeContentUI,
  NoticeUI,
  NpcGuideUI,
  NpcTalkUI,
  OfflineGainUI,
  OfflineItemUI,
  GuildApplyUI,
  GuildApplyItemUI,
  GuildCreateUI,
  GuildListUI,
  GuildListItemUI,
  GuildMainUI,
  GuildManageUI,
  GuildMemberUI,
  GuildMemberDetailUI,
  GuildMemberItemUI,
  GuildNobilityUI,
  GuildNobilityItemUI,
  GuildNoticeUI,
  GuildSearchUI,
  GuildSettingUI,
  GuildDonateUI,
  GuildDonateItemUI,
  GuildFlagUI,
  GuildGiftBoxItemUI,
  GuildGiftBoxUI,
  GuildGiftPackItemUI,
  GuildGiftPackUI,
  GuildRankItemUI,
  GuildRankUI,
  GuildTaskUI,
  GuildTreasureResultUI,
  GuildTreasureUI,
  GuildBattleEnemyItemUI,
  GuildBattlePillarItemUI,
  GuildBattleRankItemUI,
  GuildCopyBossItemUI,
  GuildCopyDetailUI,
  GuildCopyItemUI,
  GuildCopyUI,
  GuildCopyWinOrFailUI,
  GuildWarChairmanRewardUI,
  GuildWarDisMemItemUI,
  GuildWarDisRewardItemUI,
  GuildWarDistributeRewardUI,
  GuildWarExploreSuccessUI,
  GuildWarExploreUI,
  GuildWarMainUI,
  GuildWarRankItemUI,
  GuildWarRankRewardUI,
  GuildWarRewardItemUI,
  GuildWarScoreItemUI,
  MedalCapsuleItemUI,
  MedalCapsuleUI,
  MedalChangeItemUI,
  MedalChangeUI,
  MedalCupUI,
  MedalItemUI,
  MedalMainUI,
  MedalStrengthUI,
  MedalTitleUI,
  MedalWayItemUI,
  NobleBannerItemUI,
  NobleLvlUpUI,
  NobleUI,
  PKEnemyUI,
  PKInfoUI,
  PKMainUI,
  PKMilitaryRankUI,
  PKRankItemUI,
  PKRankUI,
  PKRecordItemUI,
  PKRecordUI,
  PKRoleItemUI,
  PVPBattleUI,
  PvpWinOrFailUI,
  PartnerArtifactDetailUI,
  PartnerArtifactItemUI,
  PartnerBiographyUI,
  PartnerDetailUI,
  PartnerItemUI,
  PartnerMainUI,
  PartnerPledgeUI,
  PartnerSkillItemUI,
  PartnerStarUI,
  PledgeDetailUI,
  PetChangeItemUI,
  PetChangeUI,
  PetCompFormulaUI,
  PetComposeUI,
  PetDetailUI,
  PetFeedUI,
  PetFormulaItemUI,
  PetInfoUI,
  PetItemUI,
  PetMainUI,
  PetResonanceItemUI,
  PetShowUI,
  PetStarResultUI,
  PetStrengthUI,
  PetUpStarUI,
  RoleAbyssUI,
  RoleContractUI,
  RoleInheritUI,
  RoleMainUI,
  RolePropertyUI,
  RoleRuneUI,
  RoleSkillItemUI,
  RoleSkillUI,
  PickAnimeUI,
  PickBarUI,
  PillarItemInMapUI,
  RankItemUI,
  RankUI,
  RebateItemUI,
  RechargeDlgUI,
  TaskItemUI,
  TaskMainUI,
  TeamBossAttackItemUI,
  TeamBriberyItemUI,
  TeamBriberyUI,
  TeamFightResultUI,
  TeamOrganizeTipUI,
  TeamOrganizeUI,
  TeamRatingUI,
  TowerGainUI,
  TowerItemUI,
  TowerMainUI,
  TowerTreasuryUI,
  TitleMenuUI,
  UnlockAliceUI,
  UnlockJobUI,
  UrgentTaskAcceptUI,
  UrgentTaskItemUI,
  UrgentTaskListUI,
  UrgentTaskSuccUI,
  UserMenuUI,
  UserPolicyUI,
  UserSettingUI,
  WaitingUI,
  WelcomeUI,
  WifiUI,
  WordBubbleUI,
  WBossDamageRewardUI,
  WorldBossBillUI,
  WorldBossMainUI,
  WorldBossRankItemUI,
  WorldBossRankUI,
  WorldBossRewardItemUI,
  WorldBossRewardUI,
  AddToHomeUI,
  ServerChangeUI,
  ServerGroupItemUI,
  ServerItemUI,
  ShortcutUI,
  SignInUI,
  SignItemUI,
  SystemNoticeUI,
  SeckillItemUI,
  ShopAbyssUI,
  ShopArenaUI,
  ShopBuyConfirmUI,
  ShopGroceriesUI,
  ShopItemUI,
  ShopMainUI,
  ShopMysticUI,
  ShopPetItemUI,
  ShopPetResultUI,
  ShopPetUI,
  ShopSeckillUI,
  StoreDiamondItemUI,
  StoreDiamondUI,
  StoreGoldItemUI,
  StoreGoldUI,
  AbyssEquipBagItemUI,
  AbyssEquipBagUI,
  AbyssEquipPropertyUI,
  AbyssEquipResonateUI,
  AchieveSkillItemUI,
  AchievementDetailUI,
  AchievementUI,
  ActiveSpecialMedalUI,
  AffixAddItemUI,
  AffixBreakUI,
  AffixComposeItemUI,
  AffixComposeUI,
  AffixEditeUI,
  AffixExtUI,
  AffixItemUI,
  AgeArmsItemUI,
  SmeltChooseUI,
  SpiritChooseUI,
  SpiritDecomposeUI,
  SpiritExploreResultUI,
  SpiritPreviewUI,
  SpiritTreasureUI,
  StarChangeUI,
  StarDetailUI,
  StarItemUI,
  StarSoulChangeUI,
  StarSoulCompItemUI,
  StarSoulComposeUI,
  StarSoulItemUI,
  StarSpriteUI,
  StarTrayUI,
  SkillSetUI,
  StoryFightUI,
  StrategyItemUI,
};
