/*
 * Lists jobs like the open one as cards, and holds a small helper that runs a task the first time
 * its page is not hidden. The list comes from the shared job detail state; the helper draws
 * nothing and learns of visibility from the page state context.
 */
import { use, useEffect, useRef } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { PageStateContext } from '@/core/page/PageStateContext'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import { useJobDetail } from '@/page/job/detail/JobDetailState'

const { Jobs, Heading } = makeParts(tokens => ({
  Jobs: view({ paddingBottom: 8 }),
  Heading: text({
    margin: 16,
    marginBottom: 12,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
}))

/** Runs once the job is in view: those beside it wait. */
export function WhenInView({ run }: { run: () => void }) {
  const { isHidden } = use(PageStateContext)
  const hasRun = useRef(false)
  useEffect(() => {
    if (isHidden || hasRun.current) return
    // Set before the call, so a new identity of `run` or a later return to the page does not start
    // it again.
    hasRun.current = true
    run()
  }, [isHidden, run])
  return null
}

/** Others like the job, below it. */
export function RecommendedJobs() {
  // A list that has not loaded and an empty one look the same: no heading either.
  const { recommendJobs = [], ping } = useJobDetail()
  if (recommendJobs.length === 0) return null
  return (
    <Jobs>
      <Heading>相似职位</Heading>
      {recommendJobs.map((job, index) => (
        <BigJobCard key={job.ejid ?? job.id} value={job} cardIndex={index} ping={ping} from="jobDetailSimilarJobs" />
      ))}
    </Jobs>
  )
}
