import { CardProvider } from '@/page/network/card/context/CardContext'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { PersonCardBody } from '@/page/network/card/PersonCardBody'

/** A person in a list, with the look of the newer apps whichever the member has. */
export const PersonCard = (row: CardProps) => (
  <CardProvider {...row}>
    <PersonCardBody />
  </CardProvider>
)

/** Some lists call it so. */
export const ContactCardLite = PersonCard
