/*
 * Passes wrongly typed medal fields through both the post header and the comment reader, and a
 * decorator through the header alone.
 */
import { expect, test } from 'vitest'
import { commentRecord } from '@/page/record/comment/CommentRecord'
import { postHeader } from '@/page/record/feed/PostBlock'

test('what stands at a name or lies over an avatar has its words as words and its measures as numbers', () => {
  const medal_info = { medal_id: '0', medal_name: { text: '笔耕不辍' }, medal_base_image: null }
  const decorator = { icon_url: 'a.png', ratio: '30', left: {}, target: [] }
  // `toEqual` ignores undefined keys, so a dropped field may be absent or undefined.
  expect(postHeader({ medal_info, avatar_card: { decorator } })).toEqual({
    medal_info: {},
    avatar_card: { decorator: { icon_url: 'a.png', ratio: 30 } },
  })
  expect(commentRecord({ id: 1, u: { medal_info } })?.u).toEqual({ medal_info: {} })
})
