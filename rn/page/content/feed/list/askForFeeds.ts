import { readAs } from '@/core/record/record'
import { answered } from '@/core/request/answered'
import { ktPost } from '@/core/request/ktRequest'
import { clearExposeInfos, getRNExposeInfos } from '@/core/tracking/exposeRecorder'
import { toQuery } from '@/core/util/query'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** Asks for a page of a feed, and tells the server what was shown since the last list that came. */
export async function askForFeeds(path: string, query: object) {
  const expose_infos = JSON.stringify(getRNExposeInfos() ?? {})
  const envelope = await askWithFeedNews(async () => {
    const reply = await ktPost(`${path}?${toQuery(query)}`, { expose_infos })
    return readAs(feedEnvelope)(answered(reply))
  })
  clearExposeInfos(expose_infos)
  return envelope
}
