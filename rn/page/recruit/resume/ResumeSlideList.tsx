/*
 * Shows received résumés as a row of cards to swipe through, with a head that counts them and a
 * panel to switch position. The list state lives in one ResumeSlideStore: its open loads the first
 * page and starts listening, and swipes and choices go back to it through goTo and choose. The
 * carousel takes its index from store.current, so a decision that removes a résumé also settles
 * which card is shown next. Behind the résumés an end card may follow, which waits for the next
 * page, offers a retry or tells that all are processed.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { uniqueId } from '@/core/util/uniqueId'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { AllProcessedView } from '@/page/recruit/resume/AllProcessedView'
import { HeadFilter } from '@/page/recruit/resume/HeadFilter'
import { NotFitProvider } from '@/page/recruit/resume/NotFitProvider'
import { OnlineResumeCard } from '@/page/recruit/resume/OnlineResumeCard'
import { ResumeSlideStore } from '@/page/recruit/resume/ResumeSlideStore'
import { SlideGuide } from '@/page/recruit/resume/SlideGuide'
import { SwitchJobPanel } from '@/page/recruit/resume/SwitchJobPanel'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'

const { Cards, Room } = makeParts(() => ({
  Room: view({ flex: 1 }),
  Cards: view({ flex: 1, paddingTop: 12, paddingBottom: getSafeBottomMargin() + 16 }),
}))

/** Follows the last résumé: the next page, or the end once all have an answer. */
const end: TalentItem = { uid: 'end' }
/** What comes in the place of the end is another card. */
const keyOf = (item: TalentItem, place: number) => (item === end ? `end ${place}` : talentKey(item))
const sides = 16
const gap = 8
/** By the bars above, until the page is laid out. */
const usuallyTaken = 200

/** The résumés that a recruiter has received, one by one. */
const ResumeSlideList = observer(function ResumeSlideList() {
  // The initializer form keeps one store for the life of the page; a store made anew on each
  // render would lose the list and the place in it.
  const [store] = useState(() => new ResumeSlideStore())
  const [sid] = useState(uniqueId)
  // open returns the function that ends its listeners and closes the pages, and the effect hands
  // it to React as its cleanup.
  useEffect(() => store.open(), [store])
  const [isChoosing, setChoosing] = useState(false)
  // The window height only seeds itemHeight on the first render, so 844 gives 644; from then on
  // the height comes from onLayout of Room.
  const { width, height } = useWindowDimensions()
  // Both sides are taken off: a window 390 wide gives cards of 390 - 32 = 358.
  const itemWidth = width - 2 * sides
  // Cards in a row have no height of their own on the device.
  const [itemHeight, setItemHeight] = useState(height - usuallyTaken)
  const { selectPosition, dataList, current, total, hasEnd, isV4 } = store
  // The end card has the index just past the résumés: with three of them, 0 to 2 are résumés and 3
  // is the end. An empty list counts as the end too, since current is then 0.
  const isAtEnd = current >= dataList.length

  // The callback changes only with the height or the store. End observes the store itself, so a
  // new load status reaches it without a new renderCard.
  const renderCard = useCallback(
    (item: TalentItem) => (
      <View style={{ height: itemHeight }}>
        {item === end ? <End store={store} /> : <OnlineResumeCard item={item} />}
      </View>
    ),
    [itemHeight, store],
  )
  // The head counts from one, hence current + 1, and gets a total of 0 when no résumé is on
  // screen. The guide is mounted only on the first card, and only if a second one follows.
  return (
    <Page pageTitle="收到的简历">
      <TalentListProvider
        talents={() => store.dataList}
        pingScene={PingScenes.workbenchApply}
        fr="apply"
        sid={sid}
        position={selectPosition}
      >
        <NotFitProvider>
          <HeadFilter
            selectPosition={selectPosition ?? { name: '全部职位' }}
            total={isAtEnd ? 0 : total}
            current={current + 1}
            dataFetching={dataList.length === 0}
            onClickPositionChange={() => setChoosing(true)}
          />
          <Cards>
            <Room onLayout={({ nativeEvent }) => setItemHeight(nativeEvent.layout.height)}>
              <SnapCarousel
                data={hasEnd ? [...dataList, end] : dataList}
                renderItem={renderCard}
                keyExtractor={keyOf}
                itemWidth={itemWidth}
                gap={gap}
                inset={sides}
                index={current}
                onSnapToItem={store.goTo}
              />
            </Room>
            {dataList.length > 1 && current === 0 ? <SlideGuide /> : null}
          </Cards>
        </NotFitProvider>
      </TalentListProvider>
      <SwitchJobPanel
        visible={isChoosing}
        selectPosition={selectPosition}
        isV4={isV4}
        onChoose={store.choose}
        onClose={() => setChoosing(false)}
      />
    </Page>
  )
})

/** Whoever comes next is on the way, or could not be loaded; or there is nobody left. */
const End = observer(function End({ store }: { store: ResumeSlideStore }) {
  const { isDone, selectPosition, hasHandled, current, dataList, loaderStatus, loadMoreStatus, pages } = store
  // Done comes before the load states: once nobody is left there is nothing to wait for or to
  // retry.
  if (isDone) {
    // A selected position gives 3 whether or not somebody was handled. Without one, a decision
    // since the page was opened gives 1, and none gives 2.
    const type = selectPosition ? 3 : hasHandled ? 1 : 2
    // This card can exist while a résumé is still on screen, because on a team workbench those who
    // passed stay in the list. isShown turns true only when current reaches the end.
    return <AllProcessedView type={type} isShown={current >= dataList.length} countDownComplete={store.choose} />
  }
  // loaderStatus stands for the first page and loadMoreStatus for later ones. The retry must
  // match: a failed first page is loaded again from the start, while a failed later page is asked
  // for alone and keeps the résumés already there.
  const hasFailed = loaderStatus === 'error' || loadMoreStatus === 'error'
  return (
    <BlockLoader
      status={hasFailed ? 'error' : 'loading'}
      loaderErrorTitle={store.loaderErrorMsg}
      onErrorClick={loaderStatus === 'error' ? pages.load : pages.loadMore}
    />
  )
})

export default ResumeSlideList
