import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { id, text } from '@/core/record/values'

/** A circle that the member can go to. Those that join several companies have a number of their own kind. */
/** Where there is none, 0 may come. */
export const circleId: Shape<number | string> = value => (Number(value) === 0 ? undefined : id(value))

const entrance = record({ webcid: circleId, combo_circle_id: circleId, name: text, icon: text })

export interface CircleEntrance extends Shaped<typeof entrance> {}

/** One without any number leads nowhere. */
export const circleEntrance: Shape<CircleEntrance> = value => {
  const circle = entrance(value)
  return circle && entranceId(circle) ? circle : undefined
}

export const internCircle = '10000'

export const entranceId = ({ combo_circle_id, webcid = '' }: CircleEntrance) => String(combo_circle_id || webcid)
