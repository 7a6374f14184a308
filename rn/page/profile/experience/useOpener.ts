import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

const route = record({ from: text, trackParams: record({}) })

/** What editors and records are told of the page and of the way to it. */
export function useOpener() {
  const { component } = usePageContext().req
  const { from, trackParams } = useRoute(route)
  return { component, from, trackParams }
}

export const joined = (opener: string | undefined, own: string) => (opener ? `${opener}_${own}` : own)
