import type { MaterialName } from './palette';

interface ArtifactLook {
  partner: number;
  name: string;
  icon: string;
  material: MaterialName;
}

const artifact = (partner: number, name: string, icon: string, material: MaterialName): ArtifactLook => ({
  partner,
  name,
  icon,
  material,
});

/** The partners' artifacts. Their pictures are numbered from 1 in this order. */
export const ARTIFACTS: readonly ArtifactLook[] = [
  artifact(101, '落樱太刀', 'katana', 'ruby'),
  artifact(102, '夜羽之翼', 'winged-sword', 'violet'),
  artifact(103, '逐浪长剑', 'croc-sword', 'aqua'),
  artifact(104, '新月之歌', 'crescent-blade', 'moon'),
  artifact(201, '第八号瓶', 'fire-bottle', 'ember'),
  artifact(202, '糖霜魔杖', 'fairy-wand', 'ruby'),
  artifact(203, '星语权杖', 'lunar-wand', 'violet'),
  artifact(204, '三百年轮', 'tree-branch', 'leaf'),
  artifact(301, '追风短弓', 'high-shot', 'leaf'),
  artifact(302, '苍雷之弓', 'lightning-bow', 'azure'),
  artifact(303, '归家之铃', 'ringing-bell', 'gold'),
  artifact(304, '白狼之牙', 'saber-tooth', 'moon'),
  artifact(401, '荆棘花盾', 'rosa-shield', 'ruby'),
  artifact(402, '不熄锻锤', 'flat-hammer', 'ember'),
  artifact(403, '日冕圣枪', 'sun-spear', 'gold'),
  artifact(404, '遮雨之岩', 'dragon-shield', 'steel'),
];
