/*
 * Fetches pages of themes and of the objects under one theme, and reads the replies into typed
 * records. Both requests go through one helper, which puts the data into the shape it is given;
 * paging holds the fields that both shapes share.
 */
import { readAs, record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, id, listOf, number } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet } from '@/core/request/ktRequest'
import type { RequestError } from '@/core/request/RequestError'
import { type Gossip, gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

const paging = {
  has_more: flag,
  /** 2: the member may add to the list. */
  publish_type: number,
}
/** Some name their number `gid`. */
const object: Shape<Gossip> = value => {
  // An existing id is kept, and gid is read only in its absence. A post with neither becomes
  // undefined, so none leaves here without a number.
  const post = gossip(value)
  if (!post || post.id !== undefined) return post
  const gid = id((post as { gid?: unknown }).gid)
  return gid === undefined ? undefined : { ...post, id: gid }
}

const subjectPage = record({ ...paging, scoring_subject_card_list: listOf(gossip) })
const objectPage = record({ ...paging, scoring_objects: listOf(object), with_invisible_objects: flag })

async function ask<Data>(name: string, params: object, shape: Shape<Data>) {
  // The spread keeps the fields beside data, where checkVerify of the list store looks for signs
  // of a closed circle.
  const reply = answered(await ktGet<{ data?: unknown }>(`go_gossip_zephrin/external/v2/${name}`, params))
  return { ...reply, data: readAs(shape)(reply.data) }
}

/** The themes under which a circle scores. */
export const getScoringSubjectListApi = (params: { page: number; webcid: string }) =>
  ask('get_circle_scoring_subject_list', { ...params, count: 10, sort_mode: 0 }, subjectPage)

const lost = '加载失败，请检查网络状态后重试'

/** What stands under a theme, to be scored. */
export const getObjectsApi = (params: { page: number; gid: GossipId }) =>
  ask('get_circle_scoring_object_list', { ...params, count: 10, sort_mode: 1 }, objectPage).catch(
    (error: RequestError) => {
      // An error without a numeric err_code gets the network text in both message fields:
      // Number(undefined) is NaN, while '12' gives 12 and the error goes on unchanged.
      throw Number.isNaN(Number(error.err_code)) ? { ...error, msg: lost, message: lost } : error
    },
  )
