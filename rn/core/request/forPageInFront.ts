import { keepFromToast } from '@/core/message/keepFromToast'
import { currentPage } from '@/core/page/currentPage'
import { pageTrackOf } from '@/core/page/PageTrack'
import { err_to_msg } from '@/core/request/RequestError'

/**
 * A request of the page in front. If that page is closed before it fails, nobody waits for the failure's text, save for
 * what a member wrote or sent: `kel_post(path, params, host, { outlivesPage: true })`.
 */
export async function forPageInFront<T>(request: Promise<T>) {
  const page = pageTrackOf(currentPage.react_id)
  try {
    return await request
  } catch (error) {
    if (page && pageTrackOf(page.react_id) !== page) keepFromToast(err_to_msg(error))
    throw error
  }
}
