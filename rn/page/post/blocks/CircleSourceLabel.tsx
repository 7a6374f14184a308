/*
 * Shows a small icon and one line of text naming the circle, or nothing when there is no text.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  circle_source_text?: string
  /** Keeps its colour in every theme, as in a picture to share. */
  isStatic?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Shared by icon and text, so that both keep the same colour when `isStatic` is set; otherwise
 * both take the tertiary colour of the theme.
 */
const quiet = '#AFB1BC'
const { Row, Source } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 3 }),
  Source: text(
    { flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] },
    { fixed: { color: quiet } },
  ),
}))

/** In which circle a post was written. */
export function CircleSourceLabel({ circle_source_text, isStatic = false, style }: Props) {
  const { tokens } = useTheme()
  // An empty string counts as no text too. The return stands below `useTheme` because hooks must
  // run in the same order at each render.
  if (!circle_source_text) return null
  return (
    <Row style={style}>
      <IconPicture kind="comment" size={12} color={isStatic ? quiet : tokens['common-tertiary']} />
      <Source numberOfLines={1} fixed={isStatic}>
        {circle_source_text}
      </Source>
    </Row>
  )
}
