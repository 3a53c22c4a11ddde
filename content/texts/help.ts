/*
 * Turns the rules behind the info buttons into rows of the `c_help` table. Most entries are
 * written with `rules`, which numbers the lines and joins them with `<br>`. Opening hours, the
 * level for the world boss and a few limits are put in from the shared constants while the module
 * loads, so those sentences follow the rules of the game; the other figures are plain words and
 * change only here. The rows are built at import, which lets `languageTable` find the texts among
 * the said ones when it is called later.
 */
import { DUEL_PLACES } from '../../src/defs/consts/fieldPk';
import * as Lang from '../../src/defs/lang';
import { MINUTES_BEFORE_JOINING, RUIN_PICKS } from '../../src/rules/guild';
import { clockTime, HOURS, minutesOf } from '../hours';
import { levelOf } from '../tables/openings';
import type { Tables } from '../tables/table';
import { say } from '../tables/words';
import { rules } from './text';

/**
 * `opens` is an hour of the day, while `begins` and `ends` are minutes counted from it, hence the
 * division by 60 before they are added. With `opens` at 20 and `begins` at 30, the fight would
 * start at `clockTime(20.5)`, half past eight in the evening.
 */
const { opens, begins, ends } = HOURS.guildWar;

/**
 * Closes the helps 321 to 326, one for each place a spirit can take, so a change here shows in six
 * texts. Those are single sentences without numbering, which is why this is a plain string and not
 * a call of `rules`.
 */
const SPIRIT_SUITS = '附灵可以增加属性，同系器灵集齐2、4、6件还会激活套装。';

