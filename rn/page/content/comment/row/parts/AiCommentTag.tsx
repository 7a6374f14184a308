/*
 * Builds a grey label from two fields of a comment's record, a count and a disclaimer, and draws
 * it again when the words made from them change.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useRecordPart } from '@/core/store/useRecordPart'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const { Tag } = makeParts(tokens => ({
  Tag: text({
    alignSelf: 'flex-start',
    marginBottom: 8,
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
export const AiCommentTag = observer(function AiCommentTag({ comment }: { comment: CommentRecord }) {
  const words = useRecordPart(comment, wordsOf)
  return words ? <Tag>{words}</Tag> : null
})

/**
 * Drops whichever half is missing, so the dot stands only between two: a count of 3 with 仅供参考
 * gives 已参考3篇相关内容 · 仅供参考. With neither, the result is empty and no label is drawn.
 */
const wordsOf = ({ ai_rec_feed_count: count = 0, ai_disclaimer_text }: CommentRecord) =>
  [count > 0 && `已参考${count}篇相关内容`, ai_disclaimer_text].filter(Boolean).join(' · ')
