import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { getCombinedGuideInfoV2, isResumeComplete } from '@/page/job/getCombinedGuideInfoV2'

interface Options {
  context: Pick<PageContextValue, 'react_id'>
  /** After what the member is asked. */
  scene: string
  callback: (answer: { open: boolean }) => unknown
}

/** Who can be talked to needs work and education: it leads to what is missing of them, and says whether it did. */
export async function ifGoCanTalkContainerV2({ context, scene, callback }: Options) {
  const guide = await getCombinedGuideInfoV2({ ejid: '', abTag: 1 })
  // Whoever has left the page meanwhile is led nowhere.
  if (!pageTrackOf(context.react_id)) return
  const open = Boolean(guide) && !isResumeComplete({ ...guide, base_info: undefined })
  if (open) openSchema(context, screenRoute('CanTalkCollection', { scene }))
  await callback({ open })
}
