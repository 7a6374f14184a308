import { readRecord } from '@/core/events/formatData'
import { hostEventOf } from '@/core/events/hostEventOf'

/** The whole app has left the front, or is back there, whatever page is open. */
export const appMoved = hostEventOf('action.to.rn.lifecircle', message => {
  const { tag, background } = readRecord(readRecord(message).data)
  if (!background || (tag !== 'onHostResume' && tag !== 'onHostPause')) return undefined
  return { isInFront: tag === 'onHostResume' }
})
