import { goBack } from '@/core/navigation/goBack'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'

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
  if (target_type === 'universal_window') return goBack(react_id)
  if (source !== 'contact_detail') return goBack(react_id, pause)
  setTimeout(() => {
    // Who has left while it was saved is somewhere else by now.
    if (pageTrackOf(react_id))
      openRNPage(context, 'ProfileCooperationList', { uid: auth_info.u, from: 'cooperation_edit' })
  }, pause)
  goBack(react_id, 2 * pause)
}
