/*
 * Draws any kind of notice list, with its loading, error and empty states. useNoticePages supplies
 * the pages and the ways to ask for more; the caller decides how a notice looks and is keyed. With
 * no notices the state fills the page, otherwise it goes into the footer, so a failed further page
 * leaves the loaded ones in view.
 */
import type { ListRenderItem } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import type { NoticeSource } from '@/page/content/notice/feed/fetchNoticeList'
import { useNoticePages } from '@/page/content/notice/feed/useNoticePages'

interface Props<Notice> {
  source: NoticeSource<Notice>
  renderItem: ListRenderItem<Notice>
  keyExtractor: (notice: Notice, index: number) => string
  /** Hears that the member asks for what is older than this notice. */
  onPressHistory: (last: Notice) => void
}

const { History, HistoryText } = makeParts(tokens => ({
  History: touchable({ alignItems: 'center', paddingVertical: 20 }),
  HistoryText: text({ fontSize: 14, lineHeight: 20, color: tokens['common-link'] }),
}))

/** What is unread, and on demand what came before. */
export function NoticeList<Notice>({ source, renderItem, keyExtractor, onPressHistory }: Props<Notice>) {
  const { list, loading, clickMoreAnswer, onEndReached, retry } = useNoticePages(source)
  const messages = list?.messages ?? []
  const last = messages.at(-1)
  // willFetchAgain bridges the gap between an empty unread reply and the request for older
  // notices; without it the list would briefly claim to be empty.
  const isLoading = !list || loading.list === 'fetching' || loading.willFetchAgain
  // An error goes first, since after a failed first request there is no list and isLoading would
  // hide it.
  const status = loading.list === 'error' ? 'error' : isLoading ? 'loading' : last ? 'success' : 'empty'

  const showHistory = () => {
    // An empty list has no notice to report, but the request still goes out.
    if (last) onPressHistory(last)
    clickMoreAnswer()
  }
  const end = loading.show_loadHistory ? (
    <History onPress={showHistory}>
      <HistoryText>查看更早的通知</HistoryText>
    </History>
  ) : (
    <FooterLoader status="empty" footerText="没有更早的通知了" />
  )
  // While more pages exist the footer stays blank, as reaching the end loads the next.
  const next = list?.more ? null : end
  return (
    <InView mode="scrollView">
      <KTFlatList
        data={messages}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        onEndReachedThreshold={0.5}
        onEndReached={onEndReached}
        ListEmptyComponent={
          <BlockLoader
            status={status}
            loaderErrorTitle={loading.errorMsg}
            onErrorClick={retry}
            emptyText="还没有通知"
          />
        }
        ListFooterComponent={
          last && (status === 'success' ? next : <FooterLoader status={status} onErrorClick={retry} />)
        }
      />
    </InView>
  )
}
