import AsyncStorage from '@react-native-async-storage/async-storage'
import { useCallback, useEffect, useState } from 'react'
import { readJson, toJson } from '@/core/host/Json'

/**
 * A value that this phone forgets after a time. The spec is its name, a colon and the time in milliseconds: without one
 * the value is gone at the next visit, with a negative one it stays. Answers the value, its setter, and whether it has
 * been read.
 */
export function useExpiringStorage<Value>(spec: string, defaultValue: Value) {
  const [name = '', timeText] = spec.split(':')
  const timeToLive = Number(timeText) || 0
  // By name, since the name may change, and the answer for the one before come late.
  const [known, setKnown] = useState<Record<string, { value: Value }>>({})

  // biome-ignore lint/correctness/useExhaustiveDependencies: the default is the same each time
  useEffect(() => {
    readEntry(name, defaultValue)
      .catch(() => defaultValue)
      // What was set in the meantime is newer.
      .then(value => setKnown(known => ({ [name]: { value }, ...known })))
  }, [name])

  const setValue = useCallback(
    async (value: Value) => {
      const expire = timeToLive >= 0 ? Date.now() + timeToLive : -1
      await AsyncStorage.setItem(name, toJson({ expire, data: value })).catch(() => {})
      setKnown(known => ({ ...known, [name]: { value } }))
    },
    [name, timeToLive],
  )

  const current = known[name]
  return [current ? current.value : defaultValue, setValue, current !== undefined] as const
}

async function readEntry<Value>(name: string, defaultValue: Value) {
  const text = await AsyncStorage.getItem(name)
  if (text === null) return defaultValue

  const { expire = 0, data } = readJson<{ expire?: number; data?: Value }>(text, {})
  if (expire < 0 || expire > Date.now()) return data as Value
  await AsyncStorage.removeItem(name)
  return defaultValue
}
