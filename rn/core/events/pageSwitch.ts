import { broadcastOf } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'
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

/** Whether the member moved from the one page to the other. An empty side stands for any page. */
export function isFromPageToPage(data: unknown, from: string, to: { type: string; page: string } | '') {
  const moved = formatPagePathGlobalInfoChange(data)
  if (!moved) return false

  const { fromPageObj, toPageObj } = moved
  if (from && fromPageObj.kt_page_name !== from) return false
  // Not every page tells its type.
  return !to || (toPageObj.kt_page_name === to.page && (toPageObj.kt_page_type ?? to.type) === to.type)
}
