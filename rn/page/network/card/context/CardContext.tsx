/*
 * Publishes one list row to the parts of a card through two contexts. `CardProvider` watches the
 * record, builds the pings and then the actions, and hands out the same row twice: grouped as
 * data, config, derived and actions for the hooks here, and flat for `useContactCard`. A part may
 * read either, but the hooks here need a provider above them, while the flat context is merely
 * empty without one.
 */
import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, use } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { ContactCardContext } from '@/page/network/card/context/ContactCardContext'
import { type CardActions, useAction } from '@/page/network/card/context/useAction'
import { usePing } from '@/page/network/track/usePing'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * Grouped so that a part can take just the slice it needs; the four hooks below each return one
 * group.
 */
interface CardValue {
  data: { card?: ContactCardData }
  config: Pick<CardProps, 'needBlur' | 'avatarShowActive' | 'vipColor' | 'nameStyle' | 'activeStyle'>
  derived: { isVisitorCard: boolean; actualAvatarSize?: string; activeText?: string; visitorActiveText?: string }
  actions: CardActions
}

/**
 * Undefined by default, so that `useCardContext` can tell a missing provider from a provider whose
 * card is absent.
 */
export const CardContext = createContext<CardValue | undefined>(undefined)

export function useCardContext() {
  const value = use(CardContext)
  if (!value) throw new Error('useCardContext must be used within a CardProvider')
  return value
}

export const useCardData = () => useCardContext().data
export const useCardConfig = () => useCardContext().config
export const useCardDerived = () => useCardContext().derived
export const useCardActions = () => useCardContext().actions

interface Props extends CardProps {
  children?: ReactNode
}

/** Hands a person's card to its parts. It alone is drawn again when the record changes. */
export const CardProvider = observer(function CardProvider({ children, ...row }: Props) {
  // A row without a card passes on undefined, and the parts then fall back to an empty object.
  const card = row.card && watchRecord(row.card)
  const _ping = usePing(row)
  // The pings have to exist first, because the actions report through them. Both are given `row`,
  // with the card as it was handed in.
  const _action = useAction(row, _ping)
  const { needBlur, avatarShowActive, vipColor, nameStyle, activeStyle, isVisitorCard = false } = row
  // A missing size becomes 'xl' here. `CardAvatar` has a fallback of its own, for names it doesn't
  // know.
  const { avatarSize: actualAvatarSize = 'xl', activeText, visitorActiveText } = row
  const value: CardValue = {
    data: { card },
    config: { needBlur, avatarShowActive, vipColor, nameStyle, activeStyle },
    derived: { isVisitorCard, actualAvatarSize, activeText, visitorActiveText },
    actions: _action,
  }
  return (
    <ContactCardContext value={{ ...row, _ping, _action }}>
      <CardContext value={value}>{children}</CardContext>
    </ContactCardContext>
  )
})

/** Cards call it so, too. */
export const ContactCardContextProvider = CardProvider

export default CardContext
