/*
 * Draws at most three comments under a heading, and below them a row that opens the page with all
 * comments. The list and the total come separately: the list decides whether the block is drawn at
 * all, the total only whether that row follows. Showing the row and pressing it are reported under
 * two event names that differ in their ending.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { InView } from '@/core/exposure/InView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { ArticleComment, type CommentTaps } from '@/page/content/article/blocks/ArticleComment'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  fid: ArticleFeed['id']
  ftype?: number
  lst?: readonly CommentRecord[]
  /** How many comments there are in all. */
  total: number
  /**
   * Passed on unchanged to every comment; the block handles no press on a comment itself.
   */
  taps: CommentTaps
}

/**
 * Both the cut of the list and the condition for the row use this number, so the row appears just
 * when there are more comments than can be drawn here.
 */
const shown = 3

const { Block, Title, All, Words, Count } = makeParts(tokens => ({
  Block: view({ paddingTop: 12 }),
  Title: text({ marginLeft: 16, fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  All: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 45,
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  Words: text({ marginRight: 4, fontSize: 14, color: tokens['common-secondary'] }),
  Count: text({ color: tokens['common-blue'] }),
}))

/** The first of the best comments on an article, and the way to all of them. */
export function HeadlineTopComments({ fid, ftype, lst = [], total, taps }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  // Stands after the hooks, which React needs to be called in the same order on each render. An
  // empty list hides the way to all comments too, even if total is above 0.
  if (lst.length === 0) return null

  // The ending completes the event name: show gives headline_header_comment_area_show.
  const track = (what: 'show' | 'click') =>
    logV2(react_id, `headline_header_comment_area_${what}`, { feed_id: fid, load_more: 1 })
  const goCommentPage = () => {
    openSchemaThrottle(react_id, screenRoute('CommentLevel1Page', { id: fid, ftype, pannable: 1 }))
    track('click')
  }
  // A list of 5 with a total of 12 draws the comments with index 0 to 2 and "查看全部12条评论". With a
  // total of 3 the row is left out.
  return (
    <Block>
      <Title accessibilityRole="header">头条观点</Title>
      {lst.slice(0, shown).map((comment, index) => (
        <ArticleComment key={comment.id} data={comment} index={index} fid={fid} taps={taps} />
      ))}
      {total > shown ? (
        <InView onShow={() => track('show')}>
          <All pressThrottle={500} onPress={goCommentPage}>
            <Words>
              查看全部<Count>{total}</Count>条评论
            </Words>
            <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
          </All>
        </InView>
      ) : null}
    </Block>
  )
}
