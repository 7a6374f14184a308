import debounce from 'es-toolkit/compat/debounce'
import { AppConfig } from '@/core/config/AppConfig'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { kt_get } from '@/core/request/kt_get'
import { forRun } from '@/core/storage/runMemory'

interface Source {
  /** The code of the offer. */
  fr: string
}

async function send(params: Source, callback?: () => void) {
  try {
    await showProgressUntil('提交中...', kt_get('/jobs/get_user_info_and_send_crm', params, AppConfig.node))
  } catch {
    return
  }
  toast('提交成功！请等待专属顾问与您联系')
  callback?.()
}

const sender = forRun(() => debounce(send, 250, { maxWait: 1000 }))

/** Asks for somebody who explains the phone service for companies. Taps in haste ask once. */
export const sendCRM = (params: Source, callback?: () => void) => void sender()(params, callback)
