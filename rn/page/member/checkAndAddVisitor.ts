import { kel_post } from '@/core/request/kel_get'

/** Counts the member among a post's visitors. The path stands here alone until the server's own is known. */
export function checkAndAddVisitor(fid: number) {
  if (fid > 0) kel_post('feed/v6/add_visitor', { fid }).catch(() => {})
}
