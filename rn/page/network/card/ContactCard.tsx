/*
 * Chooses the body for a person in a list and gives it the row's props through the context.
 */
import { useIsNewCard } from '@/page/network/card/CardFrame'
import { CardProvider } from '@/page/network/card/context/CardContext'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { FoundCardBody } from '@/page/network/card/FoundCardBody'
import { PersonCardBody } from '@/page/network/card/PersonCardBody'

/** A person in a list, as the member's app shows people. */
export function ContactCard(row: CardProps) {
  // A new enough app is not sufficient: a contact from a search keeps FoundCardBody.
  const isNew = useIsNewCard()
  return (
    <CardProvider {...row}>
      {isNew && !row.card?.is_search_contact ? <PersonCardBody /> : <FoundCardBody />}
    </CardProvider>
  )
}
