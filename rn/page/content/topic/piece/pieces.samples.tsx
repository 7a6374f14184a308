/*
 * Gathers named sample states of the topic pieces, built from one small set of invented topics.
 * samplesOf takes a component and the props of each state; entries written out by hand are for
 * pieces that need something around them, such as a row of cards, a ground or a changed context.
 * The topics are spread from one base, so a change to it reaches the states that build on it.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { ActivityEntryCard } from '@/page/content/topic/piece/ActivityEntryCard'
import { ActivityTabBar } from '@/page/content/topic/piece/ActivityTabBar'
import { EntryCardWrap } from '@/page/content/topic/piece/EntryCardParts'
import { GlobalTopicJoinItem } from '@/page/content/topic/piece/GlobalTopicJoinItem'
import { TodayInviteTopicCard } from '@/page/content/topic/piece/TodayInviteTopicCard'
import { TopicCard } from '@/page/content/topic/piece/TopicCard'
import { TopicCardCarousel } from '@/page/content/topic/piece/TopicCardCarousel'
import { TopicHeaderStyles as header } from '@/page/content/topic/piece/TopicHeaderStyles'
import { TopicJoinedUsersLine } from '@/page/content/topic/piece/TopicJoinedUsersLine'
import { TopicListRowParts as list } from '@/page/content/topic/piece/TopicListRowParts'
import { TopicRow } from '@/page/content/topic/piece/TopicRow'
import { TopicSwitchCard } from '@/page/content/topic/piece/TopicSwitchCard'
import { TopicTagParts as tag } from '@/page/content/topic/piece/TopicTagParts'
import { TopicTagRow } from '@/page/content/topic/piece/TopicTagRow'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import logo from '@/resource/topic/logo.png'

/**
 * The sample topics share this one address, so they lead to topic 7 whatever their own id.
 */
const schema = 'vornkelto://rct?component=GlobalTopicDetailPage&id=7'
/**
 * The base for the others. It has no join_status, joined_users or feed_count, so a state shows
 * just what it adds: without joined_users, TopicRow leaves out the line of companies.
 */
const topic: GlobalTopic = { id: 7, name: '一线见闻', desc: '门店、仓库、路上和夜里，你看见了什么', schema }
/**
 * Too long for a line on a phone, which shows how name and description are cut off. Its own id
 * keeps it apart from the base when both stand in one list.
 */
const long: GlobalTopic = {
  ...topic,
  id: 8,
  name: '一个长到无论哪一部手机都放不下、只好在中间省略的话题名称',
  desc: '简介也很长：从早上第一班地铁，到夜里最后一盏灯，凡是你亲眼看见、又舍不得忘记的，都可以写在这里',
}
/**
 * Four topics are one more than the three that TopicCardCarousel shows at once, so one is left
 * over to turn to. The ids differ because the list sample uses them as keys.
 */
const topics = [topic, long, { ...topic, id: 9, name: '做减法' }, { ...topic, id: 10, name: '转行' }]
/**
 * The addresses differ by number, so logos(7) runs from 301 to 307. Equal ones would be merged by
 * TopicJoinedUsersLine and could not reach its limit of six.
 */
const logos = (count: number) => Array.from({ length: count }, (_, index) => `/api/pictures/company/${301 + index}.svg`)
/**
 * TopicTagRow reads target and not schema, so these are written apart from the topics; without a
 * target each would be disabled.
 */
const tags = [
  { id: 7, name: '一线见闻', target: schema },
  { id: 15, name: '做减法', target: schema },
]

/** These stand on the ground of a page. */
const { Ground } = makeParts(tokens => ({ Ground: view({ paddingBottom: 12, backgroundColor: tokens['bg-page'] }) }))
/**
 * Puts the page's colour behind an element before it goes on stage, so that a card is seen against
 * the ground of a page.
 */
const onPage = (element: ReactElement) => onStage(<Ground>{element}</Ground>)
/**
 * Here style is one key of the carousel's customStyle, not a style in itself. The bottom margin is
 * 0 because Ground already pads 12 there.
 */
const apart = { style: { margin: 12, marginBottom: 0 } }

/** As in a circle in which the member may write. */
function Writing() {
  // Copies the surrounding context, so that has_authority is the one value that differs from the
  // page it stands in.
  const context = usePageContext()
  // With has_authority true, TopicCardCarousel passes hideButtons as false. No publishGossip is
  // given, so its optional call makes publishing do nothing here.
  return (
    <PageContext value={{ ...context, has_authority: true }}>
      <TopicCardCarousel data={topics} autoplayTimeout={10} customStyle={apart} />
    </PageContext>
  )
}

/**
 * Several states sit at an edge. Seven logos are one over the limit and bring the More picture,
 * while six do without it. Two topics and one give a visibleCount of 2 and 1; no data at all makes
 * the carousel draw nothing. Two cards rely on the default cardNum, and three must pass it.
 */
