import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  onPressInfluence: () => void
  onPressVisitors: () => void
}

const { Row, Entry, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 16, paddingBottom: 12 }),
  Entry: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  Words: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** What owners look up on their page: how they stand in their industry, and who was here. */
export function OwnEntries({ onPressInfluence, onPressVisitors }: Props) {
  const { tokens } = useTheme()
  const entry = (name: string, onPress: () => void) => (
    <Entry hitSlop={8} onPress={onPress}>
      <Words>{name}</Words>
      <IconPicture kind="right" size={10} color={tokens['common-tertiary']} />
    </Entry>
  )
  return (
    <Row>
      {entry('行业影响力', onPressInfluence)}
      {entry('访客', onPressVisitors)}
    </Row>
  )
}
