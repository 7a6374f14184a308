/*
 * Shows the badge within a sentence, between a name and the words after it.
 */
import { MemImageInline } from '@/components/member/MemImageInline'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

/**
 * The badge is drawn inline, so it needs a text part around it.
 */
const { Line } = makeParts(tokens => ({ Line: text({ fontSize: 14, color: tokens['common-primary'] }) }))

export default {
  name: 'MemImageInline',
  states: {
    名字之后: (
      <Line>
        林晚 <MemImageInline mem_id={1} /> 发布了专栏
      </Line>
    ),
  },
} satisfies Samples
