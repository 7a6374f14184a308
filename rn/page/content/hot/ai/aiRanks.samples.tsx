/*
 * Samples of the product card at index 0 to 4, covering both the coloured and the plain look.
 * Between them they leave out the icon, target, heat, review or count in turn.
 */
import { samplesOf } from '@/components/sample/Samples'
import { AiHotPostCard } from '@/page/content/hot/ai/AiHotPostCard'

const icon = '/api/pictures/emblem/4.svg'
const target = 'vornkelto://home'
/**
 * Too long for one line, to show how the name and the remarks are cut.
 */
const long = '名字长得一行放不下的一个办公助手，还要再长一些'

export default [
  samplesOf(AiHotPostCard, {
    第一名: {
      index: 0,
      data: { product_name: '周报小满', icon, target, hot_index: '9870', hot_review: '写得快', discuss_count: 15000 },
    },
    第二名: {
      index: 1,
      data: { product_name: long, icon, target, hot_index: '123456789', hot_review: long, discuss_count: 12345 },
    },
    第三名: { index: 2, data: { product_name: '三行纪要', icon, hot_index: '0', discuss_count: 80 } },
    第四名: { index: 3, data: { product_name: long, icon, target, rank: '4', hot_review: long } },
    没有图标: { index: 4, data: { product_name: '没有图标', rank: '5', discuss_count: 0 } },
  }),
]
