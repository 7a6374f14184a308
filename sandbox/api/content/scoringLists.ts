/*
 * Pages through the themes of a circle and through the posts scored under one theme. Both lists
 * have the same shape: gossipRecord makes the entries, has_more follows from what pageOf leaves
 * over, and publish_type tells whether the member works at the company.
 */
import { Hono } from 'hono'
import { webcidOf } from '../../world/gossip/circles'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { Person } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { findGossip } from './findGossip'
import { gossipRecord } from './gossipRecord'
import { objectsOf } from './scoring'

/** What members of a circle score. */
export const scoringLists = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

/** Only who works there adds to it. */
const publishTypeOf = (company: number | undefined, member: Person) => (company === member.company ? 2 : 1)

/**
 * Builds the test for one circle. Ids are compared as text because the request sends text, and
 * posts without a circle never match.
 */
const isIn = (webcid?: string) => (post: AnonymousPost) =>
  post.isTheme && post.circle && String(webcidOf(post.circle)) === webcid

scoringLists.get('/get_circle_scoring_subject_list', c => {
  const { world, member, params } = c.var
  const { unwanted } = memberGossip(world, member.id)
  // Unwanted themes go before paging; filtering a finished page would leave it short and make
  // remain count hidden ones.
  const themes = gossips(world)
    .filter(isIn(params.webcid))
    .filter(({ id }) => !unwanted.has(id))
  const { items, remain } = pageOf(c, themes)
  return ok(c, {
    data: {
      scoring_subject_card_list: items.map(post => gossipRecord(post, world, member)),
      has_more: remain > 0,
      publish_type: publishTypeOf(Number(params.webcid), member),
    },
  })
})

scoringLists.get('/get_circle_scoring_object_list', c => {
  const { world, member } = c.var
  // The post is not checked for being a theme: one that no other post names simply gives an empty
  // list.
  const theme = findGossip(c)
  const { items, remain } = pageOf(c, objectsOf(world, theme))
  return ok(c, {
    data: {
      scoring_objects: items.map(post => gossipRecord(post, world, member)),
      has_more: remain > 0,
      publish_type: publishTypeOf(theme.circle?.company, member),
      with_invisible_objects: false,
    },
  })
})
