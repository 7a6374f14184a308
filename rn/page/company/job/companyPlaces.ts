import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf } from '@/core/record/values'

const everywhere = '全部'
const municipalities = ['北京', '上海', '重庆', '天津']

/** Provinces with the cities in which a company has jobs. */
export const placeGroups = listOf(
  record({ name: filledText, items: listOf(record({ name: filledText }, 'name')) }, 'name'),
)

/** Where a job is: a city, or "全部" of a province. */
export interface JobPlace {
  /** In one text, by which it is chosen. */
  name: string
  province: string
  city: string
}

/** In the order of the server. Its municipalities are one place each, whatever lies in them. */
export const placesIn = (groups: Shaped<typeof placeGroups> = []): JobPlace[] =>
  groups.flatMap(({ name: province, items = [] }) =>
    municipalities.includes(province)
      ? placeNamed(province, province)
      : items.map(({ name: city }) => ({ name: `${province}-${city}`, province, city })),
  )

export const placeNamed = (province: string, city: string): JobPlace => ({
  name: province === city ? province : `${province}-${city}`,
  province,
  city,
})

/** What the text of a place means, and how it is called for short. */
export function handleLocals(place: string): JobPlace {
  const [province = place, city = province] = place.split('-')
  return { province, city, name: city === everywhere ? province : city }
}

/** The same as a request names it. */
export function placeQuery(place: string) {
  const { province, city } = handleLocals(place)
  // What is recommended is no province.
  if (province === '推荐城市') return { province: city === '全国' ? everywhere : city, city: everywhere }
  return { province, city: city === '其他' ? everywhere : city }
}
