/*
 * Draws a post-shaped ad and turns what happens to it into the events of `useStyle1Ad`. The hook
 * gets the id, the ad and the config, and returns the handlers that the frame, header, text, media
 * and app row share. The list reaches the card through the imperative handle, for its show and its
 * video. A press on the text counts as one on the feed if there is a video, otherwise as one on
 * the ad. Once `isClosed` is set on the ad, the card draws nothing.
 */
import { observer } from 'mobx-react-lite'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { useWindowDimensions } from 'react-native'
import { MarkedText } from '@/components/richText/MarkedText'
import { isCompanyLink } from '@/components/richText/openRichTextUrl'
import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import { useTheme } from '@/components/theme/useTheme'
import { flag } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AdCardHandle } from '@/page/ad/AdItem'
import { AdHeader } from '@/page/ad/card/AdHeader'
import { AdMedia } from '@/page/ad/card/AdMedia'
import { PostAdFrame, PostAdUnwill } from '@/page/ad/card/postAdParts'
import { Style1AdApp } from '@/page/ad/card/Style1AdApp'
import { useStyle1Ad } from '@/page/ad/card/useStyle1Ad'
import { cardInset } from '@/page/post/cardInset'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { AdTrackEntry } from '@/page/record/ad/AdRecord'
import type { Style1Ad } from '@/page/record/ad/Style1Ad'
import type { UnwillEntry, UnwillOffer } from '@/page/record/feed/UnwillEntry'

/** An item of a feed, as far as it is read here. */
interface AdPost {
  id?: number | string
  config?: { can_delete?: unknown; target?: string; is_ad?: unknown; ad_track_list?: readonly AdTrackEntry[] }
  common?: { unwill_v2?: UnwillOffer; unwill_click_ping?: string }
  style1?: {
    header?: { title?: string; desc?: string; icon?: string }
    text?: string
    imgs?: readonly { url: string; w?: number; h?: number }[]
    video?: Style1Ad['video']
    ad_card?: Style1Ad
  }
}

interface Props {
  ref?: Ref<Partial<AdCardHandle>>
  data: AdPost
  /** The newer look. */
  isV6?: boolean
  numberOfLines?: number
  /** Page and place, for its records. */
  pageName?: string
  idx?: number
  window_width?: number
  /** Of its text. */
  onLongPress?: () => void
  /** A link in its text was pressed. */
  onPressUrl?: (url: string) => void
  /** After it was closed. */
  closeCallBack?: () => void
}

/**
 * One constant object, so that a post without `ad_card` hands the hook the same reference in every
 * render.
 */
const noAd: Style1Ad = {}
const looks = {
  newer: { color: '#15161F', fontSize: 16 },
  older: { color: '#222222', fontSize: 17 },
  /** Where the host cannot draw the text. */
  plain: { color: '#222222', fontSize: 17, lineHeight: 25 },
}

/** An ad that came as an ordinary post. It brings the addresses of its events itself. */
export const Style1AdCard = observer(function Style1AdCard(props: Props) {
  const { ref, data, isV6, numberOfLines = 5, pageName, idx } = props
  // The order matters: `ad` must be bound before the default of `video` reads `ad.video`. A video
  // of the post itself goes before that of the ad. Without `style1`, `ad` is `noAd` and `video` is
  // undefined.
  const { id, config, common, style1: { header, text, imgs, ad_card: ad = noAd, video = ad.video } = {} } = data
  const { tokens, isDark } = useTheme()
  const window = useWindowDimensions()
  // The inset is taken off on both sides: a width of 400 with an inset of 15 would leave 370 for
  // the media.
  const width = (props.window_width ?? window.width) - 2 * cardInset
  const player = useRef<InlineVideoHandle>(null)
  const { frame, handlePing, tellShow, onClickFeed, onClickAd, onClickLink, onClickUnwillItem } = useStyle1Ad({
    id,
    ad,
    config,
  })

  // `tellShow` stands first in the condition so that the ad's own show is told even without a
  // `pageName`. The log line follows only if it returned something truthy.
  const onShow = useEffectEvent(() => {
    if (tellShow() && pageName)
      logV2('', `${pageName}.feed_list.banner.show`, { position: idx, type: 'style1_ad_card' })
  })
  // The handle is made once, hence the empty list. It does not go stale: `onShow` reads the latest
  // props, and `player.current` is looked up at the call. Both show methods lead to the same
  // function, so a list may use either.
  useImperativeHandle(
    ref,
    () => ({ onWillShowCard: () => onShow(), onShowPing: () => onShow(), getVideoRef: () => player.current }),
    [],
  )
  // Must come after all hooks, or closing the ad would change their number between two renders.
  if (ad.isClosed) return null

  // The hook deals with the reason before the owner hears that the card was closed. A complaint
  // about an ad without an id comes through here as well, with type -1.
  const close = (reason: UnwillEntry, toast?: string) => {
    onClickUnwillItem(reason, toast)
    props.closeCallBack?.()
  }
  // The owner hears of every link, but a link of the company itself is not counted as a click on
  // the ad.
  const pressUrl = (url: string) => {
    props.onPressUrl?.(url)
    if (!isCompanyLink(url)) onClickLink()
  }
  // Whoever may delete the post gets no menu of reasons, and neither does a post whose `items` is
  // missing or empty.
  const canClose = !flag(config?.can_delete) && Boolean(common?.unwill_v2?.items?.length)
  // `color` is split off because the dark theme replaces it, while the rest goes to the text as it
  // is. `isV6` matters only where the host draws rich text: 16 with it, 17 without. Elsewhere the
  // plain look adds a line height of 25.
  const { color, ...size } = supportNativeRichText() ? (isV6 ? looks.newer : looks.older) : looks.plain
  const textColor = tokens['common-link']
  return (
    <PostAdFrame {...frame}>
      <AdHeader icon={header?.icon} name={header?.title} note={header?.desc || '广告'} onPress={onClickAd} />
      <MarkedText
        text={text}
        {...size}
        emojiSize={size.fontSize}
        textColor={isDark ? tokens['common-primary'] : color}
        lineSpace={4}
        numberOfLines={numberOfLines}
        truncationToken={{ text: '...全文', textColor }}
        foldToken={{ text: '全文', textColor }}
        onPress={() => (video ? onClickFeed() : onClickAd())}
        onLongPress={props.onLongPress}
        onPressUrl={pressUrl}
      />
      <AdMedia
        ref={player}
        width={width}
        id={id}
        video={video}
        imgList={imgs?.map(({ url, w, h }) => ({ url, width: w, height: h }))}
        gotoDetail={onClickAd}
        label={header?.title}
      />
      {ad.download?.url ? <Style1AdApp ad={ad} handlePing={handlePing} /> : null}
      {canClose ? (
        <PostAdUnwill
          isV6={isV6}
          data={{ id, common }}
          onClickUnwillItem={close}
          // Without an id there is no page to report it.
          onClickComplain={id === undefined ? () => close({ type: -1 }) : undefined}
        />
      ) : null}
    </PostAdFrame>
  )
})
