/*
 * Gathers samples of row-like components: links, icon rows, person headers, entry cards and bare
 * sets of parts. Where a component is driven by props alone, samplesOf gets it with one set of
 * props per state; the others are written out as elements, often with longer text beside the plain
 * case. A few shared values at the top keep the samples short.
 */
import { Image } from 'react-native'
import { ArrowItemParts } from '@/components/layout/ArrowItemParts'
import { DebugCard } from '@/components/layout/DebugCard'
import { DeletableDemandItem } from '@/components/layout/DeletableDemandItem'
import { EntryCardColumn } from '@/components/layout/EntryCardColumn'
import { HeaderBodyRow } from '@/components/layout/HeaderBodyRow'
import { NamedItemParts } from '@/components/layout/NamedItemParts'
import { PersonHeaderRow } from '@/components/layout/PersonHeaderRow'
import { TitleLinkRow } from '@/components/layout/TitleLinkRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { allOnStage, onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import verified from '@/resource/kit/badge/goodRecommendation.png'
import right from '@/resource/kit/icon/right.png'
import number1 from '@/resource/kit/number/lit1.png'

/**
 * Ground puts the page colour behind the demand items. Plain is a neutral text for slots that
 * bring no text style of their own here.
 */
const { Ground, Plain } = makeParts(tokens => ({
  Ground: view({ paddingTop: 12, backgroundColor: tokens['bg-page'] }),
  Plain: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * One handler for all samples that need one; it is also passed as onDelete.
 */
const onPress = () => {}
/**
 * A path without a host, used as the picture of both the HeaderBodyRow and the NamedItemParts
 * sample.
 */
const company = '/api/pictures/company/301.svg'
/**
 * The elite record is spread whole into PersonHeaderRow, while only the name is taken from nobody,
 * which leaves that header without picture and tags.
 */
const { elite, nobody } = people
/**
 * The three slots hang on HeaderBodyRow itself. Footer may be left out, as the top-aligned state
 * does, and that state's picture is round because its radius of 14 is half its size of 28.
 */
const { Header, Body, Footer } = HeaderBodyRow
/**
 * ItemRightView groups the value and the arrow, so that they sit together opposite ItemText.
 */
const { ItemView, ItemText, ItemRightView, ItemDescText, ItemRightArrow } = ArrowItemParts
/**
 * Container takes the tap for the whole item, and Content stacks name and description beside the
 * picture.
 */
const { Container, Content, ItemName, ItemDesc } = NamedItemParts

/**
 * The second demand item spreads this and replaces only the text, so the two rows differ in length
 * alone.
 */
const demand = { id: 1, crtime: '3 天前', one_word_demand: '想认识做企业服务的产品经理' }

/**
 * The long title is there to wrap, as TitleLinkRow sets no limit on lines. The DebugCard item is
 * cast to its type field, which lets the sample pass an id and a title beyond what the cast type
 * names.
 */
const samples: Samples[] = [
  samplesOf(TitleLinkRow, {
    平常: { item: { title: '我的评分' }, onPress },
    长文字: { item: { title: '这一行的标题比一行能放下的字多了不少，到头来只好折到第二行去' }, onPress },
  }),
  {
    name: 'HeaderBodyRow',
    states: {
      公司: (
        <HeaderBodyRow height={72}>
          <Header icon={{ uri: company, size: 48, radius: 8 }} />
          <Body>
            <Plain>云杉科技</Plain>
          </Body>
          <Footer>
            <Plain>已认证</Plain>
          </Footer>
        </HeaderBodyRow>
      ),
      靠上: (
        <HeaderBodyRow align="flex-start">
          <Header width={40} icon={{ uri: elite.avatar, size: 28, radius: 14 }} />
          <Body>
            <Plain>中间占满剩下的宽度，所以一段长长的话在这里自己换行，不会把两边挤出去。</Plain>
          </Body>
        </HeaderBodyRow>
      ),
    },
  },
  {
    name: 'DeletableDemandItem',
    states: {
      '平常、长文字': onStage(
        <Ground>
          <DeletableDemandItem item={demand} onDelete={onPress} />
          <DeletableDemandItem
            item={{
              ...demand,
              one_word_demand: '想认识做企业服务的产品经理，最好在杭州，做过从零到一的项目，愿意周末一起喝杯咖啡聊聊',
            }}
            onDelete={onPress}
          />
        </Ground>,
      ),
    },
  },
  samplesOf(PersonHeaderRow, {
    平常: { ...elite, title: '产品总监', avtiveTime: '刚刚活跃', replyRatio: '回复率 96%' },
    没有头像和标签: { name: nobody.name, title: '云杉科技 · 高级前端工程师兼团队负责人兼校招面试官' },
  }),
  {
    name: 'EntryCardColumn',
    inline: true,
    states: {
      两个入口: (
        <EntryCardColumn
          width={166}
          params={[
            { source: number1, text: '谁看过我', onPress },
            { source: verified, text: '推荐我的人以及他们说的话', onPress },
          ]}
        />
      ),
    },
  },
  {
    name: 'DebugCard',
    states: allOnStage({
      平常: <DebugCard item={{ type: 'vote', id: 51301, title: '你会选哪一个？' } as { type: string }} />,
    }),
  },
  {
    name: 'ArrowItemParts',
    alsoCalled: ['ItemView', 'ItemText', 'ItemRightView', 'ItemDescText', 'ItemRightArrow'],
    states: allOnStage({
      平常: (
        <ItemView>
          <ItemText>所在城市</ItemText>
          <ItemRightView>
            <ItemDescText>杭州</ItemDescText>
            <ItemRightArrow source={right} tintColor="#AFB1BC" />
          </ItemRightView>
        </ItemView>
      ),
    }),
  },
  {
    name: 'NamedItemParts',
    alsoCalled: ['ItemName', 'ItemDesc'],
    states: {
      平常: (
        <Container onPress={onPress}>
          <Image source={{ uri: company }} style={{ width: 40, height: 40, borderRadius: 8 }} />
          <Content>
            <ItemName>云杉科技</ItemName>
            <ItemDesc>企业服务 · 杭州 · 500 人以上</ItemDesc>
          </Content>
        </Container>
      ),
    },
  },
]
export default samples
