import { useState } from 'react'

/** The cards of a block as they came first: so many are shown, and the others at a tap. */
export function useFirstCards<Card>(given: readonly Card[] = [], default_show_count = given.length) {
  const [cards] = useState(given)
  const [first] = useState(Math.max(default_show_count, 0))
  const [show_more, setShowMore] = useState(true)
  const total = cards.length
  const count = show_more ? first : total
  return {
    cur_cards: cards.slice(0, count),
    /** How many are not shown. */
    rest: Math.max(total - count, 0),
    loadAll: () => setShowMore(false),
  }
}
