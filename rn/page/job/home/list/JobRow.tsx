import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { useTheme } from '@/components/theme/useTheme'
import { AdView, SHOW_AD_POSITION_INDEX } from '@/page/ad/AdView'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import type { JobTab } from '@/page/job/home/JobTab'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  tab: JobTab
  job: JobCardRecord
  /** Among the jobs. */
  place: number
}

/** A job, at some places below an ad. The platform's list draws its rows whenever it is drawn itself: these keep still. */
export const JobRow = memo(function JobRow({ tab, job, place }: Props) {
  const { ping, sid, list } = tab
  return (
    <>
      {SHOW_AD_POSITION_INDEX.includes(place) ? <JobAd tab={tab} place={place} /> : null}
      <BigJobCard
        value={job}
        cardIndex={place}
        ping={ping}
        sid={sid}
        fromSuffix={list.fromSuffix}
        showFeedbackEntrance
        getSlides={list.getSlides}
      />
    </>
  )
})

/** Who has a membership sees none. */
const JobAd = observer(function JobAd({ tab, place }: Omit<Props, 'job'>) {
  const { tokens } = useTheme()
  const ground = { backgroundColor: tokens['bg-card'] }
  return <AdView index={place} isMember={!tab.showAdTest} fr="job_tab" hideBorder style={[amongCards, ground]} />
})

const amongCards = { marginHorizontal: 12, marginBottom: 8, paddingHorizontal: 12, borderRadius: 8 }

export const keyOfJob = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)
