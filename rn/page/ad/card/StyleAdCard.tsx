/*
 * Shows the first picture of an ad as a banner across the card, with mark, shake hint and close
 * button laid over it. useAdCard supplies the ad, the root ref and the handlers for opening and
 * closing. Without a picture, or once closed, it renders nothing.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable, view } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { logV2 } from '@/core/tracking/pingUrls'
import type { AdCardProps } from '@/page/ad/AdItem'
import { adLabel } from '@/page/ad/adLabel'
import { AdMark } from '@/page/ad/card/AdMark'
import { ShakeHint } from '@/page/ad/card/ShakeHint'
import { useAdCard } from '@/page/ad/card/useAdCard'
import { cardInset } from '@/page/post/cardInset'

/**
 * Picture fills the width and gets its height from the `ratio` variant. Close is 36 square around
 * a cross of 18, so there is more to hit than can be seen.
 */
const { Banner, Picture, Close, Cross } = makeParts(() => ({
  Banner: view(
    { margin: cardInset, borderRadius: 8, overflow: 'hidden' },
    // Each slot above it has kept its distance.
    { inSlot: { marginTop: 0 } },
  ),
  Picture: netImage({ width: '100%' }, { ratio: (aspectRatio: number) => ({ aspectRatio }) }),
  Close: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
  }),
  // It stands on pictures of any colour.
  Cross: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  }),
}))

/** A banner may be too low for both, one above the other. */
const besideClose = { right: 36 }

/** An ad that is one wide picture, with a button that closes it. */
export const StyleAdCard = observer(function StyleAdCard(props: AdCardProps) {
  const { pageName, idx } = props
  const { ad, root, isStartShake, onPressCard, onPressCloseBotton } = useAdCard({ ...props, tellsShakeResult: true })
  // Further pictures are ignored, and a missing list counts as an empty one.
  const [picture] = ad.img_list ?? []
  // A title alone does not make a banner, so an ad without a picture leaves no empty frame behind.
  if (ad.isClosed || !picture) return null

  // With both sizes missing, 0 / 0 is NaN and the ratio falls back to 320 / 50 = 6.4. A picture of
  // 1280 by 360 gives about 3.56.
  const { width = 0, height = 0 } = picture
  // Closing itself does not depend on the page name; only the record of the click does.
  const close = () => {
    onPressCloseBotton()
    if (pageName) logV2('', `${pageName}.feed_banner.close.click`, { position: idx, type: 'style_ad' })
  }
  // Close stands beside the touchable picture and not inside it, so a tap on the cross does not
  // open the ad as well. ShakeHint lets touches through.
  return (
    <Banner ref={root} inSlot={Boolean(props.resourceData)}>
      <KTTouchableOpacity accessibilityLabel={adLabel(ad)} activeOpacity={0.9} onPress={onPressCard}>
        <Picture source={{ uri: picture.url }} ratio={width / height || 320 / 50} />
      </KTTouchableOpacity>
      {ad.ad_mark ? <AdMark /> : null}
      {isStartShake ? <ShakeHint extra={ad.extra} style={besideClose} /> : null}
      <Close accessibilityLabel="关闭广告" onPress={close}>
        <Cross>
          <IconPicture kind="close" size={9} color="#FFFFFF" />
        </Cross>
      </Close>
    </Banner>
  )
})
