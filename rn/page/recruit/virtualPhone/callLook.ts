import type { ImageSourcePropType } from 'react-native'
import type { ThemeTokens } from '@/core/theme/Theme'
import { callStatus, noCallStatus, noCoupon } from '@/page/recruit/virtualPhone/callStates'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import noPhone from '@/resource/profile/contact/noPhone.png'
import phone from '@/resource/profile/contact/phone.png'

// How the entries of a call look, by its state. What the maps lack looks as usual.

const callIconMap: Record<number, ImageSourcePropType | undefined> = { 4: noPhone }
const callTextColorMap: Record<number, keyof ThemeTokens | undefined> = { 4: 'common-disabled' }

const stateOf = (status?: VirtualPhoneStatus) => status?.call_state_new ?? 0

export const isCallable = (status?: VirtualPhoneStatus) => !noCallStatus.includes(stateOf(status))

export const callIcon = (status?: VirtualPhoneStatus) => callIconMap[stateOf(status)] ?? phone

export const callTextColor = (tokens: ThemeTokens, status?: VirtualPhoneStatus) =>
  tokens[callTextColorMap[stateOf(status)] ?? 'common-primary']

interface Words {
  /** Where the server does not say why no call is possible. */
  none: string
  /** In the place of a reason without advice, where there is no room for a whole one. */
  brief?: string
  coupon: string
  free: string
}

/** The line below the entry. Of the server's reason it takes the first half: the second one gives advice. */
export function callLine(status: VirtualPhoneStatus | undefined, { none, brief, coupon, free }: Words) {
  if (!isCallable(status)) {
    const [reason = '', advice] = (status?.call_tip_new || none).split('，建议')
    return advice === undefined && reason ? (brief ?? reason) : reason
  }
  return [...callStatus, ...noCoupon].includes(stateOf(status)) ? coupon : free
}
