import { isEqual } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { MyCard } from '@/core/member/MyCard'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { CardFrame } from '@/page/network/card/CardFrame'
import { CardProvider } from '@/page/network/card/context/CardContext'
import type { Lead } from '@/page/network/sale/Lead'
import { SaleCardCareer } from '@/page/network/sale/lead/SaleCardCareer'
import { SaleCardName } from '@/page/network/sale/lead/SaleCardName'
import { SaleCardOperateButton } from '@/page/network/sale/lead/SaleCardOperateButton'
import { SaleCardTagRelations } from '@/page/network/sale/lead/SaleCardTagRelations'
import {
  SaleCardAbstractLine,
  SaleCardCommonFriends,
  SaleCardDynamicLine,
  SaleCardProfessionLine,
} from '@/page/network/sale/lead/saleCardFacts'
import { TeamFollowEntry } from '@/page/network/sale/lead/TeamFollowEntry'
import { goToDetail } from '@/page/network/sale/leadActions'

interface Props {
  contact: Lead
  /** The list's own record of the lead, by which it is known whether the card was seen before. */
  row?: Lead
  my_card?: Partial<MyCard>
  highlight_words?: readonly string[]
  from?: string
  position?: number
  sid?: string
  pingback?: object
}

const { Buttons } = makeParts(() => ({
  Buttons: view({ alignItems: 'center', justifyContent: 'flex-start', gap: 10 }),
}))

/** A lead, and what can be done about him. */
export function MemberSaleFCContactCard({ contact, row = contact, my_card, highlight_words, ...card }: Props) {
  const { from, position, sid, pingback } = card
  const { req } = usePageContext()
  const line = { contact, highlight_words }
  return (
    <CardProvider
      card={row}
      index={position}
      from={from}
      mycard={my_card}
      cmf_count={contact.cmf}
      req={req}
      pingback={pingback}
      noLongPress
      onItemPress={() => goToDetail(contact, from, { position, sid })}
    >
      <CardFrame
        isNew
        avatar={<ContactAvatar contact={contact} avatar_size="l" />}
        name={<SaleCardName {...line} other_followers={contact.other_followers} />}
        right={
          <Buttons>
            {contact.buttons?.map((button, index) => (
              <SaleCardOperateButton
                // biome-ignore lint/suspicious/noArrayIndexKey: a button has nothing but its kind and place
                key={`${button.button_config?.type}_${index}`}
                button={button}
                contact={contact}
                my_card={my_card}
                from={from}
                pingback={pingback}
              />
            ))}
          </Buttons>
        }
      >
        <SaleCardCareer {...line} />
        <SaleCardTagRelations contact={contact} my_card={my_card} />
        <SaleCardDynamicLine {...line} />
        <SaleCardAbstractLine {...line} />
        <SaleCardCommonFriends {...line} />
        <SaleCardProfessionLine {...line} />
        {contact.is_follow ? <TeamFollowEntry contact={contact} /> : null}
      </CardFrame>
    </CardProvider>
  )
}

/** An equal record draws nothing, new words to highlight neither. */
const Card = memo(MemberSaleFCContactCard, (before, now) => isEqual(before.contact, now.contact))

/**
 * Records change in place: the card gets a copy, which tells whether anything is new. Another state of the viewer's
 * membership, which decides on the words under a lead, makes another card.
 */
export default observer(function WatchedLead({ contact, ...card }: Props) {
  return <Card key={card.my_card?.mem_st} {...card} row={contact} contact={{ ...watchRecord(contact) }} />
})
