import { snakeCase } from 'es-toolkit'
import type { Opening } from './readTarget'

/** Pages that the host does not name after their component. */
const names: Record<string, string | undefined> = {
  // The chat's name is older than its route.
  messagebox: 'im_message_box_page',
  // New members see it in the place of the network page.
  NetworkTabGuide: 'network',
  FriendFeedPage: 'network_friend_feed_list',
}

/** A page as the host names it to others when the member goes from one to the next. */
export function describePage({ kind, target, req, tab }: Opening) {
  if (kind === 'web') {
    if (target.includes('/uh_memlist')) return { kt_page_name: 'member_single_vip_center', kt_page_type: 'native' }
    const fields = Object.fromEntries(new URL(target, 'https://web.invalid').searchParams)
    return { ...fields, kt_page_name: encodeURIComponent(target), kt_page_type: 'web' }
  }
  const isPager = req.component === 'JobDetailMain' && String(req.query?.slideListPlus) === 'true'
  const name = isPager ? 'job_detail_slide_list' : (names[req.component] ?? tab?.pageName ?? snakeCase(req.component))
  return { ...req.query, kt_page_name: name, kt_page_type: kind === 'screen' ? 'rn' : 'native' }
}
