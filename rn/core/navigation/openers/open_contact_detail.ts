import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'

interface Options {
  uid?: string | number
  /** The same id, under the name that some callers know it by. */
  dstu?: string | number
  trackable_token?: string
  from?: string
  /** Any further fields of the page's query. */
  query?: object
  /** What the page may show of the member until it has loaded. */
  uinfo?: object | null
  [field: string]: unknown
}

/** Opens a member's profile. */
export function open_contact_detail({ uid, dstu, query, uinfo, ...fields }: Options) {
  const id = uid || dstu
  const members = { uid: id, dstu: id, self_uid: currentPage.auth_info.u }
  openSchema(currentPage, screenRoute('ContactDetail', { ...members, ...fields, ...query }), uinfo && { uinfo })
}
