import { byId } from './byId'
import { newPeople } from './newPeople'
import type { Person } from './people'
import { worldPart } from './worldPart'

/** What a profile shows beside the member's own record. */
export interface ProfileExtras {
  /** Where the member comes from. */
  ht_country_region?: string
  ht_province?: string
  ht_city?: string
  /** The look of the head of the page. */
  home_style_name?: string
  /** A campaign's look covers the member's own. */
  activitySkin?: string
  /** Clubs that the member belongs to. */
  is_cxo_member?: boolean
  is_enterprise_member?: boolean
  /** The path of a web page that stands in the place of the profile. */
  redirect?: string
}

export const profileExtras = worldPart(
  () =>
    new Map<number, ProfileExtras>([
      [
        1004,
        {
          ht_country_region: '中国',
          ht_province: '上海',
          ht_city: '上海',
          home_style_name: 'level_aurora',
          is_cxo_member: true,
        },
      ],
      [1005, { ht_country_region: '中国', ht_province: '山西', ht_city: '大同', home_style_name: 'member_gold' }],
      [1008, { ht_country_region: '中国', ht_province: '浙江', ht_city: '其他', home_style_name: 'forest' }],
      [1011, { ht_country_region: '中国', ht_province: '四川', ht_city: '自贡', activitySkin: 'anniversary' }],
      // The membership that the look was for has ended.
      [1018, { ht_country_region: '中国', ht_province: '广东', ht_city: '潮州', home_style_name: 'member_ink' }],
      [1022, { ht_country_region: '中国', ht_province: '新疆', ht_city: '喀什', home_style_name: 'dawn' }],
      [1023, { is_enterprise_member: true }],
      [1027, { redirect: 'n/pn/lecturer/1027' }],
      [1039, { ht_country_region: '葡萄牙' }],
      ...newPeople.map(({ id, hometown }): [number, ProfileExtras] => [id, { ht_country_region: '中国', ...hometown }]),
    ]),
)

const encyclopedia: Person[] = [
  {
    id: 1901,
    name: '谭启明',
    gender: 'male',
    position: '铁路工程师（1879—1947）',
    city: '武汉',
    school: '北洋工务学堂',
    motto: '主持修建了江汉平原上的第一座公铁两用桥，晚年把三十年的勘测笔记编成《过江记》。',
  },
]

/** People of whom the network has a page, though they are no members. */
export const wikiPeople = worldPart(() => byId(encyclopedia))
