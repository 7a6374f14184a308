import type { Context } from 'hono'
import { readJson, toJson } from '@/core/host/Json'
import { findCircle } from '../../world/gossip/circles'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { writtenPolls } from '../../world/gossip/writtenPolls'
import type { ApiEnv } from '../ApiEnv'
import { gossipRecord } from './gossipRecord'
import { sentPictures } from './sentPictures'

/** Of what members score: a theme, and what stands under it. */
const themeLabel = '61459'

/** Puts what the member has written in front of the anonymous posts. */
export function addGossip(c: Context<ApiEnv>, name: string) {
  const { world, member, params } = c.var
  const known = gossips(world)
  const { scoring_subject_gid: theme } = readJson<{ scoring_subject_gid?: string }>(params.extra_infomation, {})
  const uploaded = params.imgs && toJson(readJson<[string][]>(params.imgs, []).map(([id]) => id))
  const post: AnonymousPost = {
    id: Math.max(...known.map(({ id }) => id)) + 1,
    author: member.id,
    name,
    at: Date.now(),
    title: params.title,
    text: params.text ?? '',
    pictures: sentPictures(world, params.pictures ?? uploaded),
    circle: findCircle(params.webcid),
    topics: readJson<{ name?: string }[]>(params.gossip_topics, []).flatMap(({ name }) => name ?? []),
    theme: theme ? Number(theme) : undefined,
    isTheme: params.labels?.split(',').includes(themeLabel),
    poll: writtenPolls(world).get(Number(params.vote_id)),
    likers: new Set(),
    followers: new Set(),
    crowd: { likes: 0, comments: 0, shares: 0 },
    state: params.wish_card ? { wish_card_data: { injected_value: 0, ...readJson(params.wish_card, {}) } } : {},
  }
  known.unshift(post)
  return gossipRecord(post, world, member)
}
