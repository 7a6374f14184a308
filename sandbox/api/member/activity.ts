import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { bannerUrl } from '../pictures/urls'
import { ok } from '../reply'

/** What the member centre has for some time only. */
export const activities = new Hono<ApiEnv>().basePath('/web/bizmember')

activities.get('/api/send_won_the_lottery_user', c => ok(c, { expire_time: Date.now() + 600_000 }))

const card = (price: string) => bannerUrl('desk', `升级商务会员 ${price}`, '限时折扣', [690, 200])

activities.get('/activity/api/get_fly_wheel_activity', c =>
  ok(c, { fly_wheel_activity: { Card550: card('￥550'), Card340: card('￥340'), Old2: card('￥680') } }),
)

activities.get('/activity/api/receive_ninth_anniversary_gift', c => ok(c, { received: 1 }))
activities.get('/activity/api/get_ninth_anniversary_activity_result', c => ok(c, { cnt: Number(c.var.params.cnt) }))
activities.get('/activity/api/get_ninth_anniversary_activity_info', c => ok(c, { title: '九周年' }))

/** The short videos for new members. */
export const noviceVideos = new Hono<ApiEnv>().basePath('/open/member/uh/novice_tutorial_video_index_rank')

noviceVideos.get('/', c => ok(c, { data: [2, 1, 4, 3].map(index => ({ index, seen: index === 2 })) }))
