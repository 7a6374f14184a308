/*
 * Turns written drafts into the lists of posts that a world starts with. Ids come from places:
 * makeTopic counts up from a topic's first id, and makePost seeds its chances with the id it gets.
 * For the mixed feed, makePosts gives each post a place between 0 and 1 within its topic and sorts
 * by it: two posts land at 0.25 and 0.75, four at 0.125, 0.375, 0.625 and 0.875.
 */
import { articles, opinions } from './articles'
import { birthdays } from './cards/birthdays'
import { cardBodies } from './cards/cardBodies'
import { friendNews } from './cards/friendNews'
import { postForms } from './cards/postForms'
import { career } from './career'
import { creative } from './creative'
import type { Topic } from './Draft'
import { delivery } from './delivery'
import { design } from './design'
import { engineering } from './engineering'
import { factory } from './factory'
import { firstFreshId, fresh } from './fresh'
import { hiring } from './hiring'
import { independent } from './independent'
import { learning } from './learning'
import { makePost } from './makePost'
import { office } from './office'
import { countries, overseasRemarks } from './overseas'
import type { Post } from './Post'
import { product } from './product'
import { productNews } from './productNews'
import { profileJobs } from './profileJobs'
import { sales } from './sales'
import { stores } from './stores'

/**
 * The sort in makePosts is stable, so posts with equal places keep the order of this array.
 */
const topics: Topic[] = [
  product,
  career,
  stores,
  engineering,
  office,
  creative,
  delivery,
  design,
  sales,
  learning,
  factory,
  hiring,
  independent,
]

/**
 * A draft put in before others moves their ids, and what is kept by id, such as extras and polls,
 * then belongs to another post.
 */
const makeTopic = ({ firstId, remarks, posts }: Topic, now: number) =>
  posts.map((draft, index) => makePost(draft, firstId + index, remarks, now))

/** All posts as a feed shows them: each topic's in their order, the topics evenly mixed. */
export const makePosts = (now: number): Post[] =>
  topics
    .flatMap(topic => makeTopic(topic, now).map((post, index, all) => ({ place: (index + 0.5) / all.length, post })))
    .sort((one, other) => one.place - other.place)
    .map(({ post }) => post)

export const makeCardPosts = (now: number): Post[] =>
  [friendNews, cardBodies, postForms].flatMap(topic => makeTopic(topic, now))

export const makeProfilePosts = (now: number): Post[] =>
  [profileJobs, productNews].flatMap(topic => makeTopic(topic, now))

export const makeArticles = (now: number): Post[] => [articles, opinions].flatMap(topic => makeTopic(topic, now))

export const makeBirthdayPosts = (now: number): Post[] => makeTopic(birthdays, now)

const firstOverseasId = 53301

/**
 * Ids run on through the countries: the five posts of the first take 53301 to 53305, so the second
 * starts at 53306. A country without posts still gets an entry with an empty list.
 */
export function makeOverseasPosts(now: number) {
  let firstId = firstOverseasId
  return new Map(
    countries.map(({ id, posts }): [number, Post[]] => {
      const made = makeTopic({ firstId, remarks: overseasRemarks, posts }, now)
      firstId += posts.length
      return [id, made]
    }),
  )
}

/** Posts that are still to come. Their time is set when they do. */
export const makeFreshPosts = (now: number): Post[] =>
  fresh.map((draft, index) => makePost(draft, firstFreshId + index, [], now))
