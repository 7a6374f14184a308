/*
 * Writes a caution in small print, wrapped over as many lines as it needs; a missing or empty
 * `label` draws nothing.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props {
  label?: string
  style?: StyleProp<TextStyle>
}

const { Caution } = makeParts(tokens => ({
  Caution: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A short caution above a post. */
export const RiskLabel = ({ label, style }: Props) => (label ? <Caution style={style}>{label}</Caution> : null)
