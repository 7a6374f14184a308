/*
 * Draws a bar 36 high with one centred line of text and, if an address is given, a small icon
 * before it. The wrapper and a text style are exported for screens that build their own bar.
 */
import type { ColorValue } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

interface Props {
  /** Its address. */
  icon?: string
  text: string
  color?: ColorValue
  backgroundColor?: ColorValue
}

export const { Wrapper, AlertText } = makeParts(() => ({
  Wrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 36,
    paddingHorizontal: 16,
  }),
  /** For screens that lay out a bar of their own. */
  AlertText: text({ fontSize: 12, color: '#724804' }),
}))

/**
 * The words may shrink beside the icon, so a long notice is cut at the end of its one line instead
 * of pushing past the bar.
 */
const { Icon, Words } = makeParts(() => ({
  Icon: netImage({ width: 12, height: 12, marginRight: 5 }),
  Words: text({ flexShrink: 1, fontFamily: 'PingFangSC-Regular', fontSize: 13 }),
}))

/** A notice in one line. */
export const AlertBar = ({ icon, text, color = '#724804', backgroundColor = 'rgba(255, 234, 185, 0.9)' }: Props) => (
  <Wrapper style={{ backgroundColor }}>
    {icon ? <Icon source={{ uri: icon }} /> : null}
    <Words numberOfLines={1} style={{ color }}>
      {text}
    </Words>
  </Wrapper>
)
