/*
 * Shows larger pieces of profile pages: a form, greeting, visitor list, notice, tag page, search
 * entry, header and input. Pieces with one form are constants; where a state changes the content
 * or a button, a function takes the difference as its argument. Some build on others, as tagPage
 * does on searchCard, and they run while the module loads, so a helper has to be declared before
 * the constant that calls it. The exported list gives page-like samples a height, as a plain
 * number for onStage and inside an options object for onLight.
 */
import { Image, ImageBackground, TextInput, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { TagChip } from '@/components/tag/TagChip'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import close from '@/resource/kit/bar/close.png'
import nothing from '@/resource/kit/state/nothing.png'
import { AvatarStripNoticeStyles as notice } from '@/styles/profile/AvatarStripNoticeStyles'
import top from '@/styles/profile/AvatarTopPictureStyles'
import { GuideHeaderStyles as guide } from '@/styles/profile/GuideHeaderStyles'
import historyList, { Wrapper as HistoryPage } from '@/styles/profile/HistoryListPageStyles'
import { InputBlockStyles as input, Styles as inputStyles } from '@/styles/profile/InputBlockStyles'
import { RaisedFormStyles as form } from '@/styles/profile/RaisedFormStyles'
import { SearchEntryStyles as search } from '@/styles/profile/SearchEntryStyles'
import { avatarStrip } from '@/styles/profile/samplePictures'
import { TagListPageStyles as tags } from '@/styles/profile/TagListPageStyles'

/**
 * The rows of raisedForm are plain views, since the style sheet has parts for the area and the
 * split line but none is used for a row. Label and value are pushed to opposite ends.
 */
const formRow = (label: string, value: string) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
    <Text style={{ fontSize: 15, color: '#6E727A' }}>{label}</Text>
    <Text style={{ fontSize: 15, color: '#15161F' }}>{value}</Text>
  </View>
)

/**
 * A fragment keeps picture, title and form as siblings, so that they are laid out against each
 * other in the frame around them. The title area is given a top of 52, which falls within the
 * picture's height of 168. Split lines are placed by hand between the rows: three rows, two lines.
 */
const raisedForm = (
  <>
    <Image source={washPicture('#C9DAFF', '#EAF1FF')} style={{ width: '100%', height: 168 }} />
    <form.TitleArea style={{ top: 52 }}>
      <form.Title>完善工作信息</form.Title>
      <form.SubTitle>只用来认出你的同事，不会公开</form.SubTitle>
    </form.TitleArea>
    <form.FormArea>
      {formRow('公司', '云栈科技')}
      <form.SplitLine />
      {formRow('职位', '高级产品经理')}
      <form.SplitLine />
      {formRow('入职时间', '2021 年 3 月')}
    </form.FormArea>
  </>
)

/**
 * One flag picks both the button style and its text style, so the old and new looks cannot be
 * mixed. Everything else is the same in both states, which leaves the button as the one thing to
 * compare.
 */
const avatarTop = (isNew: boolean) => (
  <>
    <View style={top.wrapper}>
      <Image source={washPicture('#D8E5FF', '#FFFFFF', [375, 185])} style={top.topImgBg} />
      <View style={top.topWrapper}>
        <ImageBackground source={{ uri: '/api/pictures/headwear/1.svg' }} style={top.ImgWrapper}>
          <Image source={{ uri: people.elite.avatar }} style={top.avatar} />
        </ImageBackground>
        <View>
          <Text style={top.textline1}>林晚，你好</Text>
          <Text style={top.textline2}>今天是你入职的第 1,000 天</Text>
        </View>
      </View>
    </View>
    <View style={top.location}>
      <Text style={{ fontSize: 14, color: '#6E727A' }}>上海 · 云栈科技</Text>
    </View>
    <View style={top.btnWrapper}>
      <KTTouchableOpacity style={isNew ? top.newGoBtn : top.goBtn}>
        <Text style={isNew ? top.newBtnText : top.btnText}>看看这一路</Text>
      </KTTouchableOpacity>
    </View>
  </>
)

