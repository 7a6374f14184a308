import { toJson } from '@/core/host/Json'
import { forMember } from '@/core/storage/runMemory'
import { ping } from '@/core/tracking/ping'
import { fetchGalleryEntrances, type RecruiterGalleryEntrance } from '@/page/recruit/home/recruiterTabRequests'

/** What was new at the entrances when they were shown last. */
export const lastEntrances = forMember(() => ({ list: [] as readonly RecruiterGalleryEntrance[] }))

/** The server leaves out what another time is null. */
const isSameMark = (one: unknown, other: unknown) => (one ?? undefined) === (other ?? undefined)

/** The entrances of the older face. Records tell at which of them something is new. */
export async function askEntrances() {
  const entrances = await fetchGalleryEntrances()
  const before = lastEntrances().list
  const changed = entrances.filter(({ type, badge, dot }) => {
    const old = before.find(entrance => entrance.type === type)
    return !isSameMark(badge, old?.badge) || !isSameMark(dot, old?.dot)
  })
  lastEntrances().list = entrances
  if (changed.length > 0) {
    ping('jobs_recruiter_tab_gallery_entrances_show', {
      entranceKeys: changed.map(({ type }) => type).join(),
      ...Object.fromEntries(changed.map(({ type, badge, dot }) => [`${type}Data`, toJson({ badge, dot })])),
    })
  }
  return entrances
}
