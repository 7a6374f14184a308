/*
 * Decides whether an entry of the tab gets a red dot. First it asks whether a dot is due, by a
 * count or by the resume guide, then whether a switch hides it, and the switch wins. Options that
 * are left out count as no news and nothing hidden.
 */
import type { ResumeGuideBadge } from '@/page/profile/me/badges'

interface Item {
  key?: string
  showping?: string
  clickping?: string
  url?: string
}

/** Dots that are switched off. */
interface RedDotAbConfig {
  hideEditableResumeRedDot?: boolean
  hideResumeAttachmentRedDot?: boolean
  hidePreferenceRedDot?: boolean
}

interface Options {
  item: Item
  itemNewCnt?: number
  resumeGuideBadge?: Partial<ResumeGuideBadge>
  /**
   * Without it the guide is passed over, even when its showGuideBadge is true.
   */
  includeResumeGuideBadge?: boolean
  redDotAbConfig?: RedDotAbConfig
}

const resume = 'card_items_editable_resume'
/**
 * Looked for anywhere within a ping, so text before or after it does no harm.
 */
const preferencePing = 'my_tab_card_items_preference_info'

/** The entry to what a member looks for in a job goes by several names. */
const isPreference = ({ key, showping, clickping, url }: Item) =>
  key === 'card_items_preference_info' ||
  [showping, clickping].some(ping => ping?.includes(preferencePing)) ||
  Boolean(url?.includes('component=SetHunting'))

export function shouldShowMyTabItemRedDot({
  item,
  itemNewCnt = 0,
  resumeGuideBadge,
  includeResumeGuideBadge = false,
  redDotAbConfig = {},
}: Options) {
  const { hideEditableResumeRedDot, hideResumeAttachmentRedDot, hidePreferenceRedDot } = redDotAbConfig
  // A count below 0 is not due here: -1 gives no dot, 1 does.
  const isDue =
    itemNewCnt > 0 || (includeResumeGuideBadge && item.key === resume && Boolean(resumeGuideBadge?.showGuideBadge))
  const isHidden =
    (hideEditableResumeRedDot && item.key === resume) ||
    (hideResumeAttachmentRedDot && item.key === 'card_items_resume_attachment') ||
    (hidePreferenceRedDot && isPreference(item))
  return isDue && !isHidden
}
