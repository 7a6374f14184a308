/*
 * Shows `EmptyFooter` between a last row and a separator line, so that the otherwise invisible
 * room it takes can be seen.
 */
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { EmptyFooter } from '@/components/loader/EmptyFooter'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow } from '@/components/sample/sampleRows'

export default {
  name: 'EmptyFooter',
  states: {
    最后一行之后: (
      <>
        {renderSampleRow({ item: '最后一位同行' })}
        <EmptyFooter />
        <SeparatorLine1 />
      </>
    ),
  },
} satisfies Samples
