/*
 * Offers a text that a member can publish with one tap or dismiss. Publishing goes through
 * `useSending` in a fixed order: the profile check, the request, the broadcast of the new post,
 * the removal of the card and a toast. Closing does not wait for the server. Both ways take cards
 * off the list through the same signal, which names a `uuid` only after publishing.
 */
import { use } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id, text as textShape } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { closeCompanyCircleOneKeyPublish } from '@/page/content/circle/api/companyCircleApi'
import { CardPlaceContext, type CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { CircleCardFrame } from '@/page/content/circle/item/CircleCardFrame'
import { gossipItemRemoved } from '@/page/content/gossip/gossipRemoved'
import { publishGossip } from '@/page/content/gossip/publishGossip'
import { useOwnNickname } from '@/page/content/gossip/useOwnNickname'
import { broadcastCircleGossipPublished } from '@/page/content/publish/queue/broadcastCircleGossipPublished'

/**
 * Only `content` is required. Without it there is nothing to publish, and the card is not drawn.
 */
const shape = record({ uuid: textShape, task_id: id, circle_cid: id, title: textShape, content: textShape }, 'content')

const { Quote, Words, Foot, Note } = makeParts(tokens => ({
  Quote: view({ padding: 12, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
  Words: text({ fontSize: 15, lineHeight: 23, color: tokens['common-primary'] }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
  Note: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A post that is written already: one tap publishes it, and the card goes. */
export function OneKeyPublishCard({ feedData }: CircleCardProps) {
  const { react_id } = usePageContext()
  const nickname = useOwnNickname()
  const { webcid } = use(CardPlaceContext)
  const card = shape(feedData)
  // `card` can still be null here, because the hooks below have to run before the early return. A
  // `circle_cid` on the card goes before the circle of the place; without one, tracking reports
  // `webcid`.
  const { task_id, circle_cid = webcid, uuid } = card ?? {}
  // With a `uuid` the signal means one card. Without it, as on closing, it names the card type
  // alone and so takes away every offer of this kind.
  const remove = (uuid?: string) => gossipItemRemoved.send({ card_type: 'company_circle_one_key_publish_card', uuid })
  const track = (button_type: string) =>
    trackEvent('company_circle.one_key_publish_card.click', { task_id, circle_cid, button_type })

  const { isSending, send } = useSending(async (content: string) => {
    track('publish')
    // Comes after the tracking, so a tap that the check stops is still counted, while nothing is
    // sent and the card stays.
    if (!(await badProfileIntercept())) return
    const extra_infomation = { react_id, fr: 'one_key_publish_card', task_id, webcid }
    // When this rejects, the steps below are skipped: nothing is broadcast, the card stays for
    // another try, and no success is announced.
    const reply = await publishGossip(content, webcid, { extra_infomation })
    broadcastCircleGossipPublished(reply, react_id, { webcid })
    remove(uuid)
    toast('发布成功')
  })
  if (!card) return null

  const close = () => {
    track('close')
    // The circle offers none any more. They are gone for the member, whatever the server makes of that.
    closeCompanyCircleOneKeyPublish(webcid).catch(() => undefined)
    remove()
  }
  const { title = '替你想好了一条，点一下就能发', content } = card
  return (
    <CircleCardFrame title={title} onClose={close}>
      <Quote>
        <Words>{content}</Words>
      </Quote>
      <Foot>
        <Note numberOfLines={2}>以“{nickname}”发布，只有同事能看到</Note>
        <Button type="button_s_exact_blue_round" sending={isSending} onClick={() => send(content)}>
          一键发布
        </Button>
      </Foot>
    </CircleCardFrame>
  )
}
