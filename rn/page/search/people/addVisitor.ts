import { kel_get } from '@/core/request/kel_get'

/** How the member came across somebody. */
export const VisitSource = { tappedOutOfReach: 131, shown: 132 } as const

interface Visit {
  /** The member. */
  uid?: string
  uid2?: number | string
  src_type: number
}

/** The person sees among the visitors who has found him. Nobody waits for it. */
export const addVisitor = (visit: Visit) => void kel_get('member/search_add_visit_list', { ...visit }).catch(() => {})
