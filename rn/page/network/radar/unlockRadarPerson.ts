import type { UnlockClick } from '@/page/network/card/context/CardProps'
import { handleUnlockPress } from '@/page/network/open/handleUnlockPress'

/** Opens a locked person of the radar. Only a text that comes back does. */
export const unlockRadarPerson = (uid2: number | string | undefined, click_type: UnlockClick, fr?: string) =>
  handleUnlockPress({
    uid2,
    tag_text: '人脉雷达',
    tag_type: 'network_radar',
    click_type,
    fr: fr || 'network_radar',
  })
