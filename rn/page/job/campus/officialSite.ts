import { attemptCall } from '@/core/host/guardHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { fitFor } from '@/core/request/requestUrl'

/** Employers write the addresses by hand. */
export function applyUrlStatus(address = '') {
  if (!address) return 'empty'
  return /^https?:\/\//i.test(address) ? 'normal' : 'invalid'
}

/** Opens the page on which an employer takes applications. Answers whether it did. */
export async function openOfficialSite(address: string, title = '') {
  const isOpen = await attemptCall(KeltoNative.open_web, [fitFor(address, address), title || '职位详情', false, ''])
  if (!isOpen) toast('打开失败，请稍后重试')
  return isOpen
}
