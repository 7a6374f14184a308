import AsyncStorage from '@react-native-async-storage/async-storage'
import { useEffect, useState } from 'react'
import { readJson, toJson } from '@/core/host/Json'

const week = 7 * 24 * 60 * 60 * 1000

/** Whether a mark still counts. Only one that says itself that it has run out does not. */
export function isMark(stored: string | null, now = Date.now()) {
  const { expire } = readJson<{ expire?: unknown } | null>(stored ?? '', null) ?? {}
  return stored !== null && !(typeof expire === 'number' && expire >= 0 && expire <= now)
}

/** Whether the member has closed a banner lately, nothing until that is known, and how to close it. */
export function useClosedBanner(key: string) {
  const [isClosed, setClosed] = useState<boolean>()
  useEffect(() => {
    AsyncStorage.getItem(key).then(
      stored => setClosed(isMark(stored)),
      () => setClosed(false),
    )
  }, [key])

  const close = () => {
    setClosed(true)
    AsyncStorage.setItem(key, toJson({ expire: Date.now() + week, data: 1 })).catch(() => {})
  }
  return [isClosed, close] as const
}