/** Rules behind the info buttons, by help id. A number is a text that stands elsewhere too. */
const HELP: Record<number, string | number> = {
  // field PK
  2: rules(
    '在野外PK中击败对手，红名点增加%s点。点数高了，名字会先变黄，再变红。',
    '红名点每20分钟减少%s点。',
    '被别的玩家击败时，红名点减少%s点。',
    '击败携带神圣钥匙的对手，就能抢走还没解锁的钥匙。',
  ),
  // smelting and selling
  4: rules(
    '熔炼用不上的装备，可以得到强化用的魔力之心。品质和等级越高，得到的越多。',
    '穿在身上的和锁定的装备不会进入熔炉。',
    '批量熔炼时勾选保留，未开启职业的最高评分装备会留下来。',
  ),
  // arena
  5: rules(
    '击败排名更高的对手，就和他交换排名。排名更低的对手可以直接扫荡。',
    '输赢都有金币和荣誉号角，获胜得到的更多。',
    '挑战次数每30分钟恢复1次，最多存10次；用完后可以购买。',
    '排名奖励每天0点结算，通过邮件发放。',
  ),
  // gold trial
  14: rules(
    '守住女神，撑过的波数越多，金币越多。快速点击屏幕可以为女神恢复生命。',
    '守住全部波数，可以得到通关奖励。',
    '没有金币试炼券时，可以用%s张伪金币试炼券代替。',
    '每天可以代替%s次，今天已经用了%s次。',
  ),
  // guild
  16: rules(
    '行会捐献和行会任务都能让行会升级，捐献还能得到贡献币。',
    '行会等级越高，能容纳的会员越多，开放的玩法也越多。',
    `退出行会${MINUTES_BEFORE_JOINING}分钟后，才能再加入行会。`,
  ),
  17: rules(
    '每次探宝消耗100贡献币，可以得到金币和各种道具。',
    '行会5级开启宝库；行会等级提高后，宝库会升级，里面的东西也更好。',
  ),
  19: rules(
    '行会旗帜为所有会员增加属性，行会等级越高，加成越多。',
    '爵位越高，从旗帜得到的加成越多。',
    '爵位由会长或副会长授予。每种爵位的人数有限，还要求会员等级；累计贡献越多，会员等级越高。',
  ),
  // star signs
  51: rules('更换星灵后，层数和点亮的星辰都会保留。', '更换星灵有可能让战力下降。', '每次更换消耗%s钻石。'),
  // bosses
  53: rules(
    '全民BOSS：参与就有奖励，伤害第一名奖励翻倍。',
    '中立BOSS：最后的归属者获得归属奖励。击败归属者，就能抢走归属。',
    '这两种BOSS每小时各恢复1次挑战，最多存5次，用完后消耗门票。',
    '天命CLUB：购买天命基金后进入，BOSS每2小时刷新。',
    '异界BOSS：不用门票。每得到一次归属奖励，疲劳值加1，满3点就打不动了，每天0点清除。',
    '关注的BOSS复活时会提醒你。',
  ),
  58: rules(
    `开服第2天起，每天${clockTime(HOURS.worldBoss[0])}来袭，停留${minutesOf(HOURS.worldBoss)}分钟。`,
    `${levelOf('worldboss')}级起参战，可能得到神圣钥匙，最后一击必得。`,
    '钥匙守护一段时间后解锁，可以打开圣物宝箱。',
    '造成伤害就有宝箱，还可能掉落称号盒和契约。',
    '排名奖励通过邮件发放，伤害奖励要当天领取。',
  ),
  // guild dungeon
  61: rules(
    '每一关有5波敌人，会员每赢一场，就为行会消灭一波。',
    '每场战斗增加10分钟CD；累计超过60分钟后，要等CD归零，或者用钻石清除。',
    '赢过的会员，会通过邮件收到关卡奖励和通关奖励。',
    '会长和副会长可以重置副本，7天后才能再次重置。',
  ),
  // tower
  104: rules(
    '每次挑战消耗体力，通过后可以前往更高的一层。',
    '体力每6分钟恢复1点，最多恢复到120点，也可以用钻石购买。',
    '通过的层数越高，探险宝库里的奖励越好。',
  ),
  105: rules(
    '体力寻宝每次消耗10点体力。',
    '花钻寻宝优先消耗探险寻宝券，没有时使用钻石。',
    '两种寻宝的次数分开计算，每天0点刷新。',
    '通过的层数越高，宝库里的奖励越好。',
  ),
  // the pages of field PK
  209: rules(
    '附近每20分钟出现一位对手。获胜得到金币、经验、奖杯和军衔经验，失败也有少量金币和经验。',
    '密探会再找来一位对手；高级密探刷新对手列表，更容易找到携带神圣钥匙的人。',
    '每天野外PK满100次后，不再获得经验。',
    '杀手排名按奖杯计算，每天0点通过邮件发放奖励。',
    `可以和前${DUEL_PLACES}名切磋，赢了有金币，但不增加奖杯，每人每天只能赢一次。`,
  ),
  // goddess
  300: rules(
    `女神每天${clockTime(HOURS.goddess[0])}来到主城，${clockTime(HOURS.goddess[1])}离开，周日休息。`,
    '女神在的时候，待在主城里，每分钟都能获得经验。队伍这时不打怪，她走后记得回到战场。',
    '她还会留下宝箱，每人每天可以打开9个。',
  ),
  // guild gifts
  301: rules(
    '有会员充值钻石，行会里就会多一个红包，每人都可以打开一次。',
    '打开红包要消耗贡献币，红包越大，消耗越多。',
    '红包只保留24小时，过期就自己飞走了。',
  ),
  // rating
  303: rules(
    '提升小队评级，全队的属性都会提高，生命和攻击还有额外加成。',
    '每次提升都要消耗评级经验，还要求小队等级。',
    '评级经验可以挑战天命BOSS得到，也可以悄悄贿赂一下评审。',
  ),
  // guild war
  308: rules(
    `每周日${clockTime(opens)}入场，${clockTime(opens + begins / 60)}开战，${clockTime(opens + ends / 60)}结束。行会战力榜前8名可以参战。`,
    '击败守卫、击败其他行会的人、占领石柱都有积分，守住石柱还会不断得分。',
    '战斗结束后会出现彩蛋，每人最多捡5个。',
    `积分最高的行会占领遗迹，会员每天可以消耗贡献币探索一次，挑走${RUIN_PICKS}份奖励。`,
  ),
  // maze
  310: rules(
    `迷宫每天${HOURS.mazes.map((span) => span.map(clockTime).join('~')).join('和')}开启。`,
    '每次有三扇门，选一扇，消耗钥匙试着打开它。',
    '门打开了可以获得奖励和更多积分，打不开也有安慰分。',
    `积分每周日${clockTime(HOURS.mazeSettles)}结算并清零，奖励通过邮件发放。`,
  ),
  // fishing
  317: '箭头停得越靠近中间，越容易钓到大鱼，鱼也越重。',
  320: rules(
    `钓鱼大赛每周日${clockTime(HOURS.fishing[0])}开始，${clockTime(HOURS.fishing[1])}结束。`,
    '选择钓场和鱼饵，在箭头靠近中间时收竿。没有鱼饵时使用钻石。',
    '黄金鱼饵更容易钓到大鱼和宝箱。',
    '大鱼和小鱼按重量分别排行，奖励在赛后通过邮件发放。',
    '钓到的鱼可以在鱼市兑换道具。',
  ),
  // empty places for spirits
  321: `器灵武器：让装备学会自己挥舞。${SPIRIT_SUITS}`,
  322: `器灵铠：会在你发呆时替你挡一下。${SPIRIT_SUITS}`,
  323: `器灵头盔：偶尔会给你出主意。${SPIRIT_SUITS}`,
  324: `器灵项链：靠近心口，最懂你。${SPIRIT_SUITS}`,
  325: `器灵手环：轻轻一晃，叮当作响。${SPIRIT_SUITS}`,
  326: `器灵戒指：小小一圈，脾气很大。${SPIRIT_SUITS}`,
  // cross-server guild boss
  329: Lang.devilRules,
  // other-world bosses
  336: rules(
    '你是归属者的时候，BOSS受到的伤害会累计成宝箱进度。',
    '进度满了，点击神秘宝藏，就能多得一份归属奖励。',
    '疲劳值满了不能开启，可以使用疲劳药水，或者等到0点。',
  ),
  337: rules(
    '首个对BOSS造成伤害的玩家获得归属，归属者被击败后，归属移交给对方。',
    'BOSS倒下时，归属者获得归属奖励，疲劳值加1。',
    '只有归属者可以累计进度，离开战场后进度仍然保留。',
    '场上的宝箱谁都可以打开，每人每天最多9个。',
  ),
  // pet merchant
  338: Lang.petCapsuleRules,
  347: Lang.aboutPetCapsules,
};

/**
 * Object keys come back as strings, so `Number` restores the id; keys like these are listed in
 * ascending order, wherever they stand in `HELP`. Words go through `say`, which gives them a text
 * id, while a number already is one and passes unchanged, as `Lang.devilRules` does for help 329.
 * Any "%s" stays in the words for whoever shows them: help 2 needs three values, in the order of
 * its lines.
 */
export const help: Tables = {
  c_help: Object.entries(HELP).map(([id, text]) => ({
    id: Number(id),
    helpText: typeof text === 'string' ? say(text) : text,
  })),
};
