/*
 * Gives the row of one feed notice its handlers: for a tap on the notice, on the avatar or on the
 * folded comments, and for its coming into view. Both ways of opening go through `useTapOnce`, and
 * a tap on the avatar ends in one of the two. Navigation, the store and tracking all get their
 * data from the page context and the notice passed in.
 */
import { readRoute } from '@/core/config/routeFields'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { createAction } from '@/core/store/createReducer'
import { EXPOSURE_CHANNEL, pingback } from '@/core/tracking/pingback'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import { FeedNoticeLogModel } from '@/page/content/notice/feed/FeedNoticeLogModel'
import { pressAvatarDisabled } from '@/page/content/notice/feed/feedNoticeSenders'

const route = record({ fr: text })

const addComment = createAction('notice_add_comment')<{ idx: number }>

/** What a notice does. Its row is not drawn again for another place in the list, so the handlers stay the same. */
export function useFeedNotice(data: FeedNotice, idx: number) {
  const context = usePageContext()
  const openNotice = useTapOnce(() => FeedNoticeLogModel.openNoticeItem(context, data))
  const openContactDetail = useTapOnce(() => {
    const { ktid: uid, trackable_token } = data
    open_contact_detail({ uid, trackable_token, query: { from: 'feed_notice_list' } })
  })

  return {
    openNotice,
    handleAvatarPress: useEffectEvent(() => (pressAvatarDisabled(data) ? openNotice() : openContactDetail())),
    showComment: useEffectEvent(() => {
      // The action names the notice by place and not by an id, so `idx` has to be the row's
      // present place in the list.
      context.store?.dispatch(addComment({ idx }))
      pingback(EXPOSURE_CHANNEL.FEED_NOTICE_LIST, { action: 'multiple_click' })
    }),
    onShow: useEffectEvent((isShown: boolean) => {
      // Leaving the view records nothing. A notice with an empty `sub_notis_text` has nothing
      // folded to tell of and skips the second record.
      if (!isShown) return
      FeedNoticeLogModel.logNoticeShow(context, data)
      if (data.sub_notis_text) FeedNoticeLogModel.logMultipleShow(context, data)
      const { fr } = readRoute(context.req, route)
      pingback({ exposure_channel: EXPOSURE_CHANNEL.FEED_NOTICE_LIST, u2: data.ktid, fr })
    }),
  }
}
