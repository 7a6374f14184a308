import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { listenKeltoNativeEmitter } from '@/core/events/listenKeltoNativeEmitter'
import { BroadcastChannel, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'

export const KTBroadcast = {
  listenKeltoNativeEmitter,
  BroadcastChannel,
  sendBroadcastAtChannel,
  sendNativeBroadcast,
  addLifeCycleListener,
}
