/*
 * Checks that the sample data fits together: ids, companies and job codes in one part must exist
 * in the others. The first three tests only read one shared world. The last makes its own, because
 * it changes posts.
 */
import { expect, test } from 'vitest'
import { accounts } from './accounts'
import { careers } from './careers'
import { companies } from './companies'
import { createWorld } from './createWorld'
import { jobMarket } from './jobMarket'
import { people } from './people'
import { usualPositions } from './positionCategories'
import { like } from './posts/likes'
import { news, posts } from './posts/posts'

const world = createWorld()
const allPosts = [...posts(world), ...news(world).posts]

test('everybody who is named in the world lives in it', () => {
  const named = [
    // Who has not signed in is nobody.
    ...Object.values(accounts).flatMap(({ u }) => (u ? Number(u) : [])),
    ...allPosts.flatMap(({ author, likers, comments }) => [author, ...likers.keys(), ...comments.map(c => c.author)]),
  ]
  expect(named.filter(id => !people(world).has(id))).toEqual([])

  const employers = [...people(world).values()].flatMap(({ company }) => company ?? [])
  // Compared as sets in both directions, so a company where nobody works fails just like an
  // employer that is not listed.
  expect(new Set(employers)).toEqual(new Set(companies(world).keys()))
})

test('the work that people do is in the trees from which it is chosen', () => {
  const known = new Map(usualPositions.map(({ code, name }) => [name, code]))
  const jobs = [...careers(world).values()].flatMap(({ work_exp }) => work_exp)
  // An unknown name looks up as undefined and so differs from its code; a missing code fails by
  // itself.
  expect(jobs.filter(({ lv3_code, lv3_name = '' }) => !lv3_code || known.get(lv3_name) !== lv3_code)).toEqual([])
  expect(jobMarket(world).filter(({ category = '' }) => !known.has(category))).toEqual([])
})

test('no two posts or comments share an id, and no two posts a text', () => {
  // Keeps every copy after the first: marks 5, 7, 5 give 5.
  const repeated = (marks: unknown[]) => marks.filter((mark, index) => marks.indexOf(mark) !== index)

  expect(repeated(allPosts.map(({ id }) => id))).toEqual([])
  expect(repeated(allPosts.map(({ text }) => text))).toEqual([])
  expect(repeated(allPosts.flatMap(({ comments }) => comments.map(({ id }) => id)))).toEqual([])
})

test('a new world knows nothing of what happened in another', () => {
  // A fixed start gives these worlds the same times, so they can be compared whole.
  const changed = createWorld(0)
  for (const post of posts(changed)) like(post, 1002)
  expect(posts(changed)[0]?.likers.has(1002)).toBe(true)

  expect(posts(createWorld(0)).filter(({ likers }) => likers.has(1002))).toEqual([])
  expect(posts(createWorld(0))).toEqual(posts(createWorld(0)))
})
