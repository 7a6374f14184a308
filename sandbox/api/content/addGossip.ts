/*
 * Turns the parameters of a request into an anonymous post, stores it and returns it as its author
 * sees it. The circle, theme, topics and pictures arrive partly as JSON strings, and each is read
 * with a fallback, so a missing one leaves its field empty. The extra card below the text is
 * either a wish card or, in circles for interns, the member's resume.
 */
import type { Context } from 'hono'
import { readJson, toJson } from '@/core/host/Json'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { resumeFiles } from '../../world/attachedResumes'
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
  // `||` also passes over an empty `webcid`, so the circle is then looked up by the `combo_id` in
  // the extra information.
  const circle = findCircle(params.webcid || comboOf(params.extra_infomation))
  const { scoring_subject_gid: theme } = readJson<{ scoring_subject_gid?: string }>(params.extra_infomation, {})
  // Some requests send `imgs`, a list of lists whose first entry is the picture's id. Only these
  // ids are kept, as JSON again, and `pictures` wins if both are sent.
  const uploaded = params.imgs && toJson(readJson<[string][]>(params.imgs, []).map(([id]) => id))
  // The id is one above the highest known: after 7, 12 and 9 comes 13. In a wish card, 0 is only
  // the starting value, since the card's own fields are spread after it.
  const post: AnonymousPost = {
    id: Math.max(...known.map(({ id }) => id)) + 1,
    author: member.id,
    name,
    at: Date.now(),
    title: params.title,
    text: params.text ?? '',
    pictures: sentPictures(world, params.pictures ?? uploaded),
    circle,
    topics: readJson<{ name?: string }[]>(params.gossip_topics, []).flatMap(({ name }) => name ?? []),
    theme: theme ? Number(theme) : undefined,
    isTheme: params.labels?.split(',').includes(themeLabel),
    poll: writtenPolls(world).get(Number(params.vote_id)),
    likers: new Set(),
    followers: new Set(),
    crowd: { likes: 0, comments: 0, shares: 0 },
    state: {
      ...(params.wish_card && { wish_card_data: { injected_value: 0, ...readJson(params.wish_card, {}) } }),
      ...(circle?.combined === 'intern' && !params.wish_card && withResume(c)),
    },
  }
  // Changes the world's list in place, so later requests find the post, newest first.
  known.unshift(post)
  return gossipRecord(post, world, member)
}

const comboOf = (extra?: string) => readJson<{ combo_id?: number | string }>(extra, {}).combo_id

/** Interns show what they can. */
function withResume({ var: { world, member } }: Context<ApiEnv>): Partial<Gossip> {
  // Without a stored file the post is made all the same, just with nothing attached.
  const file = resumeFiles(world).get(member.id)
  if (!file) return {}
  const { f_name, f_size, f_type } = file
  const address = `https://files.kelto.example/resume/${member.id}`
  return {
    special_post_info: {
      has_attach_resume: true,
      attach_resume: { file_id: 5000, file_name: f_name, file_size: f_size, mime_type: f_type, file_url: address },
    },
  }
}
