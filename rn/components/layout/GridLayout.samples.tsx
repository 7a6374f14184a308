/*
 * Shows `GridLayout` and `useLayoutScale` together, with the same tiles in three and in five
 * columns.
 */
import { GridLayout } from '@/components/layout/GridLayout'
import { useLayoutScale } from '@/components/layout/useLayoutScale'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

const { Frame, Tile, Name } = makeParts(tokens => ({
  Frame: view({ alignSelf: 'stretch' }),
  Tile: view({
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Name: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

/**
 * Seven do not fill the last row in either state: 3 + 3 + 1 and 5 + 2.
 */
const gifts = ['咖啡', '向日葵', '掌声', '火箭', '奖杯', '一本书', '雨伞']

function Gifts({ column, width }: { column: number; width: number }) {
  // The tile widths are meant for a frame of 353. Three of 107 leave 32 there, two gaps of 16;
  // five of 56 leave 73, four gaps of 18.25.
  const [scale, onLayout] = useLayoutScale(353)
  return (
    <Frame onLayout={onLayout}>
      <GridLayout column={column} rowSpacing={12}>
        {gifts.map(gift => (
          <Tile key={gift} style={{ width: scale(width), height: scale(width) }}>
            <Name>{gift}</Name>
          </Tile>
        ))}
      </GridLayout>
    </Frame>
  )
}

export default {
  name: 'GridLayout',
  alsoCalled: ['useLayoutScale'],
  states: { 三列: <Gifts column={3} width={107} />, 五列: <Gifts column={5} width={56} /> },
} satisfies Samples
