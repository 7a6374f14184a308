/*
 * Draws an ad in the form of a post: header, title, media, download bar and a button to turn it
 * away. useAdCard holds the behaviour and hands back the ad, refs and handlers; one press handler
 * serves header, title, media and bar. The card adds its own record of being shown, and renders
 * nothing once the ad is closed.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { logV2 } from '@/core/tracking/pingUrls'
import type { AdCardProps } from '@/page/ad/AdItem'
import { adLabel } from '@/page/ad/adLabel'
import { AdHeader } from '@/page/ad/card/AdHeader'
import { AdMedia } from '@/page/ad/card/AdMedia'
import { AdWords } from '@/page/ad/card/AdWords'
import { PostAdFrame, PostAdUnwill } from '@/page/ad/card/postAdParts'
import { useAdCard } from '@/page/ad/card/useAdCard'
import { AdDownloadBar } from '@/page/ad/download/AdDownloadBar'
import { cardInset } from '@/page/post/cardInset'

/**
 * Only the line height differs from AdWords' own style; its font size of 16 remains.
 */
const { words } = StyleSheet.create({ words: { lineHeight: 21 } })

/** An ad that stands as a post. */
export const PostAdCard = observer(function PostAdCard(props: AdCardProps) {
  const { data = {}, pageName, idx, isV6, numberOfLines } = props
  const window = useWindowDimensions()
  // Handed to useAdCard rather than called here. The page name forms the start of the event's
  // name, so without one nothing is logged.
  const onShow = () => {
    if (pageName) logV2('', `${pageName}.feed_list.banner.show`, { position: idx, type: 'style1_ad_card' })
  }
  const card = useAdCard({ ...props, preloads: true, onShow })
  const { ad, handlePing, onPressCard: onClickFeed, onClickUnwillItem } = card
  // Stays below the hooks, which must run in the same order in each render.
  if (ad.isClosed) return null

  const { title, brand, icon, download, extra } = ad
  const { window_width = window.width } = props
  // The inset counts once for either side. Media and download bar both take this width, so their
  // edges line up.
  const width = window_width - 2 * cardInset
  // A list with at least one reason is enough for the button here; GossipAdCard asks for
  // `unwill_click_ping` as well.
  const items = extra?.unwill?.items
  // Without a brand, AdHeader falls back to "广告" as the name and leaves out the equal note, so the
  // word does not stand there twice.
  return (
    <PostAdFrame ref={card.root}>
      <AdHeader icon={icon} name={brand} note={ad.ad_mark ? '广告' : undefined} onPress={onClickFeed} />
      {title ? <AdWords text={title} numberOfLines={numberOfLines} style={words} onPress={onClickFeed} /> : null}
      <AdMedia
        ref={card.video}
        width={width}
        video={ad.video}
        imgList={ad.img_list}
        coupon={ad.coupon}
        extra={extra}
        zoom={data.zoom}
        id={data.id ?? ad.id}
        isStartShake={card.isStartShake}
        gotoDetail={onClickFeed}
        label={adLabel(ad)}
      />
      {download?.url ? (
        <AdDownloadBar newAdStyle={ad} handlePing={handlePing} onPressCard={onClickFeed} style={{ width }} />
      ) : null}
      {items?.length ? (
        <PostAdUnwill
          isV6={isV6}
          data={{ unwill_v2: { items } }}
          onClickUnwillItem={onClickUnwillItem}
          onClickComplain={() => onClickUnwillItem({ type: -1 })}
        />
      ) : null}
    </PostAdFrame>
  )
})
