import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import CanTalkCollection from '@/page/profile/collection/CanTalkCollection'
import { ResumePage } from '@/page/profile/collection/ResumePage'
import GuideWorkExp from '@/page/profile/scene/GuideWorkExp'

const route = record({ pageName: text })

/** What a résumé still needs, by the name that the opener gives: the file, everything at once, or the job. */
export default function UploadResumePage() {
  const { pageName } = useRoute(route)
  if (pageName === 'container') return <CanTalkCollection />
  return pageName === 'upload_resume' ? <ResumePage /> : <GuideWorkExp />
}
