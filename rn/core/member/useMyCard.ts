import { AppConfig } from '@/core/config/AppConfig'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { defaultMyCard, type MyCard, readMyCard } from '@/core/member/MyCard'
import { kel_get } from '@/core/request/kel_get'
import { useCachedFetch } from '@/core/storage/useCachedFetch'

async function fetchMyCard(): Promise<MyCard> {
  const reply = await kel_get<{ mycard: unknown }>('/n/platform/api/user/mycard', null, AppConfig.node)
  const card = readMyCard(reply.mycard)
  // Whoever has a card from before keeps it.
  if (!card) throw new Error('The reply holds no card')
  return { ...defaultMyCard, ...card }
}

/** The broadcasts that the card was fetched for: everybody who shows it hears the same one, and one fetch serves all. */
const answered = new WeakSet<object>()

/** The signed-in member's card. A membership that is bought anywhere shows on it at once. */
export function useMyCard() {
  const card = useCachedFetch('user/mycard', fetchMyCard, defaultMyCard, { cacheLevel: 'page', keepsLast: true })
  useBroadcast(membershipBought, purchase => {
    if (answered.has(purchase)) return
    answered.add(purchase)
    card.refresh()
  })
  return card
}
