import type { Broadcast } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'

/** Every open page hears such a question, and the one in front answers it. */
export function useAskedInFront<Data>(question: Pick<Broadcast<Data>, 'hear'>, answer: (data: Data) => void) {
  const { react_id } = usePageContext()
  useBroadcast(question, async data => {
    const { result } = await readHostJson({ result: 1 }, KeltoNative.isTopPage, react_id)
    if (result === 1) answer(data)
  })
}
