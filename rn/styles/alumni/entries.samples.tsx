/*
 * Shows the entry, notice and strip styles filled with made-up content. The card and the grid draw
 * on the same `entries`, so the two layouts can be compared; the other samples write their content
 * in place. Every state passes through `onLight`, and those that need a gray ground hand it
 * `page`.
 */
import { ScrollView, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { deviceW } from '@/components/scale/base375'
import { Text } from '@/core/theme/Text'
import alumni from '@/resource/kit/badge/alumni.png'
import skyline from '@/resource/kit/scene/skyline.png'
import quiet from '@/resource/kit/state/quiet.png'
import invite from '@/resource/notice/invite.png'
import { BleedStripStyles as strip } from '@/styles/alumni/BleedStripStyles'
import { DirectRowStyles as direct } from '@/styles/alumni/DirectRowStyles'
import { FloatingEntryStyles as floating } from '@/styles/alumni/FloatingEntryStyles'
import { IllustratedNoticeStyles as notice } from '@/styles/alumni/IllustratedNoticeStyles'
import { LogoEntryCardStyles as card } from '@/styles/alumni/LogoEntryCardStyles'
import { LogoEntryGridStyles as grid } from '@/styles/alumni/LogoEntryGridStyles'

/**
 * The floating sample spreads this and adds a height of 260, because an absolute button gives its
 * parent none. The button reaches up to 119 + 76 = 195, so it fits.
 */
const page = { ground: '#F4F5FA' }
const logo = (company: number) => ({ uri: `/api/pictures/company/${company}.svg` })

/**
 * Two entries have a tag and two have none, which shows both cases. The last subtitle is long so
 * that it gets cut. Names are used as keys and must differ.
 */
const entries = [
  { name: '校友内推', subtitle: '126 个职位', company: 303, tag: '新' },
  { name: '同城聚会', subtitle: '本周六', company: 304 },
  { name: '校友导师', subtitle: '38 位', company: 305 },
  { name: '校友企业', subtitle: '212 家，最近一家上周开张', company: 306, tag: '热' },
]

/**
 * Without `width`, the entries keep the base widths of 160 and 100. With it, the subtitle gets 60
 * less: 34 for the logo, 8 for its margin, and 18 that leave room for the tag, which hangs 17 over
 * the edge. The `width &&` passes undefined on instead of turning it into NaN.
 */
const entryCard = (width?: number) => (
  <card.Con>
    {entries.map(({ name, subtitle, company, tag }) => (
      <card.ItemContainer key={name}>
        <card.Item width={width}>
          <card.Logo source={logo(company)} style={{ borderRadius: 8 }} />
          <card.TextCon>
            <card.Name numberOfLines={1}>{name}</card.Name>
            <card.SubTitle numberOfLines={1} width={width && width - 60}>
              {subtitle}
            </card.SubTitle>
            {tag ? <card.Tag>{tag}</card.Tag> : null}
          </card.TextCon>
        </card.Item>
      </card.ItemContainer>
    ))}
  </card.Con>
)

/**
 * An element rather than a function, since nothing in it varies. The slice leaves out the fourth
 * entry, so one tag shows. The tag sits inside `LogoCon` and so hangs over the logo, not over the
 * name.
 */
const entryGrid = (
  <grid.Con>
    {entries.slice(0, 3).map(({ name, company, tag }) => (
      <grid.Item key={name}>
        <grid.LogoCon>
          <grid.Logo source={logo(company)} style={{ borderRadius: 8 }} />
          {tag ? <grid.Tag>{tag}</grid.Tag> : null}
        </grid.LogoCon>
        <grid.Name numberOfLines={1}>{name}</grid.Name>
      </grid.Item>
    ))}
  </grid.Con>
)

/**
 * In the horizontal scroller the card has no width limit, so its entries stay in one row. For two
 * columns, 76 is taken off the screen: 32 for the outer padding, 32 for that of the card, 12 for
 * the gap between columns. At 375 an entry is (375 - 76) / 2 = 149.5 wide and its subtitle 89.5.
 */
const samples: Samples[] = [
  {
    name: 'LogoEntryCardStyles',
    states: {
      横着滑: onLight(
        <ScrollView horizontal contentContainerStyle={{ paddingHorizontal: 16 }}>
          {entryCard()}
        </ScrollView>,
        page,
      ),
      两列: onLight(<View style={{ paddingHorizontal: 16 }}>{entryCard((deviceW - 76) / 2)}</View>, page),
    },
  },
  {
    name: 'LogoEntryGridStyles',
    states: { 三项: onLight(<View style={{ paddingHorizontal: 16 }}>{entryGrid}</View>, page) },
  },
  {
    name: 'DirectRowStyles',
    states: {
      直达: onLight(
        <View style={{ height: 44, paddingHorizontal: 16 }}>
          <direct.Main>
            <direct.DirectImg source={alumni} resizeMode="contain" />
            <Text style={{ flex: 1, fontSize: 14, color: '#15161F' }}>临江理工大学，直达</Text>
            <IconPicture kind="right" size={14} color="#AFB1BC" />
          </direct.Main>
        </View>,
      ),
    },
  },
  {
    name: 'FloatingEntryStyles',
    states: {
      浮在页面上: onLight(
        <floating.Container accessibilityLabel="邀请校友">
          <floating.Icon source={invite} resizeMode="contain" />
        </floating.Container>,
        { ...page, height: 260 },
      ),
    },
  },
  {
    name: 'BleedStripStyles',
    states: {
      比卡片宽: onLight(
        <View style={{ marginHorizontal: 24, paddingVertical: 12, backgroundColor: '#FFFFFF' }}>
          <strip.Wrap style={{ justifyContent: 'center', borderRadius: 8, backgroundColor: '#E6EEFF' }}>
            <Text style={{ textAlign: 'center', fontSize: 14, color: '#0052FF' }}>校庆倒计时 12 天</Text>
          </strip.Wrap>
        </View>,
        page,
      ),
    },
  },
  {
    name: 'IllustratedNoticeStyles',
    states: {
      还没有校友: onLight(
        <>
          <notice.StaticImage source={quiet} resizeMode="contain" />
          <notice.TitleUnderImage>这里还很安静</notice.TitleUnderImage>
          <notice.DescriptionSub>邀请三位同学，校友圈就会开起来</notice.DescriptionSub>
        </>,
      ),
      长文字: onLight(
        <View style={{ paddingHorizontal: 32 }}>
          <notice.StaticImage source={skyline} resizeMode="contain" />
          <notice.TitleUnderImage>你所在的城市还没有校友分会</notice.TitleUnderImage>
          <notice.DescriptionSub>
            满二十位校友就可以申请成立。现在已经有十四位在等，先去打个招呼吧。
          </notice.DescriptionSub>
        </View>,
      ),
    },
  },
]
export default samples
