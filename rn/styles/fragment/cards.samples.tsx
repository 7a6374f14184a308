/*
 * Lists samples of cards and rows, each with a component name and its states under the label shown
 * for them. The small helpers above the list build what several states share: a grey page, a press
 * handler, a picture address and a piece of content. The elements are made once, when the module
 * loads, so they hold fixed data and no state of their own.
 */
import type { ReactNode } from 'react'
import { Image, Text, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { toast } from '@/core/message/toast'
import right from '@/resource/kit/icon/right.png'
import { BottomRowListItem } from '@/styles/fragment/BottomRowListItem'
import { ImageSetsButtonCard } from '@/styles/fragment/ImageSetsButtonCard'
import { MoreRowStyles as more } from '@/styles/fragment/MoreRowStyles'
import { QuotaBox } from '@/styles/fragment/QuotaBox'
import { SectionCard } from '@/styles/fragment/SectionCard'
import { UserTextRow } from '@/styles/fragment/UserTextRow'

// The cards are white in either theme.
const { Page, Title, Words, Body, Row, Boxes } = makeParts(() => ({
  Page: view({ padding: 12, borderRadius: 8, backgroundColor: '#F4F5FA' }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#15161F' }),
  Words: text({ fontSize: 14, lineHeight: 20, color: '#6E727A' }),
  Body: view({ paddingHorizontal: 16, paddingBottom: 16, gap: 8 }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 }),
  Boxes: view({ flexDirection: 'row', gap: 8 }),
}))

/**
 * The grey ground lets the edges of a white card be seen. The samples of MoreRowStyles and
 * QuotaBox go without it.
 */
const onPage = (element: ReactNode) => <Page>{element}</Page>
/**
 * Gives back a handler instead of calling toast, so the message comes with the press and not while
 * the list is being built.
 */
const pressed = (what: string) => () => toast(what)
/**
 * The place is the number in the file name and the samples count it from 1: picture(51004, 2)
 * gives /api/pictures/post/51004/2.svg.
 */
const picture = (post: number, place: number) => ({ uri: `/api/pictures/post/${post}/${place}.svg` })

/**
 * Both states of SectionCard show this one element, which works because an element is only a
 * description. Body pads the sides and the bottom but not the top, so the state without a title
 * has to bring its own paddingTop of 16.
 */
const facts = (
  <Body>
    <Words>每周三下午可以居家办公</Words>
    <Words>入职满一年有 12 天年假</Words>
  </Body>
)

/**
 * The states are chosen to show where a layout changes. In the talk the second row has is_me of 1
 * and so gets the tinted ground, and the long name must be cut to one line beside its picture. The
 * row with the long text has a button but no onPress. MoreRowStyles is a set of plain styles and
 * not a component, so its sample builds the list itself, and the names there serve as keys and
 * must differ. QuotaBox takes a number or a ready string such as 1.2万.
 */
const samples: Samples[] = [
  {
    name: 'SectionCard',
    states: {
      有标题: onPage(<SectionCard title="福利待遇">{facts}</SectionCard>),
      没有标题: onPage(<SectionCard style={{ paddingTop: 16 }}>{facts}</SectionCard>),
    },
  },
  {
    name: 'UserTextRow',
    states: {
      对话: onPage(
        <>
          <UserTextRow
            data={{
              ...people.elite,
              crtime: '昨天 18:20',
              content: '你好，想请教一下：从测试转到产品，简历里项目经历怎么写比较好？',
            }}
          />
          <UserTextRow
            data={{
              ...people.vip,
              crtime: '今天 09:05',
              content: '先写你推动了什么改变，再写用到的方法，最后放数据。',
              is_me: 1,
            }}
          />
        </>,
      ),
      长名字: onPage(<UserTextRow data={{ ...people.longName, crtime: '3分钟前', content: '谢谢！' }} />),
    },
  },
  {
    name: 'BottomRowListItem',
    states: {
      平常: onPage(
        <BottomRowListItem text="沈嘉禾 · 今天在线" button="立即沟通" onPress={pressed('立即沟通')}>
          <Title>高级产品经理 · 25-40K</Title>
          <Words style={{ marginTop: 4 }}>栖栖科技 · 杭州 · 3-5年</Words>
        </BottomRowListItem>,
      ),
      长说明: onPage(
        <BottomRowListItem text="这个职位还有 128 位同行正在了解，上周新增 36 位候选人" button="查看">
          <Title>数据分析师 · 18-28K</Title>
        </BottomRowListItem>,
      ),
    },
  },
  {
    name: 'ImageSetsButtonCard',
    states: {
      两组图片: onPage(
        <ImageSetsButtonCard
          imageSets={[
            [picture(51004, 1), picture(51004, 2), picture(51004, 3)],
            [picture(51014, 1), picture(51014, 2), picture(51014, 3)],
          ]}
          button="看看同行的办公室"
          onPress={pressed('看看同行的办公室')}
        >
          <Title>今天的工位长什么样</Title>
        </ImageSetsButtonCard>,
      ),
    },
  },
  {
    name: 'MoreRowStyles',
    states: {
      名单和更多: (
        <View style={[more.container, { borderRadius: 8, backgroundColor: '#FFFFFF' }]}>
          {['产品经理交流圈', '杭州互联网人', '应届生互助小组'].map(name => (
            <Row key={name}>
              <IconPicture kind="comment" size={18} color="#6E727A" />
              <Title>{name}</Title>
            </Row>
          ))}
          <KTTouchableOpacity style={more.moreBtn} onPress={pressed('查看全部')}>
            <Text style={more.moreText}>查看全部 18 个圈子</Text>
            <Image source={right} tintColor="#6E727A" style={more.moreIcon} />
          </KTTouchableOpacity>
        </View>
      ),
    },
  },
  {
    name: 'QuotaBox',
    states: {
      几个并排: (
        <Boxes>
          <QuotaBox value={5} unit="次" desc="今日可沟通" style={{ flex: 1 }} />
          <QuotaBox value={28} unit="天" desc="会员剩余" style={{ flex: 1 }} />
          <QuotaBox value="1.2万" unit="人" desc="可见人脉" style={{ flex: 1 }} />
        </Boxes>
      ),
      一个: <QuotaBox value={0} unit="张" desc="可用的置顶卡" />,
    },
  },
]
export default samples
