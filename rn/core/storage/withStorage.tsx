import type { ComponentType } from 'react'
import { useExpiringStorage } from '@/core/storage/useExpiringStorage'

export interface StorageProps<Value> {
  storageValue: Value
  setStorageValue: (value: Value) => Promise<void>
  storageReady: boolean
}

/** A prompt that stays away, for the spec's time, once it has set its stored value. */
export const withStorage = <Props extends object, Value>(
  Component: ComponentType<Props & StorageProps<Value>>,
  spec: string,
  defaultValue: Value,
) =>
  function WithStorage(props: Omit<Props, keyof StorageProps<Value>>) {
    const [storageValue, setStorageValue, storageReady] = useExpiringStorage(spec, defaultValue)
    if (!storageReady || storageValue) return null
    return <Component {...(props as Props)} {...{ storageValue, setStorageValue, storageReady }} />
  }
