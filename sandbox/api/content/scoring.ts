/*
 * Derives the scoring fields of an anonymous post from the scores in its comments; nothing is
 * stored, so they follow each new comment. A scored post gets its average and the member's own
 * score, and a theme gets a preview of its posts with the number of people who scored.
 */
import { mean, round } from 'es-toolkit'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { World } from '../../world/createWorld'
import { webcidOf } from '../../world/gossip/circles'
import { gossipThread } from '../../world/gossip/gossipComments'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import type { Person } from '../../world/people'
import { gossipPictures } from './gossipPictures'

/** A theme shows so many of its posts by itself. */
const shownObjects = 3

export const objectsOf = (world: World, { id }: AnonymousPost) => gossips(world).filter(({ theme }) => theme === id)

/** Whoever scores again changes their mind. */
const scoresOf = (world: World, post: AnonymousPost) =>
  new Map(gossipThread(world, post).comments.flatMap(({ author, score }) => (score ? [[author, score]] : [])))

/** What a post that members score, or the theme of such posts, has beside its words. */
export function scoring(post: AnonymousPost, world: World, member: Person): Partial<Gossip> {
  const { theme, circle } = post
  if (theme !== undefined) {
    // Comments without a score, or with 0, stay out of the map, so its size is the number of
    // members who scored.
    const scores = scoresOf(world, post)
    const my_score = scores.get(member.id)
    // The mean of nothing is NaN, hence undefined without scores; 4, 5 and 5 give 4.7.
    const final_score = scores.size > 0 ? round(mean([...scores.values()]), 1) : undefined
    return { my_score, scoring_object: { subject_gid: theme, my_score, final_score, interact_uv: scores.size } }
  }
  if (!post.isTheme) return {}
  const objects = objectsOf(world, post)
  // Each object goes through scoring again and ends in the branch above, as its theme is set.
  // People are counted over all objects, not just those shown, and once each even if they scored
  // several.
  return {
    scoring_subject: {
      webcid: circle && webcidOf(circle),
      scoring_objects: objects.slice(0, shownObjects).map(object => ({
        ...{ id: object.id, egid: `e${object.id}`, title: object.title, pics: gossipPictures(object) },
        ...scoring(object, world, member),
      })),
      objects_num: objects.length,
      interact_uv: new Set(objects.flatMap(object => [...scoresOf(world, object).keys()])).size,
    },
  }
}
