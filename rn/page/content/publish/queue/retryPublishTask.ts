import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { toast } from '@/core/message/toast'

/** Sends a failed post again. Hosts that cannot keep it as it is. */
export function retryPublishTask(hash?: number | string) {
  if (hash === undefined) return
  if (KeltoNativeFeed.republishTask) KeltoNativeFeed.republishTask(String(hash))
  else toast('请升级至最新版本！')
}
