import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

export const medalItem = record(
  {
    medal_id: id,
    medal_name: text,
    /** 0 has not been earned; 1 can be claimed, 2 is owned, 3 worn and 4 taken off. */
    status: number,
    /** Set while the member has not looked at it. */
    new_status: number,
    medal_grey_image: text,
    medal_base_image: text,
  },
  'medal_id',
)
export interface MedalItem extends Shaped<typeof medalItem> {}

export const getMedalImage = (medal?: Partial<MedalItem>) =>
  medal?.status === 0 ? medal.medal_grey_image : medal?.medal_base_image

/** The request that wears a medal counts the same states another way. */
export const getWearStatus = (status?: number) => (status === 3 ? 1 : status === 4 ? 2 : 3)
export const getMedalStatus = (wearStatus?: number) => (wearStatus === 1 ? 3 : wearStatus === 2 ? 4 : 2)

/** Lights up once it is in sight. */
export const isToLightUp = ({ status, new_status }: MedalItem) => Boolean(new_status) && status !== 0

const columns = 3

/** Rows of three, the last one filled up. */
export const transformArray = <Item>(list: readonly Item[]) =>
  Array.from({ length: Math.ceil(list.length / columns) }, (_row, row) =>
    Array.from({ length: columns }, (_cell, column) => list[getOriginalIndex(row, column)] ?? 'empty'),
  )

export const getOriginalIndex = (row: number, column: number) => columns * row + column
