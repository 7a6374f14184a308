import { useRef, useState } from 'react'
import { CloseMark } from '@/components/overlay/CloseMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { flag, text as textShape } from '@/core/record/values'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { AICardPublisher } from '@/page/content/circle/publish/AICardPublisher'
import { aiColumns, configsInit } from '@/page/content/circle/publish/aiColumns'
import { gossipItemRemoved } from '@/page/content/gossip/gossipRemoved'
import { AiTextForm } from '@/page/content/publish/aiText/AiTextForm'
import type { AiText } from '@/page/content/publish/aiText/useAiTextPublish'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  feedData: FeedItem
  webcid: number | string
  /** What the member is told once the post is online. */
  publishTips?: string
  /** The card has left the list, after a post ("ai_textbox_send") or without one ("ai_textbox_exit"). */
  onClose?: (reason: string) => void
}

const cardData = record({ title: textShape, contents: aiColumns, editable: flag })

const { Card, Head, Title } = makeParts(tokens => ({
  Card: view({ paddingTop: 12, backgroundColor: tokens['bg-card'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', height: 24, paddingHorizontal: 16 }),
  Title: text({ flex: 1, marginRight: 32, fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
}))

const wide = { width: '100%', marginTop: 0, marginLeft: 0, paddingHorizontal: 16 } as const
const atHead = { top: -8, right: 0 }

/** Between the posts of a circle: one that is written already. It goes out once, and takes the card with it. */
export function AIPublishCard({ feedData, webcid, publishTips, onClose }: Props) {
  const { react_id } = usePageContext()
  const { title = '不知道说什么？挑一条改改就能发', contents = [], editable } = cardData(feedData) ?? {}
  const [columns] = useState(() => configsInit(contents))
  const isSubmiting = useRef(false)
  const close = (reason: string) => {
    gossipItemRemoved.send({ card_type: 'ai_publish_card' })
    onClose?.(reason)
  }

  // Until the text is gone: while the post is only reported, a second tap would send it again.
  const { isSending, send } = useSending(async ({ text, content_id, column_name }: AiText) => {
    if (!(await badProfileIntercept())) return false
    return new Promise<boolean>(answer => {
      const sent = AICardPublisher.handleCardPublish({
        ...{ circle_id: webcid, react_id, isSubmiting, publishTips },
        ...{ postId: content_id, columnName: column_name, content: text },
        successCallback() {
          answer(true)
          close('ai_textbox_send')
        },
      })
      sent.then(timer => timer === undefined && answer(false))
    })
  })
  return (
    <Card>
      <Head>
        <Title numberOfLines={1}>{title}</Title>
        <CloseMark style={atHead} onPress={() => close('ai_textbox_exit')} />
      </Head>
      <AiTextForm
        columns={columns}
        editable={editable === undefined || Boolean(editable)}
        isSending={isSending}
        publish={send}
        style={wide}
      />
    </Card>
  )
}
