import { useEffect, useState } from 'react'
import { Dimensions } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { forRun } from '@/core/storage/runMemory'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'

interface Measured {
  measure: (answer: (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void) => void
}

interface Entry {
  name: string
  /** Another page may lie over the module's by the time it is looked at. */
  req: RouteRecord
  ref: Measured
  other_ping_params?: object
  hasExposure?: boolean
}

const registry = forRun(() => new Set<Entry>())

/** So much of a module must be on the screen. */
const leastSeen = 100
/** By then the page stands still. */
const settled = 1200

function check(entry: Entry) {
  if (entry.hasExposure) return
  entry.ref.measure((_x, _y, _width, _height, _pageX, pageY) => {
    // One at the very top has not been laid out yet.
    if (entry.hasExposure || !pageY || pageY >= Dimensions.get('window').height - leastSeen) return
    entry.hasExposure = true
    contact_detail_new_ping({
      event_name: 'profile_every_model_exposure',
      ping_type: entry.name,
      req: entry.req,
      ...entry.other_ping_params,
    })
  })
}

/** Looks whether modules have come into sight. The page calls it while it scrolls. */
export function onScroll() {
  for (const entry of registry()) check(entry)
}

/** Says once that a module of the profile was seen: hand `pushRef` to its view. */
export function useModuleExposure(name: string, other_ping_params?: object) {
  const { req } = usePageContext()
  const [own] = useState(() => new Map<Measured, Entry>())
  const pushRef = (ref: Measured | null) => {
    if (!ref || own.has(ref)) return
    const entry = { name, req, ref, other_ping_params }
    own.set(ref, entry)
    registry().add(entry)
    setTimeout(() => registry().has(entry) && check(entry), settled)
  }
  useEffect(
    () => () => {
      for (const entry of own.values()) registry().delete(entry)
    },
    [own],
  )
  return { pushRef, onScroll }
}
