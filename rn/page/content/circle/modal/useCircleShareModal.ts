import { useState } from 'react'
import { afterSheet } from '@/core/message/afterSheet'

interface Question {
  visible: boolean
  /** The share starts from within the circle. Otherwise the member only looks in. */
  isInsideCircle: boolean
  share?: () => void
}

/** Asks before something of a circle is shared. `CircleShareModal` draws the question. */
export function useCircleShareModal() {
  const [{ share, ...question }, setQuestion] = useState<Question>({ visible: false, isInsideCircle: false })
  const onCancel = () => setQuestion(last => ({ ...last, visible: false }))
  return {
    ...question,
    onCancel,
    onConfirm() {
      onCancel()
      if (share) afterSheet(share)
    },
    ask: (isInsideCircle: boolean, share: () => void) => setQuestion({ visible: true, isInsideCircle, share }),
  }
}
