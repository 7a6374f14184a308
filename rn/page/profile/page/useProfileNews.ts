import { debounce } from 'es-toolkit'
import { useEffect } from 'react'
import { useSWRConfig } from 'swr'
import { hearAll } from '@/core/events/broadcastOf'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { membershipBought } from '@/core/events/membershipBought'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  addFriendRequestSent,
  contactCollected,
  contactUncollected,
  friendAccepted,
  requestAnswered,
  unfriended,
} from '@/page/network/friendBroadcasts'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import { expChanged } from '@/page/person/editExperience'
import { infoTaken } from '@/page/profile/edit/field/infoInputEvents'
import { withOwnRecord } from '@/page/profile/page/withOwnRecord'
import { isPerson } from '@/page/record/person/ContactCardData'

/** A save tells several things at once, and is one reason to ask. */
const burst = 300

/** Keeps a profile in step with what other pages do to its member. */
export function useProfileNews() {
  const { mutate } = useSWRConfig()
  const basic = useFetchBasic()
  // Read here, or the page would not learn of it: the cache tells whoever has read.
  const { data: relation, mutate: changeRelation } = useFetchOther()

  const askAgain = useEffectEvent(() => void basic.mutate())
  const askRelation = useEffectEvent(() => {
    basic.mutate()
    changeRelation()
  })
  /** The host's record is newer than the page's. What the server makes of it, such as guides, is asked for. */
  const takeOwn = useEffectEvent((user: UserV3) => {
    const { data } = basic
    if (!data?.isMe) {
      // Whether the member may reach others depends on his own card.
      const { status } = user
      if (status !== undefined) basic.mutate(now => now && { ...now, mycard: { ...now.mycard, status } }, false)
      // A preview shows what the server lets others see.
      return Boolean(data?.isPreview)
    }
    basic.mutate(now => now && withOwnRecord(now, user), false)
    return true
  })
  const isShown = useEffectEvent((id: unknown) => isPerson(basic.data?.card ?? {}, id))
  const isAsked = useEffectEvent((request: unknown) => {
    // Some do not say which.
    if (request === undefined) return true
    const { frHeWantMe, frHeChgMe } = relation?.extro_info ?? {}
    return isSameId(frHeWantMe?.id, request) || isSameId(frHeChgMe?.id, request)
  })
  const takeCollected = useEffectEvent((id: unknown, is_co: number) => {
    if (isShown(id)) basic.mutate(now => now && { ...now, card: { ...now.card, is_co } }, false)
  })
  const takeFollowed = useEffectEvent((id: unknown, followed: unknown) => {
    if (!isShown(id)) return
    if (relation && followed !== undefined) changeRelation(now => ({ ...now, is_follow: Boolean(followed) }), false)
    else changeRelation()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the handlers are always the latest
  useEffect(() => {
    const later = debounce(askAgain, burst)
    let isOpen = true
    const take = (user?: UserV3) => {
      // The host may answer after the page has closed.
      if (isOpen && user && takeOwn(user)) later()
    }
    const askHost = () => void getMyInfoPromise('ContactDetail').then(take)
    const stop = hearAll(
      userInfoChanged.hear(take),
      expChanged.hear(askHost),
      infoTaken.hear(askHost),
      addFriendRequestSent.hear(id => isShown(id) && askRelation()),
      friendAccepted.hear(id => isShown(id) && askRelation()),
      unfriended.hear(({ id, ktid }) => isShown(id ?? ktid) && askRelation()),
      requestAnswered.hear(({ id }) => isAsked(id) && askRelation()),
      contactCollected.hear(({ target }) => takeCollected(target, 1)),
      contactUncollected.hear(({ target }) => takeCollected(target, 0)),
      cueFollowChanged.hear(({ cue_id, followed }) => takeFollowed(cue_id, followed)),
      membershipBought.hear(askRelation),
    )
    return () => {
      isOpen = false
      stop()
      later.cancel()
    }
  }, [mutate])
}
