import type { Context } from 'hono'
import { readJson } from '@/core/host/Json'
import { findCircle } from '../../world/gossip/circles'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import type { ApiEnv } from '../ApiEnv'
import { gossipRecord } from './gossipRecord'
import { sentPictures } from './sentPictures'

/** Puts what the member has written in front of the anonymous posts. */
export function addGossip(c: Context<ApiEnv>, name: string) {
  const { world, member, params } = c.var
  const known = gossips(world)
  const post: AnonymousPost = {
    id: Math.max(...known.map(({ id }) => id)) + 1,
    author: member.id,
    name,
    at: Date.now(),
    title: params.title,
    text: params.text ?? '',
    pictures: sentPictures(world, params.pictures),
    circle: findCircle(params.webcid),
    topics: readJson<{ name?: string }[]>(params.gossip_topics, []).flatMap(({ name }) => name ?? []),
    likers: new Set(),
    followers: new Set(),
    crowd: { likes: 0, comments: 0, shares: 0 },
    state: params.wish_card ? { wish_card_data: { injected_value: 0, ...readJson(params.wish_card, {}) } } : {},
  }
  known.unshift(post)
  return gossipRecord(post, world, member)
}
