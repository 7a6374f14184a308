/*
 * Draws a result that is just a title and a line of text, both with marked words, and opens its
 * target or runs the caller's own action on a tap.
 */
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'

interface Props {
  /** With the words marked. */
  title?: string
  line?: string
  target?: string
  /** Where there is no target. */
  onOpen?: () => void
}

/**
 * The texts take no touches themselves, so a tap on them reaches the row.
 */
const { Row, Inert } = makeParts(tokens => ({
  Row: touchable({ paddingHorizontal: 16, paddingVertical: 12, backgroundColor: tokens['bg-card'] }),
  Inert: view({ gap: 4, pointerEvents: 'none' }),
}))

/** An article, a theme or a topic that was found. */
export function LinkResultRow({ title, line, target, onOpen }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // A target wins even when onOpen is given, and an empty target counts as none. So onOpen runs
  // just where it is all there is to do.
  return (
    <Row onPress={() => (target || !onOpen ? openSchemaThrottle(page, target) : onOpen())}>
      <Inert>
        <MarkedText text={title} fontSize={16} numberOfLines={2} isInert />
        <MarkedText text={line} fontSize={13} numberOfLines={1} textColor={tokens['common-secondary']} isInert />
      </Inert>
    </Row>
  )
}
