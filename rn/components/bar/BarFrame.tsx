import { type ReactNode, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ROW_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'

interface Props {
  /** Lies under all of it, up to the top of the screen. */
  ground?: ReactNode
  left: ReactNode
  /** Stands in the middle of the bar while it fits there, else in the middle of the room that its sides leave. */
  center?: ReactNode
  /** The middle has all the room that there is, however little it shows. */
  isCenterWide?: boolean
  /** Takes the room between the sides. */
  middle?: ReactNode
  right?: ReactNode
  /** Of the room under the status bar. */
  topColor?: string
  noTopMargin?: boolean
  dividerLine?: boolean
  style?: StyleProp<ViewStyle>
  /** Lies over all of it. */
  children?: ReactNode
}

/** Beside the buttons. */
const sideRoom = 10
/** On either side of the title. What the buttons on the right take beyond it, a long title has back on the left. */
const titleRoom = 80
const oneButton = sideRoom + 40

const { Frame, Top, Row, Layer, Balance, Center, Sides, Divider } = makeParts((tokens, isDark) => ({
  Frame: view({}),
  Top: view({ height: STATUS_BAR_HEIGHT }),
  Row: view({ height: ROW_HEIGHT }),
  Layer: view({ position: 'absolute', inset: 0, flexDirection: 'row', justifyContent: 'center' }),
  /** Keeps the title in the middle, and gives way to a long one. */
  Balance: view({ flexShrink: 1 }),
  Center: view(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
    { wide: { flex: 1 } },
  ),
  Sides: view({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: sideRoom,
    pointerEvents: 'box-none',
  }),
  Divider: view({
    position: 'absolute',
    right: 0,
    bottom: -1,
    left: 0,
    height: 0.5,
    backgroundColor: isDark ? tokens['common-border'] : '#EEEEEE',
  }),
}))

/** What all title bars have in common. */
export function BarFrame({ ground, left, center, isCenterWide, middle, right, ...frame }: Props) {
  const { topColor, noTopMargin, dividerLine, style, children } = frame
  const [leftWidth, setLeftWidth] = useState(oneButton)
  const [rightRoom, setRightRoom] = useState(titleRoom)
  const leftRoom = Math.max(2 * titleRoom - rightRoom, leftWidth)
  const lean = isCenterWide ? 0 : rightRoom - leftRoom
  return (
    <Frame style={style}>
      {ground}
      {noTopMargin ? null : <Top style={{ backgroundColor: topColor }} />}
      <Row>
        <Layer style={{ paddingLeft: leftRoom, paddingRight: rightRoom }}>
          <Balance style={{ width: Math.max(0, lean) }} />
          <Center wide={isCenterWide}>{center}</Center>
          <Balance style={{ width: Math.max(0, -lean) }} />
        </Layer>
        <Sides>
          <View onLayout={({ nativeEvent }) => setLeftWidth(nativeEvent.layout.width + sideRoom)}>{left}</View>
          {middle}
          <View onLayout={({ nativeEvent }) => setRightRoom(Math.max(titleRoom, nativeEvent.layout.width + sideRoom))}>
            {right}
          </View>
        </Sides>
      </Row>
      {dividerLine ? <Divider /> : null}
      {children}
    </Frame>
  )
}

export const { BarTitle, BarSide } = makeParts(tokens => ({
  BarTitle: text({ flexShrink: 1, fontSize: 18, fontWeight: '500', color: tokens['common-primary'] }),
  BarSide: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
}))
