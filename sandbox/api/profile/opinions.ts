/*
 * Lists, likes, adds and deletes the reviews that members write of each other, and lists or
 * withdraws the tags they give. The routes read and change the arrays that `evaluations` and
 * `givenImpressions` hold for the world, in place, so a change shows in the next list. Lists come
 * by token or by id in the path, and both forms end in one shared function.
 */
import { type Context, Hono } from 'hono'
import type { World } from '../../world/createWorld'
import { type Evaluation, evaluations, givenImpressions } from '../../world/opinions'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { timeAgo } from '../timeAgo'
import { viewedPerson } from './basic'

/** One of them has no picture. */
const withoutAvatar = 1025

/**
 * Gives undefined for an id that nobody has, so a review by an unknown person is still listed,
 * without a card.
 */
function cardOf({ var: { world, member } }: Context<ApiEnv>, id: number) {
  const person = people(world).get(id)
  const card = person && contactCard(person, world, member.id)
  return card && { ...card, avatar: id === withoutAvatar ? '' : card.avatar }
}

const reviewOf = (c: Context<ApiEnv>, { id, from, to, text, at, likes }: Evaluation) => ({
  id,
  content: text,
  time: timeAgo(at),
  mylike: Number(likes.has(c.var.member.id)),
  likes: likes.size,
  src_user: cardOf(c, from),
  user: cardOf(c, to),
})

/** What others wrote of a member, or for the list of what was sent what he wrote himself. */
function answerReviews(c: Context<ApiEnv>, dstu?: string) {
  const { id } = viewedPerson(c, dstu)
  // `sent` lists what the viewed person wrote; any other value, or none, lists what was written of
  // them.
  const side = c.var.params.from === 'sent' ? 'from' : 'to'
  // `filter` makes a new array, so sorting it newest first leaves the stored order alone. Sorting
  // has to come before the paging, or each page would be ordered only within itself.
  const { items, remain } = pageOf(
    c,
    evaluations(c.var.world)
      .filter(review => review[side] === id)
      .sort((one, other) => other.at - one.at),
  )
  return ok(c, { data: { evaluation_list: items.map(review => reviewOf(c, review)), remain } })
}

export const reviewsByToken = new Hono<ApiEnv>().basePath('/web/profile/comment_list')
reviewsByToken.get('/', c => answerReviews(c))

export const reviewsById = new Hono<ApiEnv>().basePath('/web/contact/comment_list')
reviewsById.get('/:id', c => answerReviews(c, c.req.param('id')))

/**
 * Ids are compared as text because the parameter is a string. Throwing here spares the callers a
 * check of their own.
 */
function findReview(c: Context<ApiEnv>) {
  const review = evaluations(c.var.world).find(({ id }) => String(id) === c.var.params.id)
  if (!review) throw new ApiError(404, '这条点评已经不在了')
  return review
}

export const reviewLikes = new Hono<ApiEnv>().basePath('/open/evaluation/like')
reviewLikes.get('/', c => {
  const { likes } = findReview(c)
  // Likes are a set of member ids, so liking twice counts once, and taking back a like that was
  // never given changes nothing.
  if (c.var.params.like === '1') likes.add(c.var.member.id)
  else likes.delete(c.var.member.id)
  return ok(c)
})

export const opinionChanges = new Hono<ApiEnv>().basePath('/web/sdk/profile')

opinionChanges.get('/delete_evaluation', c => {
  const all = evaluations(c.var.world)
  // `findReview` throws for an unknown id before anything is cut. Without that, `indexOf` would
  // give -1 and `splice` would remove the last review.
  all.splice(all.indexOf(findReview(c)), 1)
  return ok(c)
})

opinionChanges.get('/add_evaluation', c => {
  const { world, member } = c.var
  const { id: to } = viewedPerson(c)
  const all = evaluations(world)
  // One above the highest id: 3 and 7 lead to 8. The leading 0 makes the first id 1 when there are
  // no reviews.
  const id = Math.max(0, ...all.map(({ id }) => id)) + 1
  const text = '合作过一次，就想有第二次。'
  all.unshift({ id, from: member.id, to, text, at: Date.now(), likes: new Set() })
  return ok(c)
})

function answerImpressions(c: Context<ApiEnv>, dstu?: string) {
  const { world } = c.var
  const { id } = viewedPerson(c, dstu)
  const tags = givenImpressions(world).filter(({ to }) => to === id)
  return ok(c, { data: tags.map(({ id, from, text }) => ({ id, text, src_user: cardOf(c, from) })) })
}

opinionChanges.get('/top_impression_tags', c => answerImpressions(c))
opinionChanges.get('/top_impression_tags/:id', c => answerImpressions(c, c.req.param('id')))

function withdraw(world: World, from: number, to: number) {
  const all = givenImpressions(world)
  // Refills the same array instead of replacing it, since the world holds on to that one. Only
  // tags that match both giver and receiver go: withdrawing 1 to 2 keeps 1 to 3 and 2 to 1.
  all.splice(0, all.length, ...all.filter(tag => tag.from !== from || tag.to !== to))
}

opinionChanges.get('/remove_impression_tags_from_user', c => {
  // The giver is the person in `u2` and the receiver is the member, who thus takes down tags
  // received from somebody else.
  withdraw(c.var.world, viewedPerson(c, c.var.params.u2).id, c.var.member.id)
  return ok(c)
})

export const givenTags = new Hono<ApiEnv>().basePath('/open/user/v3/batch_tag_user')
givenTags.post('/', c => {
  withdraw(c.var.world, c.var.member.id, viewedPerson(c, c.var.params.u2).id)
  return ok(c)
})
