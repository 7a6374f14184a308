/*
 * Sample data for the large deck card, from a person with everything to no data at all.
 */
import { people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { SwipeUserCard } from '@/page/network/card/SwipeUserCard'

const { name, avatar } = people.elite
const person = { uid: 1001, name, avatar, company: '小满科技', position: '产品经理', city: '杭州' }
const comment = (id: number, content: string) => ({
  id,
  content,
  time: '3天前',
  src_user: { id: 1005, name: '陈述白' },
})
const friend_comments = [
  comment(1, '靠谱，细致，饭量也好。'),
  comment(2, '话不多，句句有用。'),
  comment(3, '从不甩锅。'),
]

/**
 * The first two samples share three comments but show different numbers of them: one beside the
 * interest tags, two where there are none. The last passes no data and exercises the card's empty
 * defaults.
 */
export default samplesOf(SwipeUserCard, {
  什么都有: {
    data: {
      ...person,
      tags: ['东滩大学', '用户研究', '从 0 到 1'],
      desc: '多听少问，别打断。周末在江边骑车，顺路买一束花。',
      interest_tags: [
        { id: 11, tag_name: '播客' },
        { id: 31, tag_name: '在国外生活过一年' },
      ],
      feeds: [{ id: 51301, style1: { text: '访谈做到第四十个人，终于有人说了实话。' } }],
      friend_comments,
    },
  },
  没有兴趣标签: { data: { ...person, friend_comments } },
  什么都没有: {},
})
