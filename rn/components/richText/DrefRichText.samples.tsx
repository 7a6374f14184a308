/*
 * Shows the marked text whole, cut to a number of lines, with broken marks and empty. Pairs of
 * samples differ in one property, such as the truncation token, so its effect can be compared.
 */
import { DrefRichText } from '@/components/richText/DrefRichText'
import { markedTexts } from '@/components/richText/markedTexts.samples'
import { samplesOf } from '@/components/sample/Samples'

const style = { fontSize: 16, lineHeight: 25 }
/**
 * Drawn after the text only when the text had to be cut.
 */
const truncationToken = { text: '...全文', textColor: '#1641B9' }

export default samplesOf(DrefRichText, {
  各种标记: { style, text: markedTexts.everything },
  三行: { style, text: markedTexts.long, numberOfLines: 3 },
  三行加全文: { style, text: markedTexts.long, numberOfLines: 3, truncationToken },
  分段加全文: { style, text: markedTexts.poem, numberOfLines: 2, truncationToken },
  不够三行: { style, text: markedTexts.poem, numberOfLines: 4, truncationToken },
  大字: { text: markedTexts.everything, numberOfLines: 2, style: { fontSize: 20, lineHeight: 30 } },
  写坏的标记: { style, text: markedTexts.broken },
  没有文字: { text: '' },
})
