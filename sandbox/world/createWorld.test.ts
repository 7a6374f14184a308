import { expect, test } from 'vitest'
import { accounts } from './accounts'
import { createWorld } from './createWorld'
import { like } from './posts/likes'

const { people, companies, posts, upcoming } = createWorld()
const allPosts = [...posts, ...upcoming]

test('everybody who is named in the world lives in it', () => {
  const named = [
    ...Object.values(accounts).map(({ u }) => Number(u)),
    ...allPosts.flatMap(({ author, likers, comments }) => [author, ...likers.keys(), ...comments.map(c => c.author)]),
  ]
  expect(named.filter(id => !people.has(id))).toEqual([])

  const employers = [...people.values()].flatMap(({ company }) => company ?? [])
  expect(new Set(employers)).toEqual(new Set(companies.keys()))
})

test('no two posts or comments share an id, and no two posts a text', () => {
  const repeated = (marks: unknown[]) => marks.filter((mark, index) => marks.indexOf(mark) !== index)

  expect(repeated(allPosts.map(({ id }) => id))).toEqual([])
  expect(repeated(allPosts.map(({ text }) => text))).toEqual([])
  expect(repeated(allPosts.flatMap(({ comments }) => comments.map(({ id }) => id)))).toEqual([])
})

test('a new world knows nothing of what happened in another', () => {
  const changed = createWorld(0)
  for (const post of changed.posts) like(post, 1002)
  const fresh = createWorld(0)

  expect(fresh.posts.filter(({ likers }) => likers.has(1002))).toEqual([])
  expect(fresh).toEqual(createWorld(0))
})
