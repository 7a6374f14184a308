import { snakeCase } from 'es-toolkit'
import type { Opening } from './readTarget'

/** A page as the host names it to others when the member goes from one to the next. */
export function describePage({ kind, target, req, tab }: Opening) {
  if (kind === 'web') return { kt_page_name: encodeURIComponent(target), kt_page_type: 'web' }
  // The chat's name is older than its route.
  const name = req.component === 'messagebox' ? 'im_message_box_page' : (tab?.pageName ?? snakeCase(req.component))
  return { ...req.query, kt_page_name: name, kt_page_type: kind === 'screen' ? 'rn' : 'native' }
}
