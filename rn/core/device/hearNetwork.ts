import { networkModule } from '@/core/device/networkModule'

/** Tells the kind of network, such as "wifi", at once and with each report of the platform. Answers how to stop. */
export function hearNetwork(handler: (type: string) => void) {
  let isOver = false
  let stop = () => {}
  const listen = ({ addEventListener }: Awaited<ReturnType<typeof networkModule>>) => {
    if (!isOver) stop = addEventListener(({ type }) => handler(type))
  }
  networkModule().then(listen, () => {})
  return () => {
    isOver = true
    stop()
  }
}
