/*
 * Shows the inline picture among letters of three sizes. The line is narrow enough to wrap, so the
 * picture can be judged more than once in the same text.
 */
import { InlineImage } from '@/components/image/InlineImage'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import mark from '@/resource/kit/badge/goodRecommendation.png'

const { Line } = makeParts(tokens => ({ Line: text({ width: 260, color: tokens['common-primary'] }) }))

/**
 * The line height grows with the letters: a size of 15 gives 22.5. The explicit space after the
 * first picture is needed because JSX drops the line break there.
 */
const inLine = (fontSize: number, size: number) => (
  <Line style={{ fontSize, lineHeight: fontSize * 1.5 }}>
    产品总监 <InlineImage source={mark} style={{ width: size, height: size }} />{' '}
    陆鸣看过你的主页，也看过你去年写的那几篇文章 <InlineImage source={mark} style={{ width: size, height: size }} />
  </Line>
)

export default {
  name: 'InlineImage',
  states: { '12 号字': inLine(12, 12), '15 号字': inLine(15, 14), '18 号字': inLine(18, 18) },
} satisfies Samples
