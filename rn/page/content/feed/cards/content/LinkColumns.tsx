/*
 * Draws the headlines of a links block in two equal columns over two background pictures. Entries
 * are dealt out by their index in the block, and each one logs its own showing and click and opens
 * its own target. The room for a headline is worked out from the window's width and the number of
 * its marks, not measured.
 */
import { type StyleProp, TouchableHighlight, useWindowDimensions, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { LinkEntry, LinksBlock } from '@/page/record/feed/contentBlocks'
import bullet from '@/resource/feed/ground/bullet.png'
import talkLeft from '@/resource/feed/ground/talkLeft.png'
import talkRight from '@/resource/feed/ground/talkRight.png'

/**
 * Rows have a fixed height of 29, which keeps the two columns level with each other. Bullet and
 * mark are set by their top margins to the same middle: 8 + 6 and 7 + 7 both give 14.
 */
const parts = makeParts((tokens, isDark) => ({
  Type1Container: view({ overflow: 'hidden', paddingBottom: 16 }),
  Type1CardImageLeft: image({ position: 'absolute', left: 0, bottom: 0, width: 84, height: 84 }),
  Type1CardImageRight: image({ position: 'absolute', right: 0, top: 0, width: 108, height: 84 }),
  Title: text({
    marginTop: 20,
    marginLeft: 15,
    marginRight: 48,
    fontFamily: 'PingFangSC-Medium',
    fontSize: 17,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  Columns: view({ flexDirection: 'row', marginTop: 4 }),
  Column: view({ flex: 1, marginHorizontal: 15 }),
  Press: part(TouchableHighlight, { borderRadius: 4 }),
  Row: view({ flexDirection: 'row', height: 29 }),
  Bullet: image({ width: 12, height: 12, marginTop: 8 }),
  Headline: text(
    {
      marginLeft: 4,
      marginTop: 8,
      fontFamily: 'PingFangSC-Regular',
      fontSize: 13,
      lineHeight: 15,
      color: tokens['common-primary'],
    },
    { maxWidth: (maxWidth: number) => ({ maxWidth }) },
  ),
  Mark: image({ width: 14, height: 14, marginLeft: 4, marginTop: 7 }),
}))
const { Type1Container, Type1CardImageLeft, Type1CardImageRight, Title, Columns, Column } = parts
const { Press, Row, Bullet, Headline, Mark } = parts

/** What a mark takes from the headline before it. */
const markWidth = 16

/**
 * A component of its own, since it uses hooks, which may not be called inside the loop over the
 * cards.
 */
function Entry({ entry }: { entry: LinkEntry }) {
  const { react_id } = usePageContext()
  const { isDark, tokens } = useTheme()
  const { width } = useWindowDimensions()
  const { text, hot_icon, new_icon, target, click_pings, show_pings } = entry
  // In a window of 390 a headline gets 145 - 16 = 129 without marks, 113 with one and 97 with two.
  // A mark really takes 18 with its margin, but there is slack: bullet, headline and two marks
  // come to 149 of the 165 that a column has when the block fills the window.
  const marks = [hot_icon, new_icon].filter(Boolean)
  // An entry without a target still logs its click, it just opens nothing.
  const press = useTapOnce(() => {
    logSchema(react_id, click_pings)
    if (target) openSchema(react_id, target)
  })
  return (
    <ShowPingView show_pings={show_pings}>
      <Press
        accessibilityRole="link"
        accessibilityLabel={text}
        underlayColor={isDark ? tokens['tag-gray-bg'] : '#F8F8FA'}
        onPress={press}
      >
        <Row>
          <Bullet source={bullet} />
          <Headline numberOfLines={1} maxWidth={(width - 100) / 2 - markWidth * (1 + marks.length)}>
            {text}
          </Headline>
          {hot_icon ? <Mark source={{ uri: hot_icon }} /> : null}
          {new_icon ? <Mark source={{ uri: new_icon }} /> : null}
        </Row>
      </Press>
    </ShowPingView>
  )
}

/**
 * The style lands on the outermost view, which hides its overflow, so a corner radius given here
 * clips the pictures too.
 */
export interface LinksProps {
  block: LinksBlock
  style?: StyleProp<ViewStyle>
}

/** Headlines in two columns, from left to right. */
export function LinkColumns({ block: { title, cards = [] }, style }: LinksProps) {
  // The index is part of the key because two entries may have the same text. An entry without text
  // is left out but keeps its index, so those after it do not change columns.
  const renderCard = (entry: LinkEntry, index: number) =>
    entry.text ? <Entry key={`${entry.text}_${index}`} entry={entry} /> : null
  // Indexes 0, 2 and 4 go left, 1, 3 and 5 right. Both columns run over the whole list to keep the
  // original index, and the null for the other half draws nothing.
  const renderLeftCard = (entry: LinkEntry, index: number) => (index % 2 === 0 ? renderCard(entry, index) : null)
  const renderRightCard = (entry: LinkEntry, index: number) => (index % 2 === 1 ? renderCard(entry, index) : null)

  // The pictures are placed absolutely and take up no room. They come first so that title and
  // headlines lie on top.
  return (
    <Type1Container style={style}>
      <Type1CardImageLeft source={talkLeft} />
      <Type1CardImageRight source={talkRight} />
      {title ? <Title numberOfLines={1}>{title}</Title> : null}
      <Columns>
        <Column>{cards.map(renderLeftCard)}</Column>
        <Column>{cards.map(renderRightCard)}</Column>
      </Columns>
    </Type1Container>
  )
}
