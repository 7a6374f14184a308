import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export const TAB_WIDTH = 52

export interface PlacedMark {
  /** Of what it lies over. */
  tabWidth?: number
  /** At the right edge of a recruiter's entrance. */
  type?: 'recruitor'
  style?: StyleProp<ViewStyle>
}

interface Props extends PlacedMark {
  /** A count, "99+" or "new". */
  number: number | string
}

const { Frame, Pill, Count } = makeParts(tokens => ({
  Frame: view({ position: 'absolute', borderWidth: 1.5, borderRadius: 16, borderColor: tokens['bg-card'] }),
  Pill: view({ alignItems: 'center', height: 16, borderRadius: 8, backgroundColor: '#FF4D3C' }),
  Count: text({ fontSize: 11, lineHeight: 16, textAlign: 'center', color: 'white' }),
}))

/** By how much there is to read. */
export function badgeSize(number: number | string) {
  const words = Number(number) >= 100 ? '99+' : String(number)
  const width = { 1: 16, 2: 22 }[words.length] ?? 28
  const right = { 1: -12, 2: -19 }[words.length] ?? -24
  return { words, width, right }
}

/** A red count over an icon. */
export function LargeBadge({ number, tabWidth = TAB_WIDTH, type, style }: Props) {
  const { words, width, right } = badgeSize(number)
  const place = type === 'recruitor' ? { top: -6, right } : { top: -8, left: tabWidth / 2 + 12 }
  return (
    <Frame style={[place, style]}>
      <Pill style={{ width }}>
        <Count>{words}</Count>
      </Pill>
    </Frame>
  )
}
