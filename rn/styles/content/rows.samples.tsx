/*
 * Builds sample scenes for cards, rows and images of content lists and exports them with their
 * names and states. Elements made at load time go into the array directly, and the count row is a
 * function because it is shown twice with different texts. Small helpers for the page ground and
 * the picture address are shared between scenes. The elements are evaluated from top to bottom, so
 * whatever one scene embeds must be declared above it.
 */
import { Image, View } from 'react-native'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { IconPicture } from '@/components/icon/IconPicture'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'
import { CountItemStyles as item } from '@/styles/content/CountItemStyles'
import { FollowRowStyles as follow } from '@/styles/content/FollowRowStyles'
import { IconNoteStyles as note } from '@/styles/content/IconNoteStyles'
import { ImageCardStyles as card } from '@/styles/content/ImageCardStyles'
import { TitledCardStyles as titled } from '@/styles/content/TitledCardStyles'
import { TouchableImageStyles as touch } from '@/styles/content/TouchableImageStyles'

/**
 * Passed to onLight for the image card, the titled card and the follow row. The other two scenes
 * take its default ground.
 */
const page = { ground: '#F4F5FA' }
/**
 * Maps a number to an image source: picture(2) gives /api/pictures/post/51001/2.svg.
 */
const picture = (number: number) => ({ uri: `/api/pictures/post/51001/${number}.svg` })

/**
 * It has no entry of its own in the samples. imageCard embeds it, and that entry names
 * IconNoteStyles under alsoCalled, so taking the note out of the card would leave that style
 * without a sample.
 */
const iconNote = (
  <note.Note>
    <note.Icon source={iconPictures.info} tintColor="#AFB1BC" />
    <note.Info>
      <Text style={{ fontSize: 13, color: '#6E727A' }}>仅同公司的人可见</Text>
    </note.Info>
  </note.Note>
)

const imageCard = (
  <View style={{ paddingHorizontal: 16 }}>
    <card.Card>
      <card.ContentImage source={picture(1)} />
      <card.ContentText>
        <Text style={{ marginBottom: 10, fontSize: 15, lineHeight: 22, color: '#15161F' }}>
          用一个周末重写了三年前的代码，删掉的比留下的多
        </Text>
        {iconNote}
      </card.ContentText>
    </card.Card>
  </View>
)

/**
 * The count arrives as finished text, because a value such as "9,999+ 条" is no plain number. The
 * name is held to one line, which the long company name puts to use.
 */
const countItem = (name: string, count: string) => (
  <item.Container>
    <item.ItemWrapper>
      <item.Content>
        <IconPicture kind="building" size={18} color="#6E727A" />
        <item.ItemName numberOfLines={1}>{name}</item.ItemName>
      </item.Content>
      <item.ItemCount>
        <item.ItemCountNum>{count}</item.ItemCountNum>
        <IconPicture kind="right" size={14} color="#AFB1BC" />
      </item.ItemCount>
    </item.ItemWrapper>
  </item.Container>
)

/**
 * The wrapping View supplies the white ground, the rounded corners and the side margins of this
 * scene.
 */
const titledCard = (
  <View style={{ marginHorizontal: 16, borderRadius: 8, backgroundColor: '#FFFFFF' }}>
    <titled.Card>
      <titled.TitleRow>
        <titled.Title numberOfLines={1}>你所在的行业，本周最受关注的公司</titled.Title>
        <IconPicture kind="right" size={12} color="#AFB1BC" />
      </titled.TitleRow>
      <Image
        source={{ uri: '/api/pictures/company/302.svg' }}
        style={{ width: 64, height: 64, marginTop: 24, borderRadius: 12 }}
      />
      <Text style={{ marginTop: 12, fontSize: 15, fontWeight: 'bold', color: '#15161F' }}>盐粒音画</Text>
      <Text style={{ marginTop: 4, fontSize: 12, color: '#6E727A' }}>2,318 人关注 · 上升 14 位</Text>
    </titled.Card>
  </View>
)

/**
 * Unlike the other styles here, these are plain style objects, set on ordinary Views and an Image.
 * The scene gives the icon its size. fetchFollow stands in for a request: it resolves to the
 * opposite of the state it receives, so false becomes true.
 */
const followRow = (
  <View style={{ paddingHorizontal: 16 }}>
    <View style={follow.outWrapper}>
      <Image
        source={{ uri: '/api/pictures/company/304.svg' }}
        style={[follow.icon, { width: 40, height: 40, borderRadius: 8 }]}
      />
      <View style={follow.rightWrapper}>
        <Text numberOfLines={1} style={{ fontSize: 15, lineHeight: 21, color: '#15161F' }}>
          苔藓出行的同事圈
        </Text>
        <Text numberOfLines={1} style={{ fontSize: 12, lineHeight: 17, color: '#6E727A' }}>
          486 位同事，今天有 12 条新动态
        </Text>
      </View>
      <View style={follow.followBtn}>
        <FollowButtonView fetchFollow={async followed => !followed} />
      </View>
    </View>
  </View>
)

/**
 * With flex: 1 both images get the same width. In a frame 360 wide, the padding of 32 and the gap
 * of 8 leave 320, so each is 160 wide and 96 high.
 */
const touchableImages = (
  <View style={{ flexDirection: 'row', gap: 8, paddingHorizontal: 16 }}>
    {[1, 2].map(number => (
      <touch.Container key={number} accessibilityLabel={`第 ${number} 张图片`} style={{ flex: 1 }}>
        <touch.Image source={picture(number)} style={{ height: 96, borderRadius: 4 }} />
      </touch.Container>
    ))}
  </View>
)

const samples: Samples[] = [
  { name: 'ImageCardStyles', alsoCalled: ['IconNoteStyles'], states: { 一张图: onLight(imageCard, page) } },
  {
    name: 'CountItemStyles',
    states: {
      长短: onLight(
        <>
          {countItem('盐粒音画', '128 条')}
          {countItem('海岸云（上海）信息技术服务有限公司', '9,999+ 条')}
        </>,
      ),
    },
  },
  { name: 'TitledCardStyles', states: { 公司: onLight(titledCard, page) } },
  { name: 'FollowRowStyles', states: { 圈子: onLight(followRow, page) } },
  { name: 'TouchableImageStyles', states: { 两张: onLight(touchableImages) } },
]
export default samples
