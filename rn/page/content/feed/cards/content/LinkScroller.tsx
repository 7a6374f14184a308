/*
 * Draws an optional title over a sideways scrolling row of small headline cards, and reports when
 * a card is seen, when the row is dragged and when a card is pressed. The block supplies the
 * title, the entries and the scroll pings, while each entry brings its own route and its show and
 * click pings. Show pings are handed to the ShowPingView around each card, with the whole row
 * inside an InView. The page's react_id goes along with every ping and route sent from here.
 */
import { useRef } from 'react'
import { InlineImage } from '@/components/image/InlineImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text, touchable, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema, mergePings } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { LinksProps } from '@/page/content/feed/cards/content/LinkColumns'
import type { LinkEntry } from '@/page/record/feed/contentBlocks'
import bullet from '@/resource/feed/ground/bullet.png'

/**
 * The heights depend on one another. Box is 99 high and Upper takes 63 of it, room for two
 * headline lines of 21. ViceText is 14 high and ends 20 above the bottom, so it runs from 65 to 79
 * and clears Upper by 2.
 */
const parts = makeParts((tokens, isDark) => ({
  Type2Container: view({ paddingVertical: 16 }),
  TitleTxt2: text({
    marginLeft: 20,
    marginRight: 48,
    marginBottom: 12,
    fontFamily: 'PingFangSC-Medium',
    fontSize: 17,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  ScrollContainer: scrollView({ paddingRight: 20 }),
  CardContainer: touchable({ marginLeft: 4 }, { isFirst: { marginLeft: 20 } }),
  Box: view({ width: 196, height: 99, borderRadius: 6, backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA' }),
  Upper: view({ justifyContent: 'center', height: 63, marginHorizontal: 16 }),
  Headline: text({
    fontFamily: 'PingFangSC-Regular',
    fontSize: 14,
    lineHeight: 21,
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
  Bullet: part(InlineImage, { width: 12, height: 12, transform: [{ translateY: -1 }] }),
  Mark: part(InlineImage, { width: 14, height: 14 }),
  // A picture in a text has no margins on the device.
  Space: view({ width: 4, height: 14 }, { isTall: { height: 21 } }),
  ViceText: text({
    position: 'absolute',
    right: 16,
    bottom: 20,
    left: 16,
    height: 14,
    fontFamily: 'PingFangSC-Regular',
    fontSize: 12,
    lineHeight: 14,
    color: isDark ? tokens['common-tertiary'] : '#999EAA',
  }),
}))
const { Type2Container, TitleTxt2, ScrollContainer, CardContainer, Box, Upper } = parts
const { Headline, Bullet, Mark, Space, ViceText } = parts

/** Headlines as small cards beside one another. */
export function LinkScroller({ block, style }: LinksProps) {
  const { title, cards = [], scroll_ping, scroll_pings } = block
  const { react_id } = usePageContext()
  // A ref and not state, since nothing drawn depends on it and setting it need not render the row
  // again. It lasts as long as the mounted row.
  const _scroll_pinged = useRef(false)

  const onScrollBeginDrag = () => {
    // The first drag sets the flag before logging and later ones stop here, so three drags send
    // one report.
    if (_scroll_pinged.current) return
    _scroll_pinged.current = true
    logSchema(react_id, mergePings(scroll_ping, scroll_pings))
  }
  // An entry without a target opens nothing, but its click pings are still logged.
  const onCardPress = useTapOnce(({ target, click_pings }: LinkEntry) => {
    if (target) openSchema(react_id, target)
    logSchema(react_id, click_pings)
  })

  // The index in the key keeps entries with equal text apart: "A" at places 0 and 2 becomes A_0
  // and A_2.
  const renderCard = (entry: LinkEntry, index: number) => {
    // Either icon puts one Space after the text, and a second Space parts them only when both are
    // there.
    const { text, vice_text, hot_icon, new_icon, show_pings } = entry
    return (
      <ShowPingView key={`${text}_${index}`} show_pings={show_pings}>
        <CardContainer
          isFirst={index === 0}
          activeOpacity={1}
          accessibilityRole="link"
          onPress={() => onCardPress(entry)}
        >
          <Box>
            <Upper>
              <Headline numberOfLines={2} ellipsizeMode="tail">
                <Bullet source={bullet} />
                <Space isTall />
                {text}
                {hot_icon || new_icon ? <Space /> : null}
                {hot_icon ? <Mark source={{ uri: hot_icon }} /> : null}
                {hot_icon && new_icon ? <Space /> : null}
                {new_icon ? <Mark source={{ uri: new_icon }} /> : null}{' '}
              </Headline>
            </Upper>
            {vice_text ? <ViceText numberOfLines={1}>{vice_text}</ViceText> : null}
          </Box>
        </CardContainer>
      </ShowPingView>
    )
  }

  return (
    <Type2Container style={style}>
      {title ? <TitleTxt2 numberOfLines={1}>{title}</TitleTxt2> : null}
      <InView mode="scrollView">
        <ScrollContainer horizontal showsHorizontalScrollIndicator={false} onScrollBeginDrag={onScrollBeginDrag}>
          {cards.map(renderCard)}
        </ScrollContainer>
      </InView>
    </Type2Container>
  )
}
