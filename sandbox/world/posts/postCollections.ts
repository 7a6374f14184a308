import { gossips } from '../gossip/gossips'
import { worldPart } from '../worldPart'
import { posts } from './posts'

/** Posts that the network itself has put together, by the number of the collection. The second has lost all of its own. */
export const postCollections = worldPart(
  world =>
    new Map([
      [1, { posts: posts(world).slice(4, 10), gossips: gossips(world).slice(0, 3) }],
      [2, { posts: [], gossips: [] }],
    ]),
)
