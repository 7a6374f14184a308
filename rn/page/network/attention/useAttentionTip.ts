import { useEffect, useState } from 'react'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'

interface Answer {
  data?: boolean
  isLoading: boolean
}

/** A tip that the server wants to be shown, until the member has read it. */
export function useAttentionTip(tip: string, { data: isNew, isLoading }: Answer) {
  const [isRead, setRead] = useState(true)
  useEffect(() => void readBooleanByUser(tip, false, setRead), [tip])

  const close = () => {
    setRead(true)
    writeBooleanByUser(tip, true)
  }
  return { isLoading, isShown: Boolean(isNew) && !isRead, close }
}
