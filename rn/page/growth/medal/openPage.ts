import { KTTrack } from '@/core/bridge/KTTrack'
import type { MedalItem } from '@/core/member/medalItem'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'

/** The medal's page lies over the wall, to which it then offers no way. */
export function openPage(react_id: string, medal: MedalItem) {
  KTTrack.trackEvent('medalgroup.all.medal.click', { ...medal })
  const overCaller = { animated: 0, animation_disabled: 1, hide_medal_group_entrance: 1, transparent: 1 }
  openSchemaThrottle(
    react_id,
    screenRoute('MedalDetail', {
      ...overCaller,
      pannable_top_margin: 0,
      radius: -1,
      medal_id: medal.medal_id,
      fr: 'medalgroup',
    }),
  )
}
