import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'

const route = record({ fr: text, did: id, index: number })

/** Where the recruiter came from, as the decisions of the page tell it. */
export function useResumeSource(usual: string) {
  const { fr = usual, did, index } = useRoute(route)
  return { fr, did, index }
}
