import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { CardRow } from '@/page/network/track/cardPings'
import type { ContactCardData, Light } from '@/page/record/person/ContactCardData'

/** What a locked person was tapped for, as the server counts it. */
export type UnlockClick = 'visit_profile' | 'add_friend' | 'send_msg' | 'fast_contact'

/** A person's card and what its list wants of it. The parts of a card read it from the context. */
export interface CardProps extends CardRow {
  card?: ContactCardData
  /** Stands for the card's own tap, records and all. */
  onItemPress?: () => void
  onItemLongPress?: () => void
  forbiddenLongPress?: boolean
  noLongPress?: boolean
  /** The list moves no row aside: it asks by a long press. */
  useLongPress?: boolean
  /** Lets the list be scrolled; called with false when a row is moved aside. */
  setEable?: (canScroll: boolean) => void
  closeRowByAndroid?: () => void
  /** Is told of a request that was sent, by the person's `ktid`. */
  changeCardStaus?: (ktid?: string) => void
  /** Collects who was seen. */
  updateExposureList?: (ktid?: string) => void

  /** The person may not be seen yet. */
  needBlur?: boolean
  needUnlock?: boolean
  /** Asks the server to open a locked person. Only a text that comes back opens it. */
  unlockPress?: (click: UnlockClick) => unknown
  /** The list knows that the person was asked. */
  frMeWantHe?: unknown
  hasApplied?: boolean

  avatarSize?: string
  avatarShowActive?: boolean
  /** The person visited the member: whether they are here now shows. */
  isVisitorCard?: boolean
  visitorActiveText?: string
  activeStyle?: string
  vipColor?: string
  nameStyle?: StyleProp<TextStyle>
  mainStyle?: StyleProp<ViewStyle>
  tagItemStyle?: StyleProp<ViewStyle>
  tagItemTextStyle?: StyleProp<TextStyle>
  light_gap?: number
  light_v2_gap?: number
  /** False: a tap on a light is one on the card. */
  light_touchable?: boolean
  onPressLightDataV2?: (light: Light) => void

  hide_button?: boolean
  show_profile_btn?: boolean
  show_send_msg?: boolean
  fastContact?: boolean
  isWeakAddFriendButton?: boolean
  getOperationView?: ReactNode | (() => ReactNode)
  /** The profile may show the card until it has loaded. */
  inProfileLcpAb?: boolean
  card_info_type?: number
  tab_text?: string
  /** The key of the row, in a list that draws only what is near the screen. */
  exposure_key?: string
}
