import { currentPage } from '@/core/page/currentPage'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

/** What the job tab shows at the next start until the server has answered. */
type CachedPart = 'GALLERY' | 'MCENTRANCE' | 'BANNER' | 'DATALIST' | 'UINFO' | 'HUNTING'

export const getCacheKey = (part: CachedPart) => `job_tab_${part}_${currentPage.auth_info.u ?? ''}`

export const keepPart = (part: CachedPart, value: object) => setCacheData(getCacheKey(part), value)

/** Nothing where none is kept, or none that can be read. */
export async function readPart<Value extends object>(part: CachedPart) {
  const value = await getCacheData<Value>(getCacheKey(part))
  return value && typeof value === 'object' ? value : undefined
}
