/*
 * Shows a loaded article or column and joins its hooks to its view. The outer component adds the
 * name of the page left behind to the context, and the inner one collects comments, actions,
 * scrolling, sharing and text handling. The hooks feed each other in order: the article's data and
 * actions go to scrolling and sharing, and the publish function goes to the text. Presses in the
 * view come back as callbacks that report the button, then act. After a comment is sent or
 * deleted, a broadcast tells of the changed feed.
 */
import { useMemo, useState } from 'react'
import { useClosePage } from '@/components/bar/useClosePage'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { useBackButton } from '@/core/navigation/useBackButton'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { pageLeft } from '@/core/page/pageLeft'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { pingbackV2 } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ArticleComments } from '@/page/content/article/ArticleComments'
import { type ArticleFeed, isArticle, noChoice } from '@/page/content/article/ArticleFeed'
import { ArticleHead } from '@/page/content/article/ArticleHead'
import { ArticleBar } from '@/page/content/article/blocks/ArticleBar'
import { HeadlineTitleBar } from '@/page/content/article/blocks/HeadlineTitleBar'
import { RecommendBubble } from '@/page/content/article/blocks/RecommendBubble'
import { RecommendPanel } from '@/page/content/article/blocks/RecommendPanel'
import { useBubble } from '@/page/content/article/blocks/useBubble'
import { getRecInfo } from '@/page/content/article/getRecInfo'
import { HeadlineDetailView } from '@/page/content/article/HeadlineDetailView'
import { OpinionSheet } from '@/page/content/article/opinion/OpinionSheet'
import { showCommentPublish } from '@/page/content/article/store/showCommentPublish'
import { useArticlePage } from '@/page/content/article/useArticlePage'
import { useArticleScroll } from '@/page/content/article/useArticleScroll'
import { useArticleShare } from '@/page/content/article/useArticleShare'
import { useArticleText } from '@/page/content/article/useArticleText'
import { commentSent } from '@/page/content/comment/store/commentSent'
import type { SentComment } from '@/page/post/actions/commentApi'
import { ContentSharePanel } from '@/page/post/bar/share/ContentSharePanel'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'

const route = record({ fid: text, fr: text, from: text })

/** The tab of the host's home where hot articles stand. */
const hotTab = 'vornkelto://home?hosttype=102'

/** An open article or column. */
export function HeadlineDetailPage({ feed }: { feed: ArticleFeed }) {
  const page = usePageContext()
  // Read in the initializer, so the name stays the one found when this page opened, whatever
  // pageLeft() would answer on a later render.
  const [src_page] = useState(() => pageLeft().name)
  // Without the memo each render would hand out a new context value and make its consumers render
  // again.
  const context = useMemo(() => ({ ...page, src_page }), [page, src_page])
  return (
    <PageContext value={context}>
      <OpenArticle feed={feed} />
    </PageContext>
  )
}

/**
 * It has to be a child of HeadlineDetailPage: usePageContext reads the nearest provider above, so
 * only from here down does the context carry src_page.
 */
