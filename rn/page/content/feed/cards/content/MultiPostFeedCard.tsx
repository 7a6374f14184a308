/*
 * Draws several posts as rows of one card, under a header or a note, from the item's style25
 * block. The posts and the default count go into useFirstCards, which gives back the rows to draw,
 * the number left over and the function that MoreCards calls on a press. Small render functions
 * make up the content, and OlderCardFrame calls the outermost one. The header or note line carries
 * the not-interested control, so the frame is told to leave out its own.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { scaleSize } from '@/components/scale/design750'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { MoreCards } from '@/page/content/feed/cards/content/MoreCards'
import { OlderCardFrame, type OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'
import { SmallPostRow } from '@/page/content/feed/cards/content/SmallPostRow'
import { useFirstCards } from '@/page/content/feed/cards/content/useFirstCards'
import { cardInset } from '@/page/post/cardInset'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { SeveralPostsBlock } from '@/page/record/feed/contentBlocks'

const parts = makeParts((tokens, isDark) => ({
  Wrap: view({}),
  Container: view({ padding: cardInset }),
  HeaderWrap: view({ flexDirection: 'row', alignItems: 'center', minHeight: 22 }),
  HeaderLeft: part(TapBox, { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 }),
  HeaderIcon: image({ width: 18, height: 18 }),
  HeaderText: part(DrefLegacyText, {
    flexShrink: 1,
    fontFamily: 'PingFangSC-Medium',
    fontSize: 15,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
  NoteWrap: view({ flexDirection: 'row', alignItems: 'center', minHeight: 17 }),
  NoteIcon: image({ width: 12, height: 12, marginRight: 4 }),
  NoteText: part(DrefLegacyText, {
    flex: 1,
    fontFamily: 'PingFangSC-Regular',
    fontSize: 12,
    color: isDark ? tokens['common-tertiary'] : '#999EAA',
  }),
}))
const { Wrap, Container, HeaderWrap, HeaderLeft, HeaderIcon, HeaderText, NoteWrap, NoteIcon, NoteText } = parts

// The icon ends where the posts do, and its control makes the line no taller.
const atEdge = { marginVertical: -14, marginRight: -6 }
/**
 * The space above each row: 17 before scaling under a header, and twice that without one.
 */
const underHeader = { paddingTop: scaleSize(17) }
const below = { paddingTop: scaleSize(34) }

/** Several posts in one card. Some of them may wait for a tap. */
export function MultiPostFeedCard({ data, idx }: OlderCardProps) {
  const { react_id } = usePageContext()
  // An item without style25 leaves all of these undefined, so the hooks below still run in the
  // same order.
  const { header, note, cards, default_show_count, more_show_pings, wrapStyle } = data.style25 ?? {}
  const { cur_cards, rest, loadAll } = useFirstCards(cards, default_show_count)

  // The header's row and its text both call this one wrapper, so they share a single guard against
  // repeated taps. The pings go out before the route opens.
  const handelClick = useTapOnce(({ target, click_pings }: NonNullable<SeveralPostsBlock['header']>) => {
    logSchema(react_id, click_pings)
    openSchemaThrottle(react_id, target)
  })
  const renderUnwill = () => <UnwillButton data={data} style={atEdge} />

  const renderHeader = () =>
    header ? (
      <HeaderWrap>
        <HeaderLeft activeOpacity={1} accessibilityRole="link" onPress={() => handelClick(header)}>
          {header.icon ? <HeaderIcon source={{ uri: header.icon }} /> : null}
          <HeaderText text={header.text} numberOfLines={1} onClickContent={() => handelClick(header)} />
        </HeaderLeft>
        {renderUnwill()}
      </HeaderWrap>
    ) : null

  // A header wins over a note: with both present only the header is drawn, and so only one
  // control.
  const renderNote = () =>
    note?.text && !header ? (
      <NoteWrap>
        {note.icon ? <NoteIcon source={{ uri: note.icon }} /> : null}
        <NoteText text={note.text} numberOfLines={1} />
        {renderUnwill()}
      </NoteWrap>
    ) : null

  // The last row is the last one drawn, not the last one the block holds. With five posts and two
  // drawn, the second has no line below it; once all five are drawn it gets one, and the fifth
  // goes without.
  const renderFeedContent = () =>
    cur_cards.map((post, index) => (
      <SmallPostRow
        // biome-ignore lint/suspicious/noArrayIndexKey: the posts have no ids, and keep their places
        key={index}
        post={post}
        isLast={index === cur_cards.length - 1}
        style={header ? underHeader : below}
      />
    ))

  // No check for leftovers is needed here, as MoreCards draws nothing when rest is 0.
  const renderMore = () => <MoreCards rest={rest} more_show_pings={more_show_pings} onPress={loadAll} />

  const renderContent = () => (
    <Wrap style={wrapStyle}>
      <Container>
        {renderHeader()}
        {renderNote()}
        {renderFeedContent()}
        {renderMore()}
      </Container>
    </Wrap>
  )
  // Passing renderContent puts everything inside the frame's press, which opens the item's own
  // target if it has one.
  return <OlderCardFrame {...{ data, idx, renderContent }} hidesUnwill />
}
