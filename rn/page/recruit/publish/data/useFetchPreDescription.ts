/*
 * Loads suggested descriptions for a category through SWR. A failed request ends as an empty list,
 * so the caller gets no error from it.
 */
import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { filledText, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const descriptions = record({ data: listOf(filledText) })

/** What the server would write about a position of this category. */
export function useFetchPreDescription(position_type = '') {
  const { auth_info } = usePageContext()
  // The category is part of the key, so each one has its own cached list; the member's fields are
  // not.
  return useSWR(['pre_fill_job_description', position_type], () =>
    kel_get('sdk/jobs/get_recommend_description', { position_type, ...auth_info }, AppConfig.node)
      .then(readAs(descriptions))
      .then(({ data = [] }) => data)
      .catch((): string[] => []),
  )
}
