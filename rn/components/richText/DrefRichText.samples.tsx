import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { DrefRichText as RichText } from '@/components/richText/DrefRichText'
import { markedTexts } from '@/components/richText/markedTexts.samples'
import { samplesOf } from '@/components/sample/Samples'

const { DrefRichText } = makeParts(tokens => ({
  DrefRichText: part(RichText, { fontSize: 16, lineHeight: 25, color: tokens['common-primary'] }),
}))

const truncationToken = { text: '...全文', textColor: '#4671E9' }

export default samplesOf(DrefRichText, {
  各种标记: { text: markedTexts.everything },
  三行: { text: markedTexts.long, numberOfLines: 3 },
  三行加全文: { text: markedTexts.long, numberOfLines: 3, truncationToken },
  分段加全文: { text: markedTexts.poem, numberOfLines: 2, truncationToken },
  不够三行: { text: markedTexts.poem, numberOfLines: 4, truncationToken },
  大字: { text: markedTexts.everything, numberOfLines: 2, style: { fontSize: 20, lineHeight: 30 } },
  写坏的标记: { text: markedTexts.broken },
  没有文字: { text: '' },
})
