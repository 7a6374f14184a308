/*
 * Fetches the projects of the viewed member and gives an empty list when the request and its retry
 * fail with no earlier answer.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { useProfileRequest } from '@/page/profile/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/profile/data/viewedMember'

export const project = record({ id, title: text, start_date: text, end_date: text, description: text }, 'id')

export interface Project extends Partial<Shaped<typeof project>> {}

const projects = listOf(project)

export function useFetchProjects() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  // The path is part of the cache key, so each member has his own list.
  const path = appendParams('sdk/profile/achievements/get_user_project', { dstu })
  return useProfileRequest(path, projects, { fallback: [] })
}
