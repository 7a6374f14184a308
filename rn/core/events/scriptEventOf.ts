import { KeltoLiteEmitter } from '@/core/events/KeltoLiteEmitter'

/** An event that never leaves the script, declared once. It is sent and heard like a broadcast, at once. */
export const scriptEventOf = <Data = void>(name: string) => ({
  send: (data: Data) => KeltoLiteEmitter.emit(name, data),
  hear(handler: (data: Data) => void) {
    KeltoLiteEmitter.on(name, handler)
    return () => KeltoLiteEmitter.off(name, handler)
  },
})
