/*
 * Draws one job as a card to tap: logo, title and company beside the salary, then short facts,
 * then whatever the caller puts below. Missing values do not stop it from drawing, and a missing
 * salary is shown as 薪资面议. The tap goes through useTapOnce before it reaches the caller.
 */
import type { ReactNode } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { GreyTags } from '@/components/tag/GreyTags'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title?: string
  /**
   * An empty text counts as missing too, since the fallback is chosen with || and not with ??.
   */
  salary?: string
  logo?: string
  company?: string
  /** A few short ones. */
  facts: readonly (string | undefined)[]
  /** Below them. */
  children?: ReactNode
  onPress: () => void
}

/**
 * The lines take the width that logo and salary leave over. The salary is held to 45% of the row,
 * so a long one is cut off instead of pushing the title out.
 */
const { Card, Top, Lines, Title, Salary, Company } = makeParts(tokens => ({
  Card: touchable({
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Top: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 12 }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Salary: text({ maxWidth: '45%', fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Company: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Kept outside the component, so each render hands on the same object.
 */
const belowLines = { marginTop: 10 }

/** A job or an internship for students, in a list. */
export const StudentJobCard = ({ title, salary, logo, company, facts, children, onPress }: Props) => (
  <Card accessibilityRole="none" activeOpacity={0.8} onPress={useTapOnce(onPress)}>
    <Top>
      <Avatar uri={logo} size={40} shape="square" resizeMode="contain" />
      <Lines>
        <Title numberOfLines={1}>{title}</Title>
        <Company numberOfLines={1}>{company}</Company>
      </Lines>
      <Salary numberOfLines={1}>{salary || '薪资面议'}</Salary>
    </Top>
    <GreyTags words={facts} style={belowLines} />
    {children}
  </Card>
)
