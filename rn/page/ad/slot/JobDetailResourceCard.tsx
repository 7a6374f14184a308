/*
 * Draws a job as a bordered card of two rows: position and salary above, company facts and the way
 * to the details below. An optional label sits in the upper right corner. Texts made of several
 * fields go through `joined`, so a missing field leaves no stray separator. Colours come from the
 * theme's tokens.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'
import { ARROW } from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotGround } from '@/page/ad/slot/SlotGround'

/**
 * The label lies outside the flow, 18 points high at the top edge. The `labelled` padding of 22
 * therefore has to stay larger than the label's `lineHeight`, or the first row slides under it.
 */
const { Card, Label, Row, Position, Salary, Logo, Info, More, Arrow } = makeParts(tokens => ({
  Card: view(
    {
      gap: 8,
      padding: 12,
      borderRadius: 8,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: tokens['common-border'],
    },
    // The label has a line of its own: long salaries do not run into it.
    { labelled: { paddingTop: 22 } },
  ),
  Label: text({
    position: 'absolute',
    top: 0,
    right: 0,
    maxWidth: '60%',
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Position: text({
    flexShrink: 1,
    maxWidth: 160,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  Salary: text({ maxWidth: '60%', fontSize: 15, lineHeight: 22, fontWeight: '600', color: tokens['common-blue'] }),
  Logo: netImage({ width: 20, height: 20, marginRight: 2, borderRadius: 4 }),
  Info: text({ flexShrink: 1, maxWidth: 260, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
  More: text({ marginLeft: 'auto', paddingLeft: 4, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
  Arrow: image({ width: 12, height: 12 }),
}))

/**
 * Empty and missing parts are dropped before joining: a company and a degree with nothing between
 * them give one slash, not three.
 */
const joined = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator)

/** A job in full: what it pays, where it is and what it asks for. */
export default function JobDetailResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  if (!bizData) return null
  const { position, salary_info, salary_share, clogo, company, province, worktime, degree, top_right_tag } = bizData
  // The tag counts only as a string; anything else becomes an empty label. That one value decides
  // both the label and the extra padding, so the two cannot disagree.
  const label = typeof top_right_tag === 'string' ? top_right_tag : ''
  // `20-30K` with a share of `14` becomes `20-30K·14薪`. Without a share the range stands alone,
  // and without both the text is empty, which also drops the dot after the position.
  const salary = joined([salary_info, salary_share && `${salary_share}薪`], '·')
  return (
    <SlotGround followsTheme>
      <Card labelled={label !== ''}>
        {label ? <Label numberOfLines={1}>{label}</Label> : null}
        <Row>
          <Position numberOfLines={1}>{position}</Position>
          {position && salary ? <Salary>·</Salary> : null}
          <Salary numberOfLines={1}>{salary}</Salary>
        </Row>
        <Row>
          {clogo ? <Logo source={{ uri: clogo }} /> : null}
          <Info numberOfLines={1}>{joined([company, province, worktime, degree], '/')}</Info>
          <More>查看详情</More>
          <Arrow source={{ uri: ARROW }} />
        </Row>
      </Card>
    </SlotGround>
  )
}
