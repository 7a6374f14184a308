import type { AiProduct, AiRankTab } from '@/page/content/hot/hotApi'
import { emblemUrl } from '../api/pictures/urls'
import type { FeedEntry } from './posts/homePages'

/** The ranks of AI products. Two of them are named by their titles alone. */
export const aiRankTabs: AiRankTab[] = [
  { name: '今日最热', type: 'daily_hot' },
  { name: '办公助手', rank_dimension: 'office' },
  { name: 'AI 编程' },
  { name: '通用大模型', rank_dimension: 'general' },
  { name: 'AIGC' },
]

const reviews = [
  '会议纪要比开会的人还清楚',
  '写得快，改得也快，改的是我',
  '夜里三点还在线，比同事可靠',
  '',
  '第一次用就把周报写完了，老板问我是不是请了人',
]

const product = (product_name: string, index: number, seed: number): AiProduct => ({
  product_name,
  icon: emblemUrl(seed + index),
  hot_index: index === 3 ? undefined : String(Math.max(0, 9870 - index * 1140)),
  hot_review: reviews[(index + seed) % reviews.length],
  discuss_count: index === 4 ? 0 : 26_400 - index * 1850,
  rank: String(index + 1),
  target:
    index === 5 ? undefined : `https://web.kelto.example/n/content/ai-product?name=${encodeURIComponent(product_name)}`,
})

const products = (names: string, seed: number) => names.split(' ').map((name, index) => product(name, index, seed))

const office =
  '周报小满 纸间会议 三行纪要 表格园丁 早安日程 折页 回执 不加班 墨点文档 会后 半页 抄送君 长桌 写完了 对齐 页脚 便笺湖 晨会灯 目录 速记猫 批注 小结 留白 附件 已阅'

/** By the dimension that a tab asks for. */
export const aiProducts: Record<string, AiProduct[]> = {
  office: products(office, 1),
  'AI 编程': products('灯下编译 补全雀 提交之前 断点 好读代码 回滚 空指针诊所 分支花园', 31),
  general: products('观澜 山雀 知更 九问 长庚 石榴 渡口', 52),
  AIGC: products('颜料盒 六根吸管', 73),
}

/** What is said about AI today, in each form that a post may have. */
export const aiPostsToday: FeedEntry[] = [
  { gossip: 74001, as: 'style35' },
  { post: 51301 },
  { gossip: 74002, as: 'style44' },
  { gossip: 74003, as: 'gossip' },
]
