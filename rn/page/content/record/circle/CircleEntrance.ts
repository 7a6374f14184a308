import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, text } from '@/core/record/values'

/** A circle that the member can go to. Those that join several companies have a number of their own kind. */
export const circleEntrance = record({ webcid: id, combo_circle_id: id, name: text, icon: text })

export interface CircleEntrance extends Shaped<typeof circleEntrance> {}

export const internCircle = '10000'

export const entranceId = ({ combo_circle_id, webcid = '' }: CircleEntrance) => String(combo_circle_id || webcid)
