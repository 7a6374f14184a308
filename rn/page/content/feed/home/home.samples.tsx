/*
 * Lists sample states of the tips bar and the top card, under Chinese names that say what is
 * special about each state. The elements get their data directly from the constants here, and
 * their buttons answer with a toast. onGround puts every state on the page's background colour.
 */
import type { ReactElement } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { HotListTipsBar } from '@/page/content/feed/home/HotListTipsBar'
import { TopCardRow } from '@/page/content/feed/home/tabbed/TopCardRow'

/**
 * The negative margin lets the background reach 16 beyond the container on both sides, while the
 * padding holds the sample 12 inside it.
 */
const { Ground } = makeParts(tokens => ({
  Ground: view({ marginHorizontal: -16, padding: 12, backgroundColor: tokens['bg-page'] }),
}))

/** As between the posts of a page. */
const onGround = (states: Record<string, ReactElement>) =>
  Object.fromEntries(Object.entries(states).map(([state, element]) => [state, <Ground key={state}>{element}</Ground>]))

const tips = { text: '热榜更新了，挑几个感兴趣的行业吧', button: { text: '看看' } }
const avatars = [people.elite, people.vip, people.recruiter].map(({ avatar }) => avatar)
const careerData = { title: '本周有 26 人看过你', text: '比上周多 9 人，其中 3 位是招聘者', avatars }
/**
 * One task is done and two are open, the last with a long text, so a single card shows these cases
 * together.
 */
const tasks = [
  { text: '写一句自我介绍', done: 1 },
  { text: '添加三位好友', done: 0 },
  { text: '发布第一条动态，告诉大家你最近在忙什么、想认识什么样的人', done: 0 },
]

/**
 * Takes a loose object so that a state can leave fields out: 没有头像 passes a title without text or
 * avatars.
 */
const career = (data: object) => (
  <TopCardRow
    data={{ topCardData: { type: 'career', careerData: data } }}
    onCareerCardButtonPress={() => toast('查看')}
  />
)

export default [
  {
    name: 'HotListTipsBar',
    states: onGround({
      平常: <HotListTipsBar info={tips} />,
      可以关闭: <HotListTipsBar info={tips} onPressClose={() => toast('关闭')} />,
      只有文字: <HotListTipsBar info={{ text: '你的招聘动态进了今天的热榜' }} />,
      文字很长: (
        <HotListTipsBar
          info={{
            ...tips,
            text: '你关注的“供应链与物流”“独立开发”等七个行业今天都有新的热榜，要不要一起看看大家在聊什么',
          }}
          onPressClose={() => toast('关闭')}
        />
      ),
    }),
  },
  {
    name: 'TopCardRow',
    states: onGround({
      职场数据: career(careerData),
      没有头像: career({ title: careerData.title }),
      任务: (
        <TopCardRow data={{ topCardData: { type: 'tasks', tasksData: { title: '三件小事，让同行找到你', tasks } } }} />
      ),
    }),
  },
] satisfies Samples[]
