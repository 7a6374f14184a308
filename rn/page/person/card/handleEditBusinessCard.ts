/*
 * Records the tap, reports a followed red dot to the server, and then opens the editor: the page
 * in React Native where the host supports it, else the host's own. The report is not waited for,
 * so a slow or failed request does not hold up the editor.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { isSupportSchema } from '@/core/host/isSupportSchema'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { kel_get } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'

interface Options {
  /** The own profile as it is shown. */
  data?: { uinfo?: { id?: number | string; headline?: string } }
  edit_business_show_red_dot?: number
  business_card_edit?: number
  /** The red dot is gone. */
  callback?: () => void
  [field: string]: unknown
}

/** Opens the editor of the member's own card. */
export default async function handleEditBusinessCard({ data, ...options }: Options = {}) {
  // What is left in fields goes on to the page as its query; callback stays out of it.
  const { edit_business_show_red_dot, business_card_edit, callback, ...fields } = options
  contact_detail_new_ping({
    event_name: 'profile_detail_edit_card',
    scene_type: business_card_edit === 1 ? 'business_card_edit_feat' : '',
  })
  if (edit_business_show_red_dot === 1) {
    // The callback runs after success alone, and a failure is dropped silently.
    kel_get('/sdk/profile/set_business_card_red_dot', { u: data?.uinfo?.id }, AppConfig.node)
      .then(callback)
      .catch(() => {})
  }
  if (await isSupportSchema('vornkelto://modify_phone')) {
    const query = { ...fields, edit_business_show_red_dot, business_card_edit }
    // The query comes last, so a headline among the caller's fields beats the profile's.
    openRNPage(currentPage, 'EditBusinessCard', { showHeadline: true, headline: data?.uinfo?.headline ?? '', ...query })
  } else KeltoNative.edit_contact_card?.()
}
