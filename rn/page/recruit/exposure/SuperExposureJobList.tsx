/*
 * Lists the positions that can be put at the top and opens the booking page for the one that is
 * chosen. The positions come in pages and the balance of cards in a record of its own, so the list
 * can show before the balance is known. Two broadcasts keep them fresh: changed positions refresh
 * the list, and a closed booking page loads the balance again. Rows come first when there are any;
 * otherwise the status decides between the empty view and the loader.
 */
import { useEffect } from 'react'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { TopPlacementRow } from '@/page/job/row/TopPlacementRow'
import { BottomCopy } from '@/page/recruit/exposure/BottomCopy'
import { noCard } from '@/page/recruit/exposure/bookingPlan'
import { ExposureCard } from '@/page/recruit/exposure/ExposureCard'
import { ExposureEmpty } from '@/page/recruit/exposure/ExposureEmpty'
import { bookingClosed, exposureListClosed } from '@/page/recruit/exposure/exposureBroadcasts'
import { PositionSuperExposureContainer } from '@/page/recruit/exposure/PositionSuperExposureContainer'
import { type ExposedPosition, getAccount, getSuperExposePositionList } from '@/page/recruit/exposure/superExposureApi'
import { pingEvent } from '@/page/recruit/pingEvent'
import { positionsChanged } from '@/page/recruit/positionsChanged'
import { ExposurePosition } from '@/page/recruit/recruiterConstants'

/**
 * Sent with each request and used again to work out whether more remains, so both must use the
 * same number.
 */
const size = 20

/**
 * Gives one page and the number of the next. Pages count from 0: with a total of 45, page 0 covers
 * 20 and `remain` is 1, while page 2 covers 60 and `remain` is 0.
 */
async function fetchPositions(page: number) {
  const { list, total } = await getSuperExposePositionList({ page, size })
  return [{ list, remain: Number((page + 1) * size < total) }, page + 1] as const
}
const fetchAccount = async () => ({ balance: await getAccount() })

/** The positions that can stand at the top of the lists. */
export default function SuperExposureJobList() {
  const page = usePageContext()
  const positions = usePagedList({ fetcher: fetchPositions })
  const account = useRecord({ fetcher: fetchAccount })
  useBroadcast(positionsChanged, positions.refresh)
  // A booking spends cards, so the balance read before it no longer holds.
  useBroadcast(bookingClosed, account.retry)
  useEffect(() => {
    pingEvent({ event_name: 'supexp_app_joblist.all.all.show' })
    // Sent when the list is left, for whoever shows what may have been booked from here.
    return () => exposureListClosed.send({})
  }, [])

  // `status` speaks for the list as a whole, `moreStatus` for the pages that follow.
  const { list, status, moreStatus, errorMsg, fetchMore } = positions
  // Until the cards are counted, the booking page finds out.
  const { balance = 1 } = account.data ?? {}
  // Without a card the booking page is not opened and a toast gives the reason. The same test goes
  // to the rows as `hasBalance`, so the two agree.
  const place = ({ ejid }: ExposedPosition) =>
    balance > 0 ? openSchemaThrottle(page, screenRoute(ExposurePosition, { ejid })) : toast(noCard)
  // Scrolling near the end reports again and again. Asking only in the state "success" keeps those
  // reports from starting another load while one is running or after one has failed; the footer
  // loader offers the retry.
  return (
    <PositionSuperExposureContainer onEndReached={() => moreStatus === 'success' && fetchMore()}>
      {list.length > 0 ? (
        <>
          <ExposureCard style={rows}>
            {list.map((item, index) => (
              <TopPlacementRow
                key={item.ejid}
                list={list}
                item={item}
                index={index}
                hasBalance={balance > 0}
                exposureHandle={place}
              />
            ))}
          </ExposureCard>
          {moreStatus === 'empty' ? null : <FooterLoader status={moreStatus} onErrorClick={fetchMore} />}
        </>
      ) : status === 'empty' ? (
        <ExposureEmpty hasCards={balance > 0} />
      ) : (
        <BlockLoader status={status} loaderErrorTitle={errorMsg} onErrorClick={fetchMore} />
      )}
      <BottomCopy />
    </PositionSuperExposureContainer>
  )
}

/**
 * The rows touch each other and the card's upper and lower edge; the card's padding at the sides
 * stays.
 */
const rows = { gap: 0, paddingVertical: 0 }
