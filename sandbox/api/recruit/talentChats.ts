/*
 * Settles whether a recruiter may open a chat with a talent. `/getDirectChat` weighs the talent's
 * `chat` value against the set of pairs from `writtenTo`, then either throws an `ApiError`
 * carrying a dialog or records the pair and returns the chat ids. The activity feed is derived
 * from the talent's `signal`, and the remaining routes give fixed replies.
 */
import { Hono } from 'hono'
import { writtenTo } from '../../world/acquaintances'
import { talents } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'
import { timeAgo } from '../timeAgo'

/** How recruiters reach talents. */
export const talentChats = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

/**
 * `replyError` spreads these fields into the reply beside the error code, so the dialog travels
 * with the refusal.
 */
const limit = (dc_limited_code: number, title: string, positive_btn: string) => ({
  data: {
    dc_limited_code,
    dc_limit_dialog: {
      head: '立即沟通',
      title,
      content: '沟通次数每天 0 点更新。',
      positive_btn,
      negative_btn: dc_limited_code === 202 ? '再想想' : '',
    },
  },
})

talentChats.get('/getDirectChat', c => {
  const { world, member, params } = c.var
  const { id } = viewedPerson(c, params.candidate)
  const chat = talents(world).get(id)?.chat
  const mark = `${member.id} ${id}`
  // A pair already marked skips both limits, so a paid chat asks for confirmation the first time
  // and not again.
  if (!writtenTo(world).has(mark)) {
    if (chat === 'paid' && params.uh_consume_confirmed !== '1') {
      throw new ApiError(1, '需要确认', 200, limit(202, '将使用 1 次付费沟通', '确认使用'))
    }
    if (chat === 'refused')
      throw new ApiError(1, '今日沟通次数已用完', 200, limit(201, '今日沟通次数已用完', '我知道了'))
  }
  // Has to be read before the mark is added; afterwards it would be false for everybody and the
  // tips would not appear.
  const isFirst = !writtenTo(world).has(mark)
  writtenTo(world).add(mark)
  const tips_dialog = {
    title: '沟通小贴士',
    sub_title: '说明职位和来意，回复率更高。',
    positive_btn: { text: '去沟通' },
  }
  return ok(c, { mid: 90_000 + id, dc_id: 70_000 + id, ...(chat === 'tips' && isFirst && { tips_dialog }) })
})

talentChats.get('/can_free_fc', c => ok(c, { to_member_center: false }))
talentChats.get('/candidate_show', c => ok(c))

talentChats.get('/dynamic/detail/v3', c => {
  const { world, params } = c.var
  const signal = talents(world).get(Number(params.uidd))?.signal
  const moves = signal ? [signal, '浏览了同类职位', '更新了期望城市'] : []
  const hour = 3_600_000
  // Entries lie five hours apart, counted back from the start of the world: 5, 10 and 15 hours.
  // Without a signal the list is empty.
  const list = moves.map((describe, at) => ({
    describe,
    uptime: timeAgo(world.start - (at + 1) * 5 * hour),
  }))
  return ok(c, { data: { list } })
})

/** A trial of the edition for companies. */
export const corporateTrial = new Hono<ApiEnv>().basePath('/web/jobs/submissionCorpApply')
corporateTrial.get('/', c => ok(c, { apply_id: 3301 }))
