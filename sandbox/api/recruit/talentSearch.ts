/*
 * Serves the two things a talent search starts from: the recruiter's own positions, a page at a
 * time, and suggested words. The suggestions are computed on each request from the titles of those
 * positions and the skills of all talents.
 */
import { Hono } from 'hono'
import { ownPositions } from '../../world/recruit/ownPositions'
import { talents } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { positionRecord } from './positions'

const degrees = ['不限', '专科', '本科', '硕士']

/** A recruiter's own positions, by which talents can be searched for. */
export const searchPositions = new Hono<ApiEnv>().basePath('/web/bizjobs/jobs')

searchPositions.get('/', c => {
  const { items, remain } = pageOf(c, ownPositions(c.var.world, c.var.member.id), Number(c.var.params.size ?? 20))
  const jobs = items.map(job => {
    const { ejid, name, company, province, city, salary_info } = positionRecord(c, job)
    // The degree is sent as its place in `degrees`, so their order matters: 硕士 gives 3. An unknown
    // one gives -1, which is raised to 0, the same as 不限.
    const degree = Math.max(0, degrees.indexOf(job.degree))
    return { ejid, position: name, company, province, city, degree, worktime: job.years, salary: salary_info }
  })
  return ok(c, { jobs, remain: Number(remain > 0) })
})

/** Words that begin a talent search. */
export const searchSuggestions = new Hono<ApiEnv>().basePath('/web/sdk/jobs/get_job_search_sugs')

searchSuggestions.get('/', c => {
  const { query = '', count = 10 } = c.var.params
  const skills = new Set([...talents(c.var.world).values()].flatMap(({ skills }) => skills))
  const titles = new Set(ownPositions(c.var.world, c.var.member.id).map(({ title }) => title))
  // The order decides what survives the cut to `count`: own titles, then skills, then the senior
  // form of the titles.
  const known = [...titles, ...skills, ...[...titles].map(title => `高级${title}`)]
  // One shared letter is enough, whatever its case: "Go" finds any word with a g or an o.
  const isLike = (word: string) => [...query.toLowerCase()].some(letter => word.toLowerCase().includes(letter))
  // The set drops a word that is both a title and a skill. An empty query suggests nothing.
  const found = query ? [...new Set(known)].filter(isLike) : []
  return ok(c, { suggestions: found.slice(0, Number(count)).map(text => ({ text, type: 'job' })) })
})
