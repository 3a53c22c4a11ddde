const artifact = (partner: number, name: string) => ({ partner, name });

/** The partners' artifacts. Their pictures are numbered from 1 in this order. */
export const ARTIFACTS: readonly { partner: number; name: string }[] = [
  artifact(101, '落樱太刀'),
  artifact(102, '夜羽之翼'),
  artifact(103, '逐浪长剑'),
  artifact(104, '新月之歌'),
  artifact(201, '第八号瓶'),
  artifact(202, '糖霜魔杖'),
  artifact(203, '星语权杖'),
  artifact(204, '三百年轮'),
  artifact(301, '追风短弓'),
  artifact(302, '苍雷之弓'),
  artifact(303, '归家之铃'),
  artifact(304, '白狼之牙'),
  artifact(401, '荆棘花盾'),
  artifact(402, '不熄锻锤'),
  artifact(403, '日冕圣枪'),
  artifact(404, '遮雨之岩'),
];
