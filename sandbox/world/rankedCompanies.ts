import type { RankedCompany } from '@/page/content/hot/hotApi'
import { companyUrl, emblemUrl } from '../api/pictures/urls'
import { sampleCompanies } from './companies'
import { seeded, shuffled } from './seeded'

const strangers =
  '白桦出版 半岛电器 北窗设计 沧浪水务 潮间带食品 橙序物流 春雷农机 灯塔保险 东篱花卉 飞檐建筑 枫叶航运 谷雨种业 海绵城市研究院 荷塘月色家居股份有限公司华东区运营中心 鹤鸣教育 虹桥影业 画舫旅行 火柴盒玩具 金桂制药 静水环保 开物机床 蓝田玉器 柳岸地产 露台咖啡 梅雨除湿 南屏钟表 暖冬供热 小满陶器'.split(
    ' ',
  )

/** Some places up or down, as numbers or as texts; some are new, and one has no score yet. */
const move = (index: number) => ({
  is_new: index % 7 === 5 || index === 0 ? 1 : 0,
  rank_change: [0, '3', '-2', 0, 12, 0, -1][index % 7],
  score: index === 11 ? undefined : Number((98.6 - index * 1.3).toFixed(1)),
})

const companies = [
  ...sampleCompanies.map(({ id, name }) => ({ webcid: String(id), c_name: name, logo: companyUrl(id) })),
  ...strangers.map((c_name, index) => ({ c_name, logo: emblemUrl(100 + index) })),
].slice(0, 40)

/** Forty companies in an order of its own, as the server sends them. */
export const rankedCompanies = (rank: number) =>
  shuffled(seeded(rank), companies).map((company, index) => ({ ...company, ...move(index) })) as RankedCompany[]

export const companyRanks = [
  { id: 1, name: '综合' },
  { id: 2, name: '口碑' },
  { id: 3, name: '校招' },
]

export const awards = ['最佳雇主', '最具成长', '最受毕业生欢迎']
