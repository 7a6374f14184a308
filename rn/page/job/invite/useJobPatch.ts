import { useCallback, useRef } from 'react'
import { patchJob } from '@/page/job/invite/invitations'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

/** For the cards of a list: changes every row of a job, as the list stands then. */
export function useJobPatch(list: readonly JobCardRecord[]) {
  const rows = useRef(list)
  rows.current = list
  return useCallback((patch: JobCardRecord) => patchJob(rows.current, patch), [])
}
