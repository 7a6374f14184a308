import { flag } from '@/core/record/values'
import { HeadImage } from '@/page/profile/edit/form/HeadImage'

/** What the guide that has opened a form says at its top. */
export function GuideHeading({ route }: { route: (key: string) => string | undefined }) {
  const [title, subTitle] = [route('title'), route('subTitle')]
  if (!title && !subTitle) return null
  return <HeadImage title={title} subTitle={subTitle} hideImage={!flag(route('headerShowBgImage'))} />
}
