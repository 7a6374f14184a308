import { isSameId } from '@/core/util/isSameId'
import type { Atlas } from '@/page/person/data/useFetchAtlasList'

/** The same list when the work is not among them. */
export const replaceWork = (works: readonly Atlas[], changed: Partial<Atlas>) =>
  works.some(({ uuid }) => isSameId(uuid, changed.uuid))
    ? works.map(work => (isSameId(work.uuid, changed.uuid) ? { ...changed, uuid: work.uuid } : work))
    : (works as Atlas[])
