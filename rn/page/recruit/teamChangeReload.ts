import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'

/** Tells the open pages of recruiters that another team is in force. */
export function teamChangeReload() {
  for (const action of ['publish_job_state', 'edit_subscribe_success', 'job_rn_reload_workbench_data'])
    sendNativeBroadcast('broadcast_to_webview', { action, data: {} })
}
