/*
 * Reports a press on the avatar and then opens a profile, the recommender's for an article and the
 * author's for a column. The report comes first, so it is sent even when no profile can be opened.
 */
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import type { PageContextValue } from '@/core/page/PageContext'
import { pingbackV2 } from '@/core/tracking/ping'
import { type ArticleFeed, isArticle, typeWord } from '@/page/content/article/ArticleFeed'
import { getRecInfo } from '@/page/content/article/getRecInfo'

/** Opens who recommends an article, or who writes a column. A profile without its token stays closed. */
export function goToProfile(context: PageContextValue, feed: ArticleFeed) {
  const recommender = getRecInfo(feed, context.req)
  const { uid: rec_uid, good_rec } = recommender
  const fields = { context, feed_type: typeWord(feed), feed_id: feed.id, rec_uid, good_rec }
  pingbackV2('headline_article_detail_avatar_click', fields)
  // A column without an author falls back to an empty object, which leaves uid undefined, and
  // nothing opens.
  const { id: uid, trackable_token } = isArticle(feed)
    ? { id: rec_uid, trackable_token: recommender.trackable_token }
    : (feed.main?.u ?? {})
  if (uid && trackable_token) open_contact_detail({ uid, trackable_token })
}
