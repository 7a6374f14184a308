import { uniq } from 'es-toolkit'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { GreyTag } from '@/components/tag/GreyTag'

interface Props {
  /** Those that are missing are left out. */
  words: readonly (string | undefined)[]
  small?: boolean
  large?: boolean
  /** The row's. */
  style?: StyleProp<ViewStyle>
}

const { Row } = makeParts(() => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }, { small: { gap: 4 } }),
}))

/** Grey tags, in as many lines as they take. */
export function GreyTags({ words, small, large, style }: Props) {
  const shown = uniq(words).filter(Boolean)
  if (shown.length === 0) return null
  return (
    <Row small={small} style={style}>
      {shown.map(word => (
        <GreyTag key={word} numberOfLines={1} small={small} large={large}>
          {word}
        </GreyTag>
      ))}
    </Row>
  )
}
