import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { nameWith } from '@/core/util/nameWith'

const option = { flexDirection: 'row', alignItems: 'center', gap: 5, height: 40, paddingHorizontal: 16 } as const

/** The look that all action bars share: their options stand in equal columns. */
export const BarParts = makeParts((tokens, isDark) => ({
  Bar: view({ flexDirection: 'row' }),
  Column: view(
    { flex: 1, alignItems: 'center' },
    // Cards that ask for these lay the bar 23 further left than their content, and 8 further right.
    { isFirst: { alignItems: 'flex-start', paddingLeft: 7 }, isLast: { alignItems: 'flex-end', marginRight: -8 } },
  ),
  Option: touchable(option, { fills: { flex: 1, justifyContent: 'center', paddingHorizontal: 0 } }),
  /** The same where something else takes the taps. */
  Content: view(option),
  Word: text(
    { fontSize: 13, lineHeight: 18, color: isDark ? tokens['common-secondary'] : '#6E727A' },
    { active: { color: isDark ? tokens['common-blue'] : '#1963FF' } },
  ),
}))

const { Option, Word } = BarParts

interface Props {
  /** What it does: the word beside the icon is often a number. */
  label: string
  icon: ReactNode
  word: string
  onPress?: () => void
  /** Takes its share of the bar, without a column around it. */
  fills?: boolean
}

export const BarOption = ({ label, icon, word, onPress, fills }: Props) => (
  <Option
    fills={fills}
    accessibilityLabel={nameWith(label, word)}
    pressThrottle={500}
    disabled={!onPress}
    onPress={onPress}
  >
    {icon}
    <Word>{word}</Word>
  </Option>
)
