import type { Ref } from 'react'
import AdCardRouter from '@/page/ad/AdCardRouter'
import type { AdCardHandle, AdCardProps, AdItem } from '@/page/ad/AdItem'
import { AdTrackEvent, handleAdPing } from '@/page/ad/handleAdPing'

interface Props extends Omit<AdCardProps, 'ref' | 'data' | 'idx'> {
  ref?: Ref<Partial<AdCardHandle>>
  feedData: AdItem
  /** In its list. */
  position?: number
  extraFeedInfo?: { pageName?: string }
}

const Card = ({ ref, feedData, position, extraFeedInfo, ...props }: Props) => (
  <AdCardRouter
    pageName={extraFeedInfo?.pageName}
    {...props}
    ref={ref as Ref<AdCardHandle>}
    data={feedData}
    idx={position}
  />
)

/** An ad in a feed, with what feeds give to their cards. */
export const AdFeedCard = Object.assign(Card, {
  displayName: 'AdFeedCard',
  /** The card tells of its show as soon as it comes into view. This is for lists that do not say when that is. */
  pingFeedShow({ newAdStyle: ad }: AdItem) {
    if (!ad || ad.isShown) return
    ad.isShown = true
    handleAdPing(AdTrackEvent.show, ad.track_list, ad.expire_time)
  },
})
