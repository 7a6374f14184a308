/*
 * Runs the recruiter's desk: seat and version checks, lists of applicants, decisions about them
 * and recommended talents. Applications are changed in place through `rstatus`, so a view or a
 * decision moves somebody between the lists on the next request. Lists are filtered first, then
 * paged, then drawn as talent records. `needSeat` opens the handlers that depend on the seat,
 * before they read or change anything.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { writtenTo } from '../../world/acquaintances'
import { applicantsOf } from '../../world/recruit/applicants'
import { allPositions, ownPositions } from '../../world/recruit/ownPositions'
import { lastReasons, seenLists } from '../../world/recruit/recruiterHabits'
import { recruiterOf } from '../../world/recruit/recruiters'
import { talents } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { talentRecord, talentRecords } from './talentRecord'

/** The company has taken the recruiter's seat back: every page of the workbench learns of it by this code. */
export function needSeat({ var: { world, member } }: Context<ApiEnv>) {
  // The code is given twice on purpose of the reply's shape: `replyError` puts the first out as
  // `error_code`, and the fields add a plain `code`. The HTTP status stays 200.
  if (recruiterOf(world, member.id).isSeatLost) throw new ApiError(20003, '席位已被回收', 200, { code: 20003 })
}

export const workbench = new Hono<ApiEnv>().basePath('/web/sdk/jobs/workbench')

workbench.get('/team_check', c => {
  needSeat(c)
  return ok(c, { code: 0 })
})

workbench.get('/version_check', c =>
  ok(c, { code: 0, data: { version: recruiterOf(c.var.world, c.var.member.id).version } }),
)

/** The lists of applicants by `rtype`: those who wait, who have passed, and who do not fit. */
const statesOf: Record<number, number[] | undefined> = { 2: [2], 3: [3], 5: [2] }
/**
 * Both count as undecided: viewing turns 0 into 1, and a decision sets 2 or 3.
 */
const waiting = [0, 1]

/** Who can be written to, and who looked at a position, are new until the list was opened. */
function badgesOf({ var: { world, member } }: Context<ApiEnv>, applyCount: number) {
  // Opening list 2 or 3 stores its key in `seenLists`, after which its badge is 0 for this member.
  const countOf = (kind: number, count: number) => (seenLists(world).has(`${member.id} ${kind}`) ? 0 : count)
  return { applyCount, can_chat_badge: countOf(2, 3), job_visitor_badge: countOf(3, 2) }
}

/** Applicants; with another `job_application_type` those who can be written to (2), or who looked at the position (3). */
workbench.get('/applicants', c => {
  needSeat(c)
  const { world, member, params } = c.var
  const jobs = new Map(allPositions(world, member.id).map(job => [job.id, job]))
  const project = Number(params.project_id ?? 0)
  const size = Number(params.size ?? 20)
  const kind = Number(params.job_application_type ?? 1)
  // A project of 0, or none, means all positions.
  const inPosition = applicantsOf(world, member.id).filter(({ job }) => !project || job === project)
  // Counted before the filters on state, so the number is the same whichever `rtype` is open.
  const unprocessed = inPosition.filter(({ rstatus }) => waiting.includes(rstatus)).length
  if (kind !== 1) {
    // Each kind has its own stretch of 25 talents: kind 2 takes places 60 to 84, kind 3 takes 90
    // to 114. A recruiter without positions gets none.
    const found = jobs.size > 0 ? [...talents(world).keys()].slice(kind * 30, kind * 30 + 25) : []
    const { items, page } = pageOf(c, found, size)
    const list = talentRecords(c, items).map((record, at) => ({ ...record, id: record.uid, page, index: at }))
    // Has to come before `badgesOf` below, so that this very reply already shows the opened list
    // without its badge.
    seenLists(world).add(`${member.id} ${kind}`)
    return ok(c, {
      code: 0,
      data: { list, total: found.length, last_viewed: kind === 2 ? 5 : 0, badge: badgesOf(c, unprocessed) },
    })
  }
  // An `rtype` that is missing or not in the table falls back to those who wait.
  const states = statesOf[Number(params.rtype)] ?? waiting
  // A missing flag becomes `NaN` and "0" becomes 0; both are falsy and switch that condition off.
  const chosen = inPosition.filter(
    ({ uid, rstatus, promoter }) =>
      states.includes(rstatus) &&
      (!Number(params.employee_promotion) || promoter) &&
      (!Number(params.no_chat) || !writtenTo(world).has(`${member.id} ${uid}`)),
  )
  const { items, page } = pageOf(c, chosen, size)
  // An applicant without a record or a known position is left out after paging, so a page may be
  // short and `index` may skip a number, while `total` still counts them.
  const list = items.flatMap(({ uid, job, rstatus, promoter }, index) => {
    const record = talentRecord(c, uid)
    const position = jobs.get(job)
    if (!record || !position) return []
    const spread_uinfo = promoter ? { status: 1, realname: '陈述白' } : undefined
    const ejid = ejidOf(position)
    const resume_target_url = record.resume_target_url && `${record.resume_target_url}&ejid=${ejid}`
    const place = { ejid, resume_target_url, jid: job, project_id: job, page, index }
    // `place` follows the record so that its resume address, which names the position, replaces
    // the general one.
    return {
      ...record,
      ...place,
      id: uid,
      key: `badge-${uid}`,
      rstatus,
      spread_uinfo,
      tip: `投递了「${position.title}」`,
    }
  })
  return ok(c, {
    code: 0,
    data: {
      list,
      total: chosen.length,
      unprocessed,
      process_resume_motivate: 1,
      badge: badgesOf(c, unprocessed),
    },
  })
})

