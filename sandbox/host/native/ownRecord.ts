import { createWorld } from '../../world/createWorld'
import { ownUser } from '../../world/ownUser'
import { broadcast } from './broadcast'
import type { HostParts } from './HostParts'

/** Kept as long as the phone runs: with each start the sample world begins anew, and the record with it. */
const copies = new WeakMap<object, object>()

/** The host's copy of the signed-in member. Every page is told when it changes. */
export function ownRecord({ overlays, member, emit }: HostParts) {
  const read = () => {
    const copy = copies.get(overlays) ?? { ...ownUser(createWorld(), Number(member.u)), ...member.mem_info }
    copies.set(overlays, copy)
    return copy
  }
  const replace = (record: object) => {
    copies.set(overlays, record)
    broadcast(emit, 'User_Info_Changed', record)
  }
  return { read, replace, change: (fields: object) => replace({ ...read(), ...fields }) }
}
