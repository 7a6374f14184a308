import type { StyleProp, ViewStyle } from 'react-native'
import { JobAdOffer } from '@/page/ad/JobAdOffer'
import { useSlotAds } from '@/page/ad/useSlotAds'

/** The places in the list of jobs above which an ad stands. */
export const SHOW_AD_POSITION_INDEX = [3, 13]

/** The slot of job lists. It stands here alone until the server's own is known. */
const z = 13

interface Props {
  /** Its place in the list. */
  index?: number
  /** The member has closed it, here or at another place of the page. */
  onClose?: (index?: number) => void
  /** Members see none. */
  isMember?: boolean
  /** Where the list was opened from. */
  fr?: string
  /** Without the line above. */
  hideBorder?: boolean
  /** Of the ground around it. */
  style?: StyleProp<ViewStyle>
}

/** An ad among jobs. All places of a page show the same one, so that it is closed but once. */
export function AdView({ isMember, fr, ...place }: Props) {
  const [ad] = useSlotAds(isMember ? undefined : { z, fr }) ?? []
  return ad ? <JobAdOffer {...place} ad={ad} /> : null
}
