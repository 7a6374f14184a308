import type { MedalItem } from '@/core/member/medalItem'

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
