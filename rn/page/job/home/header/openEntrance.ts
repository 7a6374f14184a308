import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema, openWebPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams, isWebAddress } from '@/core/util/urls'
import type { GalleryEntrance } from '@/page/job/home/GalleryEntrance'
import { clickJobTabAttachResume } from '@/page/job/home/header/clickJobTabAttachResume'
import type { JobPing } from '@/page/job/jobPing'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

/** Which of the ways it is: one of the row by its code, or the one behind "更多". */
export interface EntrancePlace {
  type: 'galleryEntranceConfig' | 'moreSettings'
  tab: string
}

export type UpdateEntrance = (place: EntrancePlace, patch: GalleryEntrance) => void

interface Options {
  page: PageContextValue
  ping: JobPing
  updateGalleryEntrance: UpdateEntrance
  updateRecentJobsContactNew?: () => void
}

/** The time flag of the chats that are marked as new. */
export const chatsSeen = 'showedRecentJobsContactNew'

/** A tap on a way: it opens, and what was new there has been seen. */
export function openEntrance(entrance: GalleryEntrance, place: EntrancePlace, options: Options) {
  const { page, ping, updateGalleryEntrance, updateRecentJobsContactNew } = options
  const { title, url = '', schema, tag, badge = 0, dot = 0 } = entrance
  const { type, tab } = place
  if (tab === 'attachResume') clickJobTabAttachResume()
  if (tab === 'recentCommunicated') {
    updateTimeFlags(chatsSeen, page)
    updateRecentJobsContactNew?.()
  }

  const address = tab === 'moreSettings' ? appendParams(url, { customVersion: '2.0.3' }) : url
  if (address) {
    KeltoNative.syncBadgeModel?.()
    openWebPage(address, title)
  } else if (schema) jumpPageUseSchema(entrance, page)
  if (badge > 0 || dot > 0 || tag) updateGalleryEntrance(place, { badge: 0, dot: 0, tag: '' })

  const entranceData = toJson(entrance)
  if (address) {
    ping('new_job_index_tab_click', { req: page.req, scene: 'JobList', new_tab: tab, isPlus: 1, entranceData })
  } else if (schema) ping('jobs_job_tab_gallery_entrance_click', { entranceType: type, entranceData })
  ping('jobs_job_applicant_tab_entrance_click', { value: entranceData, type, tab })
}

/** The page that opens is told what was new. */
function jumpPageUseSchema(
  { title, schema = '', badge = 0, dot = 0, source }: GalleryEntrance,
  page: PageContextValue,
) {
  const news = { currentBadge: badge, currentDot: dot, currentBadgeSource: source }
  const target = badge > 0 || dot > 0 ? appendParams(schema, news) : schema
  if (isWebAddress(target)) openWebPage(target, title)
  else openSchema(page, target)
}
