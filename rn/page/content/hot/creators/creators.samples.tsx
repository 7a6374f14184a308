/*
 * Samples of the cards with three, two and one winner, and of the whole poster. The winners are
 * given in drawing order, second before first, as the store would hand them over.
 */
import { samplesOf } from '@/components/sample/Samples'
import { CreatorsPoster } from '@/page/content/hot/creators/CreatorsPoster'
import { TopCreators } from '@/page/content/hot/creators/TopCreators'

const creator = (uid: number, name: string, desc?: string) => ({
  uid,
  name,
  desc,
  avatar: `/api/pictures/avatar/${uid}.svg`,
})
/**
 * Too long for its line in both name and quote, with a line break inside, to show the cutting.
 */
const long = creator(
  1007,
  '名字长得一行放不下的一位创作者',
  '先把问题说清楚，\n再让它回答，然后把它的回答再问一遍，直到两边都累了为止。',
)
const [first, second] = [creator(1005, '陈述白', '我只写自己试过的。'), creator(1006, '高屿')]

export default [
  samplesOf(TopCreators, {
    三位: { winner: [second, first, long] },
    两位: { winner: [second, first] },
    一位: { winner: [long] },
  }),
  samplesOf(CreatorsPoster, {
    分享图: {
      winner: [second, first, long],
      list: [creator(1008, '杜若', '我只写自己试过的。'), long],
      codeUrl: '/api/pictures/emblem/1.svg',
    },
  }),
]
