/*
 * Draws the post with its warnings above and its slots below, and keeps the list of likers in step
 * with the member's own like. Effects report the view and the avatar, ask for what the first data
 * lacks, and watch the action bar of the feed record. A change there goes through
 * `clickLikeCallback` to the store, whichever part of the app made it. Until the post's `style1`
 * block is there nothing is drawn, though the effects already run.
 */
import { reaction, when } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getSupplementTrackParams } from '@/page/content/comment/supplement/getSupplementTrackParams'
import { ClassicPostCard } from '@/page/content/feed/cards/post/ClassicPostCard'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { DetailSlots } from '@/page/content/feed/detail/DetailSlots'
import { feedClickPing, showAvatarPing } from '@/page/content/feed/detail/detailPings'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { FollowAuthor } from '@/page/content/feed/detail/FollowAuthor'
import { getGossipConfig } from '@/page/content/gossip/api/getGossipConfig'
import { HandpickedTag } from '@/page/post/blocks/text/HandpickedTag'
import { NoticeBar } from '@/page/post/blocks/text/NoticeBar'
import { RiskLabel } from '@/page/post/blocks/text/RiskLabel'
import type { ActionBarData } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES } from '@/page/record/feed/feedEvents'

interface Props {
  detailStore: FeedDetailStore
  /** The post that the page was opened for. */
  fid: string
  /** Begins a comment. */
  commentFunc: () => void
  shareFunc: () => void
  scene?: string
}

const { Ground, Above } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-card'] }),
  Above: view({ gap: 8, paddingTop: 12, paddingHorizontal: 16 }),
}))

const unverified = '该内容由「未经身份认证」的用户发布，请谨慎参考'

const supplementTrack = (contentId?: number | string) =>
  getSupplementTrackParams({ contentId, contentType: 'feed', type: 'vote', position: '0' })

/** The post in full, with what the server puts under it. */
export const FeedDetailHeader = observer(function FeedDetailHeader(props: Props) {
  const { detailStore, fid, commentFunc, shareFunc, scene } = props
  const { auth_info } = usePageContext()
  const feed = useCardItem(detailStore.feed)
  const { style1: post } = feed
  const [showCompanyJudgeRisk, setShowCompanyJudgeRisk] = useState(false)

  const detailShowPing = useEffectEvent(() => {
    const { headerData, srcPingArgs } = detailStore
    // The page's own fields come after the spread, so they win over fields of the same name in
    // `srcPingArgs`.
    const shown = { ...srcPingArgs, feed_id: fid, feed_type: headerData.feed_type, tab: 'feeddetail' }
    // The timer is returned so that the effect can cancel it: who leaves within 500 ms is not
    // recorded.
    return setTimeout(() => trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, shown), 500)
  })
  useEffect(() => {
    let timer: ReturnType<typeof detailShowPing> | undefined
    // The copy of the opening page does not say of what type the post is.
    const stop = when(
      () => detailStore.headerLoaderStatus !== 'fetching',
      () => {
        // `when` may run this at once, if the header is already settled, or later. A failed header
        // counts as settled too, since only `fetching` is waited out.
        timer = detailShowPing()
      },
    )
    getGossipConfig().then(config => setShowCompanyJudgeRisk(Boolean(config.show_company_unjudge_risk)))
    if (!detailStore.feed.config?.can_delete) detailStore.getContentConfig()
    // Both are needed: `stop` ends a wait that has not fired yet, `clearTimeout` a ping that is
    // already scheduled.
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [detailStore])

  // A boolean as the dependency: the avatar ping goes out when the post first appears, and not
  // again when a newer copy replaces it.
  const hasPost = post !== undefined
  useEffect(() => {
    if (hasPost) showAvatarPing(detailStore)
  }, [hasPost, detailStore])

  const clickLikeCallback = useEffectEvent((now: ActionBarData, before: ActionBarData) => {
    const [isLiked, wasLiked] = [Boolean(now.liked), Boolean(before.liked)]
    const [kind = 0, oldKind = 0] = [now.selected_like_type, before.selected_like_type]
    // Only a change between liked and not liked touches the list. Going from kind 1 to kind 2
    // leaves the member where they are.
    if (isLiked !== wasLiked) detailStore.changeLikeList(isLiked ? 'add' : 'delete', { id: auth_info.u })
    // Who tells new counts by kind has counted this like.
    const isCounted = now.like_results !== before.like_results
    // Counts by kind are adjusted here only if nobody replaced `like_results`, or the like would
    // count twice. Changing from kind 1 to 2 while liked calls `adjustLikeResults(true, 1, true,
    // 2)`.
    if (!isCounted && (isLiked !== wasLiked || kind !== oldKind))
      detailStore.adjustLikeResults(wasLiked, oldKind, isLiked, kind)
  })
  // The member may like the post elsewhere too, such as in the picture viewer, and the server may refuse it.
  useEffect(() => {
    // Returns a new object each time, so the reaction fires for any change in what it reads;
    // `clickLikeCallback` sorts out whether the like itself changed.
    const myLike = () => ({ item: detailStore.feed, bar: watchRecord(detailStore.feed).common?.action_bar ?? {} })
    return reaction(myLike, (now, before) => {
      // When the store swaps in another feed item, such as the server's reply for the copy, a
      // differing like is no tap by the member and must not be counted.
      if (now.item === before.item) clickLikeCallback(now.bar, before.bar)
    })
  }, [detailStore])

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!post) return null

  // Needs both the mark on the post and the switch from the config, which starts as false. It
  // shows only when there is no `suspicious_text`.
  const isRisky = post.header?.company_unjudge_risk && showCompanyJudgeRisk
  const { suspicious_text, company_well_chosen_tag } = post
  return (
    <Ground>
      {suspicious_text || isRisky || company_well_chosen_tag ? (
        <Above>
          {suspicious_text ? (
            <NoticeBar data={suspicious_text} type="warning" />
          ) : isRisky ? (
            <RiskLabel label={unverified} />
          ) : null}
          {company_well_chosen_tag ? (
            <HandpickedTag onShow={() => trackEvent('company_handpick_tag_show', { feed_id: feed.id })} />
          ) : null}
        </Above>
      ) : null}
      <ClassicPostCard
        data={feed}
        isWhole
        isV6
        delete_auto_close
        is_show_label
        scene={scene}
        authorControl={<FollowAuthor detailStore={detailStore} />}
        commentFunc={commentFunc}
        shareFunc={shareFunc}
        voteSupplement={{
          onSupplementPress: detailStore.openSupplement,
          supplementTrackParams: supplementTrack(feed.id),
        }}
        onClickArea={(area, more) => feedClickPing(detailStore, area, more)}
      />
      <DetailSlots detailStore={detailStore} content_id={feed.id} content_type="1" pageName="feed_detail" />
    </Ground>
  )
})
