/*
 * Shows the fixed rules of the points board as a scrolling page of titles, each with its text
 * below; nothing is fetched or kept.
 */
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text } from '@/components/parts/Part'

/**
 * The wider space above Title, 16 against 6 above Words, ties a text to its own title.
 */
const { Rules, Title, Words } = makeParts(tokens => ({
  Rules: scrollView({ flex: 1, padding: 20, paddingBottom: 40, backgroundColor: tokens['bg-card'] }),
  Title: text({ marginTop: 16, fontSize: 16, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Words: text({ marginTop: 6, fontSize: 14, lineHeight: 23, color: tokens['common-secondary'] }),
}))

/**
 * Each pair is a title and its text, shown in this order. Both also serve as keys inside the
 * pair's own array, so the two must differ.
 */
const rules = [
  ['谁可以上榜', '在这家公司任职并通过认证的员工，都会自动参与排行。'],
  ['积分怎样得来', '发布与公司有关的动态、回答关于公司的提问、点评公司，以及这些内容收获的点赞和评论，都会累计积分。'],
  ['榜单怎样排名', '月榜按当月获得的积分排名，每月一日重新开始；总榜按累计积分排名。积分相同时，先达到的排在前面。'],
  ['哪些内容不计分', '被删除、被举报核实或与公司无关的内容不计分，已经获得的积分会收回。'],
] as const

/** How the points of the employees' board come about. */
export default function BprofileRankRule() {
  return (
    <Page pageTitle="员工贡献积分">
      <Rules>
        {rules.map(([title, words]) => [
          <Title key={title} accessibilityRole="header">
            {title}
          </Title>,
          <Words key={words}>{words}</Words>,
        ])}
      </Rules>
    </Page>
  )
}
