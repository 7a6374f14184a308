import type { Switches } from '../Switches'

/** The platform's network module finds it in the browser. It looks once: one record stands for every host's network. */
const connection = Object.assign(new EventTarget(), { type: 'wifi' as Switches['network'], saveData: false })
Object.defineProperty(navigator, 'connection', { value: connection, configurable: true })

export function joinNetwork(type: Switches['network']) {
  if (type === connection.type) return
  connection.type = type
  connection.dispatchEvent(new Event('change'))
}
