/*
 * Draws a static help page: a fixed table of titles and words becomes a scrolling column of cards,
 * in the order of the table. It takes no props, keeps no state and asks the server for nothing.
 */
import { ScrollView } from 'react-native'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Card, Title, Words } = makeParts(tokens => ({
  Card: view({ marginTop: 12, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
}))

/**
 * Each pair is a title and its words. The title is also the React key of the card, so two pairs
 * must not share one.
 */
const steps = [
  ['展示一条内容', '打开你匿名发布的内容，点右上角的菜单，选择「在社区身份主页展示」。'],
  ['不想展示了', '在同一个菜单里选择「取消在社区身份主页展示」，内容本身不会被删除。'],
  ['把最满意的放在最前面', '在社区身份主页上点内容的菜单，选择「置顶」。'],
  ['别人能看到什么', '只有你的昵称、头像、选择展示的标签和内容，看不到你的真实姓名和名片。'],
]

/** How posts come to stand on the member's anonymous profile. */
export default function GossipProfileIntro() {
  return (
    <Page pageTitle="社区身份主页">
      <ScrollView>
        {steps.map(([title, words]) => (
          <Card key={title}>
            <Title accessibilityRole="header">{title}</Title>
            <Words>{words}</Words>
          </Card>
        ))}
      </ScrollView>
    </Page>
  )
}
