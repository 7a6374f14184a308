import { readJson, toJson } from '@/core/host/Json'
import { broadcast } from './broadcast'
import type { HostParts } from './HostParts'
import { memberRecord } from './records'

/** The host's copy of the signed-in member. Every page is told when it changes. */
export function ownRecord({ storage, member, emit }: HostParts) {
  const key = `member:${member.u}`
  const read = () => ({ ...memberRecord(member), ...readJson<object>(storage.getItem(key), {}) })
  return {
    read,
    change(fields: object) {
      const changed = { ...read(), ...fields }
      storage.setItem(key, toJson(changed))
      broadcast(emit, 'User_Info_Changed', changed)
    },
  }
}
