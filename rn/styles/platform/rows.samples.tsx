/*
 * Renders example rows for several platform style sets, most of them in a plain state and one with
 * long text that tests how the row gives way. Small functions turn a person or a few strings into
 * one finished row, and the array at the end calls them with fixed content as the module loads.
 * They are constants, so they must be defined above the array. The link row is used twice, in a
 * settings card and as the content of a page.
 */
import { Text, View } from 'react-native'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import right from '@/resource/kit/icon/right.png'
import { AvatarDateRowStyles as DateRow } from '@/styles/platform/AvatarDateRowStyles'
import { CourseItemStyles as Course } from '@/styles/platform/CourseItemStyles'
import { GroupCardStyles } from '@/styles/platform/GroupCardStyles'
import { LinkItemStyles as Link } from '@/styles/platform/LinkItemStyles'
import { LogoTipBarStyles as Tip } from '@/styles/platform/LogoTipBarStyles'
import { PageMainContentStyles as Page } from '@/styles/platform/PageMainContentStyles'
import { PersonActivityCardStyles as Person } from '@/styles/platform/PersonActivityCardStyles'

/**
 * The ground for rows whose own styles set no background.
 */
const white = { backgroundColor: '#FFFFFF' }
const title = { fontSize: 16, lineHeight: 22, color: '#15161F' }
const line = { fontSize: 13, lineHeight: 18, color: '#6E727A' }

/**
 * The middle column takes the width left between avatar and date, and both of its texts stop at
 * one line. Their lines of 22 and 18 make 40, less than the avatar's 48, so the row's fixed height
 * of 80 holds them.
 */
const dateRow = ({ name, avatar }: { name: string; avatar: string }, said: string, date: string) => (
  <DateRow.ContentView style={white}>
    <DateRow.AvatarImage source={{ uri: avatar }} />
    <View style={{ flex: 1 }}>
      <Text numberOfLines={1} style={title}>
        {name}
      </Text>
      <Text numberOfLines={1} style={line}>
        {said}
      </Text>
    </View>
    <DateRow.DateText>{date}</DateRow.DateText>
  </DateRow.ContentView>
)

/**
 * The counts come as finished strings because they are shown as they are, be it '1,286' or '12.8
 * 万'. The title has no line limit, so a long one wraps and the row grows with it.
 */
const course = (name: string, views: string, likes: string) => (
  <Course.CourseContainer style={white}>
    <Course.Detail>
      <Text style={title}>{name}</Text>
      <Course.DetailNum>
        <Course.DetailView>{views} 人看过</Course.DetailView>
        <Course.DetailLike>{likes} 人点赞</Course.DetailLike>
      </Course.DetailNum>
    </Course.Detail>
  </Course.CourseContainer>
)

/**
 * A long name is cut while the activity beside it keeps its full width, since only the name may
 * shrink. The second line is the same for every person.
 */
const person = ({ name, avatar }: { name: string; avatar: string }, activity: string) => (
  <Person.Card style={[white, { padding: 12 }]}>
    <Person.Avatar source={{ uri: avatar }} />
    <Person.Info>
      <Person.Row1>
        <Person.Name numberOfLines={1}>{name}</Person.Name>
        <Person.Activity>{activity}</Person.Activity>
      </Person.Row1>
      <Text numberOfLines={1} style={line}>
        云栈科技 · 产品总监
      </Text>
    </Person.Info>
  </Person.Card>
)

/**
 * The value shrinks and is cut to one line, while the title sets no shrink of its own; a long file
 * name therefore gives way before the title does.
 */
const linkItem = (name: string, value: string) => (
  <Link.Item>
    <Link.ItemTitle>{name}</Link.ItemTitle>
    <Link.ItemLinkTitle numberOfLines={1}>{value}</Link.ItemLinkTitle>
    <Link.LinkIcon source={right} tintColor="#AFB1BC" />
  </Link.Item>
)

/**
 * Separators are placed by hand between the rows, with none after the last, so a new row needs its
 * own.
 */
const settings = (
  <GroupCardStyles.GroupContainer>
    {linkItem('手机号', '138****6021')}
    <Link.ItemSeparator />
    {linkItem('谁可以看我的资料', '仅人脉和同事')}
    <Link.ItemSeparator />
    {linkItem('简历', '产品总监_林晚_云栈科技_2026 年 12 月更新的最终版.pdf')}
  </GroupCardStyles.GroupContainer>
)

/**
 * The text sits in a view that fills the space between logo and link, which keeps the link at the
 * right end even when the text is short.
 */
const tip = (text: string, link: string) => (
  <View style={white}>
    <Tip.Container>
      <Tip.Logo source={{ uri: '/api/pictures/company/302.svg' }} />
      <Tip.TextView>
        <Tip.Txt numberOfLines={1}>{text}</Tip.Txt>
      </Tip.TextView>
      <Tip.Button>
        <Tip.ButtonText>{link}</Tip.ButtonText>
        <Tip.BlueArrow source={right} tintColor="#1963FF" />
      </Tip.Button>
    </Tip.Container>
  </View>
)

/**
 * The page example needs its box of 200, because both page parts use flex: 1 and take their height
 * from what surrounds them. The spacer of 8 above the content lets the grey of the page show.
 */
const samples: Samples[] = [
  {
    name: 'AvatarDateRowStyles',
    states: {
      平常: dateRow(people.elite, '看了你的主页', '昨天'),
      长文字: dateRow(people.longName, '通过了你的好友申请，现在可以聊天了，打个招呼吧', '2026-12-28'),
    },
  },
  {
    name: 'CourseItemStyles',
    states: {
      平常: course('用数据讲故事', '1,286', '97'),
      长文字: course('从零开始做用户研究：怎样找到对的人，问出真正有用的问题', '12.8 万', '9,999'),
    },
  },
  {
    name: 'PersonActivityCardStyles',
    states: { 平常: person(people.vip, '刚刚活跃'), 长名字: person(people.longName, '3 日内活跃') },
  },
  {
    name: 'LinkItemStyles',
    alsoCalled: ['GroupCardStyles'],
    states: { 设置: <View style={{ paddingTop: 12, backgroundColor: '#F4F5FA' }}>{settings}</View> },
  },
  {
    name: 'PageMainContentStyles',
    states: {
      平常: (
        <View style={{ height: 200 }}>
          <Page.Main>
            <View style={{ height: 8 }} />
            <Page.Content>
              {linkItem('消息通知', '已开启')}
              <Link.ItemSeparator />
              {linkItem('黑名单', '3 人')}
            </Page.Content>
          </Page.Main>
        </View>
      ),
    },
  },
  {
    name: 'LogoTipBarStyles',
    states: {
      平常: tip('海岸云正在招聘后端工程师', '去看看'),
      长文字: tip('你关注的海岸云发布了 12 个新职位，其中 3 个和你的经历很匹配', '查看职位'),
    },
  },
]
export default samples
