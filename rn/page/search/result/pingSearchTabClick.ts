import { trackEvent } from '@/core/tracking/trackEvent'

/** The member has tapped a tab over the results. */
export function pingSearchTabClick(fields?: object) {
  if (fields) trackEvent('search_tab_click', fields)
}
