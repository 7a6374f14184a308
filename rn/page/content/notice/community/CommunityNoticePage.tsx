/*
 * Draws the hub of community notices: one block for each kind in the store's order, with previews
 * of single notices inside. useCommunityNotices supplies the store and the handlers, while
 * loading, failure and emptiness are passed to Page, whose error tap runs load again. The observer
 * wrapper redraws the hub when a tap replaces an entry in the store.
 */
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { ScrollView } from 'react-native'
import { Page } from '@/components/page/Page'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { NoticeEntryBlock } from '@/page/content/notice/community/NoticeEntryBlock'
import { renderItemContent } from '@/page/content/notice/community/renderItemContent'
import { useCommunityNotices } from '@/page/content/notice/community/useCommunityNotices'

/** The kinds of notices that the community sends, each with some of them. */
const CommunityNoticePage = observer(function CommunityNoticePage() {
  const { store, load, onPressLevel1Notice, _onPressOutNotice, renderOutsideChildrenWithPing } = useCommunityNotices()
  const { tokens } = useTheme()
  // Read during the observed render, so that a change to one of the three redraws the page.
  const { loaderStatus, loaderErrorMsg, noticeForRender } = store

  return (
    <Page
      pageTitle="社区通知"
      loaderStatus={loaderStatus}
      loaderErrorTitle={loaderErrorMsg}
      onErrorClick={load}
      emptyText="还没有通知"
    >
      <ExposureContainer exposureMode="scrollView">
        <ScrollView contentContainerStyle={{ backgroundColor: tokens['bg-page'] }}>
          {noticeForRender.map((entry, place) => (
            <NoticeEntryBlock
              key={entry.notice_type}
              entry={entry}
              isLast={place === noticeForRender.length - 1}
              onPress={() => onPressLevel1Notice(entry)}
            >
              {entry.items?.map((item, index) => {
                // The index is the place in entry.items, and delete1Badge finds the notice by it,
                // so items must not be filtered or reordered before this map.
                const element = renderItemContent(entry, { item, onPress: () => _onPressOutNotice(entry, item, index) })
                // A kind without a renderer gives null here, which NoticeEntryBlock does not count
                // as a notice.
                return element ? (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a notice may stand there twice
                  <Fragment key={index}>{renderOutsideChildrenWithPing(entry, item, element)}</Fragment>
                ) : null
              })}
            </NoticeEntryBlock>
          ))}
        </ScrollView>
      </ExposureContainer>
    </Page>
  )
})

export default CommunityNoticePage
