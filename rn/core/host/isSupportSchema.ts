/*
 * Asks the host through `readHostJson`, so a missing method, a failure or ten seconds of silence
 * all give false.
 */
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'

/** Whether the host can open the route. */
export async function isSupportSchema(route: string) {
  const { support } = await readHostJson({ support: 0 }, KeltoNative.is_support_schema, currentPage.react_id, route)
  return Number(support) === 1
}
