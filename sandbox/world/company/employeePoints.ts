import { sampleCompanies } from '../companies'
import { samplePeople } from '../people'
import { seeded } from '../seeded'
import { worldPart } from '../worldPart'

export type PointsList = 'month' | 'total'

/** What somebody has done for the page of their company, in points. */
export interface EmployeePoints {
  /** By member id; the others are no part of the sample. */
  id: number
  name: string
  position: string
  points: number
}

const families = '赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许'
const given = ['一帆', '知夏', '望舒', '明远', '小满', '南乔', '清和', '予安', '秋白', '景行', '听澜', '十一']
const positions = ['数据工程师', '客户成功经理', '产品经理', '测试工程师', '人事专员', '解决方案顾问']

/** How long each board is, where it is not short. */
const lengths: Record<number, Partial<Record<PointsList, number>>> = {
  301: { month: 99, total: 100 },
  302: { month: 0, total: 23 },
  303: { month: 0, total: 0 },
}

function makeBoard(company: number, list: PointsList): EmployeePoints[] {
  const chance = seeded(company * 2 + (list === 'total' ? 1 : 0))
  const length = lengths[company]?.[list] ?? 7
  const colleagues = samplePeople.filter(person => person.company === company)
  let points = (list === 'total' ? 40 : 6) * (length + 12)
  return Array.from({ length }, (_, index) => {
    points -= 1 + Math.floor(chance() * (list === 'total' ? 30 : 5))
    // Every third is somebody whom the member may know.
    const known = index % 3 === 0 ? colleagues[index / 3] : undefined
    const family = families[(index + company) % families.length]
    const { id, name, position } = known ?? {
      id: company * 1000 + index,
      name: `${family}${given[(index * 5 + company) % given.length]}`,
      position: positions[index % positions.length] ?? '',
    }
    return { id, name, position, points: Math.max(1, points) }
  })
}

/** By company, those with most points first. */
export const employeePoints = worldPart(
  () =>
    new Map(
      sampleCompanies.map(({ id }) => [id, { month: makeBoard(id, 'month'), total: makeBoard(id, 'total') }] as const),
    ),
)
