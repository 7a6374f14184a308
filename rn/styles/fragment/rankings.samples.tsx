/*
 * Lists samples of what marks a place in a ranking: a badge on a company's card, two kinds of
 * tags, a title with its period and the content of a hot list. Shared content is built once above
 * the list, so the states of one piece differ in little but the props they are meant to show.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import cup from '@/resource/fragment/cup.png'
import { PeriodTitleRow } from '@/styles/fragment/PeriodTitleRow'
import { RankLabelTag } from '@/styles/fragment/RankLabelTag'
import { RankNoTag } from '@/styles/fragment/RankNoTag'
import { TopRankBadge } from '@/styles/fragment/TopRankBadge'
import { TopTenContentStyles } from '@/styles/fragment/TopTenContentStyles'

const { Card, Title, Fact, Light, Ranked, Place } = makeParts(tokens => ({
  Card: view({
    height: 76,
    justifyContent: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Fact: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Light: view({ padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' }),
  Ranked: view({ flexDirection: 'row' }),
  Place: text({ width: 40, textAlign: 'center', fontSize: 16, lineHeight: 22, color: tokens['common-tertiary'] }),
}))

/**
 * The badge hangs absolutely in the corner of Card, so it takes no part in the centring and
 * spacing of the two lines.
 */
const company = (name: string, fact: string, rank: number | string) => (
  <Card>
    <Title>{name}</Title>
    <Fact>{fact}</Fact>
    <TopRankBadge rank={rank} />
  </Card>
)

const onLight = (element: ReactNode) => <Light>{element}</Light>
const target = 'vornkelto://rct?component=MainFeedListV7'
/**
 * Spread into a title row, this gives the icon and its size together. The state without an icon
 * leaves it out.
 */
const trophy = { icon: getResourceUri({ url: cup }), icon_style: { width: 24, height: 18 } }

const topic = (
  <>
    <Title>年底了，你们公司的绩效面谈开始了吗？</Title>
    <Fact>2.4万人在看 · 316条讨论</Fact>
  </>
)
/**
 * These are components and not plain styles, so they are taken out here to stand as elements
 * below.
 */
const { Container, StyleContent } = TopTenContentStyles

/**
 * The five companies cross the border between ribbons and digits: '2' and 3.9 still get ribbons, 4
 * is the first in digits, and 120 needs more width. With showTopTen the content loses its left
 * padding of 16, because the column for the place, 40 wide, already stands there. The right
 * padding stays.
 */
const samples: Samples[] = [
  {
    name: 'TopRankBadge',
    states: {
      第一名: company('栖栖科技', '互联网 · 杭州 · 1200人', 1),
      第二名: company('青禾智造', '机械制造 · 苏州 · 800人', '2'),
      第三名: company('远山咨询', '企业服务 · 上海 · 260人', 3.9),
      第四名: company('白鹭医疗', '医疗健康 · 成都 · 430人', 4),
      一百名以后: company('北辰物流', '交通运输 · 武汉 · 3000人', 120),
    },
  },
  samplesOf(RankLabelTag, {
    平常: { text: '年度最受欢迎雇主' },
    长文字: { text: '长三角地区成长最快的一百家中小型智能制造企业第十二名' },
  }),
  samplesOf(
    RankNoTag,
    { 可以打开: { data: { rank: 3, target } }, '没有地址，名次靠后': { data: { rank: 1286 } } },
    { inline: true },
  ),
  {
    name: 'PeriodTitleRow',
    states: {
      带时间: onLight(<PeriodTitleRow {...trophy} text="年度TOP300企业" show_desc={1} />),
      不带时间: onLight(<PeriodTitleRow {...trophy} text="新锐雇主" text_style={{ color: '#AD6500' }} />),
      没有图标: onLight(<PeriodTitleRow text="最受实习生欢迎" />),
    },
  },
  {
    name: 'TopTenContentStyles',
    states: {
      热榜前十: (
        <Container>
          <Ranked>
            <Place>7</Place>
            <StyleContent showTopTen style={{ flex: 1 }}>
              {topic}
            </StyleContent>
          </Ranked>
        </Container>
      ),
      其他列表: (
        <Container>
          <StyleContent>{topic}</StyleContent>
        </Container>
      ),
    },
  },
]
export default samples
