/*
 * Gathers samples of small layout pieces: dashed lines, rows and columns, an indicator bar and
 * dividers. Most of them draw little or nothing by themselves, so the samples give them text, a
 * fixed width or a coloured ground to be seen against.
 */
import { View } from 'react-native'
import { DashedLine } from '@/components/layout/DashedLine'
import { FixedWidthRow } from '@/components/layout/FixedWidthRow'
import { FullBleedDivider } from '@/components/layout/FullBleedDivider'
import { IndicatorBar } from '@/components/layout/IndicatorBar'
import { OneColumn } from '@/components/layout/OneColumn'
import { OneLine } from '@/components/layout/OneLine'
import { WhiteSpacer } from '@/components/layout/WhiteSpacer'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

/**
 * Timeline's left padding of 32 leaves room for the dashed line, which is placed absolutely at 15.
 * Its two texts of 22 leave 52 of the 96 free, and space-around puts 13 above the first, 26
 * between them and 13 below the second. Ground has the page colour, since a strip in the card
 * colour needs a different one around it.
 */
const { Timeline, Plain, Ground } = makeParts(tokens => ({
  Timeline: view({ height: 96, paddingLeft: 32, justifyContent: 'space-around' }),
  Plain: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
  Ground: view({ paddingVertical: 8, backgroundColor: tokens['bg-page'] }),
}))

/**
 * The width of 28 around the indicator bar matches its label, two characters at font size 14. In
 * the row of 160, the text takes flex 1, which bounds its width and makes it wrap.
 */
const samples: Samples[] = [
  {
    name: 'DashedLine',
    states: {
      时间线: (
        <Timeline>
          <DashedLine
            dashColor="#D1D3DE"
            dashLength={1.5}
            gapRatio={1}
            style={{ position: 'absolute', top: 16, bottom: 0, left: 15, width: 1 }}
          />
          <Plain>今天</Plain>
          <Plain>昨天</Plain>
        </Timeline>
      ),
      横着: <DashedLine dashLength={4} style={{ height: 1 }} />,
    },
  },
  {
    name: 'OneLine',
    alsoCalled: ['OneColumn', 'FixedWidthRow'],
    states: {
      平常: (
        <OneLine>
          <Plain>陆鸣</Plain>
          <OneColumn marginLeft={12}>
            <Plain>云杉科技</Plain>
            <Plain>产品总监</Plain>
          </OneColumn>
        </OneLine>
      ),
      定宽: (
        <FixedWidthRow width={160}>
          <Plain style={{ flex: 1 }}>这一行只有 160 宽，字到了头就换行</Plain>
        </FixedWidthRow>
      ),
    },
  },
  {
    name: 'IndicatorBar',
    states: {
      平常: (
        <View style={{ width: 28 }}>
          <Plain>动态</Plain>
          <IndicatorBar />
        </View>
      ),
    },
  },
  {
    name: 'FullBleedDivider',
    alsoCalled: ['WhiteSpacer'],
    states: {
      平常: <FullBleedDivider showInFullBleed />,
      白条: onStage(
        <Ground>
          <WhiteSpacer />
        </Ground>,
      ),
    },
  },
]
export default samples
