import type { PageContextValue } from '@/core/page/PageContext'

/** What the hub tells a list that it opens. */
export const noticeRoute = ({ req: { query = {} } }: PageContextValue) => ({
  commonTrackParams: { fr: query.fr ?? '' },
  originalNewCnt: Number(query.originalNewCnt) || undefined,
})
