import { type ReactElement, type ReactNode, type Ref, useState } from 'react'
import { Animated, type FlatList } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { TitleBar } from '@/components/bar/TitleBar'
import { useIsPast } from '@/components/bar/useIsPast'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  listRef: Ref<FlatList<ReactElement>>
  /** In the title bar, once the name in the page has scrolled away. */
  title?: string
  /** The page begins with a dark picture. */
  isOnPicture: boolean
  menu: ReactNode
  /** From the top of the page down, each with a key. */
  sections: readonly ReactElement[]
  /** Of the topic without its posts. */
  status: LoadStatus
  errorTitle?: string
  errorDesc?: string
  onRetry?: () => void
  refreshing: boolean
  onRefresh: () => void
  /** Floats over the end of the page. */
  children: ReactNode
}

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/** The page of a topic. */
export function GlobalTopicDetailView({ listRef, title, isOnPicture, menu, sections, status, ...props }: Props) {
  const [scrollY] = useState(() => new Animated.Value(0))
  if (status !== 'success')
    return (
      <Frame>
        <TitleBar />
        <BlockLoader
          status={status}
          loadingType="skeleton"
          loaderErrorTitle={props.errorTitle}
          loaderErrorDesc={props.errorDesc}
          onErrorClick={props.onRetry}
          emptyText="话题不存在或已下线"
        />
      </Frame>
    )
  return (
    <Frame>
      <ExposureContainer exposureMode="scrollView">
        <KTFlatList
          listRef={listRef}
          isMainScrollView
          data={sections}
          keyExtractor={keyOf}
          renderItem={drawSection}
          refreshing={props.refreshing}
          onRefresh={props.onRefresh}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        />
      </ExposureContainer>
      <TopicTitleBar scrollY={scrollY} title={title} isOnPicture={isOnPicture} menu={menu} />
      {props.children}
    </Frame>
  )
}

interface BarProps extends Pick<Props, 'title' | 'isOnPicture' | 'menu'> {
  scrollY: Animated.Value
}

/** Dark as long as it lies on a picture. */
function TopicTitleBar({ scrollY, title, isOnPicture, menu }: BarProps) {
  const hasLeft = useIsPast(scrollY, BAR_HEIGHT / 2)
  return (
    <TitleBar.AnimatedTitleBar
      animateScrollY={scrollY}
      scrollTitle={title}
      dark={isOnPicture ? !hasLeft : undefined}
      rightNode={menu}
    />
  )
}

const keyOf = ({ key }: ReactElement) => String(key)
const drawSection = ({ item }: { item: ReactElement }) => item
