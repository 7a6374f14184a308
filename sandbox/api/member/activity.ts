/*
 * Answers for the offers, videos and stories of the member centre. Winning a discount is the one
 * route here that writes to the world, and the stories take their tellers from it. The other
 * replies are fixed, apart from a count that is handed back as it came.
 */
import { groupBy } from 'es-toolkit'
import { Hono } from 'hono'
import { wonDiscounts } from '../../world/memberCards'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { bannerUrl } from '../pictures/urls'
import { ok } from '../reply'

/** What the member centre has for some time only. */
export const activities = new Hono<ApiEnv>().basePath('/web/bizmember')

/** A discount that is won holds for ten minutes. */
activities.get('/api/send_won_the_lottery_user', c => {
  const expire_time = Date.now() + 600_000
  // There is one entry per member, so winning again replaces the earlier end instead of adding to
  // it. The phone gets the same moment that is stored, in milliseconds.
  wonDiscounts(c.var.world).set(c.var.member.id, expire_time)
  return ok(c, { expire_time })
})

/**
 * Both pictures of the activity share this size; only the words differ.
 */
const card = (words: string) => bannerUrl('desk', words, '', [690, 240])

activities.get('/activity/api/get_fly_wheel_activity', c =>
  ok(c, { fly_wheel_activity: { Card550: card('商务会员 限时8折'), Old2: card('商务会员 专属福利') } }),
)

activities.get('/activity/api/receive_ninth_anniversary_gift', c => ok(c, { received: 1 }))
// Nothing is counted or stored here: the number in the reply is the one from the request.
activities.get('/activity/api/get_ninth_anniversary_activity_result', c => ok(c, { cnt: Number(c.var.params.cnt) }))
activities.get('/activity/api/get_ninth_anniversary_activity_info', c => ok(c, { title: '九周年' }))

/** The short videos for new members. */
export const noviceVideos = new Hono<ApiEnv>().basePath('/open/member/uh/novice_tutorial_video_index_rank')

// The videos come as 2, 1, 4, 3, with only the second marked as seen, so the phone must not take
// the place in the list for the index.
noviceVideos.get('/', c => ok(c, { data: [2, 1, 4, 3].map(index => ({ index, seen: index === 2 })) }))

/** What members tell of their memberships, by the kind. */
export const memberTalk = new Hono<ApiEnv>().basePath('/web/bizmember/pay/api/get_member_talk')

const tell = (person: number, mem_id: number, tag: string, story: string) => ({ person, mem_id, tag, story })
const stories = [
  tell(1005, 2, '连续三年会员', '靠极速联系认识了三位采购负责人，其中一位成了我今年最大的客户。'),
  tell(1006, 2, '', '解锁人脉之后，行业里的前辈不再只是名字，约了四次咖啡。'),
  tell(1007, 3, '职业转型', '看到谁看过我的主页，主动打招呼，两周拿到了新的机会。'),
]

memberTalk.get('/', c => {
  const { world } = c.var
  // flatMap does two things: an object stays as one entry, while the empty array for a person the
  // world does not know drops the story.
  const talk = stories.flatMap(({ person, story, ...rest }) => {
    const someone = people(world).get(person)
    if (!someone) return []
    // The card is made for the member who looks, so the viewer's id goes along with the teller.
    const { avatar, name, company, position } = contactCard(someone, world, c.var.member.id)
    const content_android = [{ text: story }]
    return { ...rest, avatar, realname: name, company, position, judge: 1, content_android }
  })
  // Grouped under text keys: with all tellers known, '2' holds two stories and '3' one. A kind
  // without stories has no key at all, not an empty list.
  return ok(c, { member_talk: groupBy(talk, ({ mem_id }) => String(mem_id)) })
})
