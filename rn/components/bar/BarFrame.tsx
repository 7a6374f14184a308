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
  /** Stands in the middle of the bar, whatever its sides are as wide as. */
  center?: ReactNode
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
/** Beside the title, unless the buttons take more. */
const titleRoom = 80

const { Frame, Top, Row, Center, Sides, Divider } = makeParts((tokens, isDark) => ({
  Frame: view({}),
  Top: view({ height: STATUS_BAR_HEIGHT }),
  Row: view({ height: ROW_HEIGHT }),
  Center: view({
    position: 'absolute',
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  }),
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
export function BarFrame({ ground, left, center, middle, right, ...frame }: Props) {
  const { topColor, noTopMargin, dividerLine, style, children } = frame
  const [room, setRoom] = useState(titleRoom)
  return (
    <Frame style={style}>
      {ground}
      {noTopMargin ? null : <Top style={{ backgroundColor: topColor }} />}
      <Row>
        <Center style={{ left: room, right: room }}>{center}</Center>
        <Sides>
          {left}
          {middle}
          <View onLayout={({ nativeEvent }) => setRoom(Math.max(titleRoom, nativeEvent.layout.width + sideRoom))}>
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
