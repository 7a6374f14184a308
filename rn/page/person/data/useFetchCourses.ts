/*
 * Asks for the courses of the viewed member and hands them on as a list under `data`. The shape
 * wraps the list before useProfileRequest keeps it, so callers read it one level deeper than the
 * hook's own `data`.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { serverPaths } from '@/page/person/data/serverPaths'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

const course = record({ course_id: id, title: text, img: text, target: text, view_cnt: number, like_cnt: number })

/** A course that the member gives. */
export interface Course extends Shaped<typeof course> {}

const courses = listOf(course)
/**
 * A reply that cannot be read as a list becomes { data: [] }, so this shape has an answer for
 * whatever arrives.
 */
const answer = (data: unknown) => ({ data: courses(data) ?? [] })

export function useFetchCourses() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  return useProfileRequest(appendParams(serverPaths.courses, { dstu }), answer)
}
