import { AppConfig } from '@/core/config/AppConfig'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { defaultMyCard, type MyCard, readMyCard } from '@/core/member/MyCard'
import { currentPage } from '@/core/page/currentPage'
import { kel_get } from '@/core/request/kel_get'
import { cachedValue, useCachedFetch } from '@/core/storage/useCachedFetch'

async function fetchMyCard(): Promise<MyCard> {
  const reply = await kel_get<{ mycard: unknown }>('/n/platform/api/user/mycard', null, AppConfig.node)
  const card = readMyCard(reply.mycard)
  // Whoever has a card from before keeps it.
  if (!card) throw new Error('The reply holds no card')
  return { ...defaultMyCard, ...card }
}

const key = 'user/mycard'

/** Asks for it anew, for all pages that show it. Never fails: then it is the last one known. */
export const refreshMyCard = () =>
  cachedValue<MyCard>(currentPage.auth_info.u ?? '', key).fetch(fetchMyCard, defaultMyCard, true)

/** The broadcasts that the card was fetched for: everybody who shows it hears the same one, and one fetch serves all. */
const answered = new WeakSet<object>()

/** The signed-in member's card. A membership that is bought anywhere shows on it at once. */
export function useMyCard() {
  const card = useCachedFetch(key, fetchMyCard, defaultMyCard, { cacheLevel: 'page', keepsLast: true })
  useBroadcast(membershipBought, purchase => {
    if (answered.has(purchase)) return
    answered.add(purchase)
    card.refresh()
  })
  return card
}
