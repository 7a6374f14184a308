import { currentPage } from '@/core/page/currentPage'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import { forMember } from '@/core/storage/runMemory'

const keyOfMember = () => `delivered_jobs_${currentPage.auth_info.u ?? ''}`

/** For which jobs the member has sent a resume since the server last told, by their `ejid`. Read once for the run. */
const memory = forMember(() => {
  const ids = new Set<string>()
  const isRead = getCacheData<unknown>(keyOfMember()).then(stored => {
    for (const ejid of Array.isArray(stored) ? stored : []) ids.add(String(ejid))
  })
  return { ids, isRead }
})

export const getDeliveryResumeSuccessIds = () => memory().ids

/** Done once the ids of earlier runs are known. */
export const deliveredJobsRead = () => memory().isRead

export function saveDeliveryResumeSuccessIds(ejid: string) {
  if (memory().ids.has(ejid)) return
  memory().ids.add(ejid)
  setCacheData(keyOfMember(), [...memory().ids])
}

/** The server's own lists say it by now. */
export function clearDeliveryResumeSuccessIds() {
  memory().ids.clear()
  setCacheData(keyOfMember(), [])
}
