import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'

/** What the hub tells a list that it opens. */
export const noticeRoute = ({ req }: PageContextValue) => ({
  commonTrackParams: { fr: getReqFieldCompatibility(req, 'fr') ?? '' },
  originalNewCnt: Number(getReqFieldCompatibility(req, 'originalNewCnt')) || undefined,
})
