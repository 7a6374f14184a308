/*
 * Opens the page behind one of three cards and records the tap. `openVajraModule` hands each card
 * to a function of its own, and the flags from `vajraStates` decide which record is sent, which
 * tab the page starts on and which entrance loses its news. Nothing is kept here: news is cleared
 * through the `updateGalleryEntrance` of the caller.
 */
import { readRoute } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import type { GalleryEntrance } from '@/page/job/home/GalleryEntrance'
import { clickJobTabAttachResume } from '@/page/job/home/header/clickJobTabAttachResume'
import type { UpdateEntrance } from '@/page/job/home/header/openEntrance'
import type { VajraStates } from '@/page/job/home/header/vajraStates'
import { RESUME_AND_PRIVACY } from '@/page/job/hunting/menuTitles'
import { ping } from '@/page/job/jobPing'
import { clearDot } from '@/page/job/subscription/clearDot'

const route = record({ subscribeTrackOnWeb: number })

export type VajraModule = 'resume' | 'applyJob' | 'subscribe'

interface Options {
  page: PageContextValue
  states: VajraStates
  push_state_count: number
  /** 1 where the chats stand in tabs. */
  recentCommunicationOpt: number
  updateGalleryEntrance: UpdateEntrance
}

/** A tap on a card opens its page at what the card tells of. */
export function openVajraModule(module: VajraModule, options: Options) {
  // This branch returns early, so the host's badge is synced only after the other two cards.
  if (module === 'subscribe') return openSubscription(options)
  if (module === 'resume') openResume(options)
  else openApplications(options)
  KeltoNative.syncBadgeModel?.()
}

function openResume({ states: { attachment, needsAttachment, needsPrivacy }, updateGalleryEntrance }: Options) {
  // A need for the attachment goes before news about privacy: with both, the tap is recorded as
  // `resume`.
  if (needsAttachment) {
    ping('job_index_of_c_end.resume_privacy_tag.click', { tag_type: 'resume' })
    clickJobTabAttachResume()
    markSeen(attachment, updateGalleryEntrance)
  } else if (needsPrivacy) ping('job_index_of_c_end.resume_privacy_tag.click', { tag_type: 'privacy' })
  else ping('job_index_of_c_end.resume_privacy_module.click')

  // The same order as above: privacy alone leads to tab 1, while both needs together, or none,
  // lead to tab 0.
  const tabIndex = !needsAttachment && needsPrivacy ? 1 : 0
  // The page reads its title as it stands there.
  openNodePage(`profile/my_resume?tabIndex=${tabIndex}&title=${RESUME_AND_PRIVACY}`, {}, { title: RESUME_AND_PRIVACY })
}

/**
 * Feedback goes before chats in all three places: the record, the entrance marked as seen and the
 * tab. With news in both, `feedback` is recorded, only the deliveries are marked and tab 0 opens,
 * so the chats keep their news. Chats alone open tab 1.
 */
function openApplications({ page, states, recentCommunicationOpt, updateGalleryEntrance }: Options) {
  const { delivery, communicate, hasFeedback, hasChats } = states
  if (hasFeedback || hasChats) {
    const tag_type = hasFeedback ? 'feedback' : 'communicate'
    ping('job_index_of_c_end.communicate_feedback_tag.click', { tag_type })
    markSeen(hasFeedback ? delivery : communicate, updateGalleryEntrance)
  } else ping('job_index_of_c_end.job_search_management.click')

  openSchema(
    page,
    screenRoute('ApplyJobManagement', {
      tab: !hasFeedback && hasChats ? 1 : 0,
      communicateSum: communicate?.cnt ?? 0,
      deliveryRecordSum: delivery?.cnt ?? 0,
      communicateDot: communicate?.dot ?? 0,
      deliveryRecordDot: delivery?.dot ?? 0,
      isRedesginExp: 1,
      recentCommunicationOpt,
    }),
  )
}

function openSubscription({ page, push_state_count }: Options) {
  ping('job_index_of_c_end.vajra_position_sub.click')
  // With a count of 0 there is no dot to clear, and no call is made.
  if (push_state_count > 0) clearDot('v2_job_push_state')
  // The parameter comes from the address of the job tab itself; without it the app's own screen
  // opens.
  if (readRoute(page.req, route).subscribeTrackOnWeb === 1) {
    openNodePage('jobs/subscribe_track', {}, { title: '订阅管理' })
  } else openSchema(page, screenRoute('SubscribeTrack', { from: 'vajra_position' }))
}

/**
 * Badge, dot and tag are the three fields that `isNews` looks at, so a new one there has to be
 * emptied here too.
 */
const markSeen = ({ code = '' }: GalleryEntrance = {}, update: UpdateEntrance) =>
  update({ type: 'galleryEntranceConfig', tab: code }, { badge: 0, dot: 0, tag: '' })
