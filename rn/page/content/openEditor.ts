import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressWhenSlow } from '@/core/message/progress'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'

/** Opens an editor, whichever it is, where the member's profile is complete enough to publish. Taps in haste open one. */
export const openEditor = (open: () => unknown) =>
  openAfterAsking('editor', async () => {
    if (await showProgressWhenSlow(badProfileIntercept())) await open()
  })
