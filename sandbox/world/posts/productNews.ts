/*
 * One author's advertisements: four written out and seven made from a list of names, whose likes
 * rise from 4 to 10. With ids counted from the first, they take 54201 to 54211.
 */
import type { Topic } from './Draft'

/**
 * Few likes bring few of these: with 4 likes, makePost takes two at most.
 */
const remarks = ['怎么收费？', '已私信，麻烦发一份资料。', '我们公司正需要。']

/** What a sales member advertises, more than one page of it. */
export const productNews: Topic = {
  firstId: 54201,
  remarks,
  posts: [
    {
      by: 1033,
      text: '新上线的品牌健康度报告：三天出结论，只有八页，老板看完还能记得第二页。',
      pictures: ['charts', 'meeting'],
      likes: 42,
    },
    { by: 1033, text: '为连锁门店做的开业传播包，一城一案，含一张不会被撕掉的海报。', pictures: ['market'], likes: 23 },
    { by: 1033, text: '年度策略陪跑还有两个名额。每月一次，见面只谈问题，不放幻灯片。', likes: 17 },
    {
      by: 1033,
      text: '用户访谈代执行：一周二十位，附逐字稿和一句人话总结。',
      pictures: ['notes', 'coffee', 'desk'],
      likes: 31,
    },
    ...['命名服务', '发布会脚本', '官网文案', '竞品月报', '内容排期', '投放复盘', '品牌手册'].map((name, index) => ({
      by: 1033,
      text: `${name}：按次结算，改到满意为止，最多改三次。`,
      likes: 4 + index,
    })),
  ],
}
