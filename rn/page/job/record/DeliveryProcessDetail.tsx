/*
 * Shows one delivery from top to bottom: the job, the steps of its resume, and the card for
 * writing to the contact. RecordLoader hands the loaded answer to its child function.
 * getDeliveryProcess throws when it can't read an answer, so what it returns is a record that was
 * read. The membership is loaded separately and concerns the contact card alone.
 */
import { KTScrollView } from '@/components/list/KTScrollView'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { useMyCard } from '@/core/member/useMyCard'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { JobLines } from '@/page/job/card/JobLines'
import { open_job_detail } from '@/page/job/open_job_detail'
import { DeliveryContactHrCard } from '@/page/job/record/DeliveryContactHrCard'
import { DeliverySteps } from '@/page/job/record/DeliverySteps'
import { getDeliveryProcess } from '@/page/job/record/deliveryApi'

const route = record({ ejid: text })

const { Job } = makeParts(tokens => ({
  Job: touchable({ margin: 12, marginBottom: 0, padding: 14, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
}))

/** What became of one resume. */
export default function DeliveryProcessDetail() {
  const { react_id } = usePageContext()
  const { ejid = '' } = useRoute(route)
  // The filter is what getDeliveryProcess takes as its ejid. Inside the component this name hides
  // the imported record function, which is needed only for the route above.
  const record = useRecord({ fetcher: getDeliveryProcess, filter: ejid })
  // RecordLoader doesn't wait for this one, so the page can show while the membership is still on
  // its way; ready goes to the contact card, which holds back its show event until then.
  const { data: mycard, ready } = useMyCard()
  return (
    <Page pageTitle="投递进度">
      <RecordLoader record={record}>
        {({ job_info, has_chated, steps = [] }) => (
          <KTScrollView>
            <Job activeOpacity={0.8} onPress={() => open_job_detail({ react_id, value: job_info })}>
              <JobLines job={job_info} />
            </Job>
            <DeliverySteps steps={steps} />
            <DeliveryContactHrCard
              job_info={job_info}
              has_chated={Boolean(has_chated)}
              memId={mycard.mem_id}
              memSt={mycard.mem_st}
              memberInfoReady={ready}
            />
          </KTScrollView>
        )}
      </RecordLoader>
    </Page>
  )
}
