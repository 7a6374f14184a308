import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import { BookingForm } from '@/page/recruit/exposure/BookingForm'
import { BottomCopy } from '@/page/recruit/exposure/BottomCopy'
import { planBooking } from '@/page/recruit/exposure/bookingPlan'
import { bookingClosed } from '@/page/recruit/exposure/exposureBroadcasts'
import { FooterButton } from '@/page/recruit/exposure/FooterButton'
import { loadBookingData } from '@/page/recruit/exposure/loadBookingData'
import { PositionSuperExposureContainer } from '@/page/recruit/exposure/PositionSuperExposureContainer'
import { addSuperExposure } from '@/page/recruit/exposure/superExposureApi'
import { pingEvent } from '@/page/recruit/pingEvent'

const route = record({
  ejid: text,
  /** The booking that is made anew. */
  project_id: id,
})

const shortDate = (date: string) => dayjs(date).format('M月D日')

/** Books days on which a position stands at the top of the lists. */
export default function ExposurePosition() {
  const { react_id } = usePageContext()
  const { ejid = '', project_id } = useRoute(route)
  const booking = useRecord({ fetcher: loadBookingData, filter: ejid })
  const [picked, chooseDuration] = useState<number>()
  const [isAsking, setAsking] = useState(false)
  useEffect(() => () => bookingClosed.send({}), [])

  const { data } = booking
  const plan = data && planBooking(data, picked)
  const dates = plan?.dates ?? []
  const { isSending, send: reserve } = useSending(async () => {
    try {
      await addSuperExposure({ ejid, dates, project_id })
      // The recruiter may have gone back before.
      bookingClosed.send({})
      goBack(react_id, 0, '预约成功')
    } catch (error) {
      // The days may be taken by now; or the answer was lost, and they are booked.
      booking.retry()
      throw error
    }
  })
  const cancel = () => {
    pingEvent({ event_name: 'supexp_order.exposure_confirm_pop.cancel.click', jid: data?.positionData.jid })
    setAsking(false)
  }
  return (
    <PositionSuperExposureContainer
      footer={
        <FooterButton
          positionData={data?.positionData}
          footerButtonDisabled={!plan?.canBook}
          isSending={isSending}
          onPressReserve={() => setAsking(true)}
        />
      }
    >
      <RecordLoader record={booking}>
        {data => <BookingForm {...data} {...planBooking(data, picked)} chooseDuration={chooseDuration} />}
      </RecordLoader>
      <BottomCopy />
      <ConfirmDialog
        visible={isAsking}
        title="确认预约"
        contentText={`将使用${dates.length}张超级曝光卡，职位在${dates.map(shortDate).join('、')}置顶`}
        okText="确认预约"
        onOk={() => {
          setAsking(false)
          reserve()
        }}
        onRequestClose={cancel}
      />
    </PositionSuperExposureContainer>
  )
}
