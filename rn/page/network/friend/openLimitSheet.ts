/*
 * Builds the address of the `AddFriendLimited` screen from a scene and its offer, and opens it
 * transparently without animation.
 */
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { HighValueGuide } from '@/page/member/getHighValueGuide'

/** Opens the sheet that offers a membership in a scene. */
export function openLimitSheet(react_id: string, scene: string, guide: HighValueGuide['high_value_guide'], more = {}) {
  // An empty button text also gives way to the default. `more` comes last, so its fields, such as
  // `figure`, win over those above.
  const query = {
    animation_disabled: 1,
    transparent: 1,
    high_guide_scene: scene,
    pay_button_text: guide?.data?.pay_button_text || '去开通',
    ...more,
  }
  openSchema(react_id, screenRoute('AddFriendLimited', query))
}
