/*
 * Picks the button for an elite person's card from the contact in the surrounding card context, so
 * the list passes in only `fr`. A card that is missing there counts as empty and gets the paid
 * first message.
 */
import { usePageContext } from '@/core/page/PageContext'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { CardActionButton } from '@/page/network/card/parts/CardActionButton'
import { FastContactButton } from '@/page/network/elite/FastContactButton'
import { useEliteMembership } from '@/page/network/elite/useEliteMembership'

/** On the card of an elite person: the first message, and the chat from then on. */
export function EliteCardButton({ fr }: { fr?: string }) {
  const { react_id } = usePageContext()
  const { mem_st } = useEliteMembership()
  const { card = {}, index, _action } = useContactCard()
  // `followContacts` writes `is_fc` 1 into the card once a first message has gone out, which is
  // what turns this button into the chat.
  if (card.is_fc === 1 || card.dist === 1) {
    return <CardActionButton onClick={_action?.onSendMessage}>发消息</CardActionButton>
  }
  return <FastContactButton uid2={card.id} rank={index} mem_st={mem_st} react_id={react_id} fr={fr} />
}
