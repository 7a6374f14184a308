/*
 * Draws a job with a mark but doesn't keep the choice: checked comes in, and a tap reports its
 * opposite with the job's id. With onPress the row has two touch areas, the mark for choosing and
 * the rest for onPress; without it the whole row chooses. The parent has to hand the new value
 * back, or the mark stays as it was.
 */
import { uniq } from 'es-toolkit'
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { formatSalary } from '@/page/job/salaryTexts'

interface Props {
  card: JobCardRecord
  checked?: boolean
  /**
   * Gets the state to come, not the present one. The id lets one function serve many rows.
   */
  onCheckedChange?: (checked: boolean, id?: number) => void
  /** What a tap beside the mark does. Without it, the whole row chooses. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Mark is 32 wide with a margin of -8 on both sides, so it takes up only 16 in the row while its
 * touch area reaches into the gap and the padding.
 */
const { Row, Mark, Lines, Line, Title, Salary, Fact } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 }),
  // Larger than what it shows, without moving the lines.
  Mark: touchable({ alignItems: 'center', justifyContent: 'center', width: 32, height: 32, margin: -8 }),
  Lines: view({ flex: 1, gap: 8 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }, { narrow: { maxWidth: deviceW - 104 } }),
  Title: text({ flex: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Salary: text({ flexShrink: 0, fontSize: 14, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Fact: text(
    { flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] },
    { company: { flexShrink: 0, maxWidth: 80 } },
  ),
}))

/** A job of which several can be chosen. */
export function SelectableJobRow({ card, checked = false, onCheckedChange, onPress, style }: Props) {
  // The last three are drawn as facts with their own text as the React key, so uniq has to drop
  // doubles: '不限', '不限' and '3-5年' give two facts. Empty ones fall out after that.
  const { id, position, salary_str, salary_share, company, clogo, province, degree_str, work_time_str } = card
  const choose = () => onCheckedChange?.(!checked, id)
  // Spread on whichever element does the choosing, so that a row has one checkbox for a screen
  // reader. Without as const the role would widen to string.
  const box = { accessibilityRole: 'checkbox', 'aria-checked': checked } as const
  // With onPress the row gives up the checkbox role to Mark, which then needs the position as its
  // label because it holds no text.
  return (
    <Row
      {...(onPress ? { accessibilityRole: 'none' } : box)}
      activeOpacity={0.8}
      onPress={onPress ?? choose}
      style={style}
    >
      {onPress ? (
        <Mark {...box} accessibilityLabel={position} onPress={choose}>
          <CheckMark checked={checked} />
        </Mark>
      ) : (
        <CheckMark checked={checked} />
      )}
      <Lines>
        <Line>
          <Title numberOfLines={1}>{position}</Title>
          <Salary>{formatSalary(salary_str, salary_share)}</Salary>
        </Line>
        <Line narrow>
          <Avatar uri={clogo} errorUrl={DEFAULT_CLOGO} size={18} shape="square" />
          {company ? (
            <Fact company numberOfLines={1}>
              {company}
            </Fact>
          ) : null}
          {uniq([province, degree_str, work_time_str])
            .filter(Boolean)
            .map(fact => (
              <Fact key={fact} numberOfLines={1}>
                {fact}
              </Fact>
            ))}
        </Line>
      </Lines>
    </Row>
  )
}
