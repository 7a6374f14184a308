import { sendAuthorityEmitter } from '@/page/content/gossip/actions/authorize'

/** Who may only look at a circle is told so. Answers whether that is the case. */
export function refuseGlance(...isGlanced: unknown[]) {
  const isRefused = isGlanced.some(Boolean)
  if (isRefused) sendAuthorityEmitter()
  return isRefused
}
