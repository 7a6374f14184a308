import { createContext, use } from 'react'
import type { WishActivityStore } from '@/page/content/circle/wish/WishActivityStore'

export const WishStoreContext = createContext<WishActivityStore | undefined>(undefined)

/** The store of the screen, for the rows of its lists. */
export function useWishStore() {
  const store = use(WishStoreContext)
  if (!store) throw new Error('No wishes around this component')
  return store
}
