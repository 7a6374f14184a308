/*
 * Shows the numbers of a theme in a row, a missing count as 0, and draws nothing for an empty
 * list, so no bare bar is left. Each name serves as the key and must be unique within the list.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import type { HelpStat } from '@/page/content/feed/pages/help/getThemePageApi'
import { RuleBarParts } from '@/styles/content/RuleBarParts'

const { StatText, StatNum } = RuleBarParts

const { Bar, Stat } = makeParts(() => ({
  Bar: part(RuleBarParts.StatBar, { marginHorizontal: 16, justifyContent: 'space-around' }),
  Stat: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
}))

/** What the theme has brought about, in numbers. */
export const HelpStats = ({ stats = [] }: { stats?: readonly HelpStat[] }) =>
  stats.length > 0 ? (
    <Bar>
      {stats.map(({ name, count = 0 }) => (
        <Stat key={name}>
          <StatText>{name}</StatText>
          <StatNum>{count}</StatNum>
        </Stat>
      ))}
    </Bar>
  ) : null
