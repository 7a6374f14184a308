/*
 * Draws a turning picture with a tip, either alone in a row or laid over content that fades
 * beneath it. The sign is built first, and whether there are children then decides where it goes.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { LoadingIcon, type LoadingIconProps } from '@/components/loader/LoadingIcon'
import { textOrElement } from '@/components/loader/textOrElement'
import { PageSpin } from '@/components/page/PageSpin'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * An element is drawn as given, and null or an empty text leaves the picture alone; only a
   * missing tip brings the default.
   */
  tip?: ReactNode
  spinning?: boolean
  /** Fade while it spins above them. */
  children?: ReactNode
  /**
   * Goes to the row or, with children, to the cover above them, not to the frame.
   */
  wrapperStyle?: StyleProp<ViewStyle>
  iconStyle?: LoadingIconProps['style']
  iconSource?: LoadingIconProps['source']
}

const { Frame, Content, Cover, Row, Tip } = makeParts((tokens, isDark) => ({
  Frame: view({}),
  Content: view({}, { faded: { opacity: 0.5 } }),
  Cover: view({ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }),
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  Tip: text({ padding: 4, fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#B1B6C1' }),
}))

function SpinView({ tip = '正在加载...', spinning = true, children, wrapperStyle, iconStyle, iconSource }: Props) {
  // Null once stopped: without children nothing is drawn then, and with them the cover goes.
  const sign = spinning ? (
    <>
      <LoadingIcon source={iconSource} style={iconStyle} />
      {textOrElement(Tip, tip)}
    </>
  ) : null

  // Any falsy child counts as none, so a bare 0 is not drawn.
  if (!children) return sign && <Row style={wrapperStyle}>{sign}</Row>
  // Content keeps its place in the tree when `spinning` changes, so the children keep their state.
  return (
    <Frame>
      <Content faded={spinning}>{children}</Content>
      {sign ? <Cover style={wrapperStyle}>{sign}</Cover> : null}
    </Frame>
  )
}

/** The kit's spinner with a tip, beside which its two relatives are found. */
export const Spin = Object.assign(SpinView, { displayName: 'Spin', LoadingIcon, PageSpin })
