/*
 * Draws a divider for the list: a short text between two rules, which share the remaining width
 * equally through `flex: 1`. TalentWorkbench renders it for its `lastSeen` row.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Line, Rule, LineText } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8, paddingHorizontal: 24 }),
  Rule: view({ flex: 1, height: 1, backgroundColor: tokens['common-border'] }),
  LineText: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** Below it stands who was there at the last visit. */
export const LastSeenLine = () => (
  <Line>
    <Rule />
    <LineText>上次看到这里</LineText>
    <Rule />
  </Line>
)
