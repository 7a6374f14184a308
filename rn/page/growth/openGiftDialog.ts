import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { type GiftSent, tellGiftSent } from '@/page/growth/tellGiftSent'

interface Options {
  react_id?: string
  /** What it is for: a post, or an anonymous one. */
  type: 'realname' | 'gossip'
  contentId?: number | string
  isCompany?: boolean | number
  /** The gift that is chosen at first, and the tab that it lies on. */
  giftId?: number | string
  tab?: string
  /** Where it was opened: for who records it. */
  scene?: string
  callback?: (sent: GiftSent) => void
}

/** Opens the host's gifts for a post. Hosts that have none open nothing. */
export function openGiftDialog({ react_id, type, contentId, isCompany, giftId, tab, callback }: Options) {
  const { react_id: inFront, auth_info } = currentPage
  KeltoNative.sendGift?.(
    react_id ?? inFront,
    String(auth_info.u ?? ''),
    '',
    String(contentId ?? ''),
    tab || 'home',
    isCompany ? 1 : 0,
    type,
    String(giftId ?? ''),
    sent => {
      tellGiftSent(sent)
      callback?.(sent)
    },
  )
}
