import { getHighValueGuide, type HighValueGuide } from '@/page/member/getHighValueGuide'
import { openLimitSheet } from '@/page/network/friend/openLimitSheet'

/** The member has asked as many people as allowed for today. */
const unverified = 2
const verified = 4

interface Limit {
  react_id?: string
  limit_state?: number
  /** How many more people a verified member could still ask. */
  figure?: number
  /** Says why, where nothing is offered. */
  fallback: () => void
}

/** Offers a membership to whoever has reached the limit of the day. */
export async function openAddFriendLimited({ react_id = '', limit_state, figure = 0, fallback }: Limit) {
  const isKnown = limit_state === unverified || limit_state === verified
  if (!isKnown) fallback()

  const scene = limit_state === unverified ? 'unverified_over_daily_limit' : 'verified_over_daily_limit'
  const { high_value_guide: guide } = await getHighValueGuide({ scene }).catch((): HighValueGuide => ({}))
  if (!guide?.ab || guide.show !== 1) {
    if (isKnown) fallback()
    return
  }
  openLimitSheet(react_id, guide.ab === 2 ? 'verified_over_daily_limit' : scene, guide, { figure })
}
