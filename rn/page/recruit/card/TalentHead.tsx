/*
 * Draws a large avatar with the name, the work and the school beside it, and puts the children at
 * the end of that row. The column of lines has flex 1 and takes the free width, which pushes the
 * children to the right edge. A missing name becomes 神秘人; the other lines are left out if empty.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

interface Props {
  talent: TalentItem
  /** Beside the name. */
  children?: ReactNode
}

const { Person, Lines, Name, Line } = makeParts(tokens => ({
  Person: view({ flexDirection: 'row', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 18, fontWeight: '600', lineHeight: 25, color: tokens['common-primary'] }),
  Line: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Whom a card as large as the screen is about. */
export const TalentHead = observer(function TalentHead({ talent, children }: Props) {
  const { name, position, company, school } = watchRecord(talent)
  // Filtering first keeps the dot between two words only: a position without a company stands
  // alone, and neither gives '', which draws no line.
  const work = [position, company].filter(Boolean).join('·')
  return (
    <Person>
      <ContactAvatar contact={talent} avatar_size="l" />
      <Lines>
        <Name numberOfLines={1}>{name || '神秘人'}</Name>
        {work ? <Line numberOfLines={1}>{work}</Line> : null}
        {school ? <Line numberOfLines={1}>{school}</Line> : null}
      </Lines>
      {children}
    </Person>
  )
})
