/*
 * Turns a resource kind and a name into the path of a picture or an effect. getResPath first
 * settles two special cases, a hidden statement and an effect with a facing, then follows the
 * kind's rule, which gives a folder, a prefix or function for the file name, and sometimes a fixed
 * ending. Besides its arguments, the result depends on the host's flag and, for chat medals, on
 * the medal table. Whether the file exists is not checked.
 */
import { ResExt, ResFolder, ResType } from '../consts/resources';
import { spItemIdKey } from '../enums/items';
import { getItemById } from '../tables/access';
import { cfg_t_medal, t_medal_chatIconId } from '../tables/columns';
import { host } from './host';

type Name = number | string;
/** Folder; what stands before the name, or the whole file name; the ending, when the caller has no choice. */
type Rule = [folder: ResFolder, file: string | ((name: Name, extra?: number) => string), ext?: ResExt];

const folder = ResFolder;
/**
 * The endings carry their own dot: paths are joined without adding one.
 */
const { jpg, png, atlas } = ResExt;

/**
 * Only lengthens: at length 6, 7 becomes 000007 while 1300005 keeps its seven digits.
 */
const pad = (name: Name, length: number) => String(name).padStart(length, '0');

/**
 * parseInt only decides whether the name starts with a number; the name itself is what gets
 * padded, so 'rare' stays item_rare.
 */
const itemFile = (name: Name) => `item_${Number.isNaN(parseInt(String(name), 10)) ? name : pad(name, 6)}`;

/**
 * The picture number comes from the medal's row, not from its id; a medal without a row gives
 * medal_m00000.
 */
const chatMedalFile = (medalId: Name) =>
  `medal_m${pad(getItemById(cfg_t_medal, medalId)?.[t_medal_chatIconId] ?? 0, 5)}`;

/**
 * Map keys keep their type: the number 99 finds ico_gold, but the text '99' finds nothing and
 * becomes the file name itself.
 */
const coins = new Map<Name, string>([
  [spItemIdKey.gold, 'ico_gold'],
  [spItemIdKey.diamond, 'ico_diamond'],
  [spItemIdKey.prestige, 'ico_horn'],
  [spItemIdKey.dScore, 'ico_score'],
  [spItemIdKey.vitality, 'ico_active'],
  [spItemIdKey.achieve, 'ico_achieve'],
]);
const coinFile = (name: Name) => coins.get(name) ?? String(name);

/**
 * A third entry overrides the ending that a caller passes: rt_rechargeBg stays png even when jpg
 * is asked for.
 */
