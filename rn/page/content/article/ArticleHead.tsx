/*
 * Draws what stands above the comments of an article: header, top comments, text, opinions,
 * source, tags, an ad and the title of the comment list. It measures its parts and tells the
 * parent where the text ends and where the comments begin. The parts that depend on comments read
 * the store themselves, so that a change there does not redraw the text.
 */
import { memo } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { AdSlotView } from '@/page/ad/AdSlotView'
import type { ArticleFeed, ArticleLabel } from '@/page/content/article/ArticleFeed'
import type { CommentTaps } from '@/page/content/article/blocks/ArticleComment'
import { ArticleHeader } from '@/page/content/article/blocks/ArticleHeader'
import { ArticleSourceLine } from '@/page/content/article/blocks/ArticleSourceLine'
import { ArticleTags } from '@/page/content/article/blocks/ArticleTags'
import { HeadlineTopComments } from '@/page/content/article/blocks/HeadlineTopComments'
import { ArticleWebBody } from '@/page/content/article/body/ArticleWebBody'
import { useArticle } from '@/page/content/article/store/articleStore'
import type { BodyTaps } from '@/page/content/article/useArticleText'

interface Props {
  feed: ArticleFeed
  taps: CommentTaps & BodyTaps
  /**
   * The passages that the text is to mark. How many of them were really found comes back through
   * taps.onQuotesShown, and the hint under the opinions depends on that number, not on the length
   * of this list.
   */
  quotes: readonly string[]
  /** So many of them stand in the text. */
  quotesShown: number
  /**
   * These callbacks and `taps` must keep their identity between renders, or the memo around the
   * component has no effect and the text is drawn again.
   */
  onHeaderHeight: (height: number) => void
  onTextLoad: (height: number) => void
  /**
   * Receives the height of the inner view, which starts at the top of the head, so the height
   * equals the y at which the text ends.
   */
  onTextEnd: (y: number) => void
  /**
   * Likewise the height of the outer view, below which the title of the comments follows. With
   * 1800 for the inner view and 300 for what comes after it, onTextEnd gets 1800 and this one
   * 2100.
   */
  onCommentsPlace: (y: number) => void
  onGiveLabel: (label: ArticleLabel) => void
}

const { Line, Opinions, OpinionWords, OpinionHint, Title, Count } = makeParts(tokens => ({
  Line: view({ height: 0.5, marginHorizontal: 20, marginBottom: 12, backgroundColor: tokens['common-border'] }),
  Opinions: touchable({
    gap: 2,
    margin: 16,
    marginBottom: 4,
    padding: 12,
    borderRadius: 12,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  OpinionWords: text({ fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
  OpinionHint: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Title: text({ margin: 16, marginBottom: 4, fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  Count: text({ fontSize: 14, fontWeight: '400', color: tokens['common-secondary'] }),
}))

/** Everything above the comments: they are all one list. */
export const ArticleHead = memo(function ArticleHead({ feed, taps, quotes, quotesShown, ...on }: Props) {
  const { id, ftype, main, feeds, labels } = feed
  // Turns a callback for a height into a layout handler. It runs again whenever the measured view
  // changes its size, for example when the text has loaded, so the parent's positions follow.
  const tellHeight =
    (tell: (height: number) => void) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      tell(nativeEvent.layout.height)
  // The opinions box calls onQuotePress through a function without arguments: passed directly, the
  // press event would arrive in place of a quote. A total of 0 hides the box.
  return (
    <>
      <View onLayout={tellHeight(on.onCommentsPlace)}>
        <View onLayout={tellHeight(on.onTextEnd)}>
          <ArticleHeader feed={feed} onHeight={on.onHeaderHeight} />
          <TopComments fid={id} ftype={ftype} taps={taps} />
          <ArticleWebBody
            content={main?.content ?? ''}
            quotes={quotes}
            onLoad={on.onTextLoad}
            onImagePress={taps.onImagePress}
            onUrlPress={taps.onUrlPress}
            onQuotePress={taps.onQuotePress}
            onQuotesShown={taps.onQuotesShown}
            onQuoteUnderline={taps.onQuoteUnderline}
          />
        </View>
        {feeds?.total ? (
          <Opinions onPress={() => taps.onQuotePress()}>
            <OpinionWords>{`${feeds.total}条观点`}</OpinionWords>
            {quotesShown > 0 ? <OpinionHint>点划线的句子，看大家怎么说</OpinionHint> : null}
          </Opinions>
        ) : null}
        <ArticleSourceLine feed={feed} />
        <ArticleTags labels={labels} onGive={on.onGiveLabel} />
        <Line />
        <AdSlotView z={27} imageDirection="right" textLine={3} />
      </View>
      <CommentsTitle />
    </>
  )
})

/** Apart: a like among them draws nothing else above the list. */
function TopComments(content: Pick<Parameters<typeof HeadlineTopComments>[0], 'fid' | 'ftype' | 'taps'>) {
  // The top comments come from the reply for the article, but the total comes from the comment
  // list, so it follows comments written or deleted since. Until that list is there the total is
  // 0.
  const lst = useArticle(get => get('data')?.comments?.lst)
  const total = useArticle(get => get('comment_data')?.n ?? 0)
  return <HeadlineTopComments {...content} lst={lst} total={total} />
}

function CommentsTitle() {
  // Reads the count in a component of its own, so that a new comment redraws this title and not
  // the head. A count of 0 shows as nothing.
  const n = useArticle(get => get('comment_data')?.n ?? 0)
  return (
    <Title accessibilityRole="header">
      全部评论 <Count>{n || ''}</Count>
    </Title>
  )
}
