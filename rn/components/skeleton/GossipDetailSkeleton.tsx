/*
 * Draws a grey post and four comments while the status is "loading", and nothing for another
 * status or none. The post takes the height of its blocks and the comments' ground fills the rest
 * of the page, so the page needs a parent that gives it height. What runs over is hidden.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import type { LoadStatus } from '@/core/list/LoadStatus'

/**
 * `Lines` takes the width left beside a picture, so the percentages inside it are of that column
 * and not of the page. Blocks without a width stretch across their parent. The post comes to 204
 * high: 32 of padding, 52 for the author with its margin, and 120 for the text.
 */
const { Page, Post, Author, Lines, Comments, Comment } = makeParts(tokens => ({
  Page: view({ flex: 1, gap: 8, overflow: 'hidden' }),
  Post: view({ padding: 16, backgroundColor: tokens['bg-card'] }),
  Author: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 20 }),
  Lines: view({ flex: 1 }),
  Comments: view({ flex: 1, padding: 16, backgroundColor: tokens['bg-card'] }),
  Comment: view({ flexDirection: 'row', gap: 8, marginTop: 20 }),
}))

/**
 * Only keys, one for each comment.
 */
const comments = ['first', 'second', 'third', 'fourth']

/** The shape of an anonymous post with its comments. */
export const GossipDetailSkeleton = ({ status }: { status?: LoadStatus }) =>
  status === 'loading' ? (
    <Page accessibilityRole="progressbar" accessibilityLabel="加载中">
      <Post>
        <Author>
          <SkeletonBlock width={32} height={32} borderRadius={16} bottom={0} />
          <Lines>
            <SkeletonBlock width={120} />
            <SkeletonBlock width={72} height={10} bottom={0} />
          </Lines>
        </Author>
        <SkeletonBlock width="80%" height={18} bottom={16} />
        <SkeletonBlock height={14} bottom={10} />
        <SkeletonBlock height={14} bottom={10} />
        <SkeletonBlock height={14} bottom={10} />
        <SkeletonBlock width="40%" height={14} bottom={0} />
      </Post>
      <Comments>
        <SkeletonBlock width={72} height={16} bottom={0} />
        {comments.map(comment => (
          <Comment key={comment}>
            <SkeletonBlock width={32} height={32} borderRadius={16} bottom={0} />
            <Lines>
              <SkeletonBlock width={96} bottom={10} />
              <SkeletonBlock height={14} />
              <SkeletonBlock width="60%" height={14} bottom={0} />
            </Lines>
          </Comment>
        ))}
      </Comments>
    </Page>
  ) : null
