import { omit } from 'es-toolkit'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'

type Id = number | string

/** What the topic is asked for with. Whatever else the route says goes along. */
export interface TopicRequest {
  topic_id?: Id
  ai_product?: Id
  type?: Id
  [field: string]: unknown
}

/** What a route says of the topic. Its own name is not for the server. */
export const topicQuery = ({ query }: Partial<RouteRecord>): Record<string, Id | undefined> =>
  omit(query ?? {}, ['component'])

export function headerRequest(req: Partial<RouteRecord>): TopicRequest {
  const query = topicQuery(req)
  return {
    ...query,
    ai_product: getReqFieldCompatibility<Id>(req, 'ai_product'),
    topic_id: (req.topic_id as Id | undefined) || query.topic_id || query.id,
    type: query.topic_type,
  }
}

interface Shown {
  sortType?: string
  /** Of the company in whose circle the topic lies. */
  webcid?: string
}

/** The posts are those of the topic that is shown, however the route names it. */
export function feedsRequest(req: Partial<RouteRecord>, { sortType = 'hot', webcid }: Shown): TopicRequest {
  const query = topicQuery(req)
  const { topic_id } = headerRequest(req)
  return { ...query, sort_type: sortType, topic_id, webcid: webcid || undefined, type: query.topic_type }
}
