/*
 * Draws an ad as a card with its media, title, advertiser, download bar and a button to turn it
 * away, leaving out what the ad does not have. useAdCard supplies the ad, the refs and the
 * handlers, and this component decides only what is shown and how wide. Media, title, advertiser
 * and bar share one press handler. Once the ad is closed, the card renders nothing.
 */
import { observer } from 'mobx-react-lite'
import { useWindowDimensions } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import type { AdCardProps } from '@/page/ad/AdItem'
import { adLabel } from '@/page/ad/adLabel'
import { AdMedia } from '@/page/ad/card/AdMedia'
import AdTitleText from '@/page/ad/card/AdTitleText'
import { useAdCard } from '@/page/ad/card/useAdCard'
import { AdDownloadBar } from '@/page/ad/download/AdDownloadBar'
import { UnwillButton } from '@/page/post/UnwillButton'

/** Kept free at either side. */
const aside = 12

/**
 * Unwill floats over the lower right corner, 38 wide and 28 high, so the rest must keep clear of
 * it. The Advertiser row does so with 26 on the right, which makes 38 with the card's own 12. With
 * nothing in that corner, 32 below the content leaves room for its height.
 */
const { Card, Advertiser, Brand, Mark, Unwill } = makeParts(tokens => ({
  Card: view(
    { gap: 8, paddingVertical: 12, paddingHorizontal: aside, backgroundColor: tokens['bg-card'] },
    // Nothing stands beside the button that would keep its place free.
    { hasBareCorner: { paddingBottom: 32 } },
  ),
  Advertiser: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6 }, { leavesCorner: { paddingRight: 26 } }),
  Brand: text({ flexShrink: 1, fontSize: 12, lineHeight: 20, color: tokens['common-secondary'] }),
  // Where there is no picture that could bear it.
  Mark: text({ fontSize: 12, lineHeight: 20, color: tokens['common-tertiary'] }),
  // Its icon stands beside the middle of the last line.
  Unwill: part(UnwillButton, { position: 'absolute', right: 0, bottom: 0, width: 38, height: 28, paddingBottom: 16 }),
}))

/** An ad among anonymous posts, in circles and in feeds: what it shows, what it says, and who says so. */
export const GossipAdCard = observer(function GossipAdCard(props: AdCardProps) {
  const { data = {}, isV6 } = props
  const window = useWindowDimensions()
  const card = useAdCard({ ...props, byList: props })
  const { ad, handlePing, onPressCard, onClickUnwillItem } = card
  // Has to follow the hooks above, since React needs the same hooks in each render, closed or not.
  if (ad.isClosed) return null

  const { title, icon, brand, download, extra, img_list, coupon } = ad
  // A width from the caller goes before that of the window, for a card that stands in something
  // narrower.
  const { window_width = window.width } = props
  const { unwill_click_ping, items = [] } = extra?.unwill ?? {}
  // An address to report to and at least one reason to choose are both needed; with either missing
  // there is no button, and no room is kept for it.
  const canClose = Boolean(unwill_click_ping) && items.length > 0
  // An icon without a brand, or a brand without an icon, gives no advertiser row at all.
  const hasAdvertiser = Boolean(icon && brand)
  // With a picture or video, AdMedia gets `relation` and draws the mark there. This one stands
  // beside the brand, or on a line of its own when there is no advertiser row.
  const mark = ad.ad_mark && !ad.video?.url && !img_list?.length ? <Mark>广告</Mark> : null
  // At a window width of 375 the media gets 375 - 24 = 351 and the download bar 375 - 68 = 307.
  // The bar thus ends 56 from the right edge, clear of the 38 of the button, and needs no extra
  // padding.
  return (
    <Card ref={card.root} hasBareCorner={canClose && !hasAdvertiser && !download?.app_name}>
      <AdMedia
        ref={card.video}
        width={window_width - 2 * aside}
        relation={ad.ad_mark}
        video={ad.video}
        imgList={img_list}
        coupon={coupon}
        extra={extra}
        zoom={data.zoom}
        id={data.id ?? ad.id}
        isStartShake={card.isStartShake}
        gotoDetail={onPressCard}
        label={adLabel(ad)}
      />
      {title ? <AdTitleText data={{ newAdStyle: ad }} onPressCard={onPressCard} /> : null}
      {hasAdvertiser ? (
        <Advertiser leavesCorner={canClose} onPress={onPressCard}>
          <Avatar uri={icon} size={20} shape="round" />
          <Brand numberOfLines={1}>{brand}</Brand>
          {mark}
        </Advertiser>
      ) : (
        mark
      )}
      {download?.app_name ? (
        <AdDownloadBar
          newAdStyle={ad}
          handlePing={handlePing}
          onPressCard={onPressCard}
          style={{ width: window_width - 68 }}
        />
      ) : null}
      {canClose ? (
        <Unwill
          isV6={isV6}
          data={{ unwill_v2: { items } }}
          onClickUnwillItem={onClickUnwillItem}
          onClickComplain={() => onClickUnwillItem({ type: -1 })}
        />
      ) : null}
    </Card>
  )
})
