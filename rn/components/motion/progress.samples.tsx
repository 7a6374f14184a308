/*
 * Shows the progress parts in states that can be tried by hand. `Ring` and `Upload` keep a number
 * that grows with each press, while `Scrolled` passes the offset of a real scroll view on to its
 * indicator. The values may pass 100 on purpose, to show how a full ring or bar looks.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { BottomProgressBar } from '@/components/motion/BottomProgressBar'
import { CircleProgress } from '@/components/motion/CircleProgress'
import { PositionIndicator } from '@/components/motion/PositionIndicator'
import { RangeLabelTrack } from '@/components/motion/RangeLabelTrack'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import skyline from '@/resource/kit/scene/skyline.png'

/**
 * The colours from `tokens` follow the theme; the grey behind the picture is fixed.
 */
const { Press, Percent, Picture, Row, Card, Word } = makeParts(tokens => ({
  Press: touchable({ alignSelf: 'flex-start' }),
  Percent: text({ fontSize: 18, fontWeight: '600', color: tokens['common-primary'] }),
  Picture: image({ width: 192, height: 80, backgroundColor: '#3D4050' }),
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 24 }),
  Card: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 64,
    marginRight: 8,
    marginBottom: 10,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Word: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

function Ring({ from }: { from: number }) {
  // Grows by 25 without an upper limit, and the ring gets it uncut; the words are cut to 100, so
  // 80 leads to 105 but reads 100%.
  const [value, setValue] = useState(from)
  return (
    <Press onPress={() => setValue(value + 25)}>
      <CircleProgress value={value}>
        <Percent>{Math.min(value, 100)}%</Percent>
      </CircleProgress>
    </Press>
  )
}

function Upload() {
  // Runs 30, 65, 100 and then back to 0; from there 35, 70 and 105, which the bar gets as 100.
  const [progress, setProgress] = useState(30)
  return (
    <Press onPress={() => setProgress(progress < 100 ? progress + 35 : 0)}>
      <Picture source={skyline} />
      <BottomProgressBar progress={Math.min(progress, 100)} />
    </Press>
  )
}

/**
 * Eight cards, each 120 wide with a margin of 8, make a row of 1024. The indicator's range ends at
 * 680, which is the whole way to scroll when 344 of the row is in view.
 */
const cards = Array.from({ length: 8 }, (_, index) => `第 ${index + 1} 张`)

function Scrolled({ trackColor, barColor }: { trackColor?: string; barColor?: string }) {
  // The offset goes to the indicator through this handle and not through state, so scrolling does
  // not draw the cards again.
  const indicator = useRef<ComponentRef<typeof PositionIndicator>>(null)
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => indicator.current?.setBarX(nativeEvent.contentOffset.x)}
      >
        {cards.map(name => (
          <Card key={name}>
            <Word>{name}</Word>
          </Card>
        ))}
      </ScrollView>
      <PositionIndicator ref={indicator} inputRange={[0, 680]} trackColor={trackColor} barColor={barColor} />
    </>
  )
}

const samples: Samples[] = [
  {
    name: 'CircleProgress',
    states: {
      没有开始: <Ring from={0} />,
      一部分: <Ring from={35} />,
      大半: <Ring from={80} />,
      满了: <Ring from={150} />,
    },
  },
  { name: 'BottomProgressBar', states: { 平常: <Upload /> } },
  {
    name: 'PositionIndicator',
    alsoCalled: ['ScrollIndicatorStyles', 'IndicatorBarStyles'],
    states: { 平常: <Scrolled />, 自己的颜色: <Scrolled trackColor="#F9EFE2" barColor="#FFA408" /> },
  },
  {
    name: 'RangeLabelTrack',
    states: {
      平常: (
        <Row>
          <RangeLabelTrack />
        </Row>
      ),
    },
  },
]
export default samples