const rules: Partial<Record<ResType, Rule>> = {
  [ResType.rt_avatar]: [folder.ui_hero, 'r_avatar_'],
  [ResType.rt_head]: [folder.ui_hero, 'r_head_'],
  [ResType.rt_itemIcon]: [folder.ui_item, itemFile],
  [ResType.rt_itemBorder]: [folder.comm4, 'border_'],
  [ResType.rt_jobIcon]: [folder.comm4, 'job_small_'],
  [ResType.rt_skillIcon]: [folder.ui_skill, 'skill_'],
  [ResType.rt_taskIcon]: [folder.ui_task, 'task_'],
  [ResType.rt_fightNum]: [folder.comm1, 'fi_num'],
  [ResType.rt_gemIcon]: [folder.ui_role, 'gem_'],
  [ResType.rt_unknowEquip]: [folder.ui_role, 'eq_un_'],
  [ResType.rt_quality]: [folder.comm4, 'quality_small_'],
  [ResType.rt_jobBg]: [folder.ui_partner, 'job_bg', jpg],
  [ResType.rt_mhead]: [folder.ui_monster, (name) => `head_${pad(name, 5)}`],
  [ResType.rt_effect]: [folder.ue, 'ue', atlas],
  [ResType.rt_abyssEquip]: [folder.ui_abyss, ''],
  [ResType.rt_medal]: [folder.ui_medal, 'medal_'],
  [ResType.rt_artifactIcon]: [folder.ui_artico, 'art_ico_'],
  [ResType.rt_artifactName]: [folder.ui_artico, 'art_name_'],
  [ResType.rt_artifactPic]: [folder.ui_artani, 'art_ani_'],
  [ResType.rt_achievementIcon]: [folder.ui_right, 'ac_ti'],
  [ResType.rt_petRareIcon]: [folder.comm4, 'quality_big_'],
  [ResType.rt_petJobIcon]: [folder.comm4, 'job_big_'],
  [ResType.rt_petBg]: [folder.ui_shop, 'pet_bg_'],
  [ResType.rt_guildGiftIcon]: [folder.ui_guild, 'gu_gi_'],
  [ResType.rt_fairyBg]: [folder.ui_bg, 'fairy_bg', jpg],
  [ResType.rt_fairyAwaken]: [folder.ui_grow, 'fa_ico_'],
  [ResType.rt_queneBg]: [folder.ui_role, 'quene_bg', jpg],
  [ResType.rt_roleStatue]: [folder.ui_hero, 'sta_r'],
  [ResType.rt_chatMedal]: [folder.ui_medal, chatMedalFile],
  [ResType.rt_iconMenu]: [folder.comm3, 'ico_mi_'],
  [ResType.rt_rankIcon]: [folder.comm2, 'rank_ico'],
  [ResType.rt_cubIcon]: [folder.ui_grow, 'co_cup_'],
  [ResType.rt_abyssEffect]: [folder.ue, '', atlas],
  [ResType.rt_spiritPartIco]: [folder.comm4, 'sp_part_ico_'],
  [ResType.rt_spiritPartBg]: [folder.comm4, 'sp_part_bg_'],
  [ResType.rt_guildAncientRank]: [folder.ui_guild, 'gu_w_rank_'],
  [ResType.rt_fisheryBg]: [folder.ui_bg, 'bg_fishery'],
  [ResType.rt_fishPicture]: [folder.ui_fish, 'fish_'],
  [ResType.rt_affixIcon]: [folder.comm4, 'ico_cz'],
  [ResType.rt_coinIcon]: [folder.comm1, coinFile],
  [ResType.rt_angelEffect]: [folder.angel, (name) => `jl${name}_4s`, atlas],
  [ResType.rt_devilArmsBg]: [folder.ui_role, 'da_bg_'],
  [ResType.rt_devilArmsIcon]: [folder.ui_role, 'da_ico_'],
  [ResType.rt_entrustBanner]: [folder.ui_bg, 'entrust_gift', jpg],
  [ResType.rt_angelDevilIco]: [folder.comm1, (name, star) => `cont_${name}_${star}`],
  [ResType.rt_medalEffect]: [folder.medal, '', atlas],
  [ResType.rt_sfBanner]: [folder.ui_bg, 'sfBanner_', jpg],
  [ResType.rt_growItemBg]: [folder.ui_itbg, 'gr_it_bg'],
  [ResType.rt_copyItemBg]: [folder.ui_itbg, 'co_it_bg'],
  [ResType.rt_heartItemBg]: [folder.ui_grow, 'st_sp_bg_'],
  [ResType.rt_activityBg]: [folder.ui_bg, '', jpg],
  [ResType.rt_rechargeBg]: [folder.ui_bg, 'bg_qqyk', png],
  [ResType.rt_indexBg]: [
    folder.ui_index,
    (channel) => (channel === 1 || channel === 5 ? `index_bg${channel}` : 'index_bg'),
    jpg,
  ],
  [ResType.rt_indexTips]: [
    folder.ui_index,
    (channel) => (Number(channel) === 5 ? 'index_tips2' : 'index_tips'),
  ],
};

/** Effects are drawn for five facings; the left-hand ones mirror the pictures of the right-hand ones. */
const facingLetters = 'ABCDEBCDE';

/**
 * The path of a resource. A kind without a rule of its own takes folder, name and ending from the caller.
 * `extra` is the facing of an effect or the star of a contract.
 */
export function getResPath(
  kind: ResType,
  name: Name,
  ownFolder?: ResFolder,
  ownExt: string = png,
  extra?: number | null,
): string {
  // Has to come before the rule lookup, which would produce a path; callers get an empty string
  // for "no picture".
  if (kind === ResType.rt_indexTips && host.hideStatement) return '';
  // Compares with null instead of testing for truth, because facing 0 is valid and gives e28A.
  // Without a facing, effect 28 follows its rule to ue/ue28.atlas.
  if (kind === ResType.rt_effect && extra != null) {
    // Facing 5 picks B, the same picture as facing 1. A fraction is cut off first, and a facing
    // outside 0 to 8 adds no letter.
    return `${folder.effect}/e${name}${facingLetters[Math.trunc(extra)] ?? ''}${atlas}`;
  }
  const rule = rules[kind];
  if (!rule) return `${ownFolder}/${name}${ownExt}`;
  const [inFolder, file, ext = ownExt] = rule;
  // A prefix is joined with the name, 'rank_ico' and 2 giving rank_ico2; a function returns the
  // whole name and may use extra, as the star 3 in cont_1_3.
  const fileName = typeof file === 'string' ? file + name : file(name, extra ?? undefined);
  return `${inFolder}/${fileName}${ext}`;
}
