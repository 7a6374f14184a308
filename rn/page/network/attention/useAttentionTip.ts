import { useEffect, useState } from 'react'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { type AttentionTipName, useFetchShowSPAttentionTip } from '@/page/network/data/useFetchShowSPAttentionTip'

/** A tip that the server wants to be shown, until the member has read it. */
export function useAttentionTip(tip: AttentionTipName) {
  const { data: isNew, isLoading } = useFetchShowSPAttentionTip(tip)
  const [isRead, setRead] = useState(true)
  useEffect(() => void readBooleanByUser(tip, false, setRead), [tip])

  const close = () => {
    setRead(true)
    writeBooleanByUser(tip, true)
  }
  return { isLoading, isShown: Boolean(isNew) && !isRead, close }
}
