/*
 * Makes the tap handler of a header: it reads the record at the time of the tap, records the pings
 * and opens one address, or calls `onClickCard` when there is none.
 */
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema, mergePings } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type HeaderProps, isCircleShown } from '@/page/content/feed/cards/header/HeaderProps'

/** Opens the circle or the author, whichever the header shows. */
export function useHeaderPress(header: HeaderProps) {
  const { dataStore, circleInfo, onClickCard } = header
  const page = usePageContext()
  return useTapOnce(() => {
    const { target, click_ping, click_pings } = dataStore.data
    // A shown circle without an address falls back to the author's target.
    const address = (isCircleShown(header) && circleInfo?.url) || target
    if (!address) {
      onClickCard?.()
      return
    }
    logSchema(page, mergePings(click_ping, click_pings))
    openSchemaThrottle(page, address)
  })
}
