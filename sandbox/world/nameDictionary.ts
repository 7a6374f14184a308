import { samplePeople } from './people'
import { worldPart } from './worldPart'

// The names that members are offered when they write about their jobs and studies.

const numbered = (names: string[], first: number) =>
  [...new Set(names)].map((text, place) => ({ id: first + place, text }))

export const schoolNames = numbered(
  [...samplePeople.map(({ school }) => school), '临江理工大学之江学院', '北京市第四十四中学', '杭州第三职业高级中学'],
  701,
)

export const subjectNames = numbered(
  [
    '计算机科学与技术',
    '软件工程',
    '数据科学与大数据技术',
    '工商管理',
    '会计学',
    '金融学',
    '人力资源管理',
    '交互设计',
    '绘画',
    '汉语言文学',
    '新闻学',
    '翻译',
    '电子信息工程',
    '物流工程',
    '食品科学与工程',
    '法学',
  ],
  1201,
)

export const publicOffices = numbered(
  [
    '杭州市人力资源和社会保障局',
    '北京市市场监督管理局',
    '深圳市规划和自然资源局',
    '成都市公园城市建设管理局',
    '苏州市文化广电和旅游局',
  ],
  2201,
)

/** Schools that are under review, with its id. */
export const submittedSchools = worldPart(() => new Map<string, number>())
