/*
 * Sends one tracking record for the collection page, made of the route's fields, the parts that
 * are done, and what the caller adds.
 */
import { linkFields, readRoute } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import type { GuidedPart } from '@/page/profile/getPageConfig'

const route = record({ pageName: text, scene: text, from: text })

/** One record of the page that completes a profile. */
export const collectionPing = (req: RouteRecord, parts: readonly GuidedPart[], fields: object) => {
  // The caller's fields are spread last and win over equal names. With work and resume done,
  // `doneArr` is "work,resume"; with none it is empty.
  const { pageName, scene, from } = readRoute(req, route)
  ping({
    pageName,
    scene,
    from,
    reqParams: toJson(linkFields(req)),
    event_name: 'can_talk_collection_page',
    doneArr: parts
      .filter(({ isDone }) => isDone)
      .map(({ type }) => type)
      .join(','),
    ...fields,
  })
}
