/*
 * Eight drafts held back from the start, in the order of the list, together with the first id set
 * aside for them.
 */
import type { Draft } from './Draft'

/**
 * Lies far above the 54101 at which the birthdays begin, which leaves room for further topics in
 * between.
 */
export const firstFreshId = 59001

/** Not yet posted when the world begins. They come one by one while somebody watches. */
export const fresh: Draft[] = [
  {
    by: 1012,
    text: '刚开门，第一位客人是隔壁早餐店的老板，拿两根油条换了一杯热茶。今天的汇率不错。',
    pictures: ['tea'],
    likes: 3,
  },
  { by: 1006, text: '刚刚的抖动已经恢复，影响 4 分钟，原因在查，晚点发复盘。', likes: 0 },
  {
    by: 1032,
    text: '第四十八稿，客户说：“就第一稿吧。”',
    likes: 12,
  },
  {
    by: 1024,
    text: '新线路今天试跑，师傅在车上给我发语音：“这条可以，有树荫。”',
    pictures: ['warehouse', 'dusk'],
    likes: 7,
  },
  { by: 1010, text: '求一个形容词：比“温暖”冷一点，比“平静”热一点。图标要用。', pictures: ['wireframe'], likes: 1 },
  { by: 1037, text: '新到的春笋，还带着泥，到店的前二十位送一小把葱。', pictures: ['market', 'market'], likes: 5 },
  { by: 1029, text: '测试同学把整个村子的鸡都赶进了主角家，游戏没有崩，主角崩了。', likes: 18 },
  { by: 1018, text: '客户刚刚回了两个字：“可以。”我在楼梯间跳了一下，声控灯亮了三层。', likes: 26 },
]
