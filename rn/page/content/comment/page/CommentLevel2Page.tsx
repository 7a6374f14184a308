import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useTheme } from '@/components/theme/useTheme'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { CommentLevel2Bar } from '@/page/content/comment/page/CommentLevel2Bar'
import { CommentLevel2View } from '@/page/content/comment/page/CommentLevel2View'
import { useLevel2Page } from '@/page/content/comment/page/useLevel2Page'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import { PostShots } from '@/page/content/feed/pages/share/PostShots'

function openAnswers({ req }: PageContextValue) {
  const store = new CommentLv2Store()
  store.initFromRoute(req)
  return store
}

/** Of the comment its last words stay above the answers. */
const inSight = 60

/** All answers to a comment under a post. */
const CommentLevel2Page = observer(function CommentLevel2Page() {
  const context = usePageContext()
  const { isDark } = useTheme()
  const [lv2Store] = useState(() => openAnswers(context))
  const { initData, openKeyboard } = useLevel2Page(lv2Store)
  const { feed } = lv2Store.headerData
  useStatusBarStyle({ barLightStyle: !isDark })

  const list = useRef<FlatList<CommentRecord>>(null)
  const sourceHeight = useRef(0)
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(scrollTimer.current), [])
  const scrollToAnswers = () => {
    const scroll = () => list.current?.scrollToOffset({ offset: Math.max(0, sourceHeight.current - inSight) })
    // The board is closed by then.
    scrollTimer.current = setTimeout(scroll, 250)
  }

  return (
    <>
      <CommentLevel2View
        lv2Store={lv2Store}
        listRef={list}
        onRetry={initData}
        onWrite={() => openKeyboard()}
        onSourceLayout={({ nativeEvent }) => (sourceHeight.current = nativeEvent.layout.height)}
      >
        <CommentLevel2Bar lv2Store={lv2Store} onAnswerAdded={scrollToAnswers} />
      </CommentLevel2View>
      {feed ? <PostShots feed={feed} /> : null}
    </>
  )
})

export default CommentLevel2Page
