/*
 * Shows NativeRichTextView with a long text limited to three lines, once with the line space left
 * out, which becomes 4, and once with 0, which is kept.
 */
import { markedTexts } from '@/components/richText/markedTexts.samples'
import { NativeRichTextView } from '@/components/richText/NativeRichTextView'
import { samplesOf } from '@/components/sample/Samples'

const richText = { text: markedTexts.long, fontSize: 17, numberOfLines: 3 }

export default samplesOf(
  NativeRichTextView,
  {
    行距四: { richText },
    行距零: { richText: { ...richText, lineSpace: 0, truncationToken: { text: '...展开', textColor: '#1641B9' } } },
  },
  { alsoCalled: ['RichTextView', 'KTRNRichTextView', 'supportNativeRichText'] },
)
