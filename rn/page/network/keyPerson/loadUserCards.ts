/*
 * Turns one reply into a pair: the cards with remain as 1 or 0, and the number of the next page.
 */
import { getUserCards } from '@/page/network/keyPerson/companyKpApi'

interface Filter {
  uid: number | string
  cid: number | string
  position: string
}

/** A page of a company's key persons. */
export async function loadUserCards(page: number, filter: Filter) {
  const { cards: list = [], has_more } = await getUserCards({ ...filter, page })
  return [{ list, remain: Number(Number(has_more) === 1) }, page + 1] as const
}
