/*
 * Holds FriendMessageModule together with what it needs from a tab: broadcasts are passed on to
 * the instance it reports, and its wish for new badge counts goes to the host.
 */
import { type ComponentProps, useEffect, useRef } from 'react'
import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { KeltoNative } from '@/core/host/KeltoNative'
import { FriendMessageModule } from '@/page/network/request/FriendMessageModule'

type Look = Omit<ComponentProps<typeof FriendMessageModule>, 'loadRedNum' | 'getInstance'>

/** The block of requests as a tab holds it, for samples and tests. */
export function SampleTab(look: Look) {
  const module =
    useRef<Parameters<NonNullable<ComponentProps<typeof FriendMessageModule>['getInstance']>>[0]>(undefined)
  // Subscribes once and looks up the instance at each broadcast. One that comes before an instance
  // is reported is dropped.
  useEffect(() => hearBroadcasts((_message, sent) => module.current?.boradcastCallback(sent)), [])
  return (
    <FriendMessageModule
      {...look}
      loadRedNum={() => KeltoNative.syncBadgeModel?.()}
      getInstance={instance => {
        module.current = instance
      }}
    />
  )
}
