import { createContext, use } from 'react'
import type { CardProps } from '@/page/network/card/context/CardProps'
import type { CardActions } from '@/page/network/card/context/useAction'
import type { CardPings } from '@/page/network/track/cardPings'

interface ContactCardValue extends CardProps {
  _ping?: CardPings
  _action?: CardActions
}

/** The card that a part stands in, with its records and actions. Outside of a card it is empty. */
export const ContactCardContext = createContext<ContactCardValue>({})

export const useContactCard = () => use(ContactCardContext)
