/*
 * Shows the contact ways in the host's option list and runs the one picked. The list answers with
 * an index into `callbacks`, so `items` and `callbacks` must keep the same order.
 */
import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { afterSheet } from '@/core/message/afterSheet'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ContactWayData } from '@/page/profile/contact/ContactWay'

interface Press {
  react_id: string
  contactWayData?: Partial<Pick<ContactWayData, 'items' | 'callbacks'>>
}

/** Lets the host ask by which way the member is to be reached. */
export default function handlePressContactWay({ react_id, contactWayData: { items, callbacks } = {} }: Press) {
  // The press is recorded even when there is nothing to show.
  contact_detail_new_ping({ event_name: 'profile_detail_bottom_btn_contact_way' })
  if (!items?.length || !callbacks) return
  hostAsked(KeltoNative.show_option_list, react_id, '', toJson(items), false, true, -1, false, index => {
    // An index without a callback does nothing.
    const run = callbacks[index]
    if (run) afterSheet(run)
  })
}
