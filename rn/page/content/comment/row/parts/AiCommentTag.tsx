import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'

const { Line, Tag } = makeParts(tokens => ({
  // The text of the comment begins there too.
  Line: view({ paddingLeft: 50, paddingRight: 16, paddingBottom: 8, backgroundColor: tokens['bg-card'] }),
  Tag: text({
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: tokens['common-secondary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/** What the assistant's comment rests on, and that it is one. Comments of members have none. */
export function AiCommentTag({ comment }: { comment: CommentRecord }) {
  const { ai_rec_feed_count: count = 0, ai_disclaimer_text } = comment
  const words = [count > 0 && `已参考${count}篇相关内容`, ai_disclaimer_text].filter(Boolean)
  if (words.length === 0) return null
  return (
    <Line>
      <Tag>{words.join(' · ')}</Tag>
    </Line>
  )
}
