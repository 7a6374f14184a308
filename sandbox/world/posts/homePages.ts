import { uniqBy } from 'es-toolkit'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getBlockKey } from '@/page/record/feed/getCardType'
import type { World } from '../createWorld'
import { gossips } from '../gossip/gossips'
import { worldPart } from '../worldPart'
import { adCards } from './cards/adCards'
import { adPosts } from './cards/adPosts'
import { faultyItems } from './cards/faultyItems'
import { furtherCards } from './cards/furtherCards'
import { cardPosts, posts } from './posts'

/** What stands at a place of a feed: a post, an anonymous post and how it is sent, or a card that nobody wrote. */
export type FeedEntry = { post: number } | { gossip: number; as: GossipForm } | { card: FeedItem }

/** In a block of an item, or as the item itself. */
export type GossipForm = 'style35' | 'style44' | 'gossip'

const pages = 7
/** So many ads stand among the other cards, the rest on later pages. */
const early = 2
const perPage = 10
/** Its card leads to a page of its own. */
const article = 53901

/**
 * The home feed as it was when somebody first looked. Between the ten posts of a page stand other cards; every kind comes
 * once at least. The sixth page only repeats what was there, while more follow. What is faulty comes last.
 */
export const homePages = worldPart(world => {
  const own = posts(world)
    .slice(0, pages * (perPage - 1))
    .map(({ id }): FeedEntry => ({ post: id }))
  const anonymous = gossips(world)
    .slice(0, pages)
    .map(({ id }, index): FeedEntry => ({ gossip: id, as: index % 3 ? 'style44' : 'gossip' }))
  const cards = cardsOf(world)

  const made = Array.from({ length: pages }, (_, page) => {
    const written = [...part(own, page), ...part(anonymous, page)]
    return mixed(written, part(cards, page))
  })
  const [first = [], second = []] = made
  for (const [index, card] of adPosts.entries()) made[index + 1]?.splice(5, 0, { card })
  for (const [index, card] of adCards.slice(early).entries()) made[3 + (index % 4)]?.splice(3 + index, 0, { card })
  made[3]?.push(...first.slice(0, 1))
  made[2]?.push({ post: article })
  made.at(-1)?.push(...faultyItems.map(card => ({ card })))
  const again = second.filter(entry => !('card' in entry))
  return [...made.slice(0, 5), again, ...made.slice(5)]
})

/** Posts that are newer than the pages. */
export function newEntries(world: World): FeedEntry[] {
  const known = new Set(homePages(world).flatMap(page => page.map(entry => 'post' in entry && entry.post)))
  const first = posts(world).findIndex(({ id }) => known.has(id))
  return posts(world)
    .slice(0, first)
    .map(({ id }) => ({ post: id }))
}

/** After the first two posts, a card follows each. */
function mixed(written: FeedEntry[], cards: FeedEntry[]) {
  const rest = written.slice(2)
  return [
    ...written.slice(0, 2),
    ...rest.flatMap((entry, place) => [entry, ...cards.slice(place, place + 1)]),
    ...cards.slice(rest.length),
  ]
}

/** The given one of equal parts. */
function part<Item>(list: Item[], page: number) {
  const size = Math.ceil(list.length / pages)
  return list.slice(page * size, (page + 1) * size)
}

/** Kinds that lie beside each other here come on pages far apart. */
function cardsOf(world: World) {
  const written = cardPosts(world).map(({ id, card }) => ({ entry: { post: id }, key: card && getBlockKey(card({})) }))
  const others = furtherCards.map(card => ({ entry: { card }, key: getBlockKey(card) }))
  const all: FeedEntry[] = [
    ...uniqBy([...written, ...others], ({ key }) => key).map(({ entry }) => entry),
    { gossip: 51310, as: 'style35' },
    ...adCards.slice(0, early).map(card => ({ card })),
  ]
  return Array.from({ length: pages }, (_, page) => all.filter((_, place) => place % pages === page)).flat()
}
