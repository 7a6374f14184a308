import { useImperativeHandle, useRef } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { addQueryStr } from '@/core/util/urls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { AdCardProps } from '@/page/ad/AdItem'
import { useShakes } from '@/page/ad/card/useShakes'
import { AdTrackEvent, getTrackUrls } from '@/page/ad/handleAdPing'
import { getCoordinate, getShakePing } from '@/page/ad/touchPings'
import { sendGossipDeleteBroadcast } from '@/page/post/actions/sendGossipDeleteBroadcast'
import { adPing } from '@/page/post/ad/adPing'
import { sendUnwillPannelBroadcast } from '@/page/post/sendUnwillPannelBroadcast'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { AdRecord } from '@/page/record/ad/AdRecord'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Options extends AdCardProps {
  /**
   * The list may tell the ad's server, take the taps and hide the card. Other cards do so themselves, whatever a list
   * hands them.
   */
  byList?: Pick<AdCardProps, 'handlePing' | 'onPressCard' | 'changeCardStatus'>
  /** The host gets the ad's pages ready when it is shown. */
  preloads?: boolean
  /** Comes with the first show after each load. */
  onShow?: () => void
  /** The record of how long it took to wait for shakes tells the result too. */
  tellsShakeResult?: boolean
}

const noAd: AdRecord = {}

/** For an observer that draws an ad: what the ad server is told, what a tap opens, and how the ad leaves its list. */
export function useAdCard(props: Options) {
  const { ref, data, resourceData, type, isCircle, leavesAlone, byList } = props
  const context = usePageContext()
  const ad = watchRecord<AdRecord>(data?.newAdStyle || resourceData?.data || noAd)
  const { track_list, expire_time, click_coordinate_type, landing_url } = ad
  /** Of the card's outermost view: taps are told with their place in it. */
  const root = useRef<View>(null)
  const video = useRef<InlineVideoHandle>(null)

  const pingOwn = (event: number, press?: GestureResponderEvent) => {
    const entry = getTrackUrls(track_list, event)
    if (event === AdTrackEvent.click && press)
      getCoordinate(entry, root.current, click_coordinate_type, expire_time, press)
    else for (const url of entry.urls ?? []) adPing({ url, context, expire_time })
  }
  const handlePing = byList?.handlePing ?? pingOwn
  const openLanding = () => openSchemaThrottle(context, landing_url)

  const { isStartShake, setInView } = useShakes({
    ad,
    tellsResult: props.tellsShakeResult,
    onShakeCallback({ x, y, z }) {
      getShakePing(getTrackUrls(track_list, AdTrackEvent.click), expire_time, x, y, z)
      openLanding()
    },
  })

  const onShowPing = useEffectEvent(() => {
    if (ad.isShown) return
    if (props.preloads) KeltoNative.preloadAdCard?.(toJson(ad))
    ad.isShown = true
    handlePing(AdTrackEvent.show)
    props.onShow?.()
  })
  useImperativeHandle(
    ref,
    () => ({
      onWillShowCard() {
        setInView(true)
        onShowPing()
      },
      onDidHideCard: () => setInView(false),
      onShowPing,
      getVideoRef: () => video.current,
    }),
    [setInView],
  )

  const pressOwn = (press: GestureResponderEvent) => {
    handlePing(AdTrackEvent.click, press)
    openLanding()
  }
  // Each click is paid for.
  const onPressCard = useTapOnce(byList?.onPressCard ?? pressOwn)

  const leave = () => {
    const isInSlot = resourceData?.styleName === 'ad'
    const id = type === 'gossip_ad' ? ad.ad_id : data?.id
    // Without an id no list would know which one is meant.
    if (isCircle || isInSlot || leavesAlone || id === undefined)
      changeRecord(ad, () => Object.assign(ad, { isClosed: true }))
    else if (type === 'gossip_ad') sendGossipDeleteBroadcast({ id })
    else sendUnwillPannelBroadcast({ fid: id })
    if (isCircle) byList?.changeCardStatus?.(false)
    props.closeCallBack?.()
  }

  return {
    ad,
    root,
    /** Of the ad's media: the list starts its video. */
    video,
    isStartShake,
    handlePing,
    onPressCard,
    /** The member does not want to see it, for the reason given. */
    onClickUnwillItem({ type: item_type }: Pick<UnwillEntry, 'type'>) {
      const url = ad.extra?.unwill?.unwill_click_ping
      if (url) adPing({ url: addQueryStr(url, `item_type=${item_type ?? ''}`), context, expire_time })
      handlePing(AdTrackEvent.close)
      leave()
    },
    onPressCloseBotton() {
      handlePing(AdTrackEvent.close)
      leave()
    },
  }
}
