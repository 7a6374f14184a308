/*
 * Supplies the pieces of a consent line: a row, a checkbox with its words, and links that open a
 * protocol. The tick keeps no state of its own. A press only calls `onPress`, and the mark changes
 * once the owner passes a new `isChecked`.
 */
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { type memberProtocols, openProtocol } from '@/page/member/pay/part/memberProtocols'
import { memberColor } from '@/styles/member/memberColor'

/**
 * The words are 12 high but the box and the links at least 44, so a finger can hit them without
 * larger text.
 */
const { Row, Box, Word, Link, LinkText } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' }),
  Box: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 }),
  Word: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Link: touchable({ justifyContent: 'center', minHeight: 44 }),
  LinkText: text({ fontSize: 12, color: isDark ? memberColor.champagne : memberColor.gold }),
}))

/**
 * It wraps, so several long titles move on to a next line instead of being squeezed into one.
 */
export const AgreementRow = Row

export const ProtocolLink = ({ protocol }: { protocol: (typeof memberProtocols)['service'] }) => (
  <Link accessibilityRole="link" pressThrottle={500} onPress={() => openProtocol(protocol)}>
    <LinkText>{`《${protocol.title}》`}</LinkText>
  </Link>
)

interface Props {
  isChecked: boolean
  onPress: () => void
  text?: string
}

/** The box before what the member agrees to. */
export const AgreementTick = ({ isChecked, onPress, text = '同意' }: Props) => (
  <Box accessibilityRole="checkbox" accessibilityState={{ checked: isChecked }} onPress={onPress}>
    <CheckMark checked={isChecked} />
    <Word>{text}</Word>
  </Box>
)
