import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { PhoneControl } from '../PhoneControl'
import { readSwitches, type Switches, writeSwitches } from '../Switches'

const phoneAddress = (switches: Switches) => `/phone.html${writeSwitches(switches)}`

/** The switches, the address that carries them, and the phone that runs with them. */
export function useDesk() {
  const [switches, setSwitches] = useState(() => readSwitches(location.search))
  const [firstAddress] = useState(() => phoneAddress(switches))
  const [phone, setPhone] = useState<PhoneControl>()
  const [loading, setLoading] = useState(true)
  const frame = useRef<HTMLIFrameElement>(null)

  useLayoutEffect(() => {
    document.documentElement.dataset.theme = switches.theme
    history.replaceState(null, '', location.pathname + writeSwitches(switches))
  }, [switches])

  /** Notes what the phone shows already. */
  const keep = (changes: Partial<Switches>) => setSwitches(now => ({ ...now, ...changes }))

  // The address follows what is tapped in the phone.
  useEffect(() => {
    if (!phone) return
    const follow = () => setSwitches(now => ({ ...now, open: phone.front() }))
    follow()
    return phone.subscribeFront(follow)
  }, [phone])

  /** Changes switches, and starts the phone anew with them. */
  const change = (changes: Partial<Switches>) => {
    keep(changes)
    setLoading(true)
    // Not by the frame's `src`: each change would become a step of the browser's history.
    frame.current?.contentWindow?.location.replace(phoneAddress({ ...switches, ...changes }))
  }

  return {
    switches,
    phone,
    loading,
    keep,
    change,

    open(target: string) {
      if (loading || !phone) return change({ open: target })
      phone.open(target)
    },

    frame: {
      ref: frame,
      src: firstAddress,
      onLoad() {
        setPhone(frame.current?.contentWindow?.phone)
        setLoading(false)
      },
    },
  }
}

export type Desk = ReturnType<typeof useDesk>
