/*
 * Renders one line of text about a lead, with an optional icon before it and the search words
 * highlighted. The fact lines of the card are built on it and hand over their text as it is, even
 * when it is empty or missing.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'

export interface InfoLook {
  icon?: IconKind
  highlight_words?: readonly string[]
  text_style?: StyleProp<TextStyle>
  number_of_lines?: number
}

const { Row, Info } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 6 }),
  Info: part(KeywordHighlightText, { flexShrink: 1, fontSize: 12, lineHeight: 17 }),
}))

/** One fact of a lead. */
export function SaleCardCommonInfo({
  text = '',
  icon,
  highlight_words = [],
  text_style,
  number_of_lines = 1,
}: InfoLook & { text?: string }) {
  const { tokens } = useTheme()
  // Without text nothing is rendered, not even the icon or the top margin, so callers need no
  // check of their own.
  return text ? (
    <Row>
      {icon ? <IconPicture kind={icon} size={12} color={tokens['common-tertiary']} /> : null}
      <Info
        text={text}
        keywords={highlight_words}
        normalColor={tokens['common-secondary']}
        numberOfLines={number_of_lines}
        style={text_style}
      />
    </Row>
  ) : null
}
