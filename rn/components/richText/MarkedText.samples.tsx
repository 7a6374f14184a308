/*
 * Shows MarkedText with mixed markup, as a comment, as a bold title of one line, and cut after
 * five and two lines. The states give only `onPress`, so the handler for the truncation token
 * falls back to it and raises the same toast.
 */
import { MarkedText } from '@/components/richText/MarkedText'
import { markedTexts } from '@/components/richText/markedTexts.samples'
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'

const truncationToken = { text: '...全文', textColor: '#1641B9' }
const onPress = () => toast('点了正文')

export default samplesOf(MarkedText, {
  各种标记: { onPress, text: markedTexts.everything },
  评论里: { onPress, text: markedTexts.comment, isComment: true, fontSize: 14, lineSpace: 2 },
  标题: { onPress, text: '删掉四万行代码之后，系统快了三倍', fontWeight: 'bold', lineSpace: 2, numberOfLines: 1 },
  五行: { onPress, text: markedTexts.long, numberOfLines: 5, truncationToken },
  两行: { onPress, text: markedTexts.long, numberOfLines: 2, truncationToken },
})
