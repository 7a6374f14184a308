/*
 * Supplies the job tab with its preference data, its search hints, the content of its dialogs and
 * its banners. Which dialog is due comes from startsWith, which compares a single value in a
 * request header, so at most one of the three is switched on. The banners depend on the member,
 * and the last one on what the profile lacks.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { serverPaths } from '@/page/job/serverPaths'
import { ownUser } from '../../world/ownUser'
import { timeFlags } from '../../world/timeFlags'
import type { ApiEnv } from '../ApiEnv'
import { jobsOf } from '../company/companyRecord'
import { companyUrl, sceneUrl } from '../pictures/urls'
import { ok } from '../reply'
import { accessNotes, preferenceOf } from './huntingPreference'
import { jobRecord } from './jobRecord'
import { startsWith } from './jobTabStart'

/** What the career membership offers. */
export const careerOffer = {
  title: '求职效率提升 3 倍',
  desc: '简历优先直达招聘方，每天多看 20 个机会',
  img: sceneUrl('mountains', 9),
  btn_text: '了解职业发展会员',
  url: `${AppConfig.node}uh_memlist?target_mem_id=9`,
  popup_id: 901,
}

const searchHints = ['产品经理', '数据分析师', '远程办公', '双休不加班']

/**
 * The keys are the values of entrance_tip_type; 0 has no text because it means that there is no
 * tip.
 */
const entranceTips = { 1: '添加求职偏好', 2: '更新求职状态', 3: '完善期望行业', 4: '状态已久未更新' }

export const jobTabData = new Hono<ApiEnv>().basePath(`/web/${serverPaths.tabData}`)

jobTabData.get('/', c => {
  const { currentValue, timesOf } = accessNotes(c)
  const { id } = c.var.member
  const preference = preferenceOf(c)
  const { entrance_tip_type = 0 } = preference.job_hunting_entrance_enhanced ?? {}
  const num = timesOf('job_hunting_dot')
  // The first job at the member's own company. If there is none, the dialog is sent without a job.
  const job = jobsOf(c, c.var.member.company ?? 0)[0]
  // The dot needs both a tip and a count of zero for job_hunting_dot, so it goes once that count
  // rises. The notice of recent contacts is for member 1001 until its time flag is set. Texts of
  // all dialogs are sent in any case; only show, or ret for the career one, differs.
  return ok(c, {
    huntingData: preference,
    huntingConfigInfo: {
      dot: entrance_tip_type > 0 && num === 0,
      rightTextMap: entranceTips,
      currentValue,
      timesInfo: { num },
    },
    searchKeywords: id === 1002 ? [] : searchHints,
    showRecentJobsContactNew: id === 1001 && !timeFlags(c.var.world).has(`${id} showedRecentJobsContactNew`),
    showMCGuidePopup: startsWith(c, '1'),
    mcGuidePopupConfig: {
      title: '有 4 家公司想认识你',
      describe: '小栖替你看过了，都和你的期望相符',
      btn_text: '去看看',
      logos: [301, 302, 304, 305].map(companyUrl),
    },
    inwardPositionDialogInfo: {
      show: startsWith(c, '2'),
      title: '你的公司正在招人',
      desc: '内部转岗，当前团队不会知道',
      job: job && jobRecord(c, job),
    },
    careerVipDialogInfo: { ret: startsWith(c, '3') ? 0 : 1, pop_up: careerOffer },
  })
})

/**
 * The banner is always an object, and an empty one stands for no banner.
 */
export const jobTabBanner = new Hono<ApiEnv>().basePath(`/web/${serverPaths.tabBanner}`)

/** Members without a membership see none: to them the list shows ads. */
jobTabBanner.get('/', c =>
  ok(c, {
    banner:
      c.var.member.id === 1004
        ? {
            title: '秋季招聘周',
            subtitle: '300 家公司，七天内必回复',
            btn_text: '去看看',
            image: sceneUrl('meeting', 4),
            jump_url: `${AppConfig.node}jobs/autumn_week`,
            bg_type: 1,
            btn_bg_type: 1,
          }
        : {},
  }),
)

/** For who recruits too. */
export const careerBanner = new Hono<ApiEnv>().basePath('/web/sdk/jobs/career/banner')
careerBanner.get('/', c =>
  ok(c, {
    banner:
      c.var.member.id === 1003
        ? { title: '你也在招人？', btn_text: '发布职位', jump_url: `${AppConfig.node}jobs/publish` }
        : {},
  }),
)

/** What the profile lacks most: 1 a job, 2 studies, 3 the basic information. */
function lackOf(c: Context<ApiEnv>) {
  // Missing lists count as empty ones.
  const { work_exp = [], education = [], email } = ownUser(c.var.world, c.var.member.id)
  // The order ranks what is lacking: a profile without jobs and studies gives 1. Start 17 forces
  // 2, but only for a member who has a job listed.
  if (work_exp.length === 0) return 1
  if (education.length === 0 || startsWith(c, '17')) return 2
  // The email alone decides about the basic information; 0 means that nothing is lacking.
  return email ? 0 : 3
}

export const completeBanner = new Hono<ApiEnv>().basePath('/open/user/v5/complete_add_banner')
completeBanner.get('/', c => ok(c, { data: { show_banner: lackOf(c) } }))
