import { throttle } from 'es-toolkit'
import { useEffect, useMemo, useRef, useState } from 'react'
import { Dimensions, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { pingbackV2 } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { setLastScroll } from '@/page/content/article/lastScroll'
import { articleStore } from '@/page/content/article/store/articleStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  /** Goes into all records. */
  recommended: object
  /** The reader has come to the end of the text. */
  onEnd: () => void
  /** They are about to. */
  onNearEnd: () => void
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** How long the way to the top is offered. */
const offerTime = 2000
/** The title bar changes a little before the header has gone. */
const overlap = 42

/** Where the reader is in an article. The page is drawn anew only when the title bar or the way to the top changes. */
export function useArticleScroll({ recommended, onEnd, onNearEnd }: Props) {
  const context = usePageContext()
  const { get, dispatch } = articleStore(context)
  const list = useRef<FlatList<CommentRecord>>(null)
  const [tabFixed, fixTab] = useState(false)
  const [showTopButton, offerTop] = useState(false)
  const topTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [at] = useState(() => ({
    scrollY: 0,
    /** Where the finger was put down. */
    startY: 0,
    /** How high the text is, and where it ends: known once the place has grown by it. */
    textHeight: 0,
    endOfContent: 0,
    isReadThrough: false,
    /** Where the comments begin. */
    comments: 0,
    wasOffered: false,
    /** Where the reader was before the comment button led away; nothing while they are there. */
    readPosition: undefined as number | undefined,
  }))

  /** Where the parts of the page lie. */
  const [places] = useState(() => ({
    onHeaderHeight: (header: number) => dispatch('headline_detail_elements_height', { header }),
    onTextLoad(height: number) {
      at.textHeight = height
    },
    onTextEnd(y: number) {
      at.endOfContent = y
    },
    onCommentsPlace(y: number) {
      at.comments = y
    },
  }))

  const follow = useEffectEvent((offset: number) => {
    const { header = Number.POSITIVE_INFINITY } = get('elements_height')
    fixTab(Math.ceil(offset) >= header - overlap)

    clearTimeout(topTimer.current)
    const isGoingUp = at.startY > offset
    offerTop(isGoingUp)
    if (isGoingUp) {
      topTimer.current = setTimeout(() => offerTop(false), offerTime)
      if (!at.wasOffered) pingbackV2('headline_article_detail_backtop_show', { context, ...recommended })
      at.wasOffered = true
    }

    const { feed } = get('data') ?? {}
    if (!feed) return
    setLastScroll(feed.id, offset)
    if (at.textHeight === 0 || at.endOfContent < at.textHeight) return
    const { height } = Dimensions.get('window')
    if (offset >= at.endOfContent - height && !at.isReadThrough) {
      at.isReadThrough = true
      onEnd()
    }
    if (offset >= at.endOfContent - height / 2) onNearEnd()
  })
  // The list itself has to know every step.
  const followSlowly = useMemo(() => throttle(follow, 500), [])
  useEffect(
    () => () => {
      followSlowly.cancel()
      clearTimeout(topTimer.current)
    },
    [followSlowly],
  )

  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: true })
  return {
    places,
    tabFixed,
    showTopButton,
    goTop: () => scrollTo(0),
    scrollToComments: () => scrollTo(at.comments),
    /** To the comments, and back to where the reader was. */
    toggleComments() {
      if (at.readPosition !== undefined) {
        scrollTo(at.readPosition)
        at.readPosition = undefined
        return
      }
      at.readPosition = at.scrollY
      if (get('comment_data')?.page === 0) list.current?.scrollToEnd({ animated: true })
      else scrollTo(at.comments)
    },
    listProps: {
      listRef: list,
      onScroll({ nativeEvent }: ScrollEvent) {
        at.scrollY = nativeEvent.contentOffset.y
        followSlowly(at.scrollY)
      },
      onScrollBeginDrag({ nativeEvent }: ScrollEvent) {
        at.startY = nativeEvent.contentOffset.y
      },
    },
  }
}
