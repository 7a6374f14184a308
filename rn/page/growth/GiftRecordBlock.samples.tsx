/*
 * Shows the gift row without givers, with two, with many, on the ground of the page and to the
 * author of the post.
 */
import { faces } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { GiftRecordBlock } from '@/page/growth/GiftRecordBlock'

const givers = faces.map((avatar, index) => ({ id: index + 1, name: `会员${index + 1}`, avatar }))
const post = { type: 'realname', contentId: 51301 } as const

/**
 * An empty record has no id and so stands for a free place.
 */
export default samplesOf(GiftRecordBlock, {
  还没有礼物: { ...post, recordUser: [{}, {}, {}, {}, {}] },
  两人送过: { ...post, recordUser: [...givers.slice(0, 2), {}, {}, {}], giftCount: 3 },
  许多人送过: { ...post, recordUser: givers, giftCount: 1288 },
  不在卡片上: { ...post, onPage: true, recordUser: [...givers.slice(0, 2), {}, {}, {}], giftCount: 3 },
  自己的帖子: { ...post, isOwner: true, recordUser: givers, giftCount: 24 },
})
