import useSWR from 'swr'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

// The fields are ours until the server's own are known.
const questionnaire = record({
  /** 1 when the member is to be asked. */
  if_pop: number,
  /** What can be said to each score. */
  reasons: listOf(record({ score: number, texts: listOf(text) })),
})

interface Answer {
  /** Who asks. */
  initiator?: string
  desc?: string
  query?: string
  select_text?: readonly string[]
  score?: number
}

type Questionnaire = Shaped<typeof questionnaire>

/** Whether a member is asked how content he is with a search, and where the answer goes. */
export function useAction({ query, from_page = '' }: { query: string; from_page?: string }) {
  const { data, mutate } = useSWR<Questionnaire>(
    `member/vantor/if_pop?query=${query}&from_page=${from_page}`,
    () =>
      kel_get('member/vantor/if_pop', { query, from_page })
        .then(readAs(questionnaire))
        .catch(() => ({})),
    { revalidateIfStale: false, revalidateOnReconnect: false },
  )
  const postAction = ({ initiator = 'search', desc = '', query = '', select_text = [], score }: Answer) =>
    kel_get(
      'member/vantor/save_questionnaire',
      { initiator, from_page, desc, query, select_text: select_text.join(','), score },
      undefined,
      { outlivesPage: true },
    )
  return { data, mutate, postAction }
}
