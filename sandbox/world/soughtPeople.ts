/*
 * Makes 55 people with ids 1301 to 1355, taking name and position by index and the rest from
 * numbers seeded with the id.
 */
import type { Person } from './people'
import { pick, seeded } from './seeded'

const families = [...'江何萧梁邱范石庞文卢蒲夏侯苗凤']
const names = ['若溪', '一帆', '知行', '佳怡', '子轩', '明月', '大川', '思源', '小北', '清和', '望', '可欣', '长风']
const kinds = [
  '产品经理',
  '高级产品经理',
  '产品运营',
  '产品设计师',
  '产品总监',
  '硬件产品经理',
  '数据产品经理',
  '产品助理',
]
const employers = ['青瓦软件', '半亩地图', '三点水家电', '慢半拍音箱', '白塔人才', '好天气出版社']
const cities = ['北京', '上海', '杭州', '深圳', '广州', '成都']
const schools = ['东滩大学', '珞南大学', '淮海财经学院', '岭南统计学院', '庐阳科技大学']

/** Whoever a search for a common position finds: nobody's colleagues, and nobody's friends yet. */
export const soughtPeople = Array.from({ length: 55 }, (_, index): Person => {
  const id = 1301 + index
  // Each draw uses up the next number, so reordering or inserting draws changes these people.
  // Names repeat only after 195, as 15 families and 13 names share no factor.
  const chance = seeded(id)
  return {
    id,
    name: `${families[index % families.length]}${names[index % names.length]}`,
    gender: chance() < 0.5 ? 'female' : 'male',
    position: kinds[index % kinds.length] ?? '',
    employer: pick(chance, employers),
    city: pick(chance, cities),
    school: pick(chance, schools),
  }
})
