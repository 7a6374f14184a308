import { askWithNews } from '@/core/events/askWithNews'

/**
 * How what a page shows keeps in step with the others:
 *
 *     change => followChanged.hear(({ uid, followed }) => change(people => changeById(people, uid, { followed })))
 */
export type Follow<Item> = (change: (apply: (items: readonly Item[]) => void) => void) => () => void

/** What is announced while the answer is on its way goes into it too. */
export const askAndFollow = <Item, Answer>(
  ask: () => Promise<Answer>,
  itemsOf: (answer: Answer) => readonly Item[],
  follow?: Follow<Item>,
) => (follow ? askWithNews(ask, news => follow(apply => news(answer => apply(itemsOf(answer))))) : ask())
