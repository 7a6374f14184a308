import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'
import { getHighValueGuide } from '@/page/member/getHighValueGuide'

const scene = 'addfr_request_accept'

/** Whoever has just accepted a friend may be offered a membership. Nobody waits for it, and nobody misses it. */
export async function tryHighValueGuide() {
  const { react_id } = currentPage
  const { high_value_guide } = await getHighValueGuide({ scene }).catch(() => ({ high_value_guide: undefined }))
  if (high_value_guide?.show !== 1) return
  const query = {
    animation_disabled: 1,
    transparent: 1,
    high_guide_scene: scene,
    pay_button_text: high_value_guide.data?.pay_button_text ?? '去开通',
  }
  openSchema(react_id, screenRoute('AddFriendLimited', query))
}
