import { municipalities } from '@/components/picker/cityTables'

/** A place to look for work in. The city "全部" is all of the province, "其它" what its list leaves out. */
export interface Place {
  province: string
  city: string
}

export const whole = '全部'

/** The server writes the rest of a province in two ways. */
export const isRest = (city: string) => city === '其它' || city === '其他'

/** How a chosen place is called. */
export function placeName({ province, city }: Place) {
  if (city === whole) return province
  if (municipalities.includes(province)) return `${province}·${city}`
  return isRest(city) ? `${province}·其它` : city
}

export const toPlaceText = ({ province, city }: Place) => `${province}|${city}`
