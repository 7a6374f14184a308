import { toast } from '@/core/message/toast'
import { openRNPage } from '@/core/navigation/openSchema'
import { mayNotAdd } from '@/page/content/anonymous/scoring/useAddObject'
import { openEditor } from '@/page/content/openEditor'

interface Place {
  /** Of the page whose list takes the new theme. */
  react_id: string
  webcid: string
  /** 2: the member may add. */
  publishType: number
}

/** Opens the page on which a member writes a new theme. */
export function openSubjectPublish({ react_id, webcid, publishType }: Place) {
  if (publishType !== 2) return toast(mayNotAdd)
  return openEditor(() =>
    openRNPage(react_id, 'ScoringObjectPublish', { webcid, publish_react_id: react_id, fr: 'scoring_subject_list' }),
  )
}
