import { readRoute } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { forRun } from '@/core/storage/runMemory'
import { type ArticleDetailReply, isArticle } from '@/page/content/article/ArticleFeed'
import { openEditor } from '@/page/content/openEditor'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

const route = record({ fid: text, fr: text, from: text })

/** The opinions that were begun, by their hashes: whatever list led to the article, its page knows them as its own. */
export const begunOpinions = forRun(() => new Set<string>())

/** Opens the host's editor for what the member thinks of the article, or of some words in it. */
export const showCommentPublish = (...opinion: Parameters<typeof showPublish>) =>
  KeltoNative.showPublish ? openEditor(() => showPublish(...opinion)) : undefined

function showPublish({ feed }: Pick<ArticleDetailReply, 'feed'>, { react_id, req }: PageContextValue, quote_text = '') {
  if (!feed) return
  const { fid, fr, from } = readRoute(req, route)
  const hash = generateFeedHash()
  begunOpinions().add(String(hash))
  const source = fr || from || (isArticle(feed) ? 'HeadLineDetail' : 'ArticleDetail')
  KeltoNative.showPublish?.(
    react_id,
    toJson({
      target: `article_add_feed_${fid}`,
      title: '发表观点',
      right_button_text: '发布',
      text_holder: '发评论提升知名度...',
      ui_tag: 0,
      article_title: feed.main?.title,
      quote_text,
      extra_infomation: toJson({ hash, join_article: fid, fr: source }),
      pop: true,
    }),
  )
}
