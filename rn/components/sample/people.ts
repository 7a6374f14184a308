/** People as the demo API draws them: each member kind, each verification, and what rows have to bear. */

const avatar = (id: number) => `/api/pictures/avatar/${id}.svg`

/** Headwear as the server gives it, around the avatar and on it. */
export const wreath = {
  icon_url: '/api/pictures/headwear/1.svg',
  ratio: 136,
  aspect_ratio: 1,
  left: -18,
  top: -18,
}
export const hat = {
  icon_url: '/api/pictures/headwear/2.svg',
  ratio: 54,
  aspect_ratio: 1,
  left: 54,
  top: -24,
  target: 'vornkelto://rct?component=KitPage&folder=avatar',
}

export const people = {
  elite: { name: '林晚', avatar: avatar(1001), mem_id: 1, mem_st: 1, position_judge: 1, judge: 1 },
  vip: { name: '贺知遥', avatar: avatar(1004), mem_id: 3, mem_st: 1, judge: 1 },
  recruiter: { name: '沈嘉禾', avatar: avatar(1003), mem_id: 5, mem_st: 1, judge: 3 },
  lapsed: { name: '顾明朗', avatar: avatar(1018), mem_id: 2, mem_st: 2, judge: 2 },
  nobody: { name: '周一诺', avatar: avatar(1002) },
  longName: { name: '阿依古丽帕夏·吐尔逊买买提·阿卜杜热合曼', avatar: avatar(1022), mem_id: 8, mem_st: 1 },
  faceless: { name: 'Vivian 叶', avatar: '', mem_id: 9, mem_st: 1 },
}

/** Twelve addresses of faces. */
export const faces = Array.from({ length: 12 }, (_, index) => avatar(1005 + index))
