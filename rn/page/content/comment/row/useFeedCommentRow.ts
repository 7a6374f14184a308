/*
 * Turns the taps on a comment row into calls of the callbacks that a page with a reducer store
 * passes in, and of the shared helpers for menu, sharing and navigation. The like is shown at once
 * from local state, while the dislike is read from the record and left for the page to change.
 * Most callbacks are optional, and an action whose callback is absent does nothing or falls back
 * to the row's own way. What it returns is wrapped against hasty taps, while the inner functions
 * stay bare so that they can call each other.
 */
import { useRef } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openRepliesByVersion } from '@/page/content/comment/row/openCommentReplies'
import { chooseFromMenu } from '@/page/content/comment/row/parts/chooseFromMenu'
import { buildModalOptions, type CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import { openCommentAuthor } from '@/page/content/comment/row/parts/openCommentAuthor'
import { shareComment } from '@/page/content/comment/row/parts/shareComment'
import { commentUnwilled } from '@/page/content/comment/row/parts/unwillComment'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'
import { useRowLike } from '@/page/content/comment/row/parts/useRowLike'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { CommentClickArea } from '@/page/record/feed/feedEvents'

/**
 * Read from the page's route when the row gets no `pannableShowDirection` of its own.
 */
const route = record({ pannable_show_direction: text })

type Id = CommentRecord['id']

/** What the page's store does. A request that fails rejects, and the page tells why. */
interface StoreActions {
  /**
   * `like` and `likes` describe the state after the tap: from 5 likes without the reader's, it is
   * called with 1 and 6.
   */
  fetchCommentLike?: (liked: {
    context: PageContextValue
    /** The author. */
    u?: Id
    like: 0 | 1
    likes: number
    cid: Id
    index: number
  }) => Promise<unknown> | unknown
  /**
   * `cancel` is 1 when the reader takes the dislike back.
   */
  fetchCommentUnwill?: (unwilled: {
    cid: Id
    cancel: 0 | 1
  }) => Promise<{ data?: { is_landlord?: unknown } } | undefined>
  /** Asks the member first: `n` answers go with the comment. */
  deleteComment?: (deleted: { context: PageContextValue; cids: Id; n: number }) => void
  foldComment?: (folded: { context: PageContextValue; cid: Id; status: 1 }) => void
  /** In the place of the page with all answers. */
  clickComment?: (comment: CommentRecord) => void
  clickPing?: () => void
}

export interface FeedCommentRowProps extends StoreActions {
  data: CommentRecord
  feed: FeedItem
  /** Its place among the comments. */
  index: number
  /** Names the page in the records of taps. */
  fromPage?: string
  pannableShowDirection?: number | string
  /** How many answers there are where the comment does not say so. */
  relpyCnt?: number
}

/** What the reader can do to a comment of a page with a reducer store. */
export function useFeedCommentRow(props: FeedCommentRowProps) {
  const { data, feed, index, fromPage = 'main_feed_list', pannableShowDirection, relpyCnt = 0 } = props
  const context = usePageContext()
  const { react_id, auth_info, req, src_page } = context
  const { id: cid, u, cmt = [] } = data
  // Governs both the share icon and 分享 in the long-press menu, so the two appear together.
  const canShare = feed.style1 !== undefined
  const isUnwilling = useRef(false)
  // The promise has to be returned: `useRowLike` waits for it, and restores the old like when it
  // rejects.
  const { liked, like_cnt, onLike } = useRowLike(data, ({ liked, like_cnt: likes }) =>
    props.fetchCommentLike?.({ context, u: u?.id, like: liked ? 1 : 0, likes, cid, index }),
  )

  const ping = (clickarea: number) =>
    logV2('', 'feed_feeddetails_comments_click', {
      fid: feed.id,
      cmtid: cid,
      likenum: like_cnt,
      rn: 1,
      comment_level: 1,
      page_belong: fromPage,
      clickarea,
    })

  const tapOnce = useTapOnce((act: () => void) => act())
  const openFeedcommentlv2 = (answer?: CommentRecord) => {
    // Older hosts have no input that an own comment without answers could open with.
    const isOld = !KeltoNative.getEmoji
    // `openMenu` is declared further down. That works because this runs on a tap, when the hook's
    // body has long finished.
    if (isOld && cmt.length === 0 && isSameId(u?.id, auth_info.u)) return openMenu(data)
    openRepliesByVersion(context, {
      comment: data,
      feed,
      answer,
      isFoldedComment: !isOld && req.component === 'CommentFoldPage',
      pannable_show_direction: pannableShowDirection ?? readRoute(req, route).pannable_show_direction,
      src_page,
    })
  }
  // A page with `clickComment` takes over entirely, the case of older hosts included.
  const open = () => (props.clickComment ? props.clickComment(data) : openFeedcommentlv2())

  const onClickCommentReply = (clickarea: number) => {
    open()
    ping(clickarea)
  }

  const share = (fr: string) => shareComment(data, { react_id, fr })

  const choose = (item: CommentMenuItem) => {
    // Caught by its words before the shared chooser, which has no action for folding.
    if (item.text === '折叠评论') return props.foldComment?.({ context, cid, status: 1 })
    chooseFromMenu(context, item, data, {
      reply: () => onClickCommentReply(CommentClickArea.long_press_comment_reply),
      share: () => share('cmt_share'),
      // A count of 0 in the comment stands; `relpyCnt` steps in only where `n` is null or
      // undefined.
      delete: () => props.deleteComment?.({ context, cids: cid, n: data.n ?? relpyCnt }),
    })
  }
  // The items are built from the row's own comment, whichever record was pressed.
  const { openMenu, menu } = useCommentMenu({ feed, itemsFor: () => buildModalOptions(data, canShare), choose })

  const onLikeComment = useDeliberateTap(liked, () => {
    // `liked` and `like_cnt` are those of the render that was tapped, so the record holds the
    // count before the change.
    ping(liked ? CommentClickArea.unlike : CommentClickArea.like)
    if (props.fetchCommentLike) onLike()
  })

  const onUnwillComment = useDeliberateTap(Boolean(data.is_unwill), async () => {
    if (!props.fetchCommentUnwill) return
    const cancel = data.is_unwill ? 1 : 0
    logV2('', 'feed_detail.comment_area.unlike.click', {
      fid: feed.id,
      comment_id: cid,
      comment_level: index === 0 ? 1 : 2,
      action_type: cancel ? 'cancel' : 'confirm',
    })
    // A second tap during a request is logged above but asks nothing. A ref, unlike state, is up
    // to date at once, without a new render.
    if (isUnwilling.current) return
    isUnwilling.current = true
    try {
      const answer = await props.fetchCommentUnwill({ cid, cancel })
      // Taking a dislike back ends without a toast; `finally` still frees the row for the next
      // tap.
      if (cancel) return
      const sinks = Boolean(answer?.data?.is_landlord) && index === 0
      if (sinks) commentUnwilled.send({ fid: feed.id, cid })
      toast(sinks ? '作者踩过的评论，默认排序沉底' : '踩过的评论将减少曝光')
    } catch {
      // The page has told why.
    } finally {
      isUnwilling.current = false
    }
  })

  return {
    liked,
    like_cnt,
    menu,
    openMenu: () => openMenu(data),
    openFeedcommentlv2: (answer?: CommentRecord) => tapOnce(() => openFeedcommentlv2(answer)),
    // The menu's reply calls the inner function of this name directly, without `tapOnce`.
    onClickCommentReply: (clickarea: number) => tapOnce(() => onClickCommentReply(clickarea)),
    onUnwillComment,
    onShare: canShare ? () => tapOnce(() => share('cmt_share_icon')) : undefined,
    onClickComment: () =>
      tapOnce(() => {
        open()
        // `clickPing` replaces the row's own record of the tap, so it is not counted twice.
        if (props.clickPing) props.clickPing()
        else ping(CommentClickArea.comment_text)
      }),
    onLikeComment,
    openContact: () =>
      tapOnce(() => {
        // An anonymous author's tap ends here, before `openCommentAuthor` could lead to a profile.
        if (!u?.is_anony) openCommentAuthor(data, { react_id, fid: feed.id })
      }),
  }
}
