import type { ReactNode } from 'react'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type CardPlace, CardPlaceContext } from '@/page/content/circle/item/CardPlace'

interface Props extends Required<Pick<CardPlace, 'publishGossip'>>, Omit<CardPlace, 'publishGossip'> {
  children: ReactNode
}

/** Tells the cards of a list in which circle they stand. They are drawn again only when that changes. */
export function InCircle({ children, publishGossip, ...place }: Props) {
  const publish = useEffectEvent(publishGossip)
  const value = useDeepCompareMemo(() => ({ ...place, publishGossip: publish }), place)
  return <CardPlaceContext value={value}>{children}</CardPlaceContext>
}
