/*
 * Shows a titled group of people, of whom the first few are visible until the member unfolds the
 * rest. Each person gets a CardProvider, and PersonCardBody and the name row below it take their
 * data from there. The group also follows the shared records of its people, so that a change made
 * elsewhere reaches these cards.
 */
import { useEffect, useState } from 'react'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { AggregateCardNameRow } from '@/page/network/card/AggregateCardNameRow'
import { CardProvider } from '@/page/network/card/context/CardContext'
import { PersonCardBody } from '@/page/network/card/PersonCardBody'
import { friendListParts } from '@/page/network/card/parts/friendListParts'
import { followContacts } from '@/page/network/followContacts'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  /**
   * `moreSchema` alone decides whether the link at the right is drawn. `moreText` only words it,
   * and an empty one gives 更多. `type` goes into each person's pingback as `card_type`.
   */
  header: { type?: number | string; title?: string; icon?: string; moreSchema?: string; moreText?: string }
  /**
   * The array should keep its identity between renders, because a new one makes the effect below
   * stop following and start again.
   */
  cards: readonly ContactCardData[]
  /** Where it stands, for the records. */
  page?: string
  from?: string
}

/** More of them are seen once the member wants to. */
const shownFirst = 3

const { FriendListContainer, ExpandButtonWrapper, ExpandButtonText, ExpandIcon } = friendListParts

const { Card, Header, Icon, Title, More } = makeParts(tokens => ({
  Card: view({ backgroundColor: tokens['bg-card'] }),
  Header: view({ flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 12, paddingHorizontal: 12 }),
  Icon: netImage({ width: 18, height: 18 }),
  Title: text({ flex: 1, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  More: text({ fontSize: 13, lineHeight: 21, color: tokens['common-blue'] }),
}))

/** Several people whom one thing joins, such as a new job. */
export function AggregateContactCard({ header, cards, page, from }: Props) {
  // Goes one way: nothing here folds the list again while it stays mounted.
  const [isUnfolded, setUnfolded] = useState(false)
  // All the cards are followed, the folded ones too, so that they are current when they appear.
  // The function that followContacts returns ends this on unmount or when the list changes.
  useEffect(() => followContacts(apply => apply(cards)), [cards])
  // Of five cards three are shown and the button reads 展开其余2人. With three or fewer the lengths are
  // equal and there is no button.
  const shown = isUnfolded ? cards : cards.slice(0, shownFirst)
  return (
    <Card>
      <Header>
        {header.icon ? <Icon source={{ uri: header.icon }} /> : null}
        <Title numberOfLines={1}>{header.title}</Title>
        {header.moreSchema ? (
          <HrefLink href={header.moreSchema}>
            <More>{header.moreText || '更多'}</More>
          </HrefLink>
        ) : null}
      </Header>
      <FriendListContainer>
        {shown.map((card, index) => (
          <CardProvider
            key={card.ktid ?? card.id}
            card={card}
            index={index}
            from={from}
            pingback={{ page, card_type: header.type }}
            activeText={card.login_tip}
          >
            <PersonCardBody name={<AggregateCardNameRow />} />
          </CardProvider>
        ))}
      </FriendListContainer>
      {shown.length < cards.length ? (
        <ExpandButtonWrapper onPress={() => setUnfolded(true)}>
          <ExpandButtonText>{`展开其余${cards.length - shown.length}人`}</ExpandButtonText>
          <ExpandIcon source={iconPictures.down} />
        </ExpandButtonWrapper>
      ) : null}
    </Card>
  )
}