/**
 * HistoryPage is the Wrapper component exported beside the style sheet, while historyList holds
 * plain styles; the page needs both. The flatList style sits on an ordinary View, which is enough
 * for two fixed rows. Their names are the React keys.
 */
const historyPage = (
  <HistoryPage style={{ paddingTop: 12 }}>
    <View style={historyList.flatList}>
      <View style={historyList.historyTitle}>
        <Text style={historyList.historyTitleText}>更早的访客</Text>
      </View>
      {[people.vip, people.recruiter].map(({ name, avatar }) => (
        <View key={name} style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 10, gap: 12 }}>
          <Image source={{ uri: avatar }} style={{ width: 44, height: 44, borderRadius: 22 }} />
          <Text style={{ fontSize: 15, color: '#15161F' }}>{name}</Text>
        </View>
      ))}
    </View>
  </HistoryPage>
)

/**
 * HighText is nested in the text so that the company name flows in the same line as the words
 * around it. JSX keeps the spaces on either side of it, because they share its line, and drops the
 * line breaks and indentation at the ends. The numbers belong together: 15 people less the +12
 * leaves three, so change both at once.
 */
const stripNotice = (
  <notice.Main>
    <notice.Header>
      <KTTouchableOpacity accessibilityLabel="关闭">
        <notice.Close source={close} />
      </KTTouchableOpacity>
    </notice.Header>
    <notice.Content>
      <notice.Avatar source={avatarStrip} />
      <notice.Num>
        <notice.NumText>+12</notice.NumText>
      </notice.Num>
      <notice.Name>许念安、陆之远等 15 位同事</notice.Name>
      <notice.Text>
        已经在 <notice.HighText>云栈科技</notice.HighText> 的同事圈里
      </notice.Text>
      <notice.Desc>完成公司认证就能加入，和他们聊聊工作里的事，也能看到内部的职位。</notice.Desc>
    </notice.Content>
    <notice.Footer>
      <Button type="button_xl_exact_blue_round" style={{ width: 280 }}>
        去认证
      </Button>
    </notice.Footer>
  </notice.Main>
)

/**
 * Lengths differ on purpose of layout, from two characters to six and a mix with Latin letters, so
 * the chips have uneven widths. Each skill is also a React key and must occur once.
 */
const skills = ['用户研究', '数据分析', '产品规划', 'B 端产品', '增长', '商业化', '项目管理', '团队管理', '跨部门协作']

/**
 * Shared by the tag page and by the search entry sample, so a change here shows in both. Long
 * words are cut after one line.
 */
const searchCard = (words: string) => (
  <search.SearchCard>
    <search.SearchIcon source={iconPictures.search} tintColor="#AFB1BC" />
    <search.SearchText numberOfLines={1}>{words}</search.SearchText>
  </search.SearchCard>
)

/**
 * Takes the part below the search box as its argument, so the list and the empty state sit in the
 * same page. The inner View stretches across SearchContainer even if that container would centre
 * its children, and its margins then hold the card 16 from either side.
 */
const tagPage = (content: React.ReactElement) => (
  <tags.Container>
    <tags.SearchContainer>
      <View style={{ alignSelf: 'stretch', marginHorizontal: 16 }}>{searchCard('搜索标签')}</View>
    </tags.SearchContainer>
    {content}
  </tags.Container>
)

/**
 * Each chip sits in a TagItemWrapper, which carries the key because it is the outermost element of
 * the map. The chips are passed deletable as false, since the page is for choosing from and not
 * for editing.
 */
const tagList = (
  <tags.ContentContainer>
    <tags.TagListContainer>
      {skills.map(skill => (
        <tags.TagItemWrapper key={skill}>
          <TagChip deletable={false}>{skill}</TagChip>
        </tags.TagItemWrapper>
      ))}
    </tags.TagListContainer>
  </tags.ContentContainer>
)

