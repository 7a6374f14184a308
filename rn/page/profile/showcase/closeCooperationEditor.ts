import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'

interface Saved {
  context: Pick<PageContextValue, 'react_id' | 'auth_info'>
  /** "universal_window" for an entry of a window. */
  target_type?: string
  /** The page from which the editor was opened. */
  source?: string
}

/** The list takes its time to cover the editor. */
const pause = 200

/** Ends the editor of a demand after a save. Who came from the profile sees all demands. */
export function closeCooperationEditor({ context, target_type, source }: Saved) {
  const { react_id, auth_info } = context
  const close = () => KeltoNative.close2({ react_id })
  if (target_type === 'universal_window') return close()
  setTimeout(() => {
    if (source !== 'contact_detail') return close()
    openRNPage(context, 'ProfileCooperationList', { uid: auth_info.u, from: 'cooperation_edit' })
    setTimeout(close, pause)
  }, pause)
}
