import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { ping } from '@/core/tracking/ping'
import type { GuidedPart } from '@/page/profile/getPageConfig'

/** One record of the page that completes a profile. */
export const collectionPing = (req: RouteRecord, parts: readonly GuidedPart[], fields: object) =>
  ping({
    ...getReqFieldsCompatibility(req, ['pageName', 'scene', 'from']),
    reqParams: toJson(req.query ?? {}),
    event_name: 'can_talk_collection_page',
    doneArr: parts
      .filter(({ isDone }) => isDone)
      .map(({ type }) => type)
      .join(','),
    ...fields,
  })
