/*
 * Lays out a paged list of talents as a carousel, or shows a loader while there are none: loading,
 * failed or empty. The width of the window sets the size of a card and the distance between
 * slides, and one animated offset, handed to the carousel and to the cards, ties their scale to
 * the scrolling. The list and the actions belong to the caller; kept here are the place and the
 * offset.
 */
import { type ReactNode, useCallback, useState } from 'react'
import { Animated, useWindowDimensions } from 'react-native'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { PagedListState } from '@/core/list/usePagedList'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { type SlideActions, scaleRatio, TalentSlideCard } from '@/page/recruit/slide/TalentSlideCard'
import { TalentSlidePlaceholder } from '@/page/recruit/slide/TalentSlidePlaceholder'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'

interface Props extends SlideActions {
  pageTitle: string
  talents: PagedListState<TalentItem>
  pingScene: string
  /** The source of chats and coupons. */
  fr: string
  largeCardHeight: number
  emptyText: string
  /** Lies over the page. */
  children?: ReactNode
}

const { Slides } = makeParts(() => ({ Slides: view({ flex: 1, justifyContent: 'center' }) }))

/** On both sides of the card in the middle, where the next ones show. */
const sides = 28
const gap = 8

/** Talents that are looked at one by one. */
export function TalentSlides({ pageTitle, talents, pingScene, fr, largeCardHeight, emptyText, ...props }: Props) {
  const { onDislike, children } = props
  const { list, status, errorMsg, refresh } = talents
  // On a window 375 wide a card is 375 - 56 = 319 wide, and the next slide begins 319 + 8 = 327
  // further on.
  const width = useWindowDimensions().width - 2 * sides
  const slideGap = width + gap
  const [currentIndex, setCurrentIndex] = useState(0)
  // Made once by the initializer and kept across renders; a new value would cut the cards off from
  // the scrolling.
  const [scrollOffset] = useState(() => new Animated.Value(0))
  // Callers pass new functions on each render. Wrapped like this, the cards get the latest ones
  // without `renderItem` having to depend on them.
  const onDirectChat = useEffectEvent(props.onDirectChat)
  const dislike = useEffectEvent((talent: TalentItem) => onDislike?.(talent))

  // `dislike` exists even when the caller gave no `onDislike`, so this flag decides whether the
  // cards get it, and with it the button.
  const canDislike = onDislike !== undefined
  const listLength = list.length
  // Kept the same between renders until a size or the count changes. `listLength` has to be among
  // the dependencies, since each header shows it: after one of 10 leaves, the others must read 9.
  const renderItem = useCallback(
    (item: TalentItem, index: number) => (
      <TalentSlideCard
        data={item}
        index={index}
        listLength={listLength}
        width={width}
        largeCardHeight={largeCardHeight}
        slideGap={slideGap}
        scrollOffsetAnimatedValue={scrollOffset}
        onDirectChat={onDirectChat}
        onDislike={canDislike ? dislike : undefined}
      />
    ),
    [listLength, width, largeCardHeight, slideGap, scrollOffset, canDislike],
  )
  return (
    <Page pageTitle={pageTitle}>
      <Slides>
        {listLength > 0 ? (
          <TalentListProvider talents={() => list} pingScene={pingScene} fr={fr}>
            <SnapCarousel
              data={list}
              renderItem={renderItem}
              keyExtractor={talentKey}
              itemWidth={width}
              gap={gap}
              inset={sides}
              // Whoever was last may have left.
              index={Math.min(currentIndex, listLength - 1)}
              onSnapToItem={setCurrentIndex}
              scrollOffset={scrollOffset}
            />
          </TalentListProvider>
        ) : (
          <BlockLoader
            status={status === 'success' ? 'empty' : status}
            CustomLoadingView={
              <TalentSlidePlaceholder
                slideGap={slideGap}
                smallCardWidth={width / scaleRatio}
                smallCardHeight={largeCardHeight / scaleRatio}
              />
            }
            loaderErrorTitle={errorMsg}
            onErrorClick={refresh}
            emptyText={emptyText}
          />
        )}
      </Slides>
      {children}
    </Page>
  )
}
