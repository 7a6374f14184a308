import { currentPage } from '@/core/page/currentPage'
import { getHighValueGuide } from '@/page/member/getHighValueGuide'
import { openLimitSheet } from '@/page/network/friend/openLimitSheet'

const scene = 'addfr_request_accept'

/** Whoever has just accepted a friend may be offered a membership. Nobody waits for it, and nobody misses it. */
export async function tryHighValueGuide() {
  const { react_id } = currentPage
  const { high_value_guide } = await getHighValueGuide({ scene }).catch(() => ({ high_value_guide: undefined }))
  if (high_value_guide?.show !== 1) return
  openLimitSheet(react_id, scene, high_value_guide)
}
