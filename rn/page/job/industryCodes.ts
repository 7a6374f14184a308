/** All of an industry. */
export const INDUSTRY_ALL_CODE = { code: '00', name: '全部' } as const

/** Any industry. Its code is the same: the name tells which is meant. */
export const NOT_LIMIT_INDUSTRY_ALL_CODE = { code: '00', name: '不限行业' } as const

/** How many a member may choose where nothing else is said. */
export const MAX_SELECT_COUNT = 10

/** The whole industries, in the order in which they are offered. */
export const topIndustries = [
  { label: '金融业', value: '02' },
  { label: 'IT/互联网', value: '01' },
  { label: '房地产业/建筑业', value: '03' },
  { label: '商务服务业', value: '04' },
  { label: '生活服务业', value: '05' },
  { label: '文化/传媒/广告', value: '06' },
  { label: '快速消费品', value: '07' },
  { label: '耐用消费品', value: '08' },
  { label: '制造业', value: '09' },
  { label: '汽车制造/维修/零配件', value: '10' },
  { label: '通信/电子/半导体', value: '11' },
  { label: '贸易/批发/零售', value: '12' },
  { label: '医疗/医药', value: '13' },
  { label: '教育/培训/科研', value: '14' },
  { label: '能源/矿产/电力', value: '15' },
  { label: '交通/物流/仓储', value: '16' },
  { label: '农林牧渔', value: '17' },
  { label: '政府/机构/组织', value: '18' },
  { label: '学生', value: '19' },
] as const
