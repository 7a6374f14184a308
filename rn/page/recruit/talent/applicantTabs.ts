export const TAB = { APPLY: 'apply', RECOMMEND: 'recommend', INTERACTIVE: 'interaction' } as const
export type TabKey = (typeof TAB)[keyof typeof TAB]

export const APPLY_TAB = { UNPROCCESSED: 'unprocessed', CHAT: 'chat', INAPPROPRIATE: 'inappropriate' } as const
/** The lists of applicants, as requests number them in `rtype`. */
export const APPLY_TAB_KEY = { unprocessed: 1, chat: 2, inappropriate: 3, following: 5 } as const
export const INAPPROPRIATE_TAB = { CANCHAT: 'canchat', VISITOR: 'visitor' } as const

export const isVisitorTab = (key = '') => key === INAPPROPRIATE_TAB.VISITOR
export const isRecommendTab = (key = '') => key === TAB.RECOMMEND

/** Whether the résumé names common friends and colleagues. */
export const isShowCmfColleague = ({ subFr, fr }: { subFr?: string; fr?: string }) =>
  isVisitorTab(subFr) || isRecommendTab(fr)

interface Match {
  job_position?: string
  match_items?: readonly unknown[]
  mismatch_items?: readonly unknown[]
  uncertain_items?: readonly unknown[]
}

/** The position, and in how far somebody fits it. */
export function renderMatchDesc({ job_position, match_items, mismatch_items, uncertain_items }: Match) {
  const parts = [
    [match_items, '项匹配'],
    [uncertain_items, '项匹配存疑'],
    [mismatch_items, '项不匹配'],
  ] as const
  const words = parts.flatMap(([items, unit]) => (items?.length ? [`${items.length}${unit}`] : []))
  return [job_position, words.join('·')] as const
}

/** What kind of file a résumé is: by its name, or else by its type. */
export const getSuffix = (mimeType = '', name = '') =>
  ((name ? name.split('.').at(-1) : mimeType.split('/')[1]) ?? '').toLowerCase()
