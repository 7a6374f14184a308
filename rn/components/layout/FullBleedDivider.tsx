/*
 * Draws a themed line of `StyleSheet.hairlineWidth`, the thinnest that the device shows well, or
 * nothing at all.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  /**
   * Off when left out, so a page has to ask for the line.
   */
  showInFullBleed?: boolean
  style?: StyleProp<ViewStyle>
}

const { Line } = makeParts(tokens => ({
  Line: view({ height: StyleSheet.hairlineWidth, backgroundColor: tokens['common-border'] }),
}))

/** A hairline for pages without margins. */
export const FullBleedDivider = ({ showInFullBleed = false, style }: Props) =>
  showInFullBleed ? <Line style={style} /> : null
