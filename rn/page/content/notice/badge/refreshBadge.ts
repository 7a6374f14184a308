import { isSupportSchema } from '@/core/host/isSupportSchema'
import { openSchema } from '@/core/navigation/openSchema'

/** The server may still count what was just read. */
const settlingTime = 1000

/** Has older hosts ask for their counts anew. Newer ones are told what was read, with `clearBadge`. */
export async function refreshBadge() {
  if (await isSupportSchema('vornkelto://clearbadge')) return
  setTimeout(() => openSchema('', 'vornkelto://refreshbadge'), settlingTime)
}
