/*
 * Asks whether there is a campaign for a member who has a selected school, and draws its picture
 * as a button that opens the campaign's address. A change of school and a pull of the page both go
 * through the same load, so they share one set of requests and one entry in state. Nothing is
 * drawn until an entry with a picture has arrived.
 */
import { useEffect, useState } from 'react'
import { ListRequests } from '@/core/list/ListRequests'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useObserverRefresh } from '@/page/content/circle/alumni/alumniRefresh'
import { useSelectSchool } from '@/page/content/circle/alumni/alumniState'
import { fetchData, type ReferralEntry } from '@/page/growth/studentReferral'
import { FloatingEntryStyles } from '@/styles/alumni/FloatingEntryStyles'

/** A picture that floats over the page and leads to a campaign, while there is one. */
export function AlumniFloatEntry() {
  const context = usePageContext()
  const school = useSelectSchool()
  const [{ icon, url }, setEntry] = useState<ReferralEntry>({})
  const [requests] = useState(() => new ListRequests())

  const load = useEffectEvent(async () => {
    if (!school) return
    // A failure turns into undefined, and the entry shown before stays.
    const entry = await requests.first(() => fetchData({ uid: context.auth_info.u })).catch(() => undefined)
    if (entry) setEntry(entry)
  })
  useEffect(() => trackEvent('alumni_new_rn.main.float.show'), [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each school
  useEffect(() => {
    load()
    // Runs before the load for another school and when the button unmounts.
    return () => requests.drop()
  }, [school?.sid, requests])
  useObserverRefresh(load)

  const open = useTapOnce(() => {
    openSchemaThrottle(context, url)
    trackEvent('alumni_new_rn.main.float.click')
  })
  if (!icon) return null
  return (
    <FloatingEntryStyles.Container activeOpacity={1} accessibilityLabel="校友活动" onPress={open}>
      <FloatingEntryStyles.Icon source={{ uri: icon }} resizeMode="contain" />
    </FloatingEntryStyles.Container>
  )
}
