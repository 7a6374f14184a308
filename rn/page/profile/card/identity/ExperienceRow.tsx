/*
 * Draws one experience as a radio row, with room for its buttons at the right. Both choosers use
 * it and tell it whether it is selected; it keeps no state and only reports a press.
 */
import type { ReactNode } from 'react'
import { Radio } from '@/components/choice/Radio'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { toDate } from '@/core/util/months'
import type { Candidate } from '@/page/profile/card/identity/currentExperiences'

interface Props {
  candidate: Candidate
  isSelected: boolean
  /** It lacks something, and cannot be chosen yet. */
  isLocked?: boolean
  onPick: () => void
  /** Its buttons. */
  children?: ReactNode
}

/**
 * Buttons stands beside Press, not within it, so a locked row can still be edited and a press on a
 * button does not pick the row.
 */
const { Row, Press, Texts, Company, Position, Buttons } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 }),
  Press: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 }),
  Texts: view({ flex: 1, gap: 3 }),
  Company: text({ fontSize: 16, lineHeight: 22, fontWeight: '500', color: tokens['common-primary'] }),
  Position: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Buttons: view({ flexDirection: 'row', alignItems: 'center', marginLeft: 12, gap: 8 }),
}))

/**
 * Without a start there is no period at all, even if an end is known, and the row then leaves out
 * its third line.
 */
const periodOf = ({ start_date, end_date }: Candidate['exp']) =>
  start_date ? `${start_date} 至 ${end_date || '今'}` : ''

/** A job or studies that can stand on the card. */
export function ExperienceRow({ candidate, isSelected, isLocked, onPick, children }: Props) {
  const { company, position, exp } = candidate
  // An end equal to `toDate` would double the '至': '2022-5 至 至今' becomes '2022-5 至今'. An empty end
  // gives '2022-5 至 今', which has nothing to replace.
  const period = periodOf(exp).replace(`至 ${toDate}`, toDate)
  return (
    <Row>
      <Press
        activeOpacity={0.6}
        disabled={isLocked}
        accessibilityRole="radio"
        aria-checked={isSelected}
        accessibilityLabel={[company, position].filter(Boolean).join(' ')}
        onPress={onPick}
      >
        <Radio size={20} selected={isSelected} disabled={isLocked} />
        <Texts>
          <Company numberOfLines={2}>{company}</Company>
          <Position numberOfLines={1}>{position}</Position>
          {period ? <Position numberOfLines={1}>{period}</Position> : null}
        </Texts>
      </Press>
      <Buttons>{children}</Buttons>
    </Row>
  )
}
