import { worldPart } from './worldPart'

/** What members call themselves in the place of company and position. */
export const customTitles = worldPart(
  () =>
    new Map([
      [1004, '十二年乙方，还没学会说不'],
      [1011, '三十七家店的“都挺好的”鉴定师'],
      [1022, '倒时差专业户'],
      [1026, '删课的人✂️｜把四十节讲成十二节👩🏽‍🏫｜学员的群里从不冒充学员，也从不早睡🌙'],
      [1032, '第四十七稿的作者'],
      [1040, '一个人的公司，全员到齐'],
    ]),
)
