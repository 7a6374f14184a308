/*
 * Reads the projects of the viewed member as a list, through useProfileRequest. An unreadable
 * reply and a request that failed for good both come out as an empty list, so a caller cannot take
 * emptiness as proof that there are no projects.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

export const project = record(
  {
    id,
    project_name: text,
    project_role: text,
    description: text,
    start_date: text,
    end_date: text,
    /** 1: friends are told of it. */
    share_to_friend: number,
  },
  'id',
)

/**
 * Every field may be absent, `id` included, so check it before using it as a key.
 */
export interface Project extends Partial<Shaped<typeof project>> {}

/**
 * Since this gives a list in any case, the fallback matters only when the request itself fails.
 */
const projects = (answer: unknown) => listOf(project)(answer) ?? []

/** Stands for the answer once the request has failed for good. */
export const noProjects: Project[] = []

export function useFetchProjects() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const path = appendParams('sdk/profile/achievements/get_user_project', { dstu })
  return useProfileRequest(path, projects, { fallback: noProjects })
}
