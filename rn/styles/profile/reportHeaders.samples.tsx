/*
 * Builds sample headers for the weekly report and for subscribing, and exports them as a list of
 * named states. The elements are made once, as constants or through small functions that take the
 * subscribed flag, and `onLight` wraps them for display. The subscribe link is drawn both by
 * itself and inside the weekly report, so a change to it shows in two samples.
 */
import { View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { Text } from '@/core/theme/Text'
import close from '@/resource/kit/bar/close.png'
import { SubscribeHeaderStyles as header } from '@/styles/profile/SubscribeHeaderStyles'
import { SubscribeImageHeaderStyles as imageHeader } from '@/styles/profile/SubscribeImageHeaderStyles'
import { SubscribeLinkStyles as link } from '@/styles/profile/SubscribeLinkStyles'
import { titlePicture } from '@/styles/profile/samplePictures'
import { WeeklyReportHeaderStyles as report } from '@/styles/profile/WeeklyReportHeaderStyles'

const subscribeLink = (
  <link.SubscribeButton>
    <link.ButtonIcon source={iconPictures.plus} tintColor="#1641B9" />
    <link.ButtonText>订阅周报</link.ButtonText>
  </link.SubscribeButton>
)

/**
 * The background picture is a sibling that comes before the title bar, not its parent. Later
 * siblings paint over earlier ones where they overlap, so it has to stay first.
 */
const weeklyReport = (
  <>
    <report.HeaderImageBackground source={washPicture('#C9DAFF', '#F4F5FA')} />
    <report.TitleBar>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <report.CloseTouchableOpacity accessibilityLabel="关闭">
          <report.CloseImage source={close} />
        </report.CloseTouchableOpacity>
        <report.Title>人脉周报</report.Title>
      </View>
      {subscribeLink}
    </report.TitleBar>
    <Text style={{ margin: 16, fontSize: 16, lineHeight: 26, color: '#333333' }}>
      上周有 18 位同行看了你的主页，其中 3 位来自你关注的公司。
    </Text>
  </>
)

/**
 * The flag is applied in three places that must agree. With `true` the icon is a tick tinted
 * #AFB1BC and the label reads 已订阅, with its colour left to `is_subscribed`. The icon has no such
 * flag here, so its tint is written out.
 */
const subscribeHeader = (title: string, subscribed: boolean) => (
  <header.Container>
    <header.TitleText numberOfLines={1}>{title}</header.TitleText>
    <header.SubscribeButton>
      <header.SubscribeIcon
        source={subscribed ? iconPictures.tick : iconPictures.plus}
        tintColor={subscribed ? '#AFB1BC' : '#15161F'}
      />
      <header.SubscribeText is_subscribed={subscribed}>{subscribed ? '已订阅' : '订阅'}</header.SubscribeText>
    </header.SubscribeButton>
  </header.Container>
)

/**
 * Takes no title, since a picture stands in its place. The control repeats the choices of
 * `subscribeHeader` with this style set's own parts, so a change to one usually belongs in both.
 */
const imageSubscribeHeader = (subscribed: boolean) => (
  <imageHeader.Container>
    <imageHeader.Icon source={titlePicture} />
    <imageHeader.SubscribeButton>
      <imageHeader.SubscribeIcon
        source={subscribed ? iconPictures.tick : iconPictures.plus}
        tintColor={subscribed ? '#AFB1BC' : '#15161F'}
      />
      <imageHeader.SubscribeText is_subscribed={subscribed}>{subscribed ? '已订阅' : '订阅'}</imageHeader.SubscribeText>
    </imageHeader.SubscribeButton>
  </imageHeader.Container>
)

/**
 * The subscribed state also gets the long title, to show how one line is cut beside the wider
 * label.
 */
const samples: Samples[] = [
  { name: 'WeeklyReportHeaderStyles', states: { 周报: onLight(weeklyReport, { height: 260, ground: '#F4F5FA' }) } },
  {
    name: 'SubscribeHeaderStyles',
    states: {
      未订阅: onLight(subscribeHeader('每周行业观察', false)),
      已订阅: onLight(subscribeHeader('互联网、智能制造和新能源行业的招聘动向周报', true)),
    },
  },
  {
    name: 'SubscribeImageHeaderStyles',
    states: { 未订阅: onLight(imageSubscribeHeader(false)), 已订阅: onLight(imageSubscribeHeader(true)) },
  },
  { name: 'SubscribeLinkStyles', states: { 平常: onLight(subscribeLink) } },
]
export default samples
