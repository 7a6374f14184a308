import { requestAuthorize, sendAuthorityEmitter } from '@/page/content/gossip/actions/authorize'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'

/** Who may only look at a circle is told so. Answers whether that is the case. */
export function refuseGlance(...isGlanced: unknown[]) {
  const isRefused = isGlanced.some(Boolean)
  if (isRefused) sendAuthorityEmitter()
  return isRefused
}

/** The same for the circle of an anonymous post. */
export const hasLimit = ({ is_general_circle_glanced, is_company_circle_glanced }: GossipHeader) =>
  refuseGlance(is_general_circle_glanced, is_company_circle_glanced)

/** The same for who wants to comment there, where the post may ask for a proof of where they work. */
export const refuseGossipGlance = (header: GossipHeader) =>
  requestAuthorize('COMMENTBOX', header.gossip) || hasLimit(header)
