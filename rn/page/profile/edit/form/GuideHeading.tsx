import type { EditorRoute } from '@/page/profile/edit/editor/editorRoute'
import { HeadImage } from '@/page/profile/edit/form/HeadImage'

/** What the guide that has opened a form says at its top, unless the page's head says it. */
export function GuideHeading({ route: { title, subTitle, headerShowBgImage } }: { route: EditorRoute }) {
  if (headerShowBgImage || !(title || subTitle)) return null
  return <HeadImage title={title} subTitle={subTitle} hideImage />
}
