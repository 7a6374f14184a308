/*
 * Shows the name of the circle a post came from on one line, and opens the circle's url on a tap.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /**
   * May be undefined: the component then falls back to an empty object, finds no source text and
   * draws nothing.
   */
  data: PostBlock['circle_info']
  style?: StyleProp<TextStyle>
}

const { Source } = makeParts(tokens => ({
  Source: text({ alignSelf: 'flex-start', fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** In which circle a post was written. It leads there. */
export function CircleSourceLine({ data: { circle_source_text: source, url } = {}, style }: Props) {
  // Stays ahead of the check for a source, because React needs the same hooks in each render.
  const context = usePageContext()
  return source ? (
    <Source
      accessibilityRole={url ? 'link' : undefined}
      numberOfLines={1}
      onPress={url ? () => openSchemaThrottle(context, url) : undefined}
      style={style}
    >
      {source}
    </Source>
  ) : null
}
