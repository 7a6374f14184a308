import { createContext, type ReactNode, use, useRef, useState } from 'react'
import type { EventModel } from '@/core/exposure/eventName'

export type Fields = Record<string, unknown>

/** What the records of the trackers below have in common. */
export interface Scope {
  eventModel: Pick<EventModel, 'page' | 'module'>
  extra: Fields
}

export interface TrackScopeProps {
  page?: string
  module?: string
  extra?: Fields
  /** Facts of the request that brought the data shown. */
  requestInfo?: Fields
  children?: ReactNode
}

export const TrackScopeContext = createContext<Scope>({ eventModel: { page: '', module: '' }, extra: {} })

/**
 * Names the page and the module of the records sent inside it, and lends them fields. What it leaves out, the scope
 * around it says.
 */
export function TrackScope({ children, ...said }: TrackScopeProps) {
  const current = { ...said, outer: use(TrackScopeContext) }
  const latest = useRef(current)
  latest.current = current

  // Read only when a record goes out: another word in the scope draws no tracker again.
  const [scope] = useState<Scope>(() => ({
    get eventModel() {
      const { page, module, outer } = latest.current
      return { page: page || outer.eventModel.page, module: module || outer.eventModel.module }
    },
    get extra() {
      const { extra, requestInfo, outer } = latest.current
      return { ...outer.extra, ...requestInfo, ...extra }
    },
  }))
  return <TrackScopeContext value={scope}>{children}</TrackScopeContext>
}
