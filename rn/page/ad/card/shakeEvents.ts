import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

/** The greatest acceleration along each axis. An ad without an id has an empty one here. */
const shake = record({ react_id: id, adId: text, x: number, y: number, z: number }, 'react_id', 'adId')
export interface Shake extends Shaped<typeof shake> {}

/** The phone was shaken while the host listened for an ad. */
export const phoneShaken = hostEventOf('app_shake_triggered', shake)

/** The host listens no longer. */
export const shakesEnded = hostEventOf('app_shake_auto_stopped', record({ adId: text }, 'adId'))
