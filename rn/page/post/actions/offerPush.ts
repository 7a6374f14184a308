import { KeltoNative } from '@/core/host/KeltoNative'
import { getJson, saveJson } from '@/core/storage/hostStorage'

const content_show_push_dialog_date = 'content_show_push_dialog_date'
/** By UTC. */
const today = () => new Date().toISOString().slice(0, 10)

/** Asks the member to let notifications through; the scene is where. Notes the day, for who asks no more than once in it. */
export function offerPush(scene: string) {
  KeltoNative.showPushDialog?.(scene)
  saveJson(content_show_push_dialog_date, { dateISOStr: today() })
}

export async function wasPushOfferedToday() {
  const last = await getJson<{ dateISOStr?: string }>(content_show_push_dialog_date)
  return last?.dateISOStr === today()
}
