/*
 * Supplies what surrounds the talents: entrances with badges, banners, search words, the things to
 * match talents against, and the choice of a team. Much of it is fixed; the rest is read from
 * applicants, positions, subscriptions and the recruiter record. The chosen team is stored as
 * nothing but array order: choosing moves it to the front, and the team list reports the first one
 * as current.
 */
import { Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { applicantsOf } from '../../world/recruit/applicants'
import { ownPositions } from '../../world/recruit/ownPositions'
import { recruiterOf } from '../../world/recruit/recruiters'
import { subscriptionsOf } from '../../world/recruit/subscriptions'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { ok } from '../reply'

/** What stands around the talents in the tab 招人. */
export const recruiterTab = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

recruiterTab.get('/recruiterTabEntranceGalleryConfig', c => {
  // The same threshold as in the list of received résumés, so the badge agrees with that list's
  // total when no position is selected.
  const waiting = applicantsOf(c.var.world, c.var.member.id).filter(({ rstatus }) => rstatus < 2)
  return ok(c, {
    items: [
      { type: 'resume', title: '收到的简历', schema: screenRoute('ResumeSlideList'), badge: waiting.length },
      { type: 'found_position', title: '智能发布', schema: screenRoute('IntelligentPositionPage'), badge: 'new' },
      { type: 'talent_bank', title: '人才库', schema: screenRoute('TalentBankManage') },
      { type: 'subscribe', title: '人才订阅', schema: screenRoute('TalentSubscribePage'), dot: 1 },
    ],
  })
})

recruiterTab.get('/recruiter/banner', c =>
  ok(c, {
    banner: { title: '让更多人才看到你的职位', btn_text: '去看看', jump_url: screenRoute('SuperExposureJobList') },
  }),
)

recruiterTab.get('/talent/v3/talent_signal/banner', c =>
  ok(c, { is_show: true, data: [], unread_ddid_tsid_cnt: 3, all_cnt: 48 }),
)

recruiterTab.get('/recruiter/search/keywords', c =>
  ok(c, {
    keywords: [{ show_text: '前端工程师' }, { show_text: '数据分析师' }, { show_text: '同行业的产品经理' }],
    hotwords: ['TypeScript', { show_text: '性能优化', id: 7 }],
  }),
)

recruiterTab.get('/recruiter/change_tab_tip', c => ok(c, { data: { tips: '点击这里切换到【职位】' } }))

/** Positions before subscriptions. */
recruiterTab.get('/talent/v3/match_jid_or_tsid_list', c => {
  const { world, member } = c.var
  const positions = ownPositions(world, member.id)
  const subscriptions = subscriptionsOf(world, member.id)
  // Two positions and one subscription give the types jd, jd, ts. Positions at 0, 3, 6 and so on
  // carry 5 unread recommendations, the others 0. A subscription without a title shows its wanted
  // positions instead.
  return ok(c, {
    data: [
      ...positions.map((job, at) => ({
        ejid: ejidOf(job),
        jid: job.id,
        title: job.title,
        type: 'jd',
        unread_system_recommend_num: at % 3 ? 0 : 5,
      })),
      ...subscriptions.map(({ id, title, positions: wanted }) => ({ tsid: id, title: title || wanted, type: 'ts' })),
    ],
    index: 0,
    openJdNum: positions.length,
    showLatestTabTip: positions.length > 0,
  })
})

/** The first team is in force. */
recruiterTab.get('/workbench/teams', c => {
  const { teams } = recruiterOf(c.var.world, c.var.member.id)
  // With no teams at all, `co_id` is undefined and the list is empty.
  return ok(c, { data: { current_team: { co_id: teams[0]?.co_id }, teams } })
})

recruiterTab.get('/workbench/choose_team', c => {
  const { teams } = recruiterOf(c.var.world, c.var.member.id)
  const chosen = teams.findIndex(({ co_id }) => co_id === Number(c.var.params.co_id))
  // Index 0 is in front already, and -1 means an unknown team; without the test, `splice(-1, 1)`
  // would move the last team. Choosing C from A, B, C gives C, A, B. The recruiter's own array is
  // changed, so later requests see the new order.
  if (chosen > 0) teams.unshift(...teams.splice(chosen, 1))
  return ok(c)
})

recruiterTab.get('/workbench/choose_team_state', c => ok(c, { data: { hadTeamShow: 0 } }))

recruiterTab.get('/workbench/change_team_tips', c => {
  const { teams } = recruiterOf(c.var.world, c.var.member.id)
  // A switch makes sense from two teams on, so one team or none gives 0.
  return ok(c, { data: { showTips: Number(teams.length > 1) } })
})

/** Positions of the company that were found elsewhere. */
export const jobMoving = new Hono<ApiEnv>().basePath('/open/job/v3/jd_increase/get_config')
jobMoving.get('/', c => {
  // The guide goes to recruiters on version 3, the same test by which the status route recognises
  // the older style.
  const needsGuide = recruiterOf(c.var.world, c.var.member.id).version === 3
  return ok(c, { need_guide: needsGuide, pub_enabled: true })
})
