/*
 * Keeps the feed notices and their loading state. Loading and unfolding come from the shared
 * noticeSlice functions; only moving a theme to another page is particular to this list.
 */
import type { MapOf } from 'immutable'
import { type Action, createReducer } from '@/core/store/createReducer'
import { isSameId } from '@/core/util/isSameId'
import { fromQuery } from '@/core/util/query'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import {
  addNotices,
  changeLoading,
  changeNotices,
  type NoticeSlice,
  noNotices,
  unfoldNotice,
} from '@/page/content/notice/feed/noticeSlice'

type Slice = MapOf<NoticeSlice<FeedNotice>>

interface Moved {
  data: { pathname: string; theme_id: number | string; target: string }
}

/** A theme has another page now: the notices that lead to the old one follow, folded ones too. */
const moveTheme = (slice: Slice, { payload: { data } }: Action<Moved>) => {
  const leadsThere = ({ target = '' }: FeedNotice) => {
    // Without a question mark indexOf gives -1, so the slice starts at 0 and the whole target is
    // read as a query.
    const { id } = fromQuery(target.slice(target.indexOf('?') + 1))
    // The id alone is not enough: other?id=31 leads elsewhere.
    return target.includes(data.pathname) && isSameId(id, data.theme_id)
  }
  // Folded notices are checked on their own, whether or not their holder leads to the theme.
  const follow = (notice: FeedNotice): FeedNotice => ({
    ...notice,
    ...(leadsThere(notice) && { target: data.target }),
    ...(notice.sub_notis && { sub_notis: notice.sub_notis.map(follow) }),
  })
  return changeNotices(slice, notices => notices.map(follow))
}

/** The notices about posts and comments. */
export const FeedNoticeListReducer = createReducer(noNotices<FeedNotice>(), {
  notice_list: addNotices<FeedNotice>,
  change_feed_notice_list_loading: changeLoading<FeedNotice>,
  notice_add_comment: unfoldNotice<FeedNotice>,
  change_cube_notice_list: moveTheme,
})
