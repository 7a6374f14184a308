import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { codeOf, type Reply } from '@/core/request/Reply'
import { forRun } from '@/core/storage/runMemory'

/** Whether a reply says that the recruiter's seat was taken back. */
export const isSeatLost = ({ code }: Reply) => codeOf(code) === 20003

/** What a page had asked for together is answered by then. */
const burst = 3000
const told = forRun(() => ({ at: 0 }))

/** Home, and every page of the workbench learns of it: once, however many replies say so at a time. */
export function leaveWorkbench() {
  const now = Date.now()
  if (Math.abs(now - told().at) < burst) return
  told().at = now

  toast('席位已被回收')
  openSchema('', 'vornkelto://home?hosttype=4')
  const messages = [
    { action: 'publish_job_state', data: {} },
    { action: 'edit_subscribe_success', data: {} },
    { action: 'job_rn_reload_workbench_data', data: 1 },
  ]
  for (const message of messages) sendNativeBroadcast('broadcast_to_webview', message)
}
