import { broadcastOf } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'
import { useBroadcast } from '@/core/events/useBroadcast'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'

/** A page as the host names it when the member moves to another one. */
export interface PageSide {
  kt_page_name?: string
  kt_page_type?: string
  name?: string
  [field: string]: unknown
}

const side: Shape<PageSide> = readRecord

const pageSwitch = record({ src_page: text, from_page: side, to_page: side })

export interface PageSwitch extends Shaped<typeof pageSwitch> {}

/** The member moved from page to page. Some senders name only the page that was left, by `src_page`. */
export const pageSwitched = broadcastOf({ action: 'global_info_changed', data: pageSwitch })

/** The page left and the page entered, from what `pageSwitched` carries, also as it came. */
export function formatPagePathGlobalInfoChange(data: unknown) {
  const { from_page, to_page } = readRecord(data)
  if (!from_page && !to_page) return undefined
  return { fromPageObj: readRecord(from_page) as PageSide, toPageObj: readRecord(to_page) as PageSide }
}

interface Target {
  /** "rn" for our own pages. */
  type: string
  page: string
}

/** Whether the host means that page. Not every page tells its type. */
export const isPage = ({ kt_page_name, kt_page_type }: PageSide, { type, page }: Target) =>
  kt_page_name === page && (kt_page_type ?? type) === type

/** Whether the member moved from the one page to the other. An empty side stands for any page. */
export function isFromPageToPage(data: unknown, from: string, to: Target | '') {
  const moved = formatPagePathGlobalInfoChange(data)
  if (!moved) return false

  const { fromPageObj, toPageObj } = moved
  return (!from || fromPageObj.kt_page_name === from) && (!to || isPage(toPageObj, to))
}

/**
 * Hears which page the member left and which one was entered, while the component is mounted. The second is empty when
 * the sender does not know it.
 */
export const usePageSwitch = (handler: (left: PageSide, entered: PageSide) => void) =>
  useBroadcast(pageSwitched, ({ src_page, from_page, to_page }) =>
    handler(from_page ?? { kt_page_name: src_page }, to_page ?? {}),
  )
