import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { type Choice, hasMajorOrProfession, isStudent, PROFESSION_CODE_FOR_STUDENT } from '@/core/member/professionPath'
import { readAs, record } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { ping_catch_error } from '@/core/tracking/ping'
import { serverPaths } from '@/page/person/data/serverPaths'
import { readSections } from '@/page/person/tag/skillTags'
import type { TagRoute } from '@/page/person/tag/tagRoute'

/** What the member has changed of himself since the page was opened. */
export interface Changed {
  profession?: Choice
  major?: Choice
}

async function asksStudent({ pfs }: TagRoute, { profession, major }: Changed) {
  if (hasMajorOrProfession(major)) return isStudent(profession)
  if (!pfs) return isStudent((await getMyInfoPromise('SelectTag isStudent'))?.profession2)
  try {
    // Either the codes of one path, or a list of paths.
    return String([JSON.parse(pfs)].flat(3)[0]) === PROFESSION_CODE_FOR_STUDENT
  } catch (e) {
    ping_catch_error({ e, error_from: 'SelectTag isStudent' })
    return false
  }
}

const reply = record({ data: readSections })

/** The tags that fit the job, and whether they are for somebody who studies. */
export async function loadSkillTags(route: TagRoute, changed: Changed) {
  const { company, position, pfs, mjs, lv3_name, useLevel3Tags } = route
  const query = { company, position, pfs, mjs, lv3_name, useLevel3Tags }
  const [{ data: sections = [] }, isStudent] = await Promise.all([
    kel_get(serverPaths.skillTags, query).then(readAs(reply)),
    asksStudent(route, changed),
  ])
  return { sections, rules: { isStudent, isFromStudent: Boolean(route.edu_add_major) } }
}
