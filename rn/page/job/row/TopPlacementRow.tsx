/*
 * Draws a position with a button that hands it to exposureHandle. The item comes apart from the
 * list, which is read for its length alone, to find out whether a line belongs beneath the row.
 * The balance picks the type of the button and nothing else here, so the handler is wired up in
 * both cases.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ValueTag } from '@/page/job/piece/ValueTag'

interface Position {
  name?: string
  company?: string
  /** In thousands. */
  salary_min?: number
  salary_max?: number
  salary_share?: number
  province?: string
  degree_str?: string
  work_time_str?: string
}

/**
 * Generic so that exposureHandle gets the caller's own type back, with whatever fields it has
 * beyond Position.
 */
interface Props<Item extends Position> {
  list: readonly Item[]
  item?: Item
  /**
   * Counted from 0: in a list of two, index 0 gets the line beneath it and index 1, the last, gets
   * none.
   */
  index: number
  exposureHandle: (item: Item) => void
  /** Places at the top are left. */
  hasBalance?: boolean
}

const { Row, Lines, Title, Line, Company, Salary, Tags } = makeParts(tokens => ({
  Row: view(
    { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
    { line: { borderBottomWidth: 0.5, borderBottomColor: tokens['common-border'] } },
  ),
  Lines: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Line: view({ flexDirection: 'row' }),
  Company: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Salary: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  Tags: view({ flexDirection: 'row', marginTop: 4 }),
}))

/**
 * The leading space parts it from the company beside it. 20, 35 and 14 give ' 20k-35k*14薪', and
 * the empty fallbacks keep the word undefined out of the text.
 */
const salaryOf = ({ salary_min, salary_max, salary_share }: Position) =>
  ` ${salary_min ?? ''}k-${salary_max ?? ''}k*${salary_share ?? ''}薪`

/** A position that a paid place can bring to the top. */
export function TopPlacementRow<Item extends Position>(props: Props<Item>) {
  const { list, item, index, hasBalance } = props
  const place = useTapOnce(props.exposureHandle)
  // Stands after useTapOnce, because a hook may not be skipped when the item is missing in one
  // render and there in the next.
  if (!item) return null
  const { name, company, province, degree_str, work_time_str } = item
  return (
    <Row line={index < list.length - 1}>
      <Lines>
        <Title numberOfLines={1}>{name}</Title>
        <Line>
          <Company numberOfLines={1}>{company}</Company>
          <Salary>{salaryOf(item)}</Salary>
        </Line>
        <Tags>
          <ValueTag value={province} />
          <ValueTag value={degree_str} />
          <ValueTag value={work_time_str} />
        </Tags>
      </Lines>
      <Button type={hasBalance ? 'button_s_exact_blue_round' : 'button_s_exact_gray_round'} onClick={() => place(item)}>
        置顶
      </Button>
    </Row>
  )
}
