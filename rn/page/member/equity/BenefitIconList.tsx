import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { BenefitCell } from '@/page/member/equity/BenefitCell'
import { BenefitMoreToggle } from '@/page/member/equity/BenefitMoreToggle'
import type { Benefit } from '@/page/member/ios/VipCard'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /** The kind of membership. */
  name?: string
  equity?: readonly Benefit[]
  /** Follows the name in the title. */
  equity_title?: string
  /** On a card of its own. Else it lies on what the page gives it. */
  useOld?: boolean
}

const { Section, Title, Name, List } = makeParts((tokens, isDark) => ({
  Section: view({ paddingVertical: 16 }, { card: { borderRadius: 12, backgroundColor: tokens['bg-card'] } }),
  Title: text({
    paddingHorizontal: 16,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  Name: text({ color: isDark ? memberColor.champagne : memberColor.gold }),
  List: view({ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 }),
}))

/** With what unfolds the rest they fill two rows. */
const first = 7

/** What a membership is good for. */
export function BenefitIconList({ name = '', equity = none, equity_title = '', useOld = true }: Props) {
  const [shown, setShown] = useState({ equity, more: false })
  // Another membership begins folded.
  if (shown.equity !== equity) setShown({ equity, more: false })
  const more = shown.equity === equity && shown.more
  return (
    <Section card={useOld}>
      {name || equity_title ? (
        <Title accessibilityRole="header">
          <Name>{name}</Name>
          {equity_title}
        </Title>
      ) : null}
      <List>
        {(more ? equity : equity.slice(0, first)).map((benefit, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same name
          <BenefitCell key={`${place} ${benefit.name}`} benefit={benefit} />
        ))}
        <BenefitMoreToggle more={more} onChange={() => setShown({ equity, more: !more })} />
      </List>
    </Section>
  )
}

const none: readonly Benefit[] = []
