import { accounts } from '../accounts'
import { samplePeople } from '../people'
import { type Chance, pick, seeded, shuffled } from '../seeded'
import type { CommentDraft, Draft } from './Draft'
import { likeKinds } from './likes'
import type { Comment, Crowd, Post } from './Post'

const minute = 60_000
const day = 24 * 60 * minute

const sizes = [
  { w: 1600, h: 1200 },
  { w: 1200, h: 1600 },
  { w: 1200, h: 1200 },
  { w: 1920, h: 1080 },
  { w: 1080, h: 1440 },
]

/** Who may have left a trace under a post. The newcomer has just arrived. */
export const regulars = samplePeople.map(({ id }) => id).filter(id => String(id) !== accounts.newcomer.u)

/** The post of a draft: the same for the same id, but for its times, which count back from `now`. */
export function makePost(draft: Draft, id: number, remarks: string[], now: number): Post {
  const chance = seeded(id)
  const { by, title, text, pictures = [], likes, quick, card } = draft
  const at = now - ageOf(likes, chance)
  const fans = shuffled(chance, regulars).slice(0, Math.min(likes, 3 + Math.floor(chance() * 22)))

  return {
    id,
    author: by,
    at,
    title,
    text,
    pictures: pictures.map(scene => ({ scene, ...pick(chance, sizes) })),
    likers: new Map(fans.map(fan => [fan, chance() < 0.7 ? 0 : pick(chance, likeKinds).type])),
    comments: makeComments(draft, id, remarks, chance, { from: at, to: now }),
    crowd: makeCrowd(likes, likes - fans.length, chance),
    quick,
    card,
  }
}

/** Most posts are of today and some are weeks old; many likes take days to gather. */
const ageOf = (likes: number, chance: Chance) => Math.round(3 * minute + (likes / 8000 + 20 * chance() ** 5) * day)

function makeComments(
  { by, likes, comments = [] }: Draft,
  postId: number,
  remarks: string[],
  chance: Chance,
  { from, to }: { from: number; to: number },
): Comment[] {
  const written = comments.map(comment => (Array.isArray(comment) ? { by: comment[0], text: comment[1] } : comment))
  const known = new Set([by, ...written.map(comment => comment.by)])
  const others = shuffled(
    chance,
    regulars.filter(id => !known.has(id)),
  )
  const passing = shuffled(chance, remarks)
    .slice(0, Math.floor(chance() * 3 * Math.log10(likes + 1)))
    .map((text, index): CommentDraft => ({ by: others[index] as number, text }))

  // The last ones are seen first, and a discussion is worth more than a remark.
  const isDiscussed = written.some(({ answers }) => answers)
  const inOrder = isDiscussed ? [...passing, ...written] : [...written, ...passing]
  // Each comment is followed by its answers, which know both by their places.
  const all = inOrder.flatMap(({ answers = [], ...comment }) => [
    { ...comment, ago: 0, to: undefined },
    ...answers.map((answer, index) => ({ ...answer, ago: index + 1 })),
  ])
  return all.map(({ by: author, text, likes, authorLikes, ago, to: answered, ...more }, index) => {
    const id = postId * 100 + index
    const under = ago > 0 ? id - ago : undefined
    return {
      ...more,
      id,
      author,
      at: Math.round(from + ((index + chance()) / all.length) * (to - from)),
      ...(text.includes('<dref') && { marked: text }),
      text: text.replace(/<[^>]*>/g, ''),
      under,
      to: under && answered !== undefined ? under + 1 + answered : undefined,
      likers: new Set([...(authorLikes ? [by] : []), ...fansOf(id, likes, [author, by])]),
    }
  })
}

/** The main account likes none yet. */
export function fansOf(id: number, likes = 0, others: number[]) {
  // As most comments have it: the world is made for each test, and for each start of the phone.
  if (likes === 0) return []
  const possible = regulars.filter(fan => String(fan) !== accounts.member.u && !others.includes(fan))
  return shuffled(seeded(id), possible).slice(0, likes)
}

function makeCrowd(likes: number, nameless: number, chance: Chance): Crowd {
  const byKind: Record<number, number> = {}
  let rest = nameless
  for (const { type } of likeKinds) {
    const last = type === likeKinds.length
    byKind[type] = last ? rest : Math.floor(nameless * chance() * 0.1)
    rest -= byKind[type]
  }

  return {
    likes: byKind,
    shares: Math.floor(likes * chance() * 0.08),
  }
}
