/*
 * Fills the right end of a post's header with the caller's control or, without one, with up to two
 * badges, the pinned one first.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import type { PostHeader } from '@/page/record/feed/PostBlock'

interface Props {
  header: PostHeader
  /**
   * Replaces both badges, even where the post has them. Null or false lets them show.
   */
  operateView?: ReactNode
}

const { Badge } = makeParts(() => ({ Badge: image({ width: 36, height: 14, marginTop: 5, marginRight: 5 }) }))

/** The right end of a header: the card's control, else the badges of the post. */
export const HeaderSide = ({ header: { top_icon, excellent_icon }, operateView }: Props) =>
  operateView || (
    <>
      {top_icon ? <Badge source={{ uri: top_icon }} resizeMode="contain" accessibilityLabel="置顶" /> : null}
      {excellent_icon ? (
        <Badge source={{ uri: excellent_icon }} resizeMode="contain" accessibilityLabel="精华" />
      ) : null}
    </>
  )
