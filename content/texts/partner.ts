/*
 * Words for partners: their details, chapters of biography, intimacy and clothes.
 */
import type { Texts } from './text';

/**
 * `chapterTitle` takes the number of the chapter first, then its title.
 */
export const partners: Texts = {
  4: ['partners', '伙伴'],
  84: ['partnerDetails', '伙伴详情'],
  85: ['artifactOf', '%s的专属神器'],
  110: ['opensAtStar', '（%s星解锁）'],
  111: ['biographyLocked', '读完第%s章后解锁'],
  112: ['biographyUnwritten', '故事还在书写中……'],
  113: ['needsIntimacy', '需要亲密度%s级'],
  181: ['chapterTitle', '第%s章 %s'],
  2134: ['tryOn', '试穿'],
  2135: ['putOn', '装备'],
};
