import type { ReactNode } from 'react'
import { Page } from '@/components/page/Page'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getCombinedGuideInfoV2 } from '@/page/job/getCombinedGuideInfoV2'
import { ProfileComplete } from '@/page/profile/edit/field/ProfileComplete'
import { froms } from '@/page/profile/edit/store/froms'
import { afterSceneSave } from '@/page/profile/scene/afterSceneSave'
import { buttonTextOf, isAllComplete } from '@/page/profile/scene/sections'

const route = record({ from: text, sign: text, ejid: text, req_ejid: text })

interface Props {
  section: 'work' | 'education'
  /** Draws the form. */
  children: (guided: { buttonText: string; afterSave: () => Promise<void> }) => ReactNode
}

/** A section of the guide that leads to a job: what it says and where it leads depends on the others. */
export function SceneSection({ section, children }: Props) {
  const page = usePageContext()
  const { from = '', sign, req_ejid = '', ejid = req_ejid } = useRoute(route)
  const abTag = froms.renderSceneGuideFrom.includes(from) && sign === 'v1' ? 1 : 0
  const ask = () => getCombinedGuideInfoV2({ ejid, abTag })
  // Without an answer the section asks all the same.
  const { data } = useRecord({ fetcher: async () => ({ guide: await ask() }), filter: { ejid, abTag } })
  if (!data) return <Page loaderStatus="loading" />

  const { guide } = data
  if (guide && isAllComplete(guide)) return <ProfileComplete />
  return children({
    buttonText: buttonTextOf(guide ?? {}, section),
    afterSave: async () => afterSceneSave(page, guide ?? (await ask()) ?? {}, section),
  })
}
