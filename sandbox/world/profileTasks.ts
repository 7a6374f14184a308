/*
 * Works out how complete a member's profile is and which hints point at its gaps. `completionOf`
 * reads the member's own record, picks one job to judge and asks each task whether it is open.
 * Open tasks become hints in the order of the table, and their share of the table lowers the rate.
 * One account skips the checks and gets every task.
 */
import type { EduExp } from '@/core/member/EduExp'
import type { UserV3 } from '@/core/member/UserV3'
import type { WorkExp } from '@/core/member/WorkExp'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { accounts } from './accounts'
import type { World } from './createWorld'
import { ownUser } from './ownUser'

interface Known {
  user: UserV3
  jobs: readonly WorkExp[]
  job: WorkExp
  studies: readonly EduExp[]
}

interface Task {
  type: string
  texts: [button: string, title: string, further: string]
  isOpen: (known: Known) => boolean
  /** The job or the studies that lack something. */
  aboutJob?: boolean
  aboutStudies?: boolean
}

/** What a profile may lack, the weightiest first. */
const tasks: readonly Task[] = [
  {
    type: 'avatar',
    texts: ['去设置', '上传真实头像', '让好友轻松找到你'],
    isOpen: ({ user }) => !user.figure,
  },
  {
    type: 'non_exp',
    texts: ['添加', '添加工作经历', '发现机遇、人脉'],
    isOpen: ({ jobs }) => jobs.length === 0,
  },
  {
    type: 'education',
    texts: ['添加', '添加教育背景', '让同窗校友轻松找到你'],
    isOpen: ({ studies }) => studies.length === 0,
  },
  {
    type: 'incomplete_work_exp',
    texts: ['完善', '补全这段工作经历', '发现机遇、人脉'],
    isOpen: ({ jobs, job }) => jobs.length > 0 && !job.position,
    aboutJob: true,
  },
  {
    type: 'tags',
    texts: ['补充', '补充更符合你能力的3个标签', '被更多机会看见'],
    isOpen: ({ jobs, job }) => jobs.length > 0 && !job.tags?.length,
    aboutJob: true,
  },
  {
    type: 'tags_and_desc',
    texts: ['完善', '写写你在这里做什么', '标签和描述让经历更可信'],
    isOpen: ({ jobs, job }) => jobs.length > 0 && !job.description,
    aboutJob: true,
  },
  {
    type: 'invalid_date',
    texts: ['完善', '补充在职时间', '留下职业发展足迹'],
    isOpen: ({ jobs, job }) => jobs.length > 0 && !job.start_date,
    aboutJob: true,
  },
  {
    type: 'incomplete_edu_exp',
    texts: ['完善', '补全你的教育经历', '让同窗校友轻松找到你'],
    // Looks at the first entry alone. `completionOf` sends the id of that same entry, so the two
    // must change together.
    isOpen: ({ studies: [last] }) => last !== undefined && !last.end_date,
    aboutStudies: true,
  },
  {
    type: 'baseinfo',
    texts: ['完善', '完善基本资料', '让更多人认识你'],
    isOpen: ({ user }) => !user.ht_province,
  },
  {
    type: 'company_verification',
    texts: ['认证', '认证职业身份', '职业经历更可信'],
    isOpen: ({ user, jobs }) => jobs.length > 0 && user.judge !== 1,
  },
  { type: 'idcard_verification', texts: ['认证', '认证实名身份', '提升影响力'], isOpen: () => false },
  { type: 'work_exp_certified', texts: ['查看', '查看认证记录', '看看认证到哪一步了'], isOpen: () => false },
]

/** Has something to do of every kind, and one that only newer apps know. */
const lacksAll = Number(accounts.freelancer.u)

/** How far a member's profile is filled in, and what is left to add. */
export function completionOf(
  world: World,
  id: number,
): Pick<ProfileBasicData, 'profile_completion' | 'profile_completion_context'> {
  const user = ownUser(world, id)
  const { work_exp: jobs = [], education: studies = [] } = user
  // The current job is judged, else the first one. Without jobs this is an empty object, which
  // lacks everything, so tasks about a job check `jobs.length` first; otherwise such a member
  // would be told to complete a job that does not exist.
  const known = { user, jobs, job: jobs.find(({ cur }) => cur === 1) ?? jobs[0] ?? {}, studies }
  const open = tasks.filter(({ isOpen }) => id === lacksAll || isOpen(known))
  const context = open.map(({ type, texts: [button, title, sub_title], aboutJob, aboutStudies }) => ({
    guide_type: `profile_completion_for_${type}`,
    button,
    title,
    sub_title,
    work_exp_id: aboutJob ? known.job.id : undefined,
    edu_exp_id: aboutStudies ? studies[0]?.id : undefined,
  }))
  // With twelve tasks, three open ones give 100 * (1 - 3 / 12) = 75. Tasks that are never open
  // still count as done, and adding a task to the table shifts the rate of everybody who has a
  // gap.
  const rate = id === lacksAll ? 60 : Math.round(100 * (1 - open.length / tasks.length))
  return {
    profile_completion: { completion_rate: rate, base_info_complete: 1 },
    profile_completion_context:
      id === lacksAll ? [...context, { guide_type: 'profile_completion_for_voice' }] : context,
  }
}
