import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { appendParams } from '@/core/util/urls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { CardBody } from '@/page/content/feed/cards/social/CardBody'
import { NoteLine } from '@/page/content/feed/cards/social/NoteLine'
import { PersonOnBackground } from '@/page/content/feed/cards/social/PersonOnBackground'
import { sendAddMycomment } from '@/page/post/actions/feedNews'
import { pingQuickComment } from '@/page/post/actions/feedPings'
import { sendComment } from '@/page/post/actions/feedRequests'
import { FeedActionBarClassic } from '@/page/post/bar/like/FeedActionBarClassic'
import { QuickCommentRow } from '@/page/post/blocks/media/QuickCommentRow'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import { cardInset } from '@/page/post/cardInset'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  data: FeedItem
  /** Leaves out what others say, and what the reader could. */
  hide_quick_comment?: boolean
  /** A tap on the bar's comment option, where the page has an input of its own. */
  commentFunc?: () => void
}

const { Card, Bar } = makeParts(tokens => ({
  Card: touchable({ padding: cardInset, paddingBottom: 16, backgroundColor: tokens['bg-card'] }),
  Bar: part(FeedActionBarClassic, { alignSelf: 'stretch', marginTop: 4, marginBottom: -12 }),
}))

const belowBody = { marginTop: 8 }

/** The older card of a person's day, for lists without card stores. */
export const Style4CardV1 = observer(function Style4CardV1({ data, hide_quick_comment, commentFunc }: Props) {
  const context = usePageContext()
  const { id: fid, request_id, config = {}, common = {}, style4: person = {} } = watchRecord(data)

  const pingParams = { feed_id: fid, request_id }
  const { onPressCard, onLongPressCard } = itemActions({ context, feed: data, position: -1, pingParams })
  const pressCard = useTapOnce(onPressCard)
  const openContactDetail = useTapOnce(() => openSchema(context, person.target))

  const openFeedDetail = (cid?: number | string) => {
    // Older hosts cannot hand the item over, and the page has nothing to show without it.
    if (!KeltoNative.open_schema_v2) return
    openSchemaThrottle(context, appendParams('vornkelto://feeddetail', { id: fid, use_rn: 1, cid }), { feed: data })
  }

  /** The card's own comments stay as they are: other pages show the new one. */
  const sendAddCommentBroadcast = (comment?: CommentRecord) => {
    if (fid !== undefined) sendAddMycomment({ react_id: context.react_id, fid, comment })
  }
  const [sent] = useState<Record<string, true>>({})
  // A further tap sends it once more, but not while the first one is on its way.
  const { send: sendQuickComment } = useSending(async (text: string) => {
    if (fid === undefined || !(await badProfileIntercept())) return
    pingQuickComment({ feed: data, context, text })
    changeRecord(sent, () => (sent[text] = true))
    try {
      const { comment } = await sendComment({ context, rn: 1, text, fid })
      sendAddCommentBroadcast(comment)
    } catch (error) {
      changeRecord(sent, () => delete sent[text])
      throw error
    }
  })

  const says = !hide_quick_comment
  return (
    <Card activeOpacity={1} accessibilityRole="none" onPress={pressCard} onLongPress={onLongPressCard}>
      <CardBody>
        {person.icon ? <NoteLine feed={data} icon={person.icon} title={person.title} controlRight={8} /> : null}
        <PersonOnBackground person={person} onPressAvatar={openContactDetail} />
      </CardBody>
      {says && config.show_comment && common.comments ? (
        <CardComments data={common.comments} onClickComment={({ id }) => openFeedDetail(id)} wrapStyle={belowBody} />
      ) : null}
      {says && config.show_quick_comment ? (
        <QuickCommentRow data={common.quick_comment} sent={sent} look="friend" onSend={sendQuickComment} />
      ) : null}
      {config.show_action_bar ? <Bar data={common} feed={data} commentFunc={commentFunc} /> : null}
    </Card>
  )
})
