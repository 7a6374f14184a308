import type { World } from '../createWorld'
import { fansOf, regulars } from '../posts/makePost'
import type { Thread } from '../posts/Post'
import { pick, seeded } from '../seeded'
import { worldPart } from '../worldPart'
import { gossipRemarks } from './gossipRemarks'
import type { AnonymousPost } from './gossips'
import { gossipTalks, type Talk } from './gossipTalks'

const threads = worldPart(() => new Map<number, Thread>())

/** Ids of comments begin with that of their post. */
const idsForPost = 10_000
export const postOfComment = (comment: number) => Math.floor(comment / idsForPost)

/** What people say under an anonymous post. Some have thousands of comments, so they are made when somebody looks. */
export function gossipThread(world: World, post: AnonymousPost): Thread {
  const known = threads(world)
  const { id, author, name } = post
  const thread = known.get(id) ?? { id, author, name, comments: makeComments(post, world.start) }
  known.set(id, thread)
  return thread
}

export const nextCommentId = ({ id, comments }: Thread) =>
  Math.max(id * idsForPost, ...comments.map(comment => comment.id)) + 1

function makeComments({ id: post, author, at: from, crowd }: AnonymousPost, to: number): Thread['comments'] {
  const chance = seeded(post)
  const talks = gossipTalks[post] ?? []
  const written = talks.reduce((count, { answers = [] }) => count + 1 + answers.length, 0)
  const passing = Array.from({ length: crowd.comments - written }, (_, index): Talk => {
    const [name, text] = gossipRemarks[(post + index * 7) % gossipRemarks.length] as (typeof gossipRemarks)[number]
    return { name, text, likes: Math.floor(chance() ** 4 * 20) }
  })
  // Each comment is followed by its answers, which know both by their places.
  const all = [...passing, ...talks].flatMap(({ answers = [], ...comment }) => [
    { ...comment, ago: 0, to: undefined },
    ...answers.map((answer, index) => ({ to: undefined, ...answer, ago: index + 1 })),
  ])
  const writers = new Map<string, number>()
  /** Who writes again under the same nickname is the same person. */
  const writerOf = (name = unnamed, writer: number) => {
    if (name === unnamed) return writer
    const known = writers.get(name) ?? writer
    writers.set(name, known)
    return known
  }
  return all.map(({ name, by, likes, authorLikes, ago, to: answered, ...comment }, index) => {
    const id = post * idsForPost + index + 1
    const writer = writerOf(name, by ?? pick(chance, strangers))
    const under = ago > 0 ? id - ago : undefined
    return {
      ...comment,
      id,
      author: writer,
      mask: name ? { name } : undefined,
      at: Math.round(from + ((index + chance()) / all.length) * (to - from)),
      under,
      to: under && answered !== undefined ? under + 1 + answered : undefined,
      likers: new Set([...(authorLikes && author ? [author] : []), ...fansOf(id, likes, [writer])]),
    }
  })
}

/** What all are called who chose no nickname. */
const unnamed = '匿名用户'

/** The main account wrote only what says so. */
const strangers = regulars.filter(id => id !== 1001)
