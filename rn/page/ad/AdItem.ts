import type { Ref } from 'react'
import type { GestureResponderEvent } from 'react-native'
import type { ResourceSlot } from '@/page/ad/ResourceSlot'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { AdRecord } from '@/page/record/ad/AdRecord'

/** An ad among the entries of a list. */
export interface AdItem {
  id?: string | number
  newAdStyle?: AdRecord
  /** It stands first, and larger than others. */
  zoom?: boolean
  /** The slot through which it came. */
  resourceData?: ResourceSlot
}

/** What a list calls on an ad. */
export interface AdCardHandle {
  /** It has come into view, again or for the first time. */
  onWillShowCard: () => void
  onDidHideCard: () => void
  /** Tells of its show, once however often it is called. */
  onShowPing: () => void
  /** Its video, if it has one: the list starts it. */
  getVideoRef: () => InlineVideoHandle | null | undefined
}

/** What every ad card takes from the list or the page in which it stands. */
export interface AdCardProps {
  ref?: Ref<AdCardHandle>
  data?: AdItem
  /** The slot of a page in which it stands, in the place of a list. */
  resourceData?: ResourceSlot
  /** "gossip_ad" among anonymous posts. */
  type?: string
  /** It stands in the list of a circle. */
  isCircle?: boolean
  /** Nobody but the card itself can take it out of its list, as among comments. */
  leavesAlone?: boolean
  isV6?: boolean
  /** Page and place, for its records. */
  pageName?: string
  idx?: number
  numberOfLines?: number
  window_width?: number
  /** After it was closed. */
  closeCallBack?: () => void
  /** For `GossipAdCard`, in the place of its own: tells the ad's server of an event, a click with the press that it was. */
  handlePing?: (event: number, press?: GestureResponderEvent) => void
  /** The same for a tap on the ad. */
  onPressCard?: (press: GestureResponderEvent) => void
  /** The circle's list learns with `false` that the card has gone. */
  changeCardStatus?: (isShown: boolean) => void
}
