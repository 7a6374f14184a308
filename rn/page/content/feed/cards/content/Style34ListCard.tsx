/*
 * Draws a post as a column of body cards with its comments below. The block comes from the watched
 * record, but useFirstCards keeps the cards of the first render and tells how many to show. Every
 * shown card goes through renderCard, which asks showCard of the words and of the pictures what
 * there is to draw.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { appendParams } from '@/core/util/urls'
import { MoreCards } from '@/page/content/feed/cards/content/MoreCards'
import { OlderCardFrame, type OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'
import { Style34ImageBody } from '@/page/content/feed/cards/content/Style34ImageBody'
import { Style34TextBody } from '@/page/content/feed/cards/content/Style34TextBody'
import { useFirstCards } from '@/page/content/feed/cards/content/useFirstCards'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import { HotInfoICon } from '@/page/post/HotInfoICon'
import { Rank } from '@/page/post/Rank'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CardBody } from '@/page/record/feed/contentBlocks'

interface Props extends OlderCardProps {
  /** The card stands in a hot list: its place is written beside it. */
  showTopTen?: boolean
}

const { Box, Row, Cards, Card } = makeParts(() => ({
  Box: view({ padding: 12 }),
  Row: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 10 }),
  Cards: view({ flex: 1, gap: 16 }),
  Card: part(TapBox, { gap: 10 }),
}))

/** A post with several body cards. The first of them are shown, the others at a tap. */
export const Style34ListCard = observer(function Style34ListCard({ data, idx = 0, showTopTen }: Props) {
  const context = usePageContext()
  const { style34: block, common } = watchRecord(data)
  // With three cards and a default_show_count of 2, two are drawn and rest is 1; after loadAll it
  // is three and 0. Cards that a newer record brings later do not replace these.
  const { cur_cards, rest, loadAll } = useFirstCards(block?.cards, block?.default_show_count)

  // An empty target counts as none: the comment then opens the post's own page, with its id as
  // cid.
  const openComment = ({ id: cid, target }: CommentRecord) =>
    openSchemaThrottle('', target || appendParams('vornkelto://feeddetail', { id: data.id, use_rn: 1, cid }), {
      feed: data,
    })

  // The index can be the key, since the kept cards never change places; loadAll only lengthens the
  // slice.
  const renderCard = (card: CardBody, index: number) => {
    // Without a target nothing here can be pressed. The pictures stand in a press box of their
    // own, so they need the handler as well as the Card around them.
    const open = card.target ? () => openSchemaThrottle(context, card.target) : undefined
    return (
      <Card key={index} activeOpacity={0.9} accessibilityRole="link" onPress={open}>
        {Style34TextBody.showCard(card) ? <Style34TextBody cardData={card} onPress={open} /> : null}
        {Style34ImageBody.showCard(card) ? <Style34ImageBody cardData={card} onPress={open} /> : null}
      </Card>
    )
  }

  const renderContent = () => (
    <Box>
      <Row>
        {showTopTen ? <Rank position={idx} /> : null}
        <Cards>
          {cur_cards.map(renderCard)}
          <MoreCards rest={rest} onPress={loadAll} />
        </Cards>
        {showTopTen ? (
          <HotInfoICon hot_type_card={block?.hot_type_card} />
        ) : (
          <UnwillButton data={data} style={atEdge} />
        )}
      </Row>
      <CardComments data={common?.comments} onClickComment={openComment} wrapStyle={underCards} />
    </Box>
  )
  // The frame's button is left out in both cases: renderContent draws its own, or the hot sign in
  // its place.
  return <OlderCardFrame {...{ data, idx, renderContent }} hidesUnwill />
})

/**
 * Against the padding of 12 in Box, the button moves 6 into the right edge and 2 beyond the top.
 */
const atEdge = { marginTop: -14, marginRight: -6 }
const underCards = { marginTop: 12 }
