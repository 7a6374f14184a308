/*
 * Lists new comments under followed content, page by page. The fetcher feeds usePagedList, and
 * PagedFlatList draws what it holds.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import { getListApi } from '@/page/content/notice/community/followedContent'
import { FollowContentNoticeItem } from '@/page/content/notice/interaction/FollowContentNoticeItem'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'

/**
 * Gives the reply together with the number of the page to ask for next: page 1 gives 2. The number
 * goes up after the last page too, so it does not mark the end.
 */
const fetcher = async (page: number) => [await getListApi({ page }), page + 1] as const

/**
 * Only a missing id falls back to target_uid.
 */
const keyOf = ({ id, target_uid }: InteractionNotice) => String(id ?? target_uid)
const renderNotice = ({ item }: { item: InteractionNotice }) => <FollowContentNoticeItem item={item} />

/** What is new under the content that the member follows. */
export function FollowedContentList() {
  const notices = usePagedList({ fetcher })
  return (
    <PagedFlatList pages={notices} keyExtractor={keyOf} renderItem={renderNotice} emptyText="关注的内容还没有新评论" />
  )
}
