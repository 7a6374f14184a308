/*
 * Draws one delivery, with the job above and its time and status below, and opens the
 * DeliveryProcessDetail page for its ejid on a tap. The status is used twice: deliveryStatusOf
 * gives the words here, and the Status part looks up the colour for the same value.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { JobLines } from '@/page/job/card/JobLines'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { CardBottom, JobCardWrapper, Line, Split, Status, Time } from '@/page/job/record/deliveryCardParts'
import { deliveryStatusOf } from '@/page/job/record/statusNew'

const { Ground, JobPlace } = makeParts(tokens => ({
  Ground: view({ marginHorizontal: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  JobPlace: view({ padding: 14, paddingBottom: 10 }),
}))

/** A job that has the member's resume, and what became of it. */
export const DeliveryCard = observer(function DeliveryCard({ job }: { job: JobCardRecord }) {
  const page = usePageContext()
  // These fields have to be read during render, because observer redraws the card only for
  // observables that were read while it rendered. Reading them in a callback alone would leave the
  // card as it was.
  const { ejid, status, time, isNew } = watchRecord(job)
  return (
    <>
      <Split />
      <Ground>
        <JobCardWrapper
          isNew={isNew}
          activeOpacity={0.8}
          onPress={() => openSchemaThrottle(page, screenRoute('DeliveryProcessDetail', { ejid }))}
        >
          <JobPlace>
            <JobLines job={job} />
          </JobPlace>
          <Line />
          <CardBottom style={styles.bottom}>
            <Time>{time}</Time>
            <Status status={status}>{deliveryStatusOf(status).text}</Status>
          </CardBottom>
        </JobCardWrapper>
      </Ground>
    </>
  )
})

/**
 * CardBottom brings no padding of its own. The 14 at the sides puts time and status in line with
 * the job lines and the hairline, which are set in by 14 as well.
 */
const styles = StyleSheet.create({ bottom: { paddingHorizontal: 14, paddingVertical: 10 } })
