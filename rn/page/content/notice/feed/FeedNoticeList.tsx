/*
 * Shows what happened to the member's posts and comments as a root page. NoticeList loads from the
 * source and draws each notice through FeedNoticeItem, while FeedNoticeListReducer keeps the
 * loaded pages under feed_notice_list. That name also forms the loading action, so source, slice
 * key and reducer have to agree on it.
 */
import type { ListRenderItemInfo } from 'react-native'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { type FeedNotice, feedNotice } from '@/page/content/notice/feed/FeedNotice'
import { FeedNoticeItem } from '@/page/content/notice/feed/FeedNoticeItem'
import { FeedNoticeListReducer } from '@/page/content/notice/feed/FeedNoticeListReducer'
import { FeedNoticeLogModel } from '@/page/content/notice/feed/FeedNoticeLogModel'
import { NoticeList } from '@/page/content/notice/feed/NoticeList'

/** The path is ours until the server's own is known. */
const source = { name: 'feed_notice_list', path: 'feed/v6/feed_notices', notice: feedNotice }

/**
 * Each notice gets its uuid when the reply is read, so its key survives when unfolding moves it
 * down.
 */
const keyOf = ({ uuid }: FeedNotice, index: number) => uuid ?? String(index)
const renderNotice = ({ item, index }: ListRenderItemInfo<FeedNotice>) => <FeedNoticeItem data={item} idx={index} />

function FeedNotices() {
  const context = usePageContext()
  return (
    <Page pageTitle="动态通知">
      <NoticeList
        source={source}
        renderItem={renderNotice}
        keyExtractor={keyOf}
        onPressHistory={notice => FeedNoticeLogModel.logHistoryClick(context, notice)}
      />
    </Page>
  )
}

/** What happened to the member's posts and comments. */
const FeedNoticeList = createRootPage(FeedNotices, { feed_notice_list: FeedNoticeListReducer })

export default FeedNoticeList
