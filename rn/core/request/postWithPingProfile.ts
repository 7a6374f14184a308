/*
 * Sends a form through `post`, has `readReply` judge the response, and reports either ending
 * before the caller learns of it. The policy gives a rejection for an expired login too, so a
 * resolved promise means that the reply passed as a success.
 */
import type { RouteRecord } from '@/core/page/RouteRecord'
import { type FormOptions, post } from '@/core/request/formPost'
import type { Reply } from '@/core/request/Reply'
import { err_to_msg } from '@/core/request/RequestError'
import { overlaid, readReply, record } from '@/core/request/readReply'
import { ping_profile_event } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'

interface ProfilePost {
  url: string
  body?: object
  config?: FormOptions
  context: { req: RouteRecord }
  scene?: string
  key?: string
  event?: string
  pingExtra?: object
  event_name?: string
}

/** Posts a form of the profile and reports how it went. A failure keeps the reply's fields beside its `msg`. */
export async function postWithPingProfile<Fields>(request: ProfilePost) {
  const { url, body, config, context } = request
  if (!url || !context?.req) throw new Error('postWithPingProfile: url和context(必须包含req)必填')

  try {
    // `body` comes last, so `config` cannot replace it, though it may override `outlivesPage`.
    const response = await post(url, { outlivesPage: true, ...config, body })
    // An expired login must not pass for a saved profile.
    const reply = await readReply<Fields>(response, { expired: record, limited: record, refused: overlaid })
    report(request, 'ok')
    return reply as Reply<Fields>
  } catch (error) {
    const text = err_to_msg(error)
    report(request, text, { error: text.slice(0, 100) })
    throw error
  }
}

function report(
  { url, body, context, scene = 'request', key = 'save', event = 'click', pingExtra, event_name }: ProfilePost,
  value: string,
  failure?: { error: string },
) {
  const { req } = context
  // `query` is lifted out so that its entries become parameters of `page_url` beside the route's
  // own, which win.
  const { query, ...fields } = req
  // Later fields win: `pingExtra` may replace those above it, and the `error` of a failure
  // replaces one from `pingExtra`.
  const extra = {
    api_url: url.split('?')[0],
    page_url: appendParams('vornkelto://rct', { ...query, ...fields }),
    url,
    body,
    scene: req.scene ?? query?.scene,
    ...pingExtra,
    ...failure,
  }
  ping_profile_event({ req, scene, event, key, value, extra, event_name })
}
