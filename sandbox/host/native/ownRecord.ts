import { readJson, toJson } from '@/core/host/Json'
import { broadcast } from './broadcast'
import type { HostParts } from './HostParts'
import { memberRecord } from './records'

/** The host's copy of the signed-in member. Every page is told when it changes. */
export function ownRecord({ storage, member, emit }: HostParts) {
  const key = `member:${member.u}`
  const read = () => readJson<object>(storage.getItem(key), memberRecord(member))
  const replace = (record: object) => {
    storage.setItem(key, toJson(record))
    broadcast(emit, 'User_Info_Changed', record)
  }
  return { read, replace, change: (fields: object) => replace({ ...read(), ...fields }) }
}
