import { useRef } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import { useInView } from '@/core/exposure/useInView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AdTrackEvent, getTrackUrls, handleAdPing } from '@/page/ad/handleAdPing'
import { getCoordinate } from '@/page/ad/touchPings'
import type { AdTrackEntry } from '@/page/record/ad/AdRecord'

/** An ad in the form that lists of two columns give it. */
export interface ColumnAd {
  id?: number | string
  ad_track_list?: readonly AdTrackEntry[]
  ad_expire_time?: number
  ad_landing_url?: string
  ad_brand?: string
  ad_icon?: string
  ad_desc?: string
  ad_mark?: boolean | number
  click_coordinate_type?: number
  pics?: readonly { turl?: string; url?: string }[]
  /** Its show has been told. */
  isShown?: boolean
}

export interface ColumnAdProps<Ad extends ColumnAd = ColumnAd> {
  feedData: Ad
  contentWidth: number
  imageHeight: number
}

/** Tells the server of an ad in two columns when it is seen and tapped. These lists call no card. */
export function useColumnAd(ad: ColumnAd, onShow?: () => void) {
  const { ad_track_list, ad_expire_time, ad_landing_url, click_coordinate_type } = ad
  const context = usePageContext()
  const root = useRef<View>(null)
  useInView({
    view: root,
    onShow() {
      onShow?.()
      if (ad.isShown) return
      ad.isShown = true
      handleAdPing(AdTrackEvent.show, ad_track_list, ad_expire_time)
    },
  })
  const onPress = useTapOnce((press: GestureResponderEvent) => {
    const entry = getTrackUrls(ad_track_list, AdTrackEvent.click)
    getCoordinate(entry, root.current, click_coordinate_type, ad_expire_time, press)
    openSchemaThrottle(context, ad_landing_url)
  })
  return { root, onPress }
}
