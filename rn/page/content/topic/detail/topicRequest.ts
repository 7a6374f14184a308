import { omit } from 'es-toolkit'
import { linkFields, readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'

const route = record({ ai_product: id, topic_id: id, id: id, topic_type: id })

type Id = number | string

/** What the topic is asked for with. Whatever else the route says goes along. */
export interface TopicRequest {
  topic_id?: Id
  ai_product?: Id
  type?: Id
  [field: string]: unknown
}

/** What a link says of the topic. Its own name is not for the server. */
export const topicQuery = (req: Partial<RouteRecord>) => omit(linkFields(req), ['component'])

export function headerRequest(req: Partial<RouteRecord>): TopicRequest {
  const { ai_product, topic_id, id, topic_type } = readRoute(req, route)
  return { ...topicQuery(req), ai_product, topic_id: topic_id || id, type: topic_type }
}

interface Shown {
  sortType?: string
  /** Of the company in whose circle the topic lies. */
  webcid?: string
}

/** The posts are those of the topic that is shown, however the route names it. */
export function feedsRequest(req: Partial<RouteRecord>, { sortType = 'hot', webcid }: Shown): TopicRequest {
  const { topic_id, type } = headerRequest(req)
  return { ...topicQuery(req), sort_type: sortType, topic_id, webcid: webcid || undefined, type }
}