workbench.get('/mark_viewed', c => {
  const { world, member, params } = c.var
  for (const applicant of applicantsOf(world, member.id)) {
    const isMeant = applicant.uid === Number(params.c_uid) && applicant.job === Number(params.jid)
    // Moves just from 0 to 1; without that check a late view would undo a decision.
    if (isMeant && applicant.rstatus === 0) applicant.rstatus = 1
  }
  return ok(c, { code: 0 })
})

/** What a recruiter decides about an application. */
export const decisions = new Hono<ApiEnv>().basePath('/web/sdk/jobs/jobs_resume_process')
decisions.get('/', c => {
  needSeat(c)
  const { world, member, params } = c.var
  const jobs = allPositions(world, member.id)
  // Without an `ejid` the person's first application is taken. With one that matches no position
  // `job` is undefined, no application fits, and the reply is the 404 below.
  const job = jobs.find(position => ejidOf(position) === params.ejid)
  const applicant = applicantsOf(world, member.id).find(
    ({ uid, job: id }) => uid === Number(params.uid2) && (!params.ejid || id === job?.id),
  )
  if (!applicant) throw new ApiError(404, '这份简历已不在列表中')
  // The first match wins: passing or recovering beats not fitting, and a mere view comes last and
  // touches state 0 alone.
  if (params.pass_primary_filter || params.recover_pass_filter) applicant.rstatus = 2
  else if (params.mark_not_fit) {
    applicant.rstatus = 3
    lastReasons(world).set(member.id, params.unmatch_type ?? '')
  } else if (params.viewed && applicant.rstatus === 0) applicant.rstatus = 1
  return ok(c, params.phone ? { mobile: '13800000000' } : {})
})

/** Who is recommended for a position, or for all of them. */
export const recommended = new Hono<ApiEnv>().basePath('/open/enterprise/project/talent/ai/recommendation')
recommended.get('/', c => {
  const { world, member, params } = c.var
  // The project picks one of seven overlapping windows of 70 talents: project 12 leaves 5 after
  // division by 7, so it starts at 60 + 50 = 110. Without a project it starts at 60.
  const first = 60 + (Number(params.project_id ?? 0) % 7) * 10
  const found = ownPositions(world, member.id).length > 0 ? [...talents(world).keys()].slice(first, first + 70) : []
  const { items } = pageOf(c, found, Number(params.size ?? 30))
  const is_show_import_enter = ownPositions(world, member.id).length < 10
  return ok(c, { code: 0, data: { list: talentRecords(c, items), total: found.length, is_show_import_enter } })
})
