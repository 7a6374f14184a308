import { addPeople } from './careers'
import type { World } from './createWorld'
import { openedTalents } from './highTalents'
import type { Person } from './people'
import { pick, seeded } from './seeded'
import { worldPart } from './worldPart'

const first = 1701

const surnames = [...'江何萧梁邱范石庞文卢蒲夏苗凤白贺温罗安沈陆柯祝尹倪']
const names = ['远', '砚秋', '思齐', '闻笛', '若谷', '长庚', '清扬', '知白']
const positions = ['技术总监', '产品总监', '销售总监', '人力资源总监', '市场总监', '采购总监', '首席财务官']
const cities = ['北京', '上海', '杭州', '深圳']
const schools = ['东滩大学', '珞南大学', '淮海财经学院', '庐阳科技大学']

/** How many decide in each company. The last one has nobody. */
const counts = new Map([
  [301, 25],
  [302, 6],
  [305, 3],
  [310, 0],
])

/** By company. They are met nowhere else: they become people of the world when somebody looks for them. */
export const keyPersons = worldPart(world => {
  let next = first
  const found = new Map<number, Person[]>()
  for (const [company, count] of counts) {
    const deciders = Array.from({ length: count }, (): Person => {
      const id = next++
      const chance = seeded(id)
      return {
        id,
        name: `${surnames[(id - first) % surnames.length]}${names[id % names.length]}`,
        gender: chance() < 0.5 ? 'female' : 'male',
        position: positions[(id - first) % positions.length] ?? '',
        company,
        city: pick(chance, cities),
        school: pick(chance, schools),
      }
    })
    addPeople(world, deciders)
    found.set(company, deciders)
  }
  return found
})

export const isKeyPerson = (id: number) => id >= first && id < first + 100

/** Two of three are out of the member's reach, until an unlock has opened them. */
export const isKeyPersonLocked = (world: World, viewer: number | undefined, id: number) =>
  isKeyPerson(id) &&
  id % 3 !== 0 &&
  !openedTalents(world)
    .get(viewer ?? 0)
    ?.has(id)
