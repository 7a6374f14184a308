/*
 * Builds sample rows, cards and a swiper of people, and exports them as a list of named states.
 * Small functions turn texts and pictures into elements, constants put those together into whole
 * blocks, and the list at the end wraps them in `onLight` or `onStage`. Most style sets here are
 * components used as tags, but the swiper's is a sheet of plain styles that is handed to ordinary
 * views. The texts are chosen to differ in length, so that cut and wrapped lines can be seen.
 */
import { Image, View } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import { faces, people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import networkLock from '@/resource/kit/badge/networkLock.png'
import nobody from '@/resource/kit/state/nobody.png'
import { EntryRowCardStyles as entry } from '@/styles/profile/EntryRowCardStyles'
import { HeaderCardListStyles as cards } from '@/styles/profile/HeaderCardListStyles'
import { InfoLineStyles } from '@/styles/profile/InfoLineStyles'
import { LabelValueStyles as fields } from '@/styles/profile/LabelValueStyles'
import { MenuItemStyles as menu } from '@/styles/profile/MenuItemStyles'
import swiper from '@/styles/profile/PeopleSwiperStyles'
import { SectionBoxStyles as section } from '@/styles/profile/SectionBoxStyles'

/**
 * Handed over as it is for the section box, and spread together with a height for the label and
 * value rows, which gives { ground: '#F4F5FA', height: 210 }.
 */
const page = { ground: '#F4F5FA' }

/**
 * The info lines are drawn here and have no sample of their own, which is why the entry in
 * `samples` also names `InfoLineStyles`. The space of 8 between them comes from the view around
 * them, not from the lines.
 */
const sectionBox = (
  <section.Main>
    <section.TitleLine>
      <section.TitleText>工作经历</section.TitleText>
      <section.MoreBtn>
        <section.MoreText>全部 4 段</section.MoreText>
        <section.MoreImage source={iconPictures.right} tintColor="#AFB1BC" />
      </section.MoreBtn>
    </section.TitleLine>
    <View style={{ gap: 8 }}>
      <InfoLineStyles.InfoLine>云栈科技 · 高级产品经理</InfoLineStyles.InfoLine>
      <InfoLineStyles.InfoLine>2021 年 3 月至今 · 上海</InfoLineStyles.InfoLine>
    </View>
  </section.Main>
)

/**
 * The tinted block follows the row with nothing between them, so the row's lower edge and any
 * space it keeps there can be seen.
 */
const entryRow = (
  <>
    <entry.Container>
      <entry.LeftContent>
        <entry.CardIcon source={nobody} resizeMode="contain" />
        <entry.DescText numberOfLines={1}>有 3 位前同事还没有加你好友</entry.DescText>
      </entry.LeftContent>
      <entry.ArrowIcon source={iconPictures.right} tintColor="#AFB1BC" />
    </entry.Container>
    <View style={{ padding: 20, backgroundColor: '#E8EFFF' }}>
      <InfoLineStyles.InfoLine>可能认识的人</InfoLineStyles.InfoLine>
    </View>
  </>
)

/**
 * `news` switches three things together: the border of the icon, the red dot after the title and
 * the blue count. The count is nested in the subtitle's text, so both share one line and are cut
 * as one. Its 3 is fixed text, not worked out from anything. `source` is typed loosely because
 * callers pass both a { uri } object and an imported picture.
 */
const menuItem = (source: object, title: string, subtitle: string, news = false) => (
  <menu.Item>
    <menu.ItemIconView>
      <menu.ItemIcon source={source} show_border={news} />
    </menu.ItemIconView>
    <menu.ItemInfo>
      <menu.ItemTitleView>
        <menu.ItemTitle numberOfLines={1}>{title}</menu.ItemTitle>
        {news ? <menu.ItemRedDot /> : null}
      </menu.ItemTitleView>
      <menu.ItemSubtitle numberOfLines={1}>
        {subtitle}
        {news ? <menu.BlueText> 3 条新的</menu.BlueText> : null}
      </menu.ItemSubtitle>
    </menu.ItemInfo>
  </menu.Item>
)

/**
 * Neither text has a limit on its lines, so a long value such as the full company name can wrap.
 */
const field = (label: string, value: string) => (
  <fields.Item>
    <fields.Label>{label}</fields.Label>
    <fields.Value>{value}</fields.Value>
  </fields.Item>
)

/**
 * The fields double as React keys further down, so some of them have to be unique.
 */
interface Person {
  /**
   * The first person's name is the key of a swiper page, so it must differ from page to page.
   */
  name: string
  work: string
  /**
   * Each tag is its own key, so one person must not have the same tag twice. An empty list leaves
   * the tag row without children.
   */
  tags: string[]
  /**
   * May be missing, and then the picture's uri is undefined. No other picture is put in its place.
   */
  face?: string
}

/**
 * The sheet has no entries used for the name and the work, so their sizes and colours are written
 * inline. The work is held to one line, while the tags have no such limit and depend on
 * `tagWrapper` for how they are laid out.
 */
const PersonLine = ({ name, work, tags, face }: Person) => (
  <View style={swiper.itemWrap}>
    <View style={swiper.itemLeft}>
      <Image source={{ uri: face }} style={swiper.avatar} />
      <View style={swiper.leftContent}>
        <Text style={{ fontSize: 15, fontWeight: 'bold', color: '#15161F' }}>{name}</Text>
        <Text numberOfLines={1} style={{ marginTop: 2, fontSize: 12, color: '#6E727A' }}>
          {work}
        </Text>
        <View style={swiper.tagWrapper}>
          {tags.map(tag => (
            <View key={tag} style={swiper.tagView}>
              <Text style={swiper.tagText}>{tag}</Text>
            </View>
          ))}
        </View>
      </View>
    </View>
    <KTTouchableOpacity style={swiper.followButton}>
      <Text style={swiper.followButtonTxt}>关注</Text>
    </KTTouchableOpacity>
  </View>
)

/**
 * The pair type fixes two people to a page, which lets the swiper take [first, second] apart
 * without checking for a gap. The first page holds the hard cases: four tags on one person and a
 * long employer on the other.
 */
const peoplePages: [Person, Person][] = [
  [
    { name: '许念安', work: '半日茶馆 · 品牌负责人', tags: ['消费品', '上海', '品牌咨询', '校友'], face: faces[0] },
    { name: '陆之远', work: '星河物流科技有限公司 · 供应链高级总监', tags: ['供应链'], face: faces[1] },
  ],
  [
    { name: '叶知秋', work: '云栈科技 · 前端工程师', tags: ['校友', '杭州'], face: faces[2] },
    { name: '江停云', work: '自由设计师', tags: ['品牌设计'], face: faces[3] },
  ],
]

/**
 * The dots are moved 13 below the carousel's bottom edge, so its overflow must stay visible or
 * they could be clipped. The margin of 16 covers that offset with 3 to spare before the footer. If
 * you change one of the two numbers, check the other.
 */
const peopleSwiper = (
  <View style={[swiper.container, { paddingHorizontal: 16 }]}>
    <Text style={swiper.note}>和你同行业的人也关注了他们</Text>
    <Carousel
      loop={false}
      dot={<View style={swiper.swiperDot} />}
      activeDot={<View style={swiper.swiperActiveDot} />}
      paginationStyle={{ bottom: -13 }}
      style={{ marginBottom: 16, overflow: 'visible' }}
    >
      {peoplePages.map(([first, second]) => (
        <View key={first.name} style={swiper.swiperPage}>
          <PersonLine {...first} />
          <View style={swiper.divider} />
          <PersonLine {...second} />
        </View>
      ))}
    </Carousel>
    <View style={swiper.footer}>
      <KTTouchableOpacity style={swiper.more}>
        <Text style={{ fontSize: 13, color: '#6E727A' }}>更多推荐</Text>
        <Image source={iconPictures.right} tintColor="#6E727A" style={swiper.moreIcon} />
      </KTTouchableOpacity>
    </View>
  </View>
)

/**
 * The words are cut after four lines, and shorter ones are unaffected. The face is a 40 by 40
 * square with a radius of 20, half its side, which makes it a circle.
 */
const headerCard = (face: string, title: string, subtitle: string, words: string) => (
  <cards.Card>
    <cards.CardHeader>
      <Image source={{ uri: face }} style={{ width: 40, height: 40, borderRadius: 20 }} />
      <cards.CardHeaderContent>
        <cards.Title>{title}</cards.Title>
        <cards.SubTitle>{subtitle}</cards.SubTitle>
      </cards.CardHeaderContent>
    </cards.CardHeader>
    <cards.CardContent numberOfLines={4}>{words}</cards.CardContent>
  </cards.Card>
)

/**
 * One card has a single short sentence and the other a long passage, meant to run into the limit
 * of four lines. Shortening the passage would leave that limit untested.
 */
const cardList = (
  <cards.Wrap>
    {headerCard(people.elite.avatar, '林晚', '前同事 · 一起工作 2 年', '做事稳，文档写得比代码还清楚。')}
    {headerCard(
      people.recruiter.avatar,
      '沈嘉禾',
      '合作过的招聘经理',
      '我们一起搭过三支团队。他看人很准，也愿意花时间：每一位候选人都会收到他亲手写的反馈，没通过的也一样。后来有好几位隔了一两年又回来投，说的都是同一句话，因为那次面试让人觉得被认真对待。这样的同事不多见，推荐给每一位还在找搭档的人。',
    )}
  </cards.Wrap>
)

const samples: Samples[] = [
  { name: 'SectionBoxStyles', alsoCalled: ['InfoLineStyles'], states: { 经历: onLight(sectionBox, page) } },
  { name: 'EntryRowCardStyles', states: { 平常: onLight(entryRow) } },
  {
    name: 'MenuItemStyles',
    states: {
      几项: onLight(
        <View style={{ paddingHorizontal: 16 }}>
          {menuItem({ uri: people.vip.avatar }, '谁看过我', '最近 30 天', true)}
          {menuItem(networkLock as object, '隐私设置', '谁能看到我的主页和动态')}
        </View>,
      ),
    },
  },
  {
    name: 'LabelValueStyles',
    states: {
      资料: onLight(
        <fields.Wrapper>
          {field('公司全称', '云栈（上海）信息科技有限公司')}
          {field('成立时间', '2014 年 6 月')}
        </fields.Wrapper>,
        { ...page, height: 210 },
      ),
    },
  },
  { name: 'PeopleSwiperStyles', states: { 两页: onLight(peopleSwiper) } },
  { name: 'HeaderCardListStyles', states: { 长短: onStage(cardList, 414) } },
]
export default samples
