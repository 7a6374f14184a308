/*
 * Draws a post with its header and, below it, an inset body that can have a route of its own,
 * along with an optional note, action bar and publishing status. The block is judged first:
 * without one nothing is drawn, and a body with neither text nor pictures gives way to a list of
 * cards or to nothing. Otherwise itemActions supplies the handlers for the card, header and bar,
 * while the body's press is decided here. Presses on card and body share one tap guard, so a
 * double tap counts once.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { flag } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import { Style34ImageBody } from '@/page/content/feed/cards/content/Style34ImageBody'
import { Style34ListCard } from '@/page/content/feed/cards/content/Style34ListCard'
import { Style34TextBody } from '@/page/content/feed/cards/content/Style34TextBody'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { pingAd, pingItemShow } from '@/page/content/feed/cards/frame/itemPings'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { clickCard } from '@/page/post/actions/openFeed'
import { PostActionBar } from '@/page/post/bar/PostActionBar'
import { NoteCore } from '@/page/post/blocks/text/NoteCore'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/post/FeedCard'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { CardBodyBlock } from '@/page/record/feed/contentBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

interface Props extends FeedCardProps {
  /** The room for pictures. */
  contentWidth?: number
  showUnwill?: boolean
  renderHeaderRightIcon?: () => ReactNode
  /** The links of the body's title open too. */
  newRichText?: boolean
  /**
   * Takes the long press away from the card, its body, the text and the pictures together.
   */
  disableLongPress?: boolean
  /** The card stands in a hot list. */
  showTopTen?: boolean
  /**
   * Read off the parameter of itemActions, so the two types cannot drift apart.
   */
  afterClickCard?: Parameters<typeof itemActions>[0]['afterClickCard']
}

