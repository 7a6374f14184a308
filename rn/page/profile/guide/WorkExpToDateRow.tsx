/*
 * Shows the company, position and start of one job beside a button that asks for its end date. A
 * press first reports the click with the job's id, then hands the job and the page context to
 * `fillWorkEndDate`, which does the choosing and saving.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { WorkExp } from '@/core/member/WorkExp'
import { usePageContext } from '@/core/page/PageContext'
import { ExpSubTitle, ExpTitle } from '@/page/profile/frame/ExpLogo'
import { fillWorkEndDate } from '@/page/profile/guide/fillEndDate'

interface Props {
  job: WorkExp
  /**
   * Given by the parent, whose slide offsets are computed from the same number.
   */
  height: number
  ping: (fields: object) => void
}

const { Row, Lines } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: tokens['bg-card'],
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
}))

/** A job that ended, and the way to say when. */
export function WorkExpToDateRow({ job, height, ping }: Props) {
  const page = usePageContext()
  const fill = () => {
    ping({ ping_type: 'click', exp_id: job.id })
    fillWorkEndDate(job, page)
  }
  // Only the first dash is replaced, along with a zero after it: '2019-07' reads '2019.7', and
  // '2019-11' reads '2019.11'.
  return (
    <Row style={{ height }}>
      <Lines>
        <ExpTitle numberOfLines={1}>{job.company}</ExpTitle>
        <ExpSubTitle numberOfLines={1}>{job.position}</ExpSubTitle>
        {job.start_date ? <ExpSubTitle>{`${job.start_date.replace(/-0?/, '.')} 入职`}</ExpSubTitle> : null}
      </Lines>
      <Button type="button_s_exact_blue_round" pressThrottle={500} onPress={fill}>
        补充离职时间
      </Button>
    </Row>
  )
}
