/*
 * Builds the list of countries with their provinces and cities once, when the module loads. China
 * comes first and is taken from `regions`, without the entries named `everything`; the other
 * countries follow in the order of the table below. Both parts end up in the same shape, so
 * readers need not tell them apart.
 */
import { everything } from '@/components/picker/readLevels'
import { type Region, regions } from '@/components/picker/regions'

interface CountryRegion {
  country_region: string
  provinces: readonly Region[]
}

/**
 * Country, then province or state, then its cities in one text. The text is split at single
 * spaces, so no city name may contain one, and a double space would yield an empty city.
 */
const abroad: Record<string, Record<string, string>> = {
  美国: {
    加利福尼亚州: '洛杉矶 旧金山 圣何塞 圣迭戈',
    纽约州: '纽约 布法罗 奥尔巴尼',
    华盛顿州: '西雅图 贝尔维尤',
    得克萨斯州: '休斯敦 达拉斯 奥斯汀',
    马萨诸塞州: '波士顿 剑桥',
    伊利诺伊州: '芝加哥',
  },
  加拿大: { 安大略省: '多伦多 渥太华 滑铁卢', 不列颠哥伦比亚省: '温哥华 维多利亚', 魁北克省: '蒙特利尔 魁北克城' },
  英国: { 英格兰: '伦敦 曼彻斯特 伯明翰 牛津', 苏格兰: '爱丁堡 格拉斯哥', 威尔士: '加的夫', 北爱尔兰: '贝尔法斯特' },
  德国: { 柏林州: '柏林', 巴伐利亚州: '慕尼黑 纽伦堡', 黑森州: '法兰克福', 汉堡州: '汉堡' },
  法国: { 法兰西岛: '巴黎 凡尔赛', 奥弗涅罗讷阿尔卑斯: '里昂 格勒诺布尔', 普罗旺斯蓝色海岸: '马赛 尼斯' },
  日本: { 东京都: '东京', 大阪府: '大阪 堺', 京都府: '京都', 神奈川县: '横滨 川崎', 爱知县: '名古屋' },
  韩国: { 首尔特别市: '首尔', 釜山广域市: '釜山', 京畿道: '水原 城南' },
  新加坡: { 新加坡: '新加坡' },
  马来西亚: { 吉隆坡联邦直辖区: '吉隆坡', 槟城州: '乔治市', 柔佛州: '新山' },
  澳大利亚: { 新南威尔士州: '悉尼 纽卡斯尔', 维多利亚州: '墨尔本 吉朗', 昆士兰州: '布里斯班 黄金海岸' },
  新西兰: { 奥克兰大区: '奥克兰', 惠灵顿大区: '惠灵顿' },
}

/** Countries with their provinces or states, and the cities there. */
export const countryRegions: readonly CountryRegion[] = [
  {
    country_region: '中国',
    provinces: regions
      .filter(({ province }) => province !== everything)
      .map(({ province, cities }) => ({ province, cities: cities.filter(({ city }) => city !== everything) })),
  },
  ...Object.entries(abroad).map(([country_region, provinces]) => ({
    country_region,
    provinces: Object.entries(provinces).map(([province, names]) => ({
      province,
      cities: names.split(' ').map(city => ({ city })),
    })),
  })),
]
