/*
 * Lets a recruiter pick how many days a position stands at the top, confirm them and spend cards
 * on them. The position, free days and balance come from one record loaded by `ejid`, and the plan
 * is worked out from it anew on each render. Pressing the footer button copies the planned days
 * into `asked`; the dialog names those days and `reserve` sends them. Success leads back to the
 * page before, while a failure loads the record again and stays here.
 */
import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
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

/**
 * For the dialog's text: "2026-03-02" becomes "3月2日".
 */
const shortDate = (date: string) => dayjs(date).format('M月D日')

/** Books days on which a position stands at the top of the lists. */
export default function ExposurePosition() {
  const { react_id } = usePageContext()
  const { ejid = '', project_id } = useRoute(route)
  const booking = useRecord({ fetcher: loadBookingData, filter: ejid })
  // The place of a duration among the options, not a number of days. It stays undefined until the
  // recruiter picks, and `planBooking` then uses the usual duration.
  const [picked, chooseDuration] = useState<number>()
  // What is booked is what the question has named, whatever days the page learns of meanwhile.
  const [asked, ask] = useState<{ dates: readonly string[]; visible: boolean }>({ dates: [], visible: false })
  // Nothing here sets it back to false: once an answer is lost, each later question on this page
  // carries the warning.
  const [mayBeBooked, setMayBeBooked] = useState(false)
  // Tells the listeners on the way out, whether or not anything was booked.
  useEffect(() => () => bookingClosed.send({}), [])

  const { data } = booking
  const plan = data && planBooking(data, picked)
  const { dates } = asked
  // Sends the days of `asked`, not those of the plan, which a reload can change while the dialog
  // is open.
  const { isSending, send: reserve } = useSending(async () => {
    try {
      await addSuperExposure({ ejid, dates, project_id })
      // The recruiter may have gone back before.
      bookingClosed.send({})
      // Reached only when the server has agreed, since `addSuperExposure` throws otherwise.
      goBack(react_id, 0, '预约成功')
    } catch (error) {
      // The days may be taken by now.
      booking.retry()
      // A refusal is thrown as a plain string with the server's reason. It is passed on, as a
      // refused booking is surely not made and needs no warning about a second one.
      if (!(error instanceof Error)) throw error
      // No answer has come: they may be booked.
      setMayBeBooked(true)
      toast('没有收到预约结果，请先查看置顶日期是否已预约')
    }
  })
  const cancel = () => {
    pingEvent({ event_name: 'supexp_order.exposure_confirm_pop.cancel.click', jid: data?.positionData.jid })
    // The days are kept while the dialog is hidden, so that its text does not drop to zero cards
    // as it closes.
    ask({ dates, visible: false })
  }
  return (
    <PositionSuperExposureContainer
      footer={
        <FooterButton
          positionData={data?.positionData}
          footerButtonDisabled={!plan?.canBook}
          isSending={isSending}
          onPressReserve={() => plan && ask({ dates: plan.dates, visible: true })}
        />
      }
    >
      <RecordLoader record={booking}>
        {data => (
          <BookingForm {...data} {...planBooking(data, picked)} chooseDuration={chooseDuration} retry={booking.retry} />
        )}
      </RecordLoader>
      <BottomCopy />
      <ConfirmDialog
        visible={asked.visible}
        title={mayBeBooked ? '确定再次预约吗？' : '确认预约'}
        contentText={`${mayBeBooked ? '上次没有收到结果，可能已经预约。' : ''}将使用${dates.length}张超级曝光卡，职位在${dates.map(shortDate).join('、')}置顶`}
        okText="确认预约"
        onOk={() => {
          ask({ dates, visible: false })
          reserve()
        }}
        onRequestClose={cancel}
      />
    </PositionSuperExposureContainer>
  )
}
