import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { idIfAny, text } from '@/core/record/values'

/** A circle that the member can go to. Those that join several companies have a number of their own kind. */
const entrance = record({ webcid: idIfAny, combo_circle_id: idIfAny, name: text, icon: text })

export interface CircleEntrance extends Shaped<typeof entrance> {}

/** One without any number leads nowhere. */
export const circleEntrance: Shape<CircleEntrance> = value => {
  const circle = entrance(value)
  return circle && entranceId(circle) ? circle : undefined
}

export const internCircle = '10000'

export const entranceId = ({ combo_circle_id, webcid = '' }: CircleEntrance) => String(combo_circle_id || webcid)
