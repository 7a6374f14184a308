/*
 * Holds what sample members look for in a job and how openly they look. The map at the end is put
 * together from two helpers: wish turns short lists of positions, places and pay into the longer
 * fields of a preference, and state adds how open the member is and since when. The two fill
 * different fields, so spreading both into one object overwrites nothing. Member 1002 has only an
 * entrance tip, so readers must expect the other fields to be absent.
 */
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { signUrl } from '../api/pictures/urls'
import { positionWays } from './positionCategories'
import { worldPart } from './worldPart'

/**
 * In seconds, to match hunt_state_uptime.
 */
const day = 24 * 60 * 60

/** How open a member can be for other work. */
export const huntStates = [
  { id: 1, val: '可以聊聊机会', option_desc: '招聘方可以电话联系你', icon: signUrl('hopeful') },
  { id: 2, val: '正在积极找工作', icon: signUrl('rocket') },
  { id: 3, val: '仅关注行情', icon: signUrl('calm') },
  { id: 4, val: '半年内不看机会', icon: signUrl('lazy') },
]

/**
 * An id that is not in the list gives an empty value instead of failing.
 */
export const huntStateOf = (id: number) => ({ id, value: huntStates.find(state => state.id === id)?.val ?? '' })

/**
 * The way is looked up by its third-level name, and the first match wins. Its values are joined by
 * commas in the order of the object's properties, so major_level depends on how positionWays is
 * built. A name without a match stands for itself.
 */
const positionEntry = (name: string, is_from_profile = false) => {
  const way = positionWays.find(({ lv3_name }) => lv3_name === name)
  return { name, major_level: way ? Object.values(way).join(',') : name, is_from_profile }
}

interface Wish {
  positions: string[]
  places: [province: string, city: string][]
  /** In thousands a month. */
  salary: [low: number, high: number]
  isFromProfile?: boolean
}

/**
 * A salary of [25, 40] becomes the text 25k-40k with 25000 and 40000 as its limits. Without
 * isFromProfile, the default in positionEntry makes the positions' flag false, while that of the
 * places stays undefined.
 */
const wish = ({ positions, places, salary: [low, high], isFromProfile }: Wish): HuntingPreference => ({
  position_info: positions,
  position_info2: positions.map(name => positionEntry(name, isFromProfile)),
  address_info: places.map(([province, city]) => ({ province, city, is_from_profile: isFromProfile })),
  salary_info: { salary_name: `${low}k-${high}k`, salary_min: low * 1000, salary_max: high * 1000 },
})

/**
 * Here now is in milliseconds and is cut to whole seconds before the days are taken off, so 5 days
 * ago lies 432000 seconds back. As now comes last, callers pass entrance_tip_type explicitly, even
 * when it is 0.
 */
const state = (id: number, daysAgo: number, entrance_tip_type = 0, now: number): HuntingPreference => ({
  hunt_state: huntStateOf(id),
  job_hunting_entrance_enhanced: { entrance_tip_type, hunt_state_uptime: Math.floor(now / 1000) - daysAgo * day },
})

/** By member. Of a newcomer nothing is known. */
export const huntingPreferences = worldPart(
  ({ start }) =>
    new Map<number, HuntingPreference>([
      [
        1001,
        {
          ...wish({
            positions: ['产品经理'],
            places: [
              ['北京', '全部'],
              ['上海', '浦东'],
            ],
            salary: [25, 40],
            isFromProfile: true,
          }),
          p_m_info: [
            { profession_code_v2: '0101', profession_name_v2: '企业服务' },
            { profession_code_v2: '02', profession_name_v2: '金融业' },
            // Chosen when there was only the older tree.
            { profession_code: '06', profession_name: '教育', major_code: '102', major_name: '产品' },
          ],
          ...state(1, 5, 0, start),
        },
      ],
      [1002, { job_hunting_entrance_enhanced: { entrance_tip_type: 1 } }],
      [
        1003,
        {
          ...wish({ positions: ['招聘专员'], places: [['北京', '全部']], salary: [20, 30] }),
          ...state(3, 40, 2, start),
        },
      ],
      [
        1004,
        {
          ...wish({
            positions: ['产品经理', '前端工程师', '算法工程师'],
            places: [
              ['浙江', '杭州'],
              ['广东', '深圳'],
            ],
            salary: [30, 50],
          }),
          p_m_info: [{ profession_code_v2: '0102', profession_name_v2: '工具软件' }],
          ...state(2, 12, 3, start),
        },
      ],
      [
        1018,
        {
          ...wish({ positions: ['品牌策划'], places: [['上海', '全部']], salary: [15, 25] }),
          ...state(1, 94, 4, start),
        },
      ],
    ]),
)
