/*
 * Answers what the app asks about a member's resume: the attached file, which parts are filled in,
 * and whether to offer a sync. The file map in the world ties the routes together: a visit to the
 * upload page writes the entry that the data, guide and parts routes look up. The sync offer works
 * through a time flag, which the answer to the popup sets and the popup checks.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import { resumeFiles } from '../../world/attachedResumes'
import { ownUser } from '../../world/ownUser'
import { timeFlags } from '../../world/timeFlags'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { startsWith } from './jobTabStart'

export const resumeData = new Hono<ApiEnv>().basePath(`/web/${serverPaths.resumeData}`)

const projects = [
  {
    project_name: '导出速度翻倍',
    start_date: '2024-3',
    end_date: '',
    project_role: '产品负责人',
    description: '把一次导出从九分钟减到四分钟。',
    status: 1,
  },
  {
    project_name: '没有上线的滤镜',
    start_date: '2022-1',
    end_date: '2022-6',
    project_role: '产品经理',
    description: '做完了，然后决定不上线。',
    status: 2,
  },
]

resumeData.get('/', c => {
  const { world, member } = c.var
  // A member without a file gets an empty object for `attach2`, while the projects are the same
  // for everyone.
  return ok(c, { data: { attach2: resumeFiles(world).get(member.id) ?? {}, projects } })
})

/** What the web page of the resume does: the member uploads a file there. */
export const uploadedResume = new Hono<ApiEnv>().basePath('/web/profile/my_resume_edit/upload')
uploadedResume.get('/', c => {
  const { world, member } = c.var
  // Each visit writes the entry anew under the member's id, so a member has one file at most.
  resumeFiles(world).set(member.id, { f_name: `${member.name}的简历.pdf`, f_type: 'application/pdf', f_size: 218_440 })
  return ok(c)
})

/** The parts that a member is asked for before a resume goes out, each a page. */
export const resumeParts = new Hono<ApiEnv>().basePath('/web/sdk/profile/get_combined_guide_info')
resumeParts.get('/', c => {
  const { world, member } = c.var
  const { work_exp = [], education = [] } = ownUser(world, member.id)
  // An id of -1 stands for a part with no entry to open, as for an empty work history.
  const part = (type: string, isDone: boolean, exp_id?: number | string) => ({ type, isDone, id: exp_id ?? -1 })
  return ok(c, {
    data: {
      work: part('work', work_exp.length > 0, work_exp[0]?.id),
      education: part('education', education.length > 0, education[0]?.id),
      resume: part('resume', resumeFiles(world).has(member.id)),
      work_time: part('work_time', member.id !== 1002),
    },
  })
})

export const resumeServices = new Hono<ApiEnv>().basePath('/open/job/v3')

resumeServices.get('/attach_cv_guide_show', c => ok(c, { show: !resumeFiles(c.var.world).has(c.var.member.id) }))

const answered = 'resume_profile_sync'

resumeServices.get('/resume_profile_sync/popup', c => {
  const { world, member } = c.var
  // Only the presence of the flag counts, not its value, so taking the offer and declining it both
  // end the popup.
  const show = startsWith(c, '15') && !timeFlags(world).has(`${member.id} ${answered}`)
  // Expiry is in whole seconds, one day after the start of the world; `sync_id` is empty when
  // nothing is offered.
  return ok(c, { show, sync_id: show ? 'sync-1' : '', expire_ts: Math.floor(world.start / 1000) + 86_400 })
})

resumeServices.get('/resume_profile_sync/module_counts', c => ok(c, { work_exp: 2, education: 1, project: 3 }))

/** The member takes the offer, or does not. */
resumeServices.post('/resume_profile_sync/operate', c => {
  const { world, member, params } = c.var
  // Has to match the id that the popup gives out; any other, the empty one included, is refused
  // before the flag is set.
  if (params.sync_id !== 'sync-1') throw new ApiError(1, '同步已过期')
  timeFlags(world).set(`${member.id} ${answered}`, params.action ?? '')
  return ok(c)
})
