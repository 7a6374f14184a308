/*
 * Keeps a record in state and replaces it after each broadcast change or on request through read,
 * while merge lays a partial answer over it at once.
 */
import { useRef, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import { type ExpChange, expChanged } from '@/page/person/editExperience'

/** The member's own record, read again once jobs or studies have changed. Only the latest reading counts. */
export function useOwnRecord(first: UserV3, onChange?: (change: ExpChange) => void) {
  const [user, setUser] = useState(first)
  const readings = useRef(0)
  const read = async () => {
    readings.current += 1
    const reading = readings.current
    const own = await getMyInfoPromise('identity')
    // If readings 1 and 2 overlap and 1 answers last, it no longer matches the counter and is
    // dropped. An empty answer keeps the old record.
    if (own && reading === readings.current) setUser(own)
  }
  useBroadcast(expChanged, change => {
    onChange?.(change)
    void read()
  })
  const merge = (news: UserV3) => setUser(user => ({ ...user, ...news }))
  return { user, read, merge }
}
