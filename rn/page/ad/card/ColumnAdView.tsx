/*
 * Draws an ad as a narrow card: a box of given height for the picture or player, then the
 * description and the advertiser. It keeps no state, as sizes, press handler and media all come
 * from the caller. The same handler goes to the card and to the description, because AdWords takes
 * its own callback and drops it when the text holds a link.
 */
import type { ReactNode, Ref } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { AdMark } from '@/page/ad/card/AdMark'
import { AdWords } from '@/page/ad/card/AdWords'
import type { ColumnAdProps } from '@/page/ad/card/useColumnAd'

/**
 * The ref ends at the outer Frame, so whoever holds it has the whole card and not just the
 * picture.
 */
interface Props extends ColumnAdProps {
  ref: Ref<View>
  onPress: (press: GestureResponderEvent) => void
  /** Its picture or its player. */
  children: ReactNode
}

/**
 * Frame clips its content, which gives the picture rounded upper corners without a radius of its
 * own. Brand takes the room that the avatar leaves.
 */
const { Frame, Card, Media, Lines, Advertiser, Brand } = makeParts(tokens => ({
  Frame: view({ marginBottom: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Card: touchable({}),
  Media: view({ overflow: 'hidden', backgroundColor: tokens['tag-gray-bg'] }),
  Lines: view({ gap: 8, padding: 10 }),
  Advertiser: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Brand: text({ flex: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * AdWords puts this after its own style, so 14 and 20 replace its 16 and 22.
 */
const words = { fontSize: 14, lineHeight: 20, fontWeight: '500' } as const

/** An ad among anonymous posts in two columns. */
export const ColumnAdView = ({ ref, feedData: ad, contentWidth, imageHeight, onPress, children }: Props) => (
  <Frame ref={ref} style={{ width: contentWidth }}>
    <Card activeOpacity={0.9} onPress={onPress}>
      <Media style={{ height: imageHeight }}>
        {children}
        {ad.ad_mark ? <AdMark /> : null}
      </Media>
      <Lines>
        {ad.ad_desc ? <AdWords text={ad.ad_desc} numberOfLines={2} style={words} onPress={onPress} /> : null}
        <Advertiser>
          <Avatar uri={ad.ad_icon} size={18} shape="round" />
          <Brand numberOfLines={1}>{ad.ad_brand || '广告'}</Brand>
        </Advertiser>
      </Lines>
    </Card>
  </Frame>
)