/**
 * Fills the same place in tagPage as tagList does, for a search that finds nothing.
 */
const noTags = (
  <tags.EmptyStateContainer>
    <tags.EmptyIllustration source={nothing} />
    <tags.EmptyStateText>没有找到这个标签</tags.EmptyStateText>
  </tags.EmptyStateContainer>
)

/**
 * The form with just an icon: only_icon goes to the container and center to the icon, and both
 * have to be set here, as neither part is told about the other. The text beside it gives the icon
 * a neighbour in the row.
 */
const searchIcon = (
  <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 }}>
    <search.SearchContainer only_icon>
      <search.SearchIconContainer>
        <search.SearchIcon center source={iconPictures.search} tintColor="#15161F" />
      </search.SearchIconContainer>
    </search.SearchContainer>
    <Text style={{ fontSize: 15, color: '#15161F' }}>全部人脉</Text>
  </View>
)

/**
 * The close button, title and content are children of the picture and are therefore drawn over it.
 * The third argument to washPicture is the size, here 750 by 376.
 */
const guideHeader = (
  <guide.HeaderImageBackground source={washPicture('#CFE0FF', '#F4F5FA', [750, 376])}>
    <guide.CloseTouchableOpacity accessibilityLabel="关闭">
      <guide.CloseImage source={close} />
    </guide.CloseTouchableOpacity>
    <guide.HeaderTitle>你在哪里工作</guide.HeaderTitle>
    <guide.HeaderContent>我们会把你介绍给那里的同事</guide.HeaderContent>
  </guide.HeaderImageBackground>
)

/**
 * Two exports work together: InputBlockStyles gives the parts, and Styles gives the plain style
 * for the TextInput, which is used directly. The input has neither value nor onChangeText, so it
 * holds what is typed by itself and the empty onPress reads nothing from it. The placeholder
 * vanishes on typing, so aria-label keeps a name for the field.
 */
const inputBlock = (
  <View style={{ paddingHorizontal: 16 }}>
    <input.Line1>
      <input.InputWrap>
        <TextInput
          multiline
          aria-label="一句话介绍"
          placeholder="一句话介绍你正在做的事"
          placeholderTextColor="#AFB1BC"
          style={inputStyles.input}
        />
      </input.InputWrap>
      <input.Button onPress={() => {}}>发布</input.Button>
    </input.Line1>
    <input.Tip>发布后，好友会在人脉动态里看到</input.Tip>
  </View>
)

/**
 * Pairs each style sheet with its states. The search box is used straight from searchCard inside a
 * SearchContainer without only_icon, beside the state that sets it, so both forms of the container
 * can be compared.
 */
const samples: Samples[] = [
  { name: 'RaisedFormStyles', states: { 工作信息: onLight(raisedForm, { height: 330, ground: '#F4F5FA' }) } },
  {
    name: 'AvatarTopPictureStyles',
    states: { 新按钮: onLight(avatarTop(true), { height: 640 }), 旧按钮: onLight(avatarTop(false), { height: 640 }) },
  },
  { name: 'HistoryListPageStyles', states: { 访客: onStage(historyPage, 260) } },
  { name: 'AvatarStripNoticeStyles', states: { 同事: onStage(stripNotice, 640) } },
  {
    name: 'TagListPageStyles',
    states: { 标签: onLight(tagPage(tagList), { height: 260 }), 没找到: onLight(tagPage(noTags), { height: 360 }) },
  },
  {
    name: 'SearchEntryStyles',
    states: {
      搜索框: onStage(<search.SearchContainer>{searchCard('搜索姓名、公司或职位')}</search.SearchContainer>),
      只有图标: onLight(searchIcon, { ground: '#F4F5FA' }),
    },
  },
  { name: 'GuideHeaderStyles', states: { 平常: onStage(guideHeader) } },
  { name: 'InputBlockStyles', states: { 介绍: onLight(inputBlock) } },
]
export default samples