const { Card, Note, Header, Body, Bar, Footer } = makeParts(tokens => ({
  Card: touchable({ paddingVertical: 12, backgroundColor: tokens['bg-card'] }),
  Note: part(NoteCore, { marginBottom: 8, paddingHorizontal: 12 }),
  Header: part(FeedHeaderCore, { paddingHorizontal: 12 }),
  Body: touchable({
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  // The options of the bar have room of their own.
  Bar: part(PostActionBar, { marginTop: 5, marginBottom: -8 }),
  Footer: view({ marginTop: 12, paddingHorizontal: 12 }),
}))

/**
 * Shared by the click parameters and the show event, so both describe an item with the same
 * fields.
 */
const showFields = ({ id, request_id, is_cache, src_content_id }: FeedItem, position: number) => ({
  feed_id: id,
  request_id,
  is_cache,
  position,
  src_content_id,
})

/**
 * A card replaces the block's own fields as a whole and nothing is merged. With an empty card and
 * a title on the block, the body has no title.
 */
const bodyOf = ({ card, title, text, imgs }: CardBodyBlock) => card ?? { title, text, imgs }

/**
 * As an observer it draws again when an observable value it read has changed. The like count is
 * not read here but left to the bar, which is why a like does not draw the whole card again.
 */
const BodyCard = observer(function Style34Card(props: Props) {
  const { feedData, position, extraFeedInfo, contentWidth = 327, showUnwill = true, newRichText } = props
  const { disableLongPress, afterClickCard, renderHeaderRightIcon } = props
  const context = usePageContext()
  // The initialiser runs only on the first render, so clicks keep the position and tab the card
  // was mounted with, even if the props change later.
  const [pingParams] = useState(() => ({
    ...showFields(feedData, position),
    tab: extraFeedInfo?.tab,
    action: 'click',
  }))
  // Takes the action as an argument, so that the card's press and the body's go through the same
  // guard.
  const once = useTapOnce((press: () => void) => press())
  const { style34: block, config, local_task_status } = useCardItem(feedData)
  // All hooks stand above this line. One placed below would be skipped whenever the card returns
  // early, which React does not allow.
  if (!block) return null

  const cardData = bodyOf(block)
  const hasText = Style34TextBody.showCard(cardData)
  const hasImages = Style34ImageBody.showCard(cardData)
  // The author, note and bar are dropped along with the body here, since the list takes the place
  // of the whole card.
  if (!hasText && !hasImages)
    return block.cards?.length ? <Style34ListCard data={feedData} idx={position} showTopTen={props.showTopTen} /> : null

  const actions = itemActions({
    ...{ context, feed: feedData, position, extraFeedInfo, pingParams, afterClickCard },
    open: keyboard => clickCard({ context, feed: feedData, keyboard, position, abandonPing: true }),
  })
  const onPressCard = () => once(actions.onPressCard)
  // Used when the body has a route of its own. It records a click on the text area, opens the
  // route and then reports the ad click, without going through clickCard. That is why such a route
  // opens even while the post is still being sent.
  const openBody = (target: string) => {
    actions.pingClick(FeedClickArea.text)
    openSchemaThrottle(context, target)
    pingAd(feedData, AdTrackEvent.click)
  }
  const onPressBody = () => {
    // The card's target comes before the block's, and an empty string falls through like a missing
    // one. With 8 on the card and 9 on the block, 8 opens; with neither, the press counts as one
    // on the card and leads to the post.
    const target = block.card?.target || block.t
    // Only the first branch needs the guard here. The other calls onPressCard, which already goes
    // through it, and a second wrapping would send one press through the same guard twice.
    if (target) once(() => openBody(target))
    else onPressCard()
  }
  const onLongPress = disableLongPress ? undefined : actions.onLongPressCard
  // Records the press and the ad click, but opens nothing itself.
  const onClickHeader = () => {
    actions.pingClick(FeedClickArea.header)
    pingAd(feedData, AdTrackEvent.click)
  }

  // A can_delete of 1 takes away the not-interested control, whatever showUnwill says. The body
  // passes its press and long press on to the text and pictures as well, so they act alike
  // wherever the finger lands. The footer appears for any defined task status, 0 included.
  return (
    <Card activeOpacity={1} accessibilityRole="none" onPress={onPressCard} onLongPress={onLongPress}>
      {block.note ? <Note {...block.note} /> : null}
      <Header
        styleData={block}
        unwills_data={FeedUnwill.getUnwillsData(feedData)}
        showUnwill={showUnwill && config?.can_delete !== 1}
        showDelBtn={flag(config?.can_delete)}
        rightIcon={renderHeaderRightIcon?.()}
        onClickHeader={onClickHeader}
        onDelCard={actions.onDelete}
        onClickUnwillIcon={() => actions.pingClick(FeedClickArea.unwill)}
        onClickUnwillItem={actions.onClickUnwillItem}
      />
      <Body activeOpacity={1} accessibilityRole="none" onPress={onPressBody} onLongPress={onLongPress}>
        {hasText ? (
          <Style34TextBody
            cardData={cardData}
            newRichText={newRichText}
            onPress={onPressBody}
            onLongPress={onLongPress}
            onPressUrl={actions.onPressRichTextUrl}
          />
        ) : null}
        {hasImages ? (
          <Style34ImageBody
            cardData={cardData}
            contentWidth={contentWidth}
            onPress={onPressBody}
            onLongPress={onLongPress}
          />
        ) : null}
      </Body>
      {config?.show_action_bar ? (
        <Bar
          feed={feedData}
          onLike={actions.onClickLike}
          onComment={actions.onClickComment}
          onShare={actions.onClickShare}
        />
      ) : null}
      {local_task_status === undefined ? null : (
        <Footer>
          <PublishStatusView
            {...feedData}
            publish_success_tip={feedData.publish_tip_new}
            publish_error_msg={feedData.publish_error_msg || feedData.lcoal_task_error_str_key}
          />
        </Footer>
      )}
    </Card>
  )
})

/** A post whose body is a card of its own, which may lead elsewhere. */
export const Style34Card = Object.assign(BodyCard, {
  // Attached to the component itself, so it can be called with an item and no rendered card. The
  // extra fields are spread last and win over item fields of the same name.
  pingFeedShow(feed: FeedItem, position: number, extraFeedInfo: ExtraFeedInfo = {}) {
    trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, { ...showFields(feed, position), ...extraFeedInfo })
    // Comes in addition to the tracked event, so one call makes both reports.
    pingItemShow(feed)
  },
})
