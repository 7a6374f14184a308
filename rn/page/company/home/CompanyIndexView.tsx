/*
 * Lays the page out in three layers: a ground that may carry the company's picture, the header
 * with its pinned tabs, and the title bar on top. The measured height of the header sets that of
 * the ground, and the scroll offset of the list moves the ground up with it. Which tab is open is
 * decided by the parent; taps and changes are only reported to it.
 */
import { type ReactNode, type Ref, useState } from 'react'
import { Animated, View } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { PageSpin } from '@/components/page/PageSpin'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, view } from '@/components/parts/Part'
import { PinnedTabs, type PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import type { CompanyTab } from '@/page/company/data/companyTabs'
import type { SkinStyle } from '@/page/company/data/defaultSkinStyle'

interface Props {
  ref?: Ref<PinnedTabsHandle>
  tabs: readonly CompanyTab[]
  /** None while nobody knows on which the page opens. */
  openTab?: string
  /** Over the company's own picture. */
  skin?: SkinStyle
  /**
   * Made by the parent, which gives it to the title bar too. The list writes its offset into it
   * directly, so scrolling moves the ground without a React render.
   */
  scrollY: Animated.Value
  titleBar: ReactNode
  header: ReactNode
  renderPage: (key: string) => ReactNode
  onPressTab: (tab: CompanyTab) => void
  onChangeTab: (key: string) => void
}

/**
 * The body starts below the title bar, while the ground begins at the very top and is cut off by
 * the wrap as it slides away.
 */
const { PageWrap, Ground, Picture, Shade, Body, Loading } = makeParts(tokens => ({
  PageWrap: view({ flex: 1, overflow: 'hidden', backgroundColor: tokens['bg-page'] }),
  // Under the title bar too.
  Ground: part(Animated.View, { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: tokens['bg-card'] }),
  Picture: netImage({ width: '100%', height: '100%' }),
  // What lies over it can be read on any picture.
  Shade: view({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.35)' }),
  Body: view({ flex: 1, marginTop: BAR_HEIGHT }),
  Loading: view({ flex: 1, paddingVertical: 48 }),
}))

/** The look of a company's home: its head, and the tabs that stay when that has gone. */
export function CompanyIndexView({ ref, tabs, openTab = '', skin, scrollY, titleBar, header, ...props }: Props) {
  // Zero until the first layout, when the ground is only as high as the title bar. With a header
  // of 300 it becomes BAR_HEIGHT + 300, and scrolled by 120 it stands 120 higher.
  const [headerHeight, setHeaderHeight] = useState(0)
  // False for an empty key as well as for one that is not among the tabs; a spinner is then handed
  // over as the panes.
  const isOpen = tabs.some(({ key }) => key === openTab)
  // Later siblings are drawn over earlier ones, so the title bar has to come last and the ground
  // first.
  return (
    <PageWrap>
      <Ground
        style={{ height: BAR_HEIGHT + headerHeight, transform: [{ translateY: Animated.multiply(scrollY, -1) }] }}
      >
        {skin ? (
          <>
            <Picture source={{ uri: skin.backgroundUrl }} resizeMode="cover" />
            <Shade />
          </>
        ) : null}
      </Ground>
      <Body>
        <PinnedTabs
          ref={ref}
          tabs={tabs.map(({ key, name = '' }) => ({ key, name }))}
          openTab={openTab}
          returnsAtOnce
          header={<View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>}
          renderTabBar={bar => (
            <ScrollableTabBar
              {...bar}
              goToPage={index => {
                // The bar's tabs are mapped one to one from this list, so its index fits here.
                // This goToPage stands after the spread and replaces the bar's own: a tap reaches
                // the parent first, which decides whether to move.
                const tab = tabs[index]
                if (tab) props.onPressTab(tab)
              }}
              {...(skin && { titleStyleActive: skin.tabActiveStyle })}
            />
          )}
          renderPage={props.renderPage}
          panes={
            isOpen ? undefined : (
              <Loading>
                <PageSpin />
              </Loading>
            )
          }
          onChangeTab={props.onChangeTab}
          onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        />
      </Body>
      {titleBar}
    </PageWrap>
  )
}
