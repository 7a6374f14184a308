import { uniq } from 'es-toolkit'
import { useRef } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AdTrackEvent, getTrackUrls } from '@/page/ad/handleAdPing'
import { getCoordinate } from '@/page/ad/touchPings'
import { adPing } from '@/page/post/ad/adPing'
import { FeedUnwill, unwillThanks } from '@/page/post/FeedUnwill'
import type { AdTrackEntry } from '@/page/record/ad/AdRecord'
import { adReason, type Style1Ad } from '@/page/record/ad/Style1Ad'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Options {
  /** Of the post. Without it no list knows which one has gone. */
  id?: number | string
  ad: Style1Ad
  /** The settings of the post. Ads among posts have addresses there too. */
  config?: { target?: string; is_ad?: unknown; ad_track_list?: readonly AdTrackEntry[] }
}

/** For an observer that draws an ad in the form of a post: what its server is told, what taps open, and how it leaves. */
export function useStyle1Ad({ id, ad, config = {} }: Options) {
  const context = usePageContext()
  const root = useRef<View>(null)
  /** The host draws the words, and does not say where they were pressed. */
  const touch = useRef<GestureResponderEvent>(undefined)
  const { expire_time, landing_url, track_list, show_pings, close_pings } = watchRecord(ad)

  const pingAll = (urls: readonly string[]) => {
    for (const url of urls) adPing({ url, context, expire_time })
  }
  /** The same address may stand in several lists, and counts once. */
  const urlsOf = (event: number, own: readonly string[] = []) => {
    const { track_urls = [] } = track_list?.findLast(entry => entry.event === event) ?? {}
    const { urls = [] } = config.is_ad ? getTrackUrls(config.ad_track_list, event) : {}
    return uniq([...own, ...track_urls, ...urls])
  }
  const handlePing = (event: number, press?: GestureResponderEvent) => {
    const urls = urlsOf(event)
    if (press) getCoordinate({ event, urls }, root.current, undefined, expire_time, press)
    else pingAll(urls)
  }

  const onClickFeed = useTapOnce(() => {
    openSchemaThrottle(context, config.target || landing_url)
    handlePing(AdTrackEvent.click, touch.current)
  })
  const onClickAd = useTapOnce((press: GestureResponderEvent | undefined = touch.current) => {
    openSchemaThrottle(context, landing_url || config.target)
    handlePing(AdTrackEvent.click, press)
  })

  return {
    /** Of the card's outermost view: taps are told with their place in it. */
    frame: {
      ref: root,
      onStartShouldSetResponderCapture(event: GestureResponderEvent) {
        touch.current = event
        return false
      },
    },
    handlePing,
    /** Tells of the show, once after each load. Answers whether it was the first. */
    tellShow() {
      if (ad.isShown) return false
      KeltoNative.preloadAdCard?.(toJson(ad))
      ad.isShown = true
      pingAll(urlsOf(AdTrackEvent.show, show_pings))
      return true
    },
    onClickFeed,
    onClickAd,
    /** A link in the words, which opens by itself. */
    onClickLink: () => handlePing(AdTrackEvent.click, touch.current),
    onClickUnwillItem(reason: UnwillEntry, thanks?: string) {
      pingAll(urlsOf(AdTrackEvent.close, close_pings))
      if (id !== undefined) {
        FeedUnwill.clickUnwillItem({ fid: id, unwill: adReason(reason, ad), toast: thanks })
        return
      }
      changeRecord(ad, () => Object.assign(ad, { isClosed: true }))
      toast(thanks || unwillThanks)
    },
  }
}
