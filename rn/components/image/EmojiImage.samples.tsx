/*
 * Shows emojis by their codes; a code that the table lacks draws nothing.
 */
import { EmojiImage } from '@/components/image/EmojiImage'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(
  EmojiImage,
  { 平常: { code: '[微笑]' }, 大一些: { code: '[玫瑰]', size: 32 }, 没有这个: { code: '[没有]' } },
  { inline: true },
)
