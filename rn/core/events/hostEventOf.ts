import { listenKeltoNativeEmitter } from '@/core/events/listenKeltoNativeEmitter'
import type { Shape } from '@/core/record/Shape'

/** An event that the host raises, declared once: `hostEventOf('refresh_page', record({ hosttype: number }))`. */
export const hostEventOf = <Data>(name: string, data: Shape<Data>) => ({
  hear(handler: (data: Data) => void) {
    const listener = listenKeltoNativeEmitter(name, payload => {
      const read = data(payload)
      if (read !== undefined) handler(read)
    })
    return () => listener.remove()
  },
})
