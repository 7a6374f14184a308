/*
 * Serves the recruiter's choice of positions, the waiting applications and the detail of a single
 * résumé. The list joins each application to its position by job id and to its person by uid. The
 * detail uses a stored career where there is one and otherwise builds a usual one from the
 * person's record.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/recruit/serverPaths'
import { careers } from '../../world/careers'
import { contactDetails } from '../../world/contactDetails'
import { applicantsOf } from '../../world/recruit/applicants'
import { allPositions, ownPositions } from '../../world/recruit/ownPositions'
import { findPerson } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { positionRecord } from './positions'
import { talentRecord } from './talentRecord'

/** Résumés one by one, and the lists of who has no team workbench. */
export const receivedResumes = new Hono<ApiEnv>().basePath('/web')

receivedResumes.get(`/${serverPaths.validJobs}`, c => {
  const own = ownPositions(c.var.world, c.var.member.id)
  const valid_joblist = own.map(job => {
    const { jid, ejid, name: position, badge } = positionRecord(c, job)
    return { jid, ejid, position, badge }
  })
  return ok(c, { valid_joblist })
})

receivedResumes.get(`/${serverPaths.receivedResumes}`, c => {
  const { world, member, params } = c.var
  // Keyed by id so that each application finds its position in one lookup.
  const jobs = new Map(allPositions(world, member.id).map(job => [job.id, job]))
  // 0 stands for no filter, so a missing or empty `jid` lists the applications for all positions.
  // An application counts as waiting while its `rstatus` is below 2.
  const wanted = Number(params.jid ?? 0)
  const waiting = applicantsOf(world, member.id).filter(
    ({ job, rstatus }) => rstatus < 2 && (!wanted || job === wanted),
  )
  const { items } = pageOf(c, waiting, Number(params.size ?? 20))
  const resume_list = items.flatMap(({ uid, job, rstatus }) => {
    const [record, position] = [talentRecord(c, uid), jobs.get(job)]
    // An application whose person or position cannot be found becomes an empty array, which
    // `flatMap` removes.
    if (!record || !position) return []
    // The fields after the spread win, so `id` is the uid whatever the record holds under that
    // name.
    return { ...record, id: uid, jid: job, ejid: ejidOf(position), rstatus, tip: `投递了「${position.title}」` }
  })
  return ok(c, { resume_list, total: waiting.length })
})

const files = [
  { type: 'application/pdf', name: '简历.pdf' },
  { type: 'application/msword', name: '简历.doc' },
  { type: 'application/zip', name: '作品集.zip' },
]

receivedResumes.get('/profile/resume_detail', c => {
  const { world, member, params } = c.var
  const id = Number(params.uid2)
  const person = findPerson(world, id)
  if (!person) throw new ApiError(404, '这份简历已不在了')
  const usual = {
    work_exp: [
      {
        id: 1,
        company: person.employer,
        position: person.position,
        start_date: '2021-03',
        end_date: '至今',
        description: `负责${person.position}的日常工作，和团队一起把事情做完。`,
      },
      { id: 2, company: '晚风科技', position: person.position, start_date: '2018-07', end_date: '2021-02' },
    ],
    education: [{ id: 3, school: person.school, department: '计算机', start_date: '2014-09', end_date: '2018-06' }],
  }
  // A stored career replaces both lists together; its entries are not mixed with the usual ones.
  const { work_exp, education } = careers(world).get(id) ?? usual
  // The remainder picks the attachment: id 1000 gives index 0, the PDF, 1001 the Word file and
  // 1002 the archive. Id 1003 gives index 3, past the end, so `file` is undefined and both
  // attachment fields are left out.
  const file = files[id % 4]
  const address = `https://files.example/resume/${id}`
  return ok(c, {
    data: {
      headline: '做事有始有终，愿意把复杂的事讲明白。',
      work_exp,
      education,
      email: contactDetails(world).get(member.id)?.email ?? `hr${member.id}@example.com`,
      ...(file && {
        attach: { attach_url: address, attach_filename: file.name },
        attach2: { f_mime_type: file.type, f_name: file.name, f_size: 120_000, f_id: id, f_url: address },
      }),
    },
  })
})