function OpenArticle({ feed }: { feed: ArticleFeed }) {
  const context = usePageContext()
  const { react_id, req, src_page } = context
  const { fid, fr, from } = useRoute(route)
  const { comments, actions, recommended, trackButton, trackEnd } = useArticlePage(feed)
  const [isAsking, ask] = useState(false)
  const [recommendClosed, closeRecommend] = useState(false)
  // Coming near the end sets a flag that is never taken back. Closing the panel is kept in
  // recommendClosed instead, so reaching the end a second time does not bring a closed panel up
  // again.
  const scroll = useArticleScroll({ recommended, onEnd: trackEnd, onNearEnd: () => ask(true) })
  const { panel, showSharePanel, onPressItem } = useArticleShare(feed, actions)
  // The quote is optional: the comment button calls this without one. It has to be defined before
  // useArticleText, which takes it as an argument.
  const publish = useTapOnce((quote?: string) => showCommentPublish({ feed }, context, quote))
  // Inside this component the rest object hides the imported text reader. It is spread into the
  // head further down.
  const { taps: textTaps, sheet, ...text } = useArticleText(feed, publish)
  const showRecBubble = useBubble(feed)

  const likeComment = useEffectEvent(comments.likeComment)
  // The broadcast waits for the deletion and goes out only when its result is truthy.
  const delComment = useEffectEvent(async (cid: number | string) => {
    if (await comments.delComment(cid)) actions.sendFeedActionChangedBroadcast()
  })
  // Only textTaps is a dependency, because the other two are event functions that reach the latest
  // comments by themselves. ArticleComment is memoized and takes taps as a prop, so a new object
  // on each render would undo that memo.
  const taps = useMemo(() => ({ likeComment, delComment, ...textTaps }), [textTaps])

  const handleSendSuccess = (reply: SentComment, input: CommentSendInput) => {
    // An empty fr gives way to from: fr '' with from 'list' is reported as 'list'. The picture
    // field says only whether there are pictures, not how many.
    pingbackV2('feed_comment_success', {
      context,
      fid,
      fr: fr || from,
      pre_src_page: src_page,
      picture: input.pic_ids ? 1 : 0,
    })
    // commentSent expects these two under the names add and refresh. It is called before the
    // scrolling, so the list is handed the new comment first and shown afterwards.
    const { addMine: add, findMine: refresh } = comments
    commentSent({ react_id, fid: feed.id, target: null, add, refresh }, reply, input)
    scroll.scrollToComments()
    actions.sendFeedActionChangedBroadcast()
  }

  const close = useClosePage()
  // The hot tab is opened before this page closes, and only when fr is exactly 'hot'. Any other
  // value just closes the page.
  const closeCb = useTapOnce(() => {
    trackButton('back')
    if (fr === 'hot') openSchema(context, hotTab)
    close()
  })
  const share = useTapOnce((click_source: 'more' | 'share') => {
    trackButton(click_source)
    showSharePanel(click_source)
  })
  // With comments present the button scrolls, otherwise it opens the writing page: a total of 3
  // toggles the comments, while 0 or a missing total calls publish.
  const onCommentBtnPress = useTapOnce(() => {
    trackButton('comment')
    if (feed.feeds?.total) scroll.toggleComments()
    else publish()
  })

  const head = <ArticleHead feed={feed} taps={taps} {...text} {...scroll.places} onGiveLabel={actions.giveLabel} />

  const { tabFixed } = scroll
  // A missing recommend_result counts as noChoice. The panel therefore needs three things at once:
  // the end came near, nobody closed it, and no choice has been made.
  const isAsked = isAsking && !recommendClosed && (feed.recommend_result ?? noChoice) === noChoice
  return (
    <>
      {isArticle(feed) && fr?.includes('hot') ? <BackToHotTab /> : null}
      <HeadlineDetailView
        title={<HeadlineTitleBar feed={feed} tabFixed={tabFixed} />}
        isTitleWide={tabFixed && !isArticle(feed)}
        onBack={closeCb}
        onShare={() => share('share')}
        onMore={() => share('more')}
        tipText={feed.sign_text}
        showTopButton={scroll.showTopButton}
        onTop={scroll.goTop}
        panels={
          <>
            {showRecBubble ? <RecommendBubble feed={feed} recommender={getRecInfo(feed, req)} /> : null}
            {isAsked ? <RecommendPanel onChoose={actions.recommend} onClose={() => closeRecommend(true)} /> : null}
          </>
        }
        bar={
          <ArticleBar
            fid={feed.id}
            likes={feed.likes}
            sendComment={comments.addComment}
            onSendSuccess={handleSendSuccess}
            onLikePress={actions.userLikes}
            onCommentBtnPress={onCommentBtnPress}
          />
        }
      >
        <ArticleComments
          {...scroll.listProps}
          fid={feed.id}
          taps={taps}
          loadMoreComments={comments.loadAllComments}
          head={head}
        />
      </HeadlineDetailView>
      <OpinionSheet {...sheet} />
      <ContentSharePanel ref={panel} onPressItem={onPressItem} />
    </>
  )
}

/** The phone's back button leads to the hot list, whatever lies below. */
function BackToHotTab() {
  // Draws nothing. As a component it can be mounted under a condition, which a hook called
  // directly in OpenArticle could not be, and the back handler lasts only as long as it is
  // mounted.
  const { react_id } = usePageContext()
  useBackButton(() => {
    openSchema(react_id, hotTab)
    goBack(react_id)
  })
  return null
}
