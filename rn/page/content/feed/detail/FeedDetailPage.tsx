import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { useMyCard } from '@/core/member/useMyCard'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { FeedActions } from '@/page/content/feed/actions/FeedActions'
import { handleFeedLike } from '@/page/content/feed/actions/handleFeedLike'
import { PostActionBar } from '@/page/content/feed/bar/PostActionBar'
import { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { FeedDetailView } from '@/page/content/feed/detail/FeedDetailView'
import { getLikersText } from '@/page/content/feed/model/countLabels'
import { feedItem } from '@/page/content/feed/model/FeedItem'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'

const readRoute = ({ query = {}, data }: RouteRecord) => ({
  params: { fid: query.fid ?? query.id ?? '', frm: query.frm ?? '', fr: query.fr ?? '', tab: query.tab ?? '' },
  opened: feedItem((data as { feed?: unknown } | undefined)?.feed),
})

/** A post with all of its text. */
const FeedDetailPage = observer(function FeedDetailPage() {
  const context = usePageContext()
  const { react_id, req } = context
  const { data: me } = useMyCard()
  useShareAnswers()
  const [{ params, opened }] = useState(() => readRoute(req))
  const [store] = useState(() => new FeedDetailStore(opened))

  const load = useCallback(async () => {
    const feed = await store.getDetailHeader(params)
    if (feed) {
      // The lists below may still show older counts.
      FeedActions.sendFeedActionChangedBroadcast({ feed })
    } else if (store.headerLoaderStatus === 'deleted') {
      FeedActions.sendFeedDeleteBroadcast({ fid: params.fid })
      goBack(react_id, 1000, store.errorMsg)
    } else if (store.headerLoaderStatus === 'error' && store.headerData.feed) {
      toast(store.errorMsg)
    }
  }, [store, params, react_id])

  useEffect(() => {
    load()
    const stop = store.listen()
    const timer = setTimeout(() => trackEvent('feed_feeddetails_show', { fid: params.fid, fr: params.fr, rn: 1 }), 500)
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [store, load, params])

  const feed = store.headerData.feed && watchRecord(store.headerData.feed)
  const { like_cnt } = feed?.common?.action_bar ?? {}

  const like = async () => {
    const isLiked = feed && (await handleFeedLike(feed))
    if (isLiked !== undefined) store.changeLikeList(isLiked ? 'add' : 'delete', { ...me, id: context.auth_info.u })
  }

  return (
    <FeedDetailView
      feed={feed?.style1 && feed}
      likers={getLikersText(store.likeList, like_cnt)}
      status={store.headerLoaderStatus === 'fetching' ? 'loading' : 'error'}
      errorMsg={store.errorMsg}
      onRetry={store.headerLoaderStatus === 'deleted' ? undefined : load}
      actionBar={feed && <PostActionBar feed={feed} onLike={like} />}
    />
  )
})

export default FeedDetailPage
