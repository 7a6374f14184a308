import { useEffect } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { readJson, toJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type VirtualPhoneStatus, virtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

/** The status travels as its JSON text, in a record that does so too. */
const changed = broadcastOf({
  action: 'update_virtual_phone_call_button_status',
  packed: true,
  data: record({ vitualInfo: text, uid2: id }, 'uid2'),
})

type Listener = (uid: number | string, status: VirtualPhoneStatus) => void

/** Tells all lists how a talent can be phoned by now. */
export const onVirtualPhoneBtn = (uid2: number | string, status: VirtualPhoneStatus) =>
  changed.send({ uid2, vitualInfo: toJson(status) })

/** Hears it outside of components. Answers how to stop. */
export const hearVirtualPhoneBtn = (listener: Listener) =>
  changed.hear(({ uid2, vitualInfo }) => {
    const status = virtualPhoneStatus(readJson(vitualInfo, null))
    if (uid2 !== undefined && status) listener(uid2, status)
  })

export function useVirtualPhoneBtnBroadListener(listener: Listener) {
  const hearLatest = useEffectEvent(listener)
  useEffect(() => hearVirtualPhoneBtn(hearLatest), [])
}
