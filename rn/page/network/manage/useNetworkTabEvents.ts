/*
 * Turns broadcasts into fresh data for the network tab. Six fetch hooks hold the data, and one
 * listener looks up the action of a message in a table of handlers. A return to the tab asks for
 * all six again and calls loadRedNum, while a finished task renews only the friend management. The
 * other two handlers pass their news to the caller.
 */
import { useEffect, useState } from 'react'
import { readRecord } from '@/core/events/formatData'
import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { isFromPageToPage } from '@/core/events/pageSwitch'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  useFetchExpandConfig,
  useFetchFreindInteraction,
  useFetchFriendManageConfig,
  useFetchShowExpandRedTag,
  useFetchTabHint,
} from '@/page/network/data/networkData'
import { useFetchMemberStatus } from '@/page/network/data/useFetchMemberStatus'
import { network_ping_v7 } from '@/page/network/network_ping_v7'

type Message = Readonly<Record<string, unknown>>

interface Callbacks {
  /** Both get every message as it was sent. */
  friendMessageBroadcastCallback?: (message: Message) => void
  contactExploreBroadcastCallack?: (message: Message) => void
  netwrokTabRefreshClickCallback?: () => void
  loadRedNum?: () => void
  updateMyInfo?: (info: UserV3) => void
}

/** Keeps the network tab fresh. It calls the functions that it was first given: they read stores or references. */
export function useNetworkTabEvents(callbacks: Callbacks) {
  // The initial state keeps the first callbacks object, and later ones are ignored. The effect
  // depends on it alone, so a new object with each drawing does not subscribe anew.
  const [first] = useState(callbacks)
  const { req } = usePageContext()
  const tabHint = useFetchTabHint()
  const manage = useFetchFriendManageConfig()
  const expand = useFetchExpandConfig()
  const friends = useFetchFreindInteraction()
  const status = useFetchMemberStatus()
  const redTag = useFetchShowExpandRedTag()

  // The listener is set up once but needs the req and the mutate functions of the latest drawing,
  // hence useEffectEvent.
  const askAgain = useEffectEvent(() => {
    network_ping_v7({ event_name: 'network.friend_manage.fetch.show', action: 'back_to_network', req })
    for (const { mutate } of [tabHint, manage, expand, friends]) mutate()
    first.loadRedNum?.()
    status.mutate()
    redTag.mutate()
  })
  const countAgain = useEffectEvent(() => void manage.mutate())

  useEffect(() => {
    // If no user can be read from the data, updateMyInfo gets an empty object.
    const handlers: Record<string, (data: unknown) => void> = {
      User_Info_Changed: data => first.updateMyInfo?.(readUserV3(readRecord(data)) ?? {}),
      global_info_changed: data => isFromPageToPage(data, '', { type: 'rn', page: 'network' }) && askAgain(),
      'notify.rn.tab.refresh': data =>
        readRecord(data).tag === 'contact_tab_refresh' && first.netwrokTabRefreshClickCallback?.(),
      // Number 2 and text '2' are treated alike. A missing done gives NaN, which differs from 2,
      // so the numbers are asked for again.
      task_mid_is_done: data => Number.parseInt(String(readRecord(data).done), 10) !== 2 && countAgain(),
    }
    // What hearBroadcasts returns becomes the cleanup of the effect.
    return hearBroadcasts((_message, sent) => {
      first.friendMessageBroadcastCallback?.(sent)
      first.contactExploreBroadcastCallack?.(sent)
      // The own-property check keeps an action such as toString from finding a function on
      // Object.prototype.
      if (Object.hasOwn(handlers, String(sent.action))) handlers[String(sent.action)]?.(sent.data)
    })
  }, [first])
}

export default useNetworkTabEvents
