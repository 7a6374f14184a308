/*
 * Loads three records for the recruiter's exposure bookings, the account balance, a count of
 * positions and one page of bookings, and draws them as a summary, cards and a pager. A card's
 * action arrives in handleAction, which opens the cancel dialog, leads on through goPage or
 * explains in a toast why neither is possible. The dialog's answer goes through close, and only a
 * confirmed one reaches cancelBooking. A finished cancel attempt, like either of the two
 * broadcasts, leads to startOver, which reloads the balance and returns to the first page.
 */
import { useState } from 'react'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { BlockLoader } from '@/components/page/BlockLoader'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { useRecord } from '@/core/list/useRecord'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { BookingCard } from '@/page/recruit/exposure/BookingCard'
import { BottomCopy } from '@/page/recruit/exposure/BottomCopy'
import { noCard } from '@/page/recruit/exposure/bookingPlan'
import { ExposureButton } from '@/page/recruit/exposure/ExposureButton'
import { ExposureEmpty } from '@/page/recruit/exposure/ExposureEmpty'
import { ExposureSummary } from '@/page/recruit/exposure/ExposureSummary'
import { bookingClosed, exposureListClosed } from '@/page/recruit/exposure/exposureBroadcasts'
import { daysUntil } from '@/page/recruit/exposure/exposureDates'
import { Pager } from '@/page/recruit/exposure/Pager'
import { PositionSuperExposureContainer } from '@/page/recruit/exposure/PositionSuperExposureContainer'
import {
  cancelSuperExposure,
  type ExposureItem,
  getAccount,
  getSuperExposureList,
  getSuperExposurePositionCount,
} from '@/page/recruit/exposure/superExposureApi'
import { pingEvent } from '@/page/recruit/pingEvent'
import { ExposurePosition, SuperExposureJobList } from '@/page/recruit/recruiterConstants'

interface Target {
  target?: string
  /** The booking that is to be made anew. */
  exposureItem?: ExposureItem
}

/**
 * Pages count from 0, and a total of 21 gives Math.ceil(21 / 10) = 3 of them in the pager.
 */
const size = 10
/** It can still be cancelled. */
const isReserved = ({ status }: ExposureItem) => status === 1

/**
 * The prefix joins the given name, so 'sup_exposure.cancel.click' is sent as
 * 'supexp_effect.sup_exposure.cancel.click'. Without job_info the jid is undefined.
 */
const track = (name: string, { job_info }: ExposureItem) =>
  pingEvent({ event_name: `supexp_effect.${name}`, jid: job_info?.jid })

const fetchAccount = async () => ({ balance: await getAccount() })

/** The recruiter's paid places: what came of them, and what is still booked. */
export default function SuperExposureEffect() {
  const context = usePageContext()
  const [page, setPage] = useState(0)
  const account = useRecord({ fetcher: fetchAccount })
  const counts = useRecord({ fetcher: getSuperExposurePositionCount })
  const bookings = useRecord({ fetcher: getSuperExposureList, filter: { page, size } })
  const isLoading = [account, counts, bookings].some(({ status }) => status === 'loading')
  // Undefined until the account has data, which the checks for 0 below keep apart from a balance
  // that is really used up.
  const balance = account.data?.balance

  const startOver = () => {
    account.retry()
    // On page 0 setPage(0) would change nothing, so the list is reloaded by hand. From a later
    // page the changed filter is what brings the first one.
    if (page === 0) bookings.retry()
    else setPage(0)
  }
  useBroadcast(bookingClosed, startOver)
  useBroadcast(exposureListClosed, startOver)

  const goPage = ({ target = SuperExposureJobList, exposureItem }: Target) => {
    // Other targets need no balance and get no query.
    if (target !== ExposurePosition) return openSchemaThrottle(context, screenRoute(target))
    // As long as the cards are not counted, the next page finds out.
    if (balance === 0) return toast(noCard)
    // Both ids are undefined when the page is opened without a booking to repeat.
    const query = { project_id: exposureItem?.id, ejid: exposureItem?.job_info?.ejid }
    openSchemaThrottle(context, screenRoute(target, query))
  }

  // Its words stay while the dialog sinks away.
  const [asked, ask] = useState<{ booking?: ExposureItem; visible: boolean }>({ visible: false })
  const cancelBooking = ({ id }: ExposureItem) =>
    openAfterAsking(`end of booking ${id}`, async () => {
      try {
        await showProgressWhenSlow(cancelSuperExposure(id))
        toast('取消预约成功')
      } catch (error) {
        // The error ends here, so startOver below runs after a failure as well as after a success.
        toast_error_handler(error)
      }
      // Also after a lost answer: it may be cancelled.
      startOver()
    })
  const handleAction = (booking: ExposureItem) => {
    if (isReserved(booking)) {
      track('exposure_cancel_pop.all.show', booking)
      // Nothing is cancelled yet: the booking waits in asked until the dialog is answered.
      ask({ booking, visible: true })
      return track('sup_exposure.cancel.click', booking)
    }
    // A missing or empty booking.toast falls back to the fixed words. The click is tracked below
    // in either case, even when goPage turns back at a balance of 0.
    if (booking.can_reorder) goPage({ target: ExposurePosition, exposureItem: booking })
    else toast(booking.toast || '该职位暂时无法重新预约')
    track('sup_exposure.reorder.click', booking)
  }
  const close = (answer: 'cancel' | 'confirm') => {
    const { booking, visible } = asked
    // Once the dialog is drawn as hidden, further answers end here and are neither tracked nor
    // sent.
    if (!booking || !visible) return
    track(`exposure_cancel_pop.${answer}.click`, booking)
    ask({ booking, visible: false })
    if (answer === 'confirm') cancelBooking(booking)
  }
  // With 3 the question says 还有3天. At 0 or below, or for NaN, days > 0 is false and the plain
  // question is shown.
  const days = daysUntil(asked.booking?.begin_date)
  return (
    <PositionSuperExposureContainer footer={<ExposureButton loading={isLoading} goPage={goPage} />}>
      <ExposureSummary balance={balance} positions={counts.data?.can_expose_count} />
      <RecordLoader record={bookings}>
        {({ list, total }) => (
          <>
            {list.map(booking => (
              <BookingCard key={booking.id} booking={booking} onAction={handleAction} />
            ))}
            {list.length > 0 ? null : balance === 0 ? (
              <ExposureEmpty hasCards={false} />
            ) : (
              <BlockLoader status="empty" emptyText="暂无置顶记录" />
            )}
            <Pager page={page} count={Math.ceil(total / size)} onChange={setPage} />
          </>
        )}
      </RecordLoader>
      <BottomCopy />
      <ConfirmDialog
        visible={asked.visible}
        title="取消预约"
        contentText={days > 0 ? `距离置顶开始还有${days}天，确定取消预约吗？` : '确定取消预约吗？'}
        okText="取消预约"
        onOk={() => close('confirm')}
        onRequestClose={() => close('cancel')}
      />
    </PositionSuperExposureContainer>
  )
}
