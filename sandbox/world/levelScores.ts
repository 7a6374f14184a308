/*
 * Makes 23 score changes counting back from the world's start in steps of nine hours, with ids
 * falling from 23 to 1.
 */
import dayjs from 'dayjs'
import { worldPart } from './worldPart'

const reasons = ['发布动态', '动态被点赞', '邀请好友', '每日签到', '长时间未登录', '完善资料']

/** What has changed a member's score, the last first. */
export const levelScores = worldPart(({ start }) =>
  Array.from({ length: 23 }, (_, i) => {
    const title = reasons[i % reasons.length] ?? ''
    const crtime = dayjs(start - i * 9 * 3_600_000).format('YYYY-MM-DD HH:mm:ss')
    // At i = 5 the gain is 5 * (1 + 1) = 10.
    return { id: 23 - i, title, score: title === '长时间未登录' ? -10 : 5 * (1 + (i % 4)), crtime }
  }),
)
