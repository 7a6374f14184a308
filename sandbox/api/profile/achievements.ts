/*
 * Serves the works, courses, projects and certificates of a member, and lets members change their
 * own. Reading goes through a lookup of the person asked for, who may be somebody else; changes go
 * to the requesting member's lists, whatever person the request names. The changing handlers write
 * straight into the object that the world hands out for a member, so they count on getting that
 * same object at the next request. Projects and certificates share one set of handlers, made in a
 * loop.
 */
import { type Context, Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { achievementsOf, certificateNames, type Work } from '../../world/achievements'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { viewedPerson } from './basic'

/**
 * The spread makes a shallow copy: its lists are the stored ones, but assigning a new list to the
 * result would not reach the world. Handlers that replace a list therefore use own.
 */
const viewed = (c: Context<ApiEnv>, id = c.var.params.dstu) => {
  const owner = viewedPerson(c, id).id
  return { owner, isOwn: owner === c.var.member.id, ...achievementsOf(c.var.world, owner) }
}
const own = ({ var: { world, member } }: Context<ApiEnv>) => achievementsOf(world, member.id)

/** Owners are led to where they change it, all others to where it is shown. */
const targetOf = (path: string, isOwn: boolean, query: string) =>
  `${AppConfig.node}contact/${isOwn ? 'edit_' : ''}${path}?${query}`

/**
 * Copies the work, since the target depends on who is looking and must not stay in the stored one.
 * Owners get contact/edit_atlas?uuid=…, others contact/atlas?uuid=….
 */
const withTarget = (work: Work, isOwn: boolean) => ({ ...work, target: targetOf('atlas', isOwn, `uuid=${work.uuid}`) })

/** What members show of themselves. */
export const achievementLists = new Hono<ApiEnv>().basePath('/web/sdk/profile')

achievementLists.get('/achievements/get_user_project', c => ok(c, { data: viewed(c).projects }))
achievementLists.get('/achievements/get_user_certificate', c => {
  const { certificates: list } = viewed(c)
  return ok(c, { data: { display: list.length > 0, list } })
})
achievementLists.get('/courses', c => {
  const { courses, isOwn } = viewed(c)
  const data = courses.map(course => ({
    ...course,
    target: targetOf('course', isOwn, `course_id=${course.course_id}`),
  }))
  return ok(c, { data })
})

/** What their web pages do. */
achievementLists.get('/atlas/save', c => {
  const { works } = own(c)
  const { uuid = '', title = '' } = c.var.params
  // One route both adds and renames: a known uuid gives the stored work, an unknown one a new work
  // without a picture.
  const work = works.find(work => work.uuid === uuid) ?? { uuid, title, img_url: '' }
  // Compares by identity, so only a work made just now is put in front; a stored one keeps its
  // place.
  if (!works.includes(work)) works.unshift(work)
  work.title = title
  return ok(c, { work: withTarget(work, true) })
})
achievementLists.get('/atlas/delete', c => {
  const achievements = own(c)
  achievements.works = achievements.works.filter(({ uuid }) => uuid !== c.var.params.uuid)
  return ok(c)
})
achievementLists.get('/courses/delete', c => {
  const achievements = own(c)
  achievements.courses = achievements.courses.filter(({ course_id }) => String(course_id) !== c.var.params.course_id)
  return ok(c)
})

/** Works, page by page. */
export const works = new Hono<ApiEnv>().basePath('/open/user/atlas')

works.get('/list', c => {
  // Paging comes as JSON in one parameter, and pages count from 1: page 2 with size 8 takes the
  // entries 8 to 15. A page past the end is an empty list.
  const { page = 1, size = 8 } = JSON.parse(c.var.params.infos ?? '{}') as { page?: number; size?: number }
  // Without a uid the default parameter applies, and the person is taken from dstu.
  const { works, isOwn } = viewed(c, c.var.params.uid)
  const atlas_list = works.slice((page - 1) * size, page * size).map(work => withTarget(work, isOwn))
  return ok(c, { atlas_list })
})

/** Projects and certificates, which the app edits itself. */
export const ownAchievements = new Hono<ApiEnv>().basePath('/open/user/achievements')

ownAchievements.get('/get_certificate_names', c => ok(c, { data: certificateNames }))

for (const [kind, list, title] of [
  ['project', 'projects', 'project_name'],
  ['certificate', 'certificates', 'title'],
] as const) {
  // Turns the text parameters into the fields to store. The idx is left out, as it only says which
  // entry is meant. A refused title throws here, before add or update has changed anything.
  const entryOf = ({ idx, share_to_friend, ...fields }: Partial<Record<string, string>>) => {
    if (fields[title]?.includes('违规')) throw new ApiError(30031, `“${fields[title]}”不符合填写规范，请修改`)
    return { ...fields, share_to_friend: Number(share_to_friend) }
  }
  ownAchievements.post(`/add_user_${kind}`, c => {
    const entries: object[] = own(c)[list]
    entries.unshift({ ...entryOf(c.var.params), id: c.var.member.id * 100 + entries.length })
    return ok(c)
  })
  ownAchievements.post(`/update_user_${kind}`, c => {
    // Parameters are text and ids are numbers, hence the comparison as strings.
    const known = own(c)[list].find(({ id }) => String(id) === c.var.params.idx)
    if (!known) throw new ApiError(404, '这条内容已经不在了')
    Object.assign(known, entryOf(c.var.params))
    return ok(c)
  })
  ownAchievements.get(`/delete_user_${kind}`, c => {
    const achievements = own(c)
    // An unknown idx leaves the entries as they were, and the answer is still ok.
    const rest = achievements[list].filter(({ id }) => String(id) !== c.var.params.idx)
    Object.assign(achievements, { [list]: rest })
    return ok(c)
  })
}

/** Who counted most in an industry, by year. */
export const influence = new Hono<ApiEnv>().basePath('/web/sdk/profile/annual/industry/influence/tags')
influence.get('/', c => ok(c, { data: { 2020: [1004], 2021: [1005, 1027] } }))
