/** Something that one of the townsfolk says. */
export interface Gossip {
  name: string;
  /** The hero whose head stands beside it. */
  icon: number;
  text: string;
}

/** What is said in the city while no player has said anything yet. */
export const GOSSIP: readonly Gossip[] = [
  { name: '面包师', icon: 3, text: '早市开门了，蜂蜜面包 <刚出炉>，先到先得！' },
  { name: '守夜人', icon: 4, text: '[夜间通报] 城外的史莱姆比昨天多了一只，我数了三遍。' },
  {
    name: '吟游者',
    icon: 2,
    text: '昨晚我梦见月亮烧起来了，醒来发现是厨房。灶台没事，锅没事，只有我的新歌词全都烤焦了，现在每一句听起来都像晚饭，有谁愿意一边打BOSS一边帮我重新想一段副歌吗？',
  },
  { name: '猎龙人', icon: 1, text: '新来的别怕，BOSS也是第一天上班。' },
];
