import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { convertWan } from '@/core/util/counts'

interface Props {
  /** How the owner stands in the industry. */
  influence?: number
  /** How many were here. */
  visitors?: number
  onPressInfluence: () => void
  onPressVisitors: () => void
}

const { Row, Entry, Count, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'flex-end', gap: 24, paddingBottom: 6 }),
  Entry: touchable({ alignItems: 'center' }),
  Count: text({ fontSize: 18, lineHeight: 24, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** What owners look up on their page. A number that the server does not tell stays out. */
export function OwnEntries({ influence, visitors, onPressInfluence, onPressVisitors }: Props) {
  const entry = (name: string, count: number | undefined, onPress: () => void) => (
    <Entry hitSlop={8} pressThrottle={500} onPress={onPress}>
      {count === undefined ? null : <Count>{convertWan(count)}</Count>}
      <Words>{name}</Words>
    </Entry>
  )
  return (
    <Row>
      {entry('行业影响力', influence, onPressInfluence)}
      {entry('访客', visitors, onPressVisitors)}
    </Row>
  )
}
