/*
 * Decides whether the contact bar can be shown and draws it over the lower edge of the profile.
 * Member, relation and phone status come from separate hooks, and the bar waits for them. A
 * broadcast of a direct message updates both the member's record and the list of those written to,
 * from which the talk buttons learn that contact was made.
 */
import { useState } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { Settling } from '@/components/touch/Settling'
import { directChatSent } from '@/core/events/directChatSent'
import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import { isReachable } from '@/page/profile/contact/contactFold'
import { PendingNotice } from '@/page/profile/contact/PendingNotice'
import { ReachButton } from '@/page/profile/contact/ReachButton'
import { TalkButtons } from '@/page/profile/contact/TalkButtons'
import { useProfileContactFold } from '@/page/profile/contact/useProfileContactFold'
import { useVirtualPhone } from '@/page/profile/contact/useVirtualPhone'

const { Bar, Row } = makeParts(() => ({
  Bar: part(AngleGradient, {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 24,
    paddingHorizontal: 16,
    paddingBottom: calcPaddingBottom(),
  }),
  Row: view({ flexDirection: 'row', gap: 8 }),
}))

/** The bar below another member's profile: what stands between the two, and what can be done about it. */
export function BottomContactButton() {
  const { data, mutate } = useFetchBasic()
  const relation = useFetchOther()
  const phone = useVirtualPhone()
  const { isInitialized } = useProfileContactFold()
  const { isDark } = useTheme()
  // Holds ids and not one flag, so a message to one member never counts for another whose profile
  // is shown here.
  const [writtenTo, setWrittenTo] = useState<unknown[]>([])
  const id = data?.card?.id

  // Every recipient is remembered, but the record is changed only if it belongs to the member in
  // view; a record not yet loaded stays absent.
  useBroadcast(directChatSent, ({ uid }) => {
    setWrittenTo(ids => [...ids, uid])
    if (isSameId(uid, id)) mutate(now => now && { ...now, new_dc_status: 1 }, false)
  })

  // Its buttons keep their places: it comes once all is known that decides on them.
  const isKnown = isInitialized && (relation.data || relation.error) && (phone.data || phone.error)
  // A failed relation or phone request counts as known too, so an error does not keep the bar away
  // for good.
  if (!isReachable(data) || !isKnown) return null
  // After such a failure the ids are undefined; with a `dist` of 1 the key given to `Settling` is
  // then "1,,".
  const { frHeWantMe, frHeChgMe } = relation.data?.extro_info ?? {}
  return (
    <Bar colors={isDark ? ['#0E0F1300', '#0E0F13'] : ['#F4F5FA00', '#F4F5FA']} pointerEvents="box-none">
      <Settling after={[data?.card?.dist, frHeWantMe?.id, frHeChgMe?.id].join()}>
        <PendingNotice />
        <Row>
          <ReachButton />
          <TalkButtons hasWritten={writtenTo.some(uid => isSameId(uid, id))} />
        </Row>
      </Settling>
    </Bar>
  )
}
