/*
 * Builds the membership card of the me tab and records the daily sign-in. One handler serves both
 * card paths, so their answers cannot drift apart. Signing in stores today's date for the member,
 * and the card compares that date with the current one.
 */
import dayjs from 'dayjs'
import { type Context, Hono } from 'hono'
import { MemName } from '@/components/member/MemId'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { memberships, noMembership } from '../../world/memberships'
import { mineCounts } from '../../world/mineCounts'
import { signedDays } from '../../world/signedDays'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The membership as the me tab shows it. */
export const memberCard = new Hono<ApiEnv>().basePath('/web/n/platform/api/member')
/** The same by an older path. */
export const olderMemberCard = new Hono<ApiEnv>().basePath('/open/member')

/**
 * The place in this list is the mem_st: 0, 1 or 2. The empty title at 1 makes the card show the
 * name of the membership instead.
 */
const words = [
  { title: '开通会员', desc: '解锁人脉，精准找人', btn: '立即开通' },
  { title: '', desc: '本月还有权益没有使用', btn: '查看权益' },
  { title: '会员已到期', desc: '续费后恢复全部权益', btn: '立即续费' },
]

/**
 * The two names here are spread over MemName, so they win wherever it has the same key.
 */
const nameOf: Partial<Record<number, string>> = { ...MemName, 6: '企业会员', 10: '企业销售会员' }

const answerCard = (c: Context<ApiEnv>) => {
  const { world, member } = c.var
  const { mem_id, mem_st } = memberships(world).get(member.id) ?? noMembership
  // A mem_st outside the list gets empty texts. With mem_st 1 and mem_id 10 the title is empty, so
  // nameOf supplies 企业销售会员; an id without a name falls back to 会员.
  const { title, ...info } = words[mem_st] ?? { title: '', desc: '', btn: '' }
  const schema = `${AppConfig.node}uh_memlist?tpl=show&fr=me_tab`
  const signed_today = signedDays(world).get(member.id) === today()
  return ok(c, {
    level_info: {
      match_try: mem_st === 0,
      schema: screenRoute(mem_st === 1 ? 'LevelCentrePage' : 'ExposureCardTaskPage'),
    },
    member_info: { ...info, title: title || (nameOf[mem_id] ?? '会员'), tag: mem_st === 1 ? '生效中' : '', schema },
    rank_info: { signed_today, influence: mineCounts(world).get(member.id)?.influence ?? 0 },
    welfare_desc: mem_st === 1 ? '本周有 3 次免费曝光' : '你有免费曝光待领取',
  })
}

memberCard.get('/tab-sec-card', answerCard)
olderMemberCard.get('/my_tab_sec_card', answerCard)

/**
 * This stands below answerCard but is only called when a request comes in, by which time it is
 * defined.
 */
const today = () => dayjs().format('YYYY-MM-DD')

memberCard.get('/rank-sign-tip', c => {
  // A date is kept rather than a flag, so signed_today turns false by itself the next day. Signing
  // twice in a day stores the same date again.
  signedDays(c.var.world).set(c.var.member.id, today())
  return ok(c, { tip: '签到成功，影响力+0.2' })
})
