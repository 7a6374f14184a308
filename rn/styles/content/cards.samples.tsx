/*
 * Shows button and card styles filled with sample words, so that each can be seen in the states
 * that strain it. Small builders take what varies, such as the text or the number of faces, and
 * return the finished card. The list at the end calls them once for each state and hands the
 * result to `onLight`.
 */
import { View } from 'react-native'
import { onLight } from '@/components/sample/onLight'
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { svgPicture } from '@/components/sample/svgPicture'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import hot from '@/resource/feed/mark/hot.png'
import { AvatarGroupCardStyles as group } from '@/styles/content/AvatarGroupCardStyles'
import { styles as base } from '@/styles/content/BaseButtonStyles'
import { HeaderFooterCardStyles as card } from '@/styles/content/HeaderFooterCardStyles'
import { TitleRowCardStyles as row } from '@/styles/content/TitleRowCardStyles'
import { WideActionButtonStyles as wide } from '@/styles/content/WideActionButtonStyles'

/**
 * The button has a fixed width of 76 while the content takes the rest, so long words wrap beside
 * it and the row grows in height.
 */
const rowCard = (words: string) => (
  <row.Card>
    <row.TitleRow>
      <row.Title>和你有关</row.Title>
    </row.TitleRow>
    <row.ContentRow>
      <row.Content>{words}</row.Content>
      <row.Button>
        <row.ButtonText>去完善</row.ButtonText>
      </row.Button>
    </row.ContentRow>
  </row.Card>
)

/**
 * The question may run over many lines, but the note is held to one and cut at its end, which
 * keeps the footer's height steady.
 */
const headerFooterCard = (words: string, note: string) => (
  <card.Card>
    <card.CardHeader>
      <card.CardHeaderTitle>来自你关注的话题</card.CardHeaderTitle>
    </card.CardHeader>
    <card.CardContenText>{words}</card.CardContenText>
    <card.CardFooter>
      <card.CardFootNote numberOfLines={1}>{note}</card.CardFootNote>
      <card.CardFootBtn>
        <card.CardFootBtnText>写回答</card.CardFootBtnText>
      </card.CardFootBtn>
    </card.CardFooter>
  </card.Card>
)

/**
 * The first stop has no offset, which counts as 0, so the blue is full in the middle and fades to
 * nothing at the rim. The rectangle is 600 by 160, which stretches the circle into a wide ellipse.
 */
const glow = svgPicture(
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="160"><radialGradient id="glow">
    <stop stop-color="#bcd2ff"/><stop offset="1" stop-color="#bcd2ff" stop-opacity="0"/></radialGradient>
    <rect width="100%" height="100%" fill="url(#glow)"/></svg>`,
)

/**
 * `slice` gives at most `count` faces, and fewer if the list is shorter. The picture's address is
 * the key, so the faces must differ.
 */
const avatarGroup = (count: number) => (
  <group.Container>
    <group.TitleContainer>
      <group.TitleIcon source={hot} />
      <group.TitleTxt>大家都在聊</group.TitleTxt>
    </group.TitleContainer>
    <group.CardContainer>
      <group.AvatarsBg source={glow} />
      <group.Avatars>
        {faces.slice(0, count).map(uri => (
          <group.Avatar key={uri} source={{ uri }} />
        ))}
      </group.Avatars>
      <Text style={{ marginTop: 16, fontSize: 14, color: '#15161F' }}>他们正在聊“第一次带团队”</Text>
      <group.Btn>
        <group.BtnTxt>加入讨论</group.BtnTxt>
      </group.Btn>
    </group.CardContainer>
  </group.Container>
)

/**
 * The white header and footer card is given a grey ground so that its edges show.
 */
const samples: Samples[] = [
  {
    name: 'BaseButtonStyles',
    states: {
      离上面四十: onLight(
        <KTTouchableOpacity style={[base.baseButton, { marginTop: 40 }]}>
          <Text style={base.buttonText}>添加工作经历</Text>
        </KTTouchableOpacity>,
      ),
    },
  },
  {
    name: 'WideActionButtonStyles',
    states: {
      平常: onLight(
        <View style={{ paddingHorizontal: 16 }}>
          <wide.ButtonWrap>
            <wide.ButtonText>发布问题</wide.ButtonText>
          </wide.ButtonWrap>
        </View>,
      ),
    },
  },
  {
    name: 'TitleRowCardStyles',
    states: {
      一行: onLight(rowCard('补上项目经历')),
      几行: onLight(rowCard('写清楚你负责过的项目，最近三十天里有 12 位招聘者看过你的主页')),
    },
  },
  {
    name: 'HeaderFooterCardStyles',
    states: {
      平常: onLight(headerFooterCard('远程办公一年，你最想念办公室的什么？', '32 个回答'), { ground: '#F4F5FA' }),
      长文字: onLight(
        headerFooterCard(
          '公司把周报改成了日报，组里已经有两位同事因此提了离职。作为组长，应该往上反映，还是先自己把格式简化？',
          '其中 5 位和你在同一家公司，还有 27 位是同行',
        ),
        { ground: '#F4F5FA' },
      ),
    },
  },
  { name: 'AvatarGroupCardStyles', states: { 五位: onLight(avatarGroup(5)), 一位: onLight(avatarGroup(1)) } },
]
export default samples
