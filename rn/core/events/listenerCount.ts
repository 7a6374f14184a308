import { DeviceEventEmitter } from 'react-native'
import { hostGlobals } from '@/core/host/hostGlobals'
import { toast } from '@/core/message/toast'
import { forRun } from '@/core/storage/runMemory'

// All native events come through this emitter, also those that are heard through another one.
const add: typeof DeviceEventEmitter.addListener = DeviceEventEmitter.addListener

const listeners = forRun(() => ({ count: 0, countAtStart: 0 }))

/** From now on the listeners of native events are counted. */
export function resetListener() {
  DeviceEventEmitter.addListener = (...args) => {
    const subscription = add.apply(DeviceEventEmitter, args)
    const { remove } = subscription
    let counted = true
    listeners().count += 1
    subscription.remove = () => {
      if (counted) listeners().count -= 1
      counted = false
      remove.call(subscription)
    }
    return subscription
  }
}

export function setStartListenerCount() {
  const state = listeners()
  state.countAtStart = state.count
}

/** Says on the screen how many listeners a closed page has left behind. */
export function isRemoveListener() {
  const { count, countAtStart } = listeners()
  const left = count - countAtStart
  if (left > 0 && !hostGlobals.__KT_AAT__) toast(`${left} listeners is not removed!`)
}
