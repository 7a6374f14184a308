import type { PageSide } from '@/core/events/pageSwitch'

const pages = ['member_single_vip_center', 'member_ios_vip_center_detail']
const webPages = ['bizmember/recruiter/recruiter_vip_center', 'bizmember/pay/vip_center']

function decoded(name: string) {
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}

/** Whether the page is one on which memberships are sold, as the host names it. */
export function isMemberCentre({ kt_page_name = '' }: PageSide = {}) {
  const name = decoded(kt_page_name)
  return pages.includes(kt_page_name) || webPages.some(page => name.includes(page))
}
