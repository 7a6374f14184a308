/*
 * Shows SpacingGrid twice with the same facts: as a wrapping row with a line between the columns,
 * and as a single column. The facts are drawn once, and both states use those elements.
 */
import { SpacingGrid } from '@/components/layout/SpacingGrid'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

/**
 * At 1 wide in a column space of 17, the separator is centred with 8 free on either side.
 */
const { Separator, Fact } = makeParts(tokens => ({
  Separator: view({ width: 1, height: 10, backgroundColor: tokens['common-disabled'] }),
  Fact: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * The lengths differ on purpose of layout: items of unequal width show how rows break.
 */
const facts = [
  '杭州',
  '5-10 年',
  '本科',
  '企业服务',
  '20K-30K',
  '双休',
  '弹性工作',
  '带薪年假 15 天',
  '补充医疗',
  '近地铁',
]
/**
 * The text is also the key, so two equal facts would clash.
 */
const drawn = facts.map(fact => <Fact key={fact}>{fact}</Fact>)

/**
 * The column state takes three facts and gives no columnSpacing, which then falls back to 0.
 */
export default {
  name: 'SpacingGrid',
  states: {
    有分隔: (
      <SpacingGrid rowSpacing={8} columnSpacing={17} columnSeparator={<Separator />}>
        {drawn}
      </SpacingGrid>
    ),
    一列: (
      <SpacingGrid rowSpacing={8} direction="column">
        {drawn.slice(0, 3)}
      </SpacingGrid>
    ),
  },
} satisfies Samples
