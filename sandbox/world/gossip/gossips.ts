/*
 * Turns the written drafts of all groups into full anonymous posts, dated back from the start of
 * the world. Each post takes its id from its place in its group, and that id seeds the chance
 * behind its age, picture sizes and shares. The main groups are interleaved by relative position,
 * and the remaining ones are appended in a fixed order.
 */
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { Picture } from '../posts/Post'
import type { Poll } from '../posts/polls'
import { type Chance, pick, seeded } from '../seeded'
import { worldPart } from '../worldPart'
import { alumni } from './alumni'
import { colleagues } from './colleagues'
import { disputed } from './disputed'
import type { GossipCircle, GossipDraft, GossipGroup, GossipPoll } from './GossipDraft'
import { interns } from './interns'
import { officeTalk } from './officeTalk'
import { outsiders } from './outsiders'
import { peers } from './peers'
import { productTalk } from './productTalk'
import { riverside } from './riverside'
import { scorings } from './scorings'
import { seekers } from './seekers'
import { shortLived } from './shortLived'
import { trends } from './trends'
import { wishes } from './wishes'
import { workplace } from './workplace'

export interface AnonymousPost {
  id: number
  /** Which of the sample people wrote it, if one did. */
  author?: number
  name: string
  at: number
  circle?: GossipCircle
  title?: string
  text: string
  pictures: Picture[]
  topics: string[]
  /** The post of the theme under which members score this one. */
  theme?: number
  /** Members add posts to it that are scored. */
  isTheme?: boolean
  poll?: Poll
  /** Sample people who like it or follow it. Others are counted only. */
  likers: Set<number>
  followers: Set<number>
  /**
   * `comments` is the total that gossipThread fills up to, written talks included.
   */
  crowd: { likes: number; comments: number; shares: number }
  /**
   * A shallow copy of the draft's state: setting a field here leaves the draft alone, but nested
   * objects are shared with it.
   */
  state: Partial<Gossip>
}

/**
 * These are mixed by place, not by date: three posts stand at 0.17, 0.5 and 0.83, four at 0.125 to
 * 0.875. Equal places keep the order of this array.
 */
const groups: GossipGroup[] = [workplace, ...colleagues, ...peers, interns]

/**
 * Ids follow position, so a post inserted in the middle renumbers those after it, and tables keyed
 * by id, such as gossipTalks and referendums, would then point at the wrong posts.
 */
const makeGroup = ({ firstId, circle, posts }: GossipGroup, start: number) =>
  posts.map((draft, index) => makeGossip(draft, firstId + index, start, circle))

/** Anonymous posts of all circles, in the order of a list that mixes them. What only one list shows comes last. */
export const gossips = worldPart(({ start }) => [
  ...groups
    .flatMap(group => makeGroup(group, start).map((post, index, all) => ({ place: (index + 0.5) / all.length, post })))
    .sort((one, other) => one.place - other.place)
    .map(({ post }) => post),
  ...makeGroup(officeTalk, start),
  ...makeGroup(productTalk, start),
  ...makeGroup(trends, start),
  ...makeGroup(shortLived, start),
  ...makeGroup(disputed, start),
  ...scorings.flatMap(group => makeGroup(group, start)),
  ...outsiders.flatMap(group => makeGroup(group, start)),
  ...[seekers, riverside].flatMap(group => makeGroup(group, start)),
  ...wishes.flatMap(group => makeGroup(group, start)),
  ...alumni.flatMap(group => makeGroup(group, start)),
])

const minute = 60_000
/**
 * In ageOf, 6000 likes add one day to a base of 5 to 605 minutes, which the cube keeps mostly
 * short: a chance of 0.5 gives 80.
 */
const day = 24 * 60 * minute

/**
 * Used for pictures whose draft gives no shape.
 */
const sizes = [
  { w: 1600, h: 1200 },
  { w: 1080, h: 1440 },
  { w: 1200, h: 1200 },
]

/**
 * The order of the draws matters: age first, then a size for each picture without a shape, then
 * shares. Another picture or draw therefore changes the shares too, which stay below 8% of the
 * likes.
 */
export function makeGossip(draft: GossipDraft, id: number, now: number, circle?: GossipCircle): AnonymousPost {
  const chance = seeded(id)
  const { by, name, title, text, pictures = [], shape, likes, comments, vote, topics = [], theme, state = {} } = draft
  return {
    id,
    author: by,
    name,
    at: now - ageOf(likes, chance),
    circle,
    title,
    text,
    pictures: pictures.map(scene => ({ scene, ...(shape ? { w: shape[0], h: shape[1] } : pick(chance, sizes)) })),
    topics,
    theme,
    isTheme: draft.isTheme,
    poll: vote && makePoll(vote, id),
    likers: new Set(),
    followers: new Set(),
    crowd: { likes, comments, shares: Math.floor(likes * chance() * 0.08) },
    state: { ...state },
  }
}

/** Many likes take days to gather. */
const ageOf = (likes: number, chance: Chance) => Math.round((5 + 600 * chance() ** 3) * minute + (likes / 6000) * day)

/**
 * The second option of poll 51302 would be 513022. Ten options fit; an eleventh would take the id
 * of the first option of the next post.
 */
const makePoll = ({ subject, limit, options }: GossipPoll, id: number): Poll => ({
  id,
  subject,
  upper_limit: limit,
  options: options.map(([text, crowd], index) => ({ id: id * 10 + index + 1, text, crowd })),
  voters: new Map(),
})
