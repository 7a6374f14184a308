import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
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

const { Cards } = makeParts(() => ({
  Cards: view({ flex: 1, paddingTop: 12, paddingBottom: getSafeBottomMargin() + 16 }),
}))

/** Follows the last résumé once all have an answer. */
const end: TalentItem = { uid: 'end' }
const sides = 16
const gap = 8

/** The résumés that a recruiter has received, one by one. */
const ResumeSlideList = observer(function ResumeSlideList() {
  const [store] = useState(() => new ResumeSlideStore())
  useEffect(() => store.open(), [store])
  const [isChoosing, setChoosing] = useState(false)
  const itemWidth = useWindowDimensions().width - 2 * sides
  const { selectPosition, dataList, current, total, isDone, isV4, hasHandled, loaderStatus, pages } = store
  const isLoading = dataList.length === 0 && !isDone
  const status = loaderStatus === 'success' ? store.loadMoreStatus : loaderStatus
  const isAtEnd = current >= dataList.length
  const doneType = selectPosition ? 3 : hasHandled ? 1 : 2

  const renderCard = useCallback(
    (item: TalentItem) =>
      item === end ? (
        <AllProcessedView type={doneType} isShown={isAtEnd} countDownComplete={store.choose} />
      ) : (
        <OnlineResumeCard item={item} />
      ),
    [doneType, isAtEnd, store],
  )
  return (
    <Page pageTitle="收到的简历">
      <TalentListProvider
        talents={() => store.dataList}
        pingScene={PingScenes.workbenchApply}
        fr="apply"
        position={selectPosition}
      >
        <NotFitProvider>
          <HeadFilter
            selectPosition={selectPosition ?? { name: '全部职位' }}
            total={isAtEnd ? 0 : total}
            current={current + 1}
            dataFetching={isLoading}
            onClickPositionChange={() => setChoosing(true)}
          />
          <Cards>
            {isLoading ? (
              <BlockLoader
                status={status === 'error' ? 'error' : 'loading'}
                loaderErrorTitle={store.loaderErrorMsg}
                onErrorClick={loaderStatus === 'error' ? pages.load : pages.loadMore}
              />
            ) : (
              <SnapCarousel
                data={isDone ? [...dataList, end] : dataList}
                renderItem={renderCard}
                keyExtractor={talentKey}
                itemWidth={itemWidth}
                gap={gap}
                inset={sides}
                index={current}
                onSnapToItem={store.goTo}
                style={filling}
              />
            )}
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

export default ResumeSlideList

const filling = { flex: 1 }
