import { createContext } from 'react'

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

export interface InViewChild {
  layout: Box
  /** Left, right, top and bottom of what is in view, then its width and height where they are worked out. */
  intersection: number[]
  /** The share of the child that is in view, from 0 to 1. */
  currIntersectionPercent: number
}

/** What a container knows of the children below it, by their in-view keys. */
interface InViewState<Temp> {
  children: Record<string, InViewChild>
  /** Left out of computing. */
  ignoredChildren: Record<string, boolean>
  temp: Temp
}

/** Names the in-view key of a list's header, which counts as in view. */
export const InviewListHeaderComponentContext = createContext({ listInviewKey: '' })

/** A key may be that of something that every record inherits. */
const own = <T>(record: Record<string, T>, key: string) => (Object.hasOwn(record, key) ? record[key] : undefined)

function setWhole(child: InViewChild, inView: boolean) {
  const { x, y, width, height } = child.layout
  child.intersection = inView ? [x, x + width, y, y + height, 0, 0] : [0, 0, 0, 0, 0, 0]
  child.currIntersectionPercent = Number(inView)
}

interface VirtualListTemp {
  /** What the list has reported since the last call. */
  changedTokens: { key: string; isViewable: boolean }[]
  listHeaderComponentInviewKey?: string
}

/** Rows are in view as a whole or not at all, as the list says. */
export function computeVirtualListIntesections({ children, ignoredChildren, temp }: InViewState<VirtualListTemp>) {
  const { changedTokens, listHeaderComponentInviewKey: headerKey } = temp
  const header = headerKey ? [{ key: headerKey, isViewable: true }] : []
  for (const { key, isViewable } of [...header, ...changedTokens]) {
    const child = own(children, key)
    if (child && !own(ignoredChildren, key)) setWhole(child, isViewable)
  }
}

/** All are in view while the page is in front. */
export function computeHostIntesections({ children, ignoredChildren, temp }: InViewState<{ hostState?: string }>) {
  for (const [key, child] of Object.entries(children)) {
    if (!own(ignoredChildren, key)) child.currIntersectionPercent = Number(temp.hostState === 'running')
  }
}

/** The viewport is the part of the content that the scroll view shows. */
export function computeScrollViewIntersections({ children, ignoredChildren, temp }: InViewState<{ viewport: Box }>) {
  const { viewport } = temp
  for (const [key, child] of Object.entries(children)) {
    if (own(ignoredChildren, key)) continue
    const { x, y, width, height } = child.layout
    const [left, right] = [Math.max(x, viewport.x), Math.min(x + width, viewport.x + viewport.width)]
    const [top, bottom] = [Math.max(y, viewport.y), Math.min(y + height, viewport.y + viewport.height)]
    const [seenWidth, seenHeight] = [Math.max(0, right - left), Math.max(0, bottom - top)]

    child.intersection = [left, right, top, bottom, seenWidth, seenHeight]
    // Something without a length, such as an empty line at the end of a list, is in view with its place.
    const acrossShare = width > 0 ? seenWidth / width : Number(right >= left)
    const downShare = height > 0 ? seenHeight / height : Number(bottom >= top)
    child.currIntersectionPercent = acrossShare * downShare
  }
}
