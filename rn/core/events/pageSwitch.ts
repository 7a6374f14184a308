import { readRecord } from '@/core/events/formatData'

/** A page as the host names it when the member moves to another one. */
export interface PageSide {
  kt_page_name?: string
  kt_page_type?: string
  name?: string
  [field: string]: unknown
}

/** The page left and the page entered, from the `data` of the broadcast "global_info_changed". */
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
