import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'

/** Opens what a notice or its button leads to. Answers whether that leads anywhere. */
export function openNotice(
  context: PageContextValue,
  { target, click_ping }: { target?: string; click_ping?: string } = {},
) {
  if (!target) return false
  openSchema(context, target)
  logSchema(context, click_ping)
  return true
}
