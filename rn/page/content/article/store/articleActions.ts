import { readRoute } from '@/core/config/routeFields'
import { broadcastOf } from '@/core/events/broadcastOf'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import { codeOf, type Reply } from '@/core/request/Reply'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { type ArticleFeed, type ArticleLabel, noChoice } from '@/page/content/article/ArticleFeed'
import {
  addArticleLabel,
  collectArticle,
  deleteArticle,
  likeArticle,
  recommendArticle,
} from '@/page/content/article/store/articleRequests'
import { articleStore } from '@/page/content/article/store/articleStore'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { sendFeedCollectBroadcast, sendFeedDeleteBroadcast } from '@/page/post/actions/feedNews'
import { askInTurn, isLikeOnItsWay } from '@/page/post/actions/likeSync'
import type { FeedChange } from '@/page/record/feed/FeedChange'

const route = record({ fid: text, efid: text })

/** A column is gone from the list of its author. */
const columnDeleted = broadcastOf({ action: 'update_column_list', data: record({ fid: id }) })

/** Some services name it `code`, which the main road leaves in the reply. */
function refusalCode(error: unknown) {
  const { err_code, err_body } = error as RequestError
  return codeOf((err_body as Partial<Reply> | undefined)?.code ?? err_code)
}

/** What the reader does to an article. */
export function articleActions(context: PageContextValue) {
  const { get, dispatch } = articleStore(context)
  const { react_id, auth_info } = context
  const { fid, efid } = readRoute(context.req, route)
  const current = () => get('data')?.feed

  /** How the article stands, as all other pages are to show it. */
  function counts({ id, likes, feeds, spreads }: ArticleFeed): FeedChange {
    const { n: loaded } = get('comment_data') ?? {}
    return {
      fid: id,
      comment_count: loaded ?? get('data')?.comments?.n ?? feeds?.total ?? 0,
      is_praised: likes?.me === 1 ? 1 : 0,
      praise_count: likes?.n ?? 0,
      spread_count: (spreads?.n ?? 0) + (feeds?.spreads ?? 0),
    }
  }
  function sendFeedActionChangedBroadcast() {
    const feed = current()
    if (feed) feedActionChanged.send(counts(feed))
  }

  return {
    sendFeedActionChangedBroadcast,

    /** Likes it, or takes that back. A tap while the last one is on its way does nothing. */
    async userLikes() {
      const feed = current()
      if (!feed || isLikeOnItsWay(feed.id)) return
      const before = counts(feed)
      const like = before.is_praised ? 0 : 1
      const { isRefused } = await askInTurn({
        before,
        now: { ...before, is_praised: like },
        request: () => likeArticle({ uid: auth_info.u, fid: feed.id, efid, like, likesSubmitted: like }),
      })
      if (isRefused) return
      dispatch('headline_detail_likes_status', { like })
      sendFeedActionChangedBroadcast()
    },

    /** It was shared into the member's own feed. */
    setSpreadStatus(count: number) {
      dispatch('headline_detail_spread_status', count)
      sendFeedActionChangedBroadcast()
    },

    /** Puts it into the member's collection, or takes it out. */
    async collect() {
      const feed = current()
      if (!feed) return
      const collects = !get('data')?.collected
      try {
        await showProgressWithDefaultTips(collectArticle(feed, collects))
      } catch (error) {
        toast_error_handler(error)
        return
      }
      toast(collects ? '收藏成功' : '移除成功')
      dispatch('headline_collect_stauts', collects)
      sendFeedCollectBroadcast({ fid: feed.id, is_collected: collects ? 1 : 0 })
    },

    complain: () => KeltoNative.complain?.(react_id, 3, String(current()?.id ?? ''), ''),

    async deleteColumn() {
      try {
        await deleteArticle(fid)
      } catch (error) {
        const err_msg = err_to_msg(error)
        if (refusalCode(error) === 404) goBack({ react_id, err_msg, isTimeout: true })
        else toast(err_msg)
        return
      }
      columnDeleted.send({ fid })
      if (fid) sendFeedDeleteBroadcast({ fid })
      goBack({ react_id, err_msg: '专栏删除成功', isTimeout: true })
    },

    /** Whether the member recommends it: 1, or 0. Answers whether the server has taken it. */
    async recommend(rec: number) {
      const feed = current()
      if (!feed) return false
      try {
        await recommendArticle(feed.id, rec)
      } catch (error) {
        toast_error_handler(error)
        return false
      }
      dispatch('headline_detail_recommend', { status: { lastRec: current()?.recommend_result ?? noChoice, rec } })
      return true
    },

    async giveLabel(given: ArticleLabel) {
      const feed = current()
      if (!feed || given.me) return
      dispatch('headline_detail_add_label', given)
      try {
        const { label } = await addArticleLabel(feed.id, given.label)
        if (label) dispatch('headline_detail_update_label', label)
      } catch (error) {
        toast_error_handler(error)
        dispatch('headline_detail_update_label', given)
      }
    },
  }
}

export type ArticleActions = ReturnType<typeof articleActions>
