import type { Ref } from 'react'
import type { AdRecord } from '@/page/ad/AdRecord'

/** An ad among the entries of a list. */
export interface AdItem {
  id?: string | number
  newAdStyle?: AdRecord
  /** It stands first, and larger than others. */
  zoom?: boolean
}

/** What stands on the page of a content beside it. An ad has its record in `data`, all else its fields in `bizData`. */
export interface ResourceSlot {
  styleName?: string
  bizData?: object
  data?: AdRecord
}

/** What a list calls on an ad. */
export interface AdCardHandle {
  /** It has come into view, again or for the first time. */
  onWillShowCard: () => void
  onDidHideCard: () => void
  /** Tells of its show, once however often it is called. */
  onShowPing: () => void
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
}