const samples: Samples[] = [
  samplesOf(TopicRow, {
    没参与: { topic: { ...topic, joined_users: '来自 7 家公司的人在聊', company_logos: logos(7) } },
    已参与: { topic: { ...topic, join_status: 1 } },
    长文字: { topic: long },
    审核中: { topic: { ...topic, review_status: '审核中' }, showJoinStatus: false },
    还没有帖子: { topic: { ...topic, feed_count: 0 }, showJoinStatus: false },
  }),
  samplesOf(GlobalTopicJoinItem, { 没参与: { info: topic }, 已参与: { info: { ...topic, join_status: 1 } } }),
  samplesOf(TopicJoinedUsersLine, {
    六家: { data: { joined_users: '来自 6 家公司的人在聊', company_logos: logos(6) } },
    更多: { data: { joined_users: '来自 10 家公司的人在聊', company_logos: logos(10) } },
  }),
  samplesOf(TodayInviteTopicCard, {
    还没来: {},
    话题: { info: { id: 7, title: topic.name, desc: topic.desc, schema } },
    长文字: { info: { id: 8, title: long.name, desc: long.desc, schema } },
    活动: { info: { id: 33, type: 'activity', title: '每天一句工作笔记', desc: '连续写二十一天', schema } },
  }),
  samplesOf(ActivityEntryCard, { 长文字: { info: { title: long.name, desc: long.desc, schema } } }),
  samplesOf(ActivityTabBar, { 平常: {}, 别的字: { actionText: '打卡日历' } }, { inline: true }),
  {
    name: 'TopicCardCarousel',
    states: {
      可以发布: onPage(<Writing />),
      只能看: onPage(<TopicCardCarousel data={topics.slice(0, 2)} customStyle={apart} />),
      一个: onPage(<TopicCardCarousel data={[long]} customStyle={apart} />),
      没有话题: <TopicCardCarousel />,
    },
  },
  {
    name: 'TopicCard',
    states: {
      两个: onPage(
        <EntryCardWrap>
          <TopicCard>收到的邀请</TopicCard>
          <TopicCard>邀请参与</TopicCard>
        </EntryCardWrap>,
      ),
      三个: onPage(
        <EntryCardWrap>
          {['邀请', '活动', '打卡'].map(name => (
            <TopicCard key={name} cardNum={3}>
              {name}
            </TopicCard>
          ))}
        </EntryCardWrap>,
      ),
    },
  },
  samplesOf(TopicSwitchCard, {
    只有一个: { topic: { id: 7, text: topic.name }, onChangeContent() {}, onClose() {} },
  }),
  {
    name: 'TopicTagRow',
    states: {
      平常: <TopicTagRow title="相关话题" topics={tags} />,
      白色: (
        <View style={{ padding: 16, backgroundColor: '#4f5aa8' }}>
          <TopicTagRow look="white" title="相关话题" topics={tags} />
        </View>
      ),
      有奖: <TopicTagRow look="money" topics={tags} />,
    },
  },
  {
    name: 'TopicTagParts',
    states: {
      平常: (
        <tag.GlobalTopicWrap>
          <tag.GlobalTopicItem>
            <tag.TopicIcon source={logo} />
            <tag.TopicName>一线见闻</tag.TopicName>
          </tag.GlobalTopicItem>
          <tag.NewGlobalTopicItem>
            <tag.NewTopicName># 做减法</tag.NewTopicName>
          </tag.NewGlobalTopicItem>
        </tag.GlobalTopicWrap>
      ),
    },
  },
  {
    name: 'TopicListRowParts',
    states: {
      平常: (
        <list.Container>
          <list.Col style={{ flexDirection: 'row' }}>
            <list.Title>热门话题</list.Title>
            <list.AllTopic>
              <list.SubTitle>全部话题</list.SubTitle>
            </list.AllTopic>
          </list.Col>
          {topics.slice(0, 2).map(({ id, name, desc }) => (
            <list.Row key={id} accessibilityRole="none">
              <list.Col>
                <list.RowName>
                  <list.Icon source={logo} />
                  <list.TopicName numberOfLines={1}>{name}</list.TopicName>
                  <list.Dot />
                </list.RowName>
                <list.TopicDes numberOfLines={1}>{desc}</list.TopicDes>
              </list.Col>
              <list.Btn>
                <list.BtnTxt>参与</list.BtnTxt>
              </list.Btn>
            </list.Row>
          ))}
        </list.Container>
      ),
    },
  },
  {
    name: 'TopicHeaderStyles',
    states: {
      平常: (
        <header.headerContent>
          <header.content>
            <header.titleWrapper>
              <header.topicIcon source={logo} />
              <header.title>一线见闻</header.title>
            </header.titleWrapper>
          </header.content>
          <header.dataRow>
            <header.counts>26 条内容 · 312 人参与</header.counts>
            <header.moreData>数据详情</header.moreData>
          </header.dataRow>
          <header.circleBox>
            <header.circleIcon source={{ uri: logos(1)[0] }} />
            <header.counts>鹿栈数据同事圈</header.counts>
          </header.circleBox>
        </header.headerContent>
      ),
    },
  },
]

export default samples
