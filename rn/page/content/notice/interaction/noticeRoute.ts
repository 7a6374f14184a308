/*
 * Reads from a page's request where the member came from, for tracking, and how many notices are
 * new.
 */
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'

const route = record({ fr: text, originalNewCnt: number })

/** What the hub tells a list that it opens. */
export function noticeRoute({ req }: PageContextValue) {
  const { fr = '', originalNewCnt } = readRoute(req, route)
  // A count of 0 becomes undefined too, so a list can't tell it from a missing one.
  return { commonTrackParams: { fr }, originalNewCnt: originalNewCnt || undefined }
}
