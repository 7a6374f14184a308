/*
 * Answers the small questions around the home feed: a tip, the publish entrance, the card on top
 * and the onboarding state. The replies differ by sample account, which answerFor picks by the
 * signed-in member, and each route has a fallback for the others. The only state written here is
 * the set of members who followed the tip: one route adds to it, and the tip route then stays
 * silent.
 */
import { Hono } from 'hono'
import { type Account, accounts } from '../../world/accounts'
import { mineCounts } from '../../world/mineCounts'
import type { Person } from '../../world/people'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'

/** What the home page asks for beside its posts. */
export const feedHome = new Hono<ApiEnv>().basePath('/open/feed/v6')

/** The answer for the account that is signed in. */
const answerFor = <Answer>({ id }: Person, answers: Partial<Record<Account, Answer>>) => {
  // Only accounts that have an answer are compared, by their u against the member's id as a
  // string. If none fits, the result is undefined, so callers supply a default or spread it.
  const names = Object.keys(answers) as Account[]
  const name = names.find(known => accounts[known].u === String(id))
  return name && answers[name]
}

/** Members who have followed the tips. */
const tipped = worldPart(() => new Set<number>())

feedHome.get('/hot_list_tips', c => {
  const { world, member } = c.var
  const button = { text: '开启', api: 'feed/v6/follow_hot_list_tips' }
  const tip = answerFor(member, {
    newcomer: { text: '热榜更新了，开启后首页也有热榜的内容', button, refresh: 1 },
    recruiter: { text: '热榜上有人在聊招聘，开启后首页也能看到', button },
  })
  // The lookup is by member id, so following the tip silences it for that member alone.
  return ok(c, { tip: tipped(world).has(member.id) ? undefined : tip })
})

feedHome.get('/follow_hot_list_tips', c => {
  tipped(c.var.world).add(c.var.member.id)
  return ok(c)
})

feedHome.get('/publish_entrance', c =>
  ok(c, {
    data: answerFor(c.var.member, {
      newcomer: { type: 1, tip: '说说你的第一份工作？' },
      recruiter: { type: 2, tip: '发条动态，让候选人先认识你' },
    }) ?? { type: 0, tip: '' },
  }),
)

feedHome.get('/top_card', c => {
  // Either parameter can carry the limit: is_limit counts only when limit_reached is absent.
  const { is_limit, limit_reached = is_limit } = c.var.params
  // Without counts for the member, fresh is undefined and the career title says 0 visitors.
  const { fresh } = mineCounts(c.var.world).get(c.var.member.id) ?? {}
  if (limit_reached === '1' || limit_reached === 'true') return ok(c, { card_type: 'none' })
  return ok(
    c,
    answerFor(c.var.member, {
      newcomer: {
        card_type: 'tasks',
        tasks_data: {
          title: '三件小事，让同行找到你',
          tasks: [
            { text: '写一句自我介绍', done: 1 },
            { text: '添加三位好友', done: 0 },
            { text: '关注一个话题', done: 0 },
          ],
        },
      },
      member: {
        card_type: 'career',
        career_data: {
          title: `本周有 ${fresh?.visitor ?? 0} 人看过你`,
          text: '比上周多，其中还有招聘者',
          avatars: [1003, 1018, 1023].map(avatarUrl),
        },
      },
    }) ?? { card_type: 'none' },
  )
})

/** What somebody who has just signed up is asked first. */
feedHome.get('/onboarding_status', c => {
  const usual = { show: 0, abTest: '0', requirement_new_ab: 0, requirement_new_ab_2_to_7: 0, requirement_old_ab: 0 }
  // What stands here overrides the usual values field by field. The lapsed account gets
  // requirement_old_ab 1 but keeps show 0; for other accounts own is undefined and spreads to
  // nothing.
  const own = answerFor(c.var.member, { newcomer: { show: 1, abTest: '1' }, lapsed: { requirement_old_ab: 1 } })
  return ok(c, { data: { ...usual, ...own } })
})
