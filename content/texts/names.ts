const MOODS = [
  '暮色 月下 打盹的 余烬 迷路的 银色 早起的 北境 爱笑的 星夜 贪吃的 听雨的 赤霞 慢吞吞的 风中 害羞的',
  '林间 失眠的 云端 倔强的 雪原 哼歌的 青岚 不服输的 远方的 拾光的 深巷 淋雨的 烛火 逆风的 白露 追月的',
].flatMap((words) => words.split(' '));

const BEINGS = [
  '旅人 狐狸 面包师 小骑士 渡鸦 史莱姆 灯塔 橘猫 剑客 蒲公英 铁匠 月兔 诗人 南瓜 猎手 萤火虫',
  '船长 松鼠 学徒 风铃 厨娘 白狼 邮差 蘑菇 游侠 纸鸢 守夜人 刺猬 歌者 小鱼干 占星师 糯米糍',
].flatMap((words) => words.split(' '));

/** Names of invented players, all different until both lists are used up. */
export const playerName = (n: number): string => {
  const round = Math.floor(n / MOODS.length);
  return MOODS[n % MOODS.length] + BEINGS[(n * 7 + round) % BEINGS.length];
};

export const NAMES = MOODS.length * BEINGS.length;
