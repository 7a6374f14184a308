import type { Branch } from '@/core/member/Branch'

const names: [code: string, name: string, below: string][] = [
  ['01', 'IT/互联网', '企业服务、工具软件、游戏、交通出行、电子商务'],
  ['02', '金融业', '金融科技、银行、保险、证券'],
  ['03', '房地产业/建筑业', '房地产开发、建筑设计、物业服务'],
  ['04', '商务服务业', '品牌咨询、法律服务、人力资源服务'],
  ['05', '生活服务业', '餐饮连锁、酒店、旅游'],
  ['06', '文化/传媒/广告', '出版、影视、广告营销'],
  ['07', '快速消费品', '食品饮料、日化'],
  ['08', '耐用消费品', '家电、家具、服装'],
  ['09', '制造业', '机械设备、新材料、工业自动化'],
  ['10', '汽车制造/维修/零配件', '整车制造、零配件、新能源汽车'],
  ['11', '通信/电子/半导体', '半导体、通信设备、消费电子'],
  ['12', '贸易/批发/零售', '零售、批发、跨境贸易'],
  ['13', '医疗/医药', '医疗器械、制药、医院'],
  ['14', '教育/培训/科研', '职业教育、高校、科研院所'],
  ['15', '能源/矿产/电力', '新能源、电力、矿产'],
  ['16', '交通/物流/仓储', '物流仓储、快递、航运'],
  ['17', '农林牧渔', '种植、畜牧、渔业'],
  ['18', '政府/机构/组织', '政府机关、事业单位、公益组织'],
  ['19', '学生', '在校学生、应届毕业生'],
]

/** The industries in which jobs are offered. A finer one has a code that begins with that of the whole. */
export const jobIndustries: Branch[] = names.map(([code, name, below]) => ({
  code,
  name,
  sub: below.split('、').map((name, at) => ({ code: `${code}${String(at + 1).padStart(2, '0')}`, name })),
}))

/** All names and codes by which a company's industry can be meant. */
export function industryNames(industry = ''): string[] {
  const whole = jobIndustries.find(({ sub = [] }) => sub.some(({ name }) => name === industry))
  const finer = whole?.sub?.find(({ name }) => name === industry)
  return [whole, finer].flatMap(entry => (entry ? [entry.name, entry.code] : []))
}
