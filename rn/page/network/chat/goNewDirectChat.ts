import { openNodePage } from '@/core/navigation/openers/openNodePage'

interface Chat {
  fr?: string
  uid?: number | string
}

/** Opens the page on which recruiters write to somebody. */
export function goNewDirectChat({ fr = '', uid = 0 }: Chat) {
  if (Number(uid) === 0) return
  openNodePage('jobs/b/new_direct_chat', { fr, u2: uid, jid: '' }, { title: '招聘立即沟通', data: '' })
}
