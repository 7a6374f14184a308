import type { StyleProp, TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'

interface Props {
  text: string
  /** What the author calls himself goes before it. */
  customTitle?: string
  onPress: () => void
  style?: StyleProp<TextStyle>
}

const { Line } = makeParts(tokens => ({
  Line: part(DrefLegacyText, { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** Who the author is, in one line. */
export function IdentityLine({ text, customTitle, onPress, style }: Props) {
  const shown = customTitle ? asRun(customTitle) : text.trim()
  if (!shown) return null
  return (
    <Line
      text={shown}
      numberOfLines={1}
      ellipsizeMode={customTitle ? 'tail' : 'middle'}
      onClickContent={onPress}
      style={style}
    />
  )
}

/** A title without markup gets the grey of one. */
const asRun = (title: string) =>
  title.includes('<dref') ? title : `<dref t=2 judge=0 position_judge=0 f=12 cs=#6E727A>${title}</dref>`
