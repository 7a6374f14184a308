/*
 * Loads the posts of a live room and reports each stage to the store of the page. `fetching` goes
 * out first; a reply brings `idle` and the posts 200 ms later, a failure its message and `error`
 * at once. The caller gets the reply or, after a failure, `undefined`.
 */
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { err_to_msg } from '@/core/request/RequestError'
import { parse_json_info } from '@/core/request/readReply'
import { destinationOf } from '@/core/request/requestUrl'
import { scriptFetch } from '@/core/request/scriptFetch'
import { createAction } from '@/core/store/createReducer'
import { appendParams } from '@/core/util/urls'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { type FeedEnvelope, feedEnvelope } from '@/page/record/feed/FeedEnvelope'

const route = record({ id: text })

export interface CoverLoading {
  feeds: 'fetching' | 'idle' | 'error'
}

/**
 * The names of these three actions must match the keys in `liveReducers`, or a dispatch changes
 * nothing there.
 */
const changeCoverLoading = createAction('change_cover_loading')<CoverLoading>
const showFeeds = createAction('normal_feeds')<FeedEnvelope>
const tellFailure = createAction('live_failure')<string>

/** The cover leaves before the posts come in. */
const coverTime = 200

/** Loads what was said in a live room into the store of its page. */
export async function fetchFeeds({ context }: { context: Pick<PageContextValue, 'auth_info' | 'req' | 'store'> }) {
  const { auth_info, req, store } = context
  store?.dispatch(changeCoverLoading({ feeds: 'fetching' }))
  try {
    const { url } = destinationOf('msg/v5/get_live_feeds')
    // The `id` of the route goes out as `room_id`, next to the fields of `auth_info`.
    const { id: room_id } = readRoute(req, route)
    const reply = await askWithFeedNews(() =>
      scriptFetch(appendParams(url, { ...auth_info, room_id }))
        .then(parse_json_info)
        .then(readAs(feedEnvelope)),
    )
    // Nobody waits for this timer: the reply is returned before the store has it.
    setTimeout(() => {
      store?.dispatch(changeCoverLoading({ feeds: 'idle' }))
      store?.dispatch(showFeeds({ ...reply }))
    }, coverTime)
    return reply
  } catch (error) {
    // The message goes first, so that it is in place when the cover turns to `error`.
    store?.dispatch(tellFailure(err_to_msg(error, '加载失败')))
    store?.dispatch(changeCoverLoading({ feeds: 'error' }))
  }
}
