/*
 * Draws one job with its logo, its period and a button that hands the job and its index back to
 * the caller. The row keeps no state: the caller does the work in `uploadInfo` and then passes
 * `hasSync`, which greys and disables the button or, with `successRemove`, takes the row away.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { WorkExp } from '@/core/member/WorkExp'
import { toDate } from '@/core/util/months'
import { ExpLogo, ExpSubTitle, ExpTitle } from '@/page/profile/frame/ExpLogo'

/**
 * Just the fields the row reads; `Exp` may be wider, and `uploadInfo` gets the whole object back.
 */
type Synced = Pick<WorkExp, 'clogo' | 'company' | 'position' | 'start_date' | 'end_date'>

interface Props<Exp> {
  uploadInfo: (data: Exp, index: number) => void
  data: Exp
  index: number
  hasSync?: boolean
  /** The row goes once it is done. */
  successRemove?: boolean
}

const { Row, Lines, Sync, Words } = makeParts((tokens, isDark) => ({
  Row: view(
    { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
    { follows: { borderTopWidth: 0.5, borderTopColor: tokens['common-border'] } },
  ),
  Lines: view({ flex: 1, gap: 2, marginRight: 12 }),
  Sync: touchable(
    { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 14, backgroundColor: '#3B7AFF' },
    { hasSync: { backgroundColor: isDark ? tokens['common-disabled'] : '#d5d5d5' } },
  ),
  Words: text({ fontSize: 12, lineHeight: 18, color: '#FFFFFF' }),
}))

/**
 * '2019-07' becomes '2019.07'; a missing month becomes an empty string.
 */
const dotted = (month = '') => month.replaceAll('-', '.')

/** A job that the member can take over into the profile. */
export function ExpSyncRow<Exp extends Synced>({ uploadInfo, data, index, hasSync, successRemove }: Props<Exp>) {
  if (successRemove && hasSync) return null
  const { clogo, company, position = '', start_date, end_date } = data
  // The first row, index 0, gets no top border, so lines appear only between rows. An empty
  // `end_date` falls back to `toDate`.
  return (
    <Row follows={index > 0}>
      <ExpLogo source={{ uri: clogo }} />
      <Lines>
        <ExpTitle numberOfLines={1}>{company}</ExpTitle>
        <ExpSubTitle>{`${dotted(start_date)}-${dotted(end_date || toDate)}，${position}`}</ExpSubTitle>
      </Lines>
      <Sync hasSync={hasSync} disabled={hasSync} onPress={() => uploadInfo(data, index)}>
        <Words>同步</Words>
      </Sync>
    </Row>
  )
}
