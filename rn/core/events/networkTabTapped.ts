import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

/** The member taps the host's tab of the network once more. The tag is "contact_tab_refresh". */
export const networkTabTapped = broadcastOf({ action: 'notify.rn.tab.refresh', data: record({ tag: text }) })
