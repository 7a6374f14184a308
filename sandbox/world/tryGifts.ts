import { worldPart } from './worldPart'

/** What members on trial may claim. */
export const tryGifts = [
  { index: 1, title: '5 次极速联系', desc: '不必先成为好友，就能直接发消息', sign: 'people' },
  { index: 2, title: '3 天简历置顶', desc: '让招聘者先看到你', sign: 'rocket' },
  // Somebody else always has the last one.
  { index: 3, title: '行业数据报告', desc: '每天限量 100 份', sign: 'briefcase' },
] as const

/** Which of them each member has claimed. */
export const claimedGifts = worldPart(() => new Map<number, Set<number>>())
