/*
 * Makes one CommentLv2Store from the route and shares it with the view, the input bar and the hook
 * that loads it. useAnswerScroll gives the list ref to the view and the scroll function to the
 * hook and the bar, so both move the same list. PostShots is mounted beside the view once the
 * header data holds a feed with an id.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useTheme } from '@/components/theme/useTheme'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { CommentLevel2Bar } from '@/page/content/comment/page/CommentLevel2Bar'
import { CommentLevel2View } from '@/page/content/comment/page/CommentLevel2View'
import { useAnswerScroll } from '@/page/content/comment/page/useAnswerScroll'
import { useLevel2Page } from '@/page/content/comment/page/useLevel2Page'
import { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import { PostShots } from '@/page/post/share/PostShots'

function openAnswers({ req }: PageContextValue) {
  const store = new CommentLv2Store()
  store.initFromRoute(req)
  return store
}

/** All answers to a comment under a post. */
const CommentLevel2Page = observer(function CommentLevel2Page() {
  const context = usePageContext()
  const { isDark } = useTheme()
  // The initializer runs on the first render only, so later renders keep the store and the answers
  // it has loaded.
  const [lv2Store] = useState(() => openAnswers(context))
  const { scrollToAnswer, listProps } = useAnswerScroll()
  const { initData, openKeyboard } = useLevel2Page(lv2Store, scrollToAnswer)
  const { feed } = lv2Store.headerData
  useStatusBarStyle({ barLightStyle: !isDark })

  return (
    <>
      <CommentLevel2View lv2Store={lv2Store} listProps={listProps} onRetry={initData} onWrite={() => openKeyboard()}>
        <CommentLevel2Bar lv2Store={lv2Store} onAnswerAdded={() => scrollToAnswer(0)} />
      </CommentLevel2View>
      {feed?.id ? <PostShots feed={feed} /> : null}
    </>
  )
})

export default CommentLevel2Page
