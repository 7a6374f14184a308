/*
 * Shows the tag in two states that differ only in ai_rec_feed_count; the disclaimer is the same.
 */
import { samplesOf } from '@/components/sample/Samples'
import { AiCommentTag } from '@/page/content/comment/row/parts/AiCommentTag'

const ai_disclaimer_text = '内容由 AI 生成，仅供参考'

export default samplesOf(AiCommentTag, {
  参考过别人的讨论: { comment: { id: 1, ai_rec_feed_count: 3, ai_disclaimer_text } },
  只有声明: { comment: { id: 1, ai_disclaimer_text } },
})
