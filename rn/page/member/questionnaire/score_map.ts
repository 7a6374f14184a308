import adoring from '@/resource/kit/emoji/adoring.png'
import angry from '@/resource/kit/emoji/angry.png'
import dazed from '@/resource/kit/emoji/dazed.png'
import sad from '@/resource/kit/emoji/sad.png'
import smile from '@/resource/kit/emoji/smile.png'
import pale1 from '@/resource/member/pale1.png'
import pale2 from '@/resource/member/pale2.png'
import pale3 from '@/resource/member/pale3.png'
import pale4 from '@/resource/member/pale4.png'
import pale5 from '@/resource/member/pale5.png'

/** How content somebody can be, from left to right, with the face before and after it is chosen. */
export const score_map = [
  { score: 1, text: '很糟糕', def: pale1, select: angry },
  { score: 2, text: '不满意', def: pale2, select: sad },
  { score: 3, text: '一般般', def: pale3, select: dazed },
  { score: 4, text: '还不错', def: pale4, select: smile },
  { score: 5, text: '非常赞', def: pale5, select: adoring },
]
