/*
 * Draws one store's talks as a list that refreshes on a pull and loads more near its end.
 * Everything shown comes from the observed store: its rows, the two ids before which a heading
 * goes, and the loading states. Mounting starts the first load and unmounting closes the paging. A
 * return from the chat page tells the store which talk to look at again. Loading, failure and
 * emptiness take the list's place while it has no rows, and move to the footer once it has some.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useCallback, useEffect } from 'react'
import { type FlatList, type ListRenderItemInfo, View } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useTheme } from '@/components/theme/useTheme'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { CommunicationListFooter } from '@/page/job/contact/CommunicationListFooter'
import type { CommunicationRecord } from '@/page/job/contact/CommunicationRecord'
import type { CommunicationStore } from '@/page/job/contact/CommunicationStore'
import { OtherTitle } from '@/page/job/contact/communicationParts'
import { TalkCard } from '@/page/job/contact/TalkCard'

interface Props {
  store: CommunicationStore
  listRef?: Ref<FlatList>
  header?: ReactNode
  /** Above the first talk with somebody who stays anonymous. */
  anonymousTitle?: ReactNode
  /** In the place of the others, where there are none. */
  empty: ReactNode
}

/** The pages in which these lists stand. */
const ownPages = ['job_recent_communicated', 'apply_job_management']

const keyOf = ({ id }: CommunicationRecord) => String(id)

/** The talks of one list. A card that the member comes back from shows what became of the talk. */
export const TalkList = observer(function TalkList({ store, listRef, header, anonymousTitle, empty }: Props) {
  // Reading these here, inside the observer, is what makes the list render again when the store
  // changes them.
  const { data, firstOlder, firstAnonymous, pages, loaderStatus, loadMoreStatus, loaderErrorMsg } = store
  const { tokens } = useTheme()
  useEffect(() => {
    // Another `pages` object closes the old one before the new one loads. Its methods are handed
    // on as bare functions here and below, so they must work without `this`.
    pages.load()
    return pages.close
  }, [pages])
  usePageSwitch((left, entered) => {
    // Both ends are checked: leaving the chat for some other page changes nothing in this list.
    const isBack = left.kt_page_name === 'im_message_box_page' && ownPages.includes(entered.kt_page_name ?? '')
    if (isBack) store.comeBackFrom(left.mid)
  })

  // The headings are part of the row whose id matches, so they move with it. A changed id or title
  // gives a new function, and with it the rows are drawn anew.
  const renderTalk = useCallback(
    ({ item }: ListRenderItemInfo<CommunicationRecord>) => (
      <>
        {item.id === firstOlder ? <OtherTitle>更早的沟通</OtherTitle> : null}
        {item.id === firstAnonymous ? anonymousTitle : null}
        <TalkCard talk={item} />
      </>
    ),
    [firstOlder, firstAnonymous, anonymousTitle],
  )
  // Anonymous talks stand behind the usual ones, so an anonymous first row means that there are no
  // usual ones. The list then has rows and would not show its empty component, so the header shows
  // `empty` instead. Without rows this is false, and `empty` does not appear twice.
  const hasOnlyAnonymous = data[0]?.anonymous === 1
  const isLoading = loadMoreStatus === 'loading'
  return (
    <KTFlatList
      listRef={listRef}
      data={data}
      keyExtractor={keyOf}
      renderItem={renderTalk}
      refreshing={pages.refreshing}
      onRefresh={pages.refresh}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // 'success' stands for more to come. While a page is loading, or after one failed,
        // reaching the end asks for nothing; after a failure only a tap on the footer does.
        if (loadMoreStatus === 'success') pages.loadMore()
      }}
      onViewableItemsChanged={store.onViewableItemsChanged}
      contentContainerStyle={[panel, { backgroundColor: tokens['bg-card'] }]}
      ListHeaderComponent={
        <>
          {header}
          {hasOnlyAnonymous ? empty : null}
        </>
      }
      ListEmptyComponent={
        loaderStatus === 'empty' ? (
          <View>{empty}</View>
        ) : (
          <BlockLoader status={loaderStatus} loaderErrorTitle={loaderErrorMsg} onErrorClick={pages.load} />
        )
      }
      ListFooterComponent={
        data.length === 0 ? null : loadMoreStatus === 'error' ? (
          <FooterLoader status="error" errorText={`${loaderErrorMsg}，点击重试`} onErrorClick={pages.loadMore} />
        ) : (
          <CommunicationListFooter
            loading={isLoading}
            hasMore={loadMoreStatus === 'success'}
            canLoadOther={store.canLoadOther}
            loadOther={store.loadOther}
          />
        )
      }
    />
  )
})

const panel = {
  flexGrow: 1,
  paddingTop: 12,
  paddingHorizontal: 8,
  paddingBottom: 70,
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
}
