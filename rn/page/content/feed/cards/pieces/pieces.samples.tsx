/*
 * Builds the sample states that show the feed card pieces with made-up content. Components with
 * behaviour go through samplesOf with named sets of props, and two of them are first wrapped by
 * alive, so that their callbacks can hand new props back through change. Sets of styled parts have
 * no single component to draw, so sheet pairs each set with one hand-built element that puts its
 * parts together. Some parts also serve in another set's sheet, as TagText does in the one for
 * TaggedCardParts, so renaming a part can break a sheet other than its own.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { alive } from '@/components/sample/alive'
import { faces } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { AnswerInputBox } from '@/page/content/feed/cards/pieces/AnswerInputBox'
import { CardTagParts } from '@/page/content/feed/cards/pieces/CardTagParts'
import { ConcernReplyParts } from '@/page/content/feed/cards/pieces/ConcernReplyParts'
import { chatPanelParts } from '@/page/content/feed/cards/pieces/chatPanelParts'
import { jobCardParts } from '@/page/content/feed/cards/pieces/jobCardParts'
import { MultiImageParts } from '@/page/content/feed/cards/pieces/MultiImageParts'
import { ProfileTagFeedCard } from '@/page/content/feed/cards/pieces/ProfileTagFeedCard'
import { StackedAvatarParts } from '@/page/content/feed/cards/pieces/StackedAvatarParts'
import { TaggedCardParts } from '@/page/content/feed/cards/pieces/TaggedCardParts'
import { ThemeCardParts } from '@/page/content/feed/cards/pieces/ThemeCardParts'
import { TopicSuggestionRow } from '@/page/content/feed/cards/pieces/TopicSuggestionRow'
import { VoteSubjectCard } from '@/page/post/blocks/text/VoteSubjectCard'

/**
 * The first face serves wherever a sheet needs one small picture, such as a tag's icon or the
 * title image of the chat panel.
 */
const [face] = faces
/**
 * A path without a host, which a browser resolves against the page's own origin. It fills both the
 * theme card's background and the picture in the multi-image sheet.
 */
const picture = '/api/pictures/post/51001/1.svg'
/**
 * Object.keys puts the name of each part in the set under alsoCalled, even of parts that the
 * element does not draw. For chatPanelParts that includes modalLayout and closer, although its
 * sheet starts at panelContainer. A part added to a set is thus listed without a change here, but
 * it is seen only once the element uses it.
 */
const sheet = (name: string, parts: object, state: ReactElement): Samples => ({
  name,
  alsoCalled: Object.keys(parts),
  states: { 平常: state },
})

/**
 * Wraps each string under the field name the vote card is given, so the first becomes {
 * option_content: '当面说清楚' }.
 */
const options = ['当面说清楚', '先写邮件，再约时间', '忍到年底再说'].map(option_content => ({ option_content }))
/**
 * The ids are the array positions 0, 1 and 2. The topic switch below counts on that to find the
 * next one, so ids that differ from the positions would break its round.
 */
const topics = ['年终总结大赛', '面试复盘', '我的第一份工作'].map((text, id) => ({ id, text }))

/**
 * These names can be used as bare JSX tags because they start with a capital; JSX takes a
 * lower-case tag for a built-in element. That is why parts such as chatPanelParts.title keep the
 * name of their set and a dot.
 */
const { Content, AvatarWrap, Avatars, AvatarView, Avatar, AvatarCountText, Btn, BtnTxt } = StackedAvatarParts
/**
 * This Container belongs to the theme card. TaggedCardParts has a Container as well, so that set
 * is reached through the name tagged; unpacking both here would declare the name twice.
 */
const { Container, CardTitleIcon, Note, NoteText, UserInfo, Background, ThemeWrap, ThemeGapLine } = ThemeCardParts
/**
 * The sheet for these parts takes its picture from Avatar of StackedAvatarParts, brought to 100 by
 * 100 with an inline style.
 */
const { MultiImageWrapper, Mask, MoreTipWrapper, MoreTip, Border } = MultiImageParts
const { TagContainer, TagIcon, TagContent, TagText, TagSlogn, Dot } = CardTagParts
const { TagConcernContainer, TagConcernContent, TagConcernLine } = CardTagParts
const reply = ConcernReplyParts
const tagged = TaggedCardParts

const samples: Samples[] = [
  samplesOf(VoteSubjectCard, { 平常: { info: { subject: '和上级意见不合，你会怎么做？', options } } }),
  samplesOf(
    alive(AnswerInputBox, change => ({
      // The key must be the name of the prop that holds the text, or the typed value would not
      // come back to the box.
      onChangeText: value => change({ value }),
      enterDoneKry: () => toast('已发送'),
    })),
    {
      空: { value: '', onChangeText() {}, enterDoneKry() {} },
      两行: { value: '先听对方说完，\n再讲自己的理由', onChangeText() {}, enterDoneKry() {} },
    },
  ),
  samplesOf(
    alive(TopicSuggestionRow, (change, { topic }) => ({
      // Goes round the three topics: id 0 leads to topics[1], and id 2 gives 3 % 3 = 0, the first
      // again. Number comes before the addition because a string id '1' plus 1 would make '11'.
      onChangeContent: () => change({ topic: topics[(Number(topic.id) + 1) % topics.length] }),
    })),
    {
      可以换: {
        topic: { id: 0, text: '年终总结大赛' },
        switchable: true,
        onChangeContent() {},
        deleteTask: () => toast('已关闭'),
      },
      只有一个: {
        topic: { text: '三十岁以后还要不要回老家发展，说说你的选择和理由' },
        onChangeContent() {},
        deleteTask() {},
      },
    },
  ),
  samplesOf(ProfileTagFeedCard, {
    平常: {
      title: '大家眼中的沈清禾',
      tags: [{ text: '靠谱' }, { text: '数据驱动', icon: face }, { text: '会议杀手' }],
    },
  }),
  sheet(
    'StackedAvatarParts',
    StackedAvatarParts,
    <Content>
      <AvatarWrap>
        <Avatars>
          {faces.slice(0, 3).map(uri => (
            <AvatarView key={uri}>
              <Avatar source={{ uri }} />
            </AvatarView>
          ))}
        </Avatars>
        <AvatarCountText>36 人参加</AvatarCountText>
        <Btn>
          <BtnTxt>我也参加</BtnTxt>
        </Btn>
      </AvatarWrap>
    </Content>,
  ),
  sheet(
    'chatPanelParts',
    chatPanelParts,
    <chatPanelParts.panelContainer>
      <chatPanelParts.title>
        <chatPanelParts.titleImage source={{ uri: face }} />
        <chatPanelParts.titleText>对方在线，通常几分钟内回复</chatPanelParts.titleText>
      </chatPanelParts.title>
      <chatPanelParts.chatBtn>
        <chatPanelParts.chatText>打个招呼</chatPanelParts.chatText>
      </chatPanelParts.chatBtn>
    </chatPanelParts.panelContainer>,
  ),
  sheet(
    'ThemeCardParts',
    ThemeCardParts,
    <Container>
      <CardTitleIcon source={{ uri: face }} />
      <View style={{ flex: 1 }}>
        <Note>
          <NoteText>沈清禾入职云栈科技三周年</NoteText>
        </Note>
        <UserInfo>
          <Background source={{ uri: picture }} />
          <ThemeWrap>
            <NoteText style={{ color: '#FFFFFF' }}>产品总监</NoteText>
            <ThemeGapLine />
          </ThemeWrap>
        </UserInfo>
      </View>
    </Container>,
  ),
  sheet(
    'TaggedCardParts',
    TaggedCardParts,
    <tagged.Container>
      <tagged.StyleWrap styleWidth={300}>
        <tagged.HeaderWrap showUnwill>
          <TagText>沈清禾</TagText>
        </tagged.HeaderWrap>
        <tagged.CardWrap showHeader showActionBar>
          <TagSlogn>把周会改成两周一次之后</TagSlogn>
        </tagged.CardWrap>
        <tagged.TagsAndAttitude>
          <tagged.TagWrapper>
            <TagText>团队管理</TagText>
          </tagged.TagWrapper>
          <TagSlogn>12 人觉得有用</TagSlogn>
        </tagged.TagsAndAttitude>
      </tagged.StyleWrap>
    </tagged.Container>,
  ),
  sheet(
    'MultiImageParts',
    MultiImageParts,
    <MultiImageWrapper>
      <View>
        <Avatar source={{ uri: picture }} style={{ width: 100, height: 100, borderRadius: 4 }} />
        <Border />
        <Mask>
          <MoreTipWrapper>
            <MoreTip>+6</MoreTip>
          </MoreTipWrapper>
        </Mask>
      </View>
    </MultiImageWrapper>,
  ),
  sheet(
    'CardTagParts',
    CardTagParts,
    <View style={{ flexDirection: 'row' }}>
      <TagContainer>
        <TagContent>
          <TagIcon source={{ uri: face }} />
          <TagText>面试复盘</TagText>
          <Dot> · </Dot>
          <TagSlogn>写就有奖</TagSlogn>
        </TagContent>
      </TagContainer>
      <TagConcernContainer>
        <TagConcernContent>
          <TagConcernLine />
          <TagText color="#0052FF">关注</TagText>
        </TagConcernContent>
      </TagConcernContainer>
    </View>,
  ),
  sheet(
    'jobCardParts',
    jobCardParts,
    <jobCardParts.card>
      <jobCardParts.title>高级前端工程师</jobCardParts.title>
      <jobCardParts.contentView>
        <jobCardParts.description numberOfLines={2}>
          负责跨端框架和工程化，和设计一起把页面做到每一屏都顺手。
        </jobCardParts.description>
      </jobCardParts.contentView>
      <jobCardParts.bottomRow>
        <jobCardParts.addressTag>
          <jobCardParts.addressText>杭州 · 西湖区</jobCardParts.addressText>
        </jobCardParts.addressTag>
        <jobCardParts.chatButton>
          <jobCardParts.chatButtonText>聊一聊</jobCardParts.chatButtonText>
        </jobCardParts.chatButton>
      </jobCardParts.bottomRow>
    </jobCardParts.card>,
  ),
  sheet(
    'ConcernReplyParts',
    ConcernReplyParts,
    <reply.ConcernReplyCard>
      <reply.ConcernReplyTitleWrap>
        <reply.ConcernReplyTitleContainer>
          <reply.ConcernReplyTitleText>关注的人回复</reply.ConcernReplyTitleText>
        </reply.ConcernReplyTitleContainer>
      </reply.ConcernReplyTitleWrap>
      <reply.ConcernReplyLikeCnt>36 赞</reply.ConcernReplyLikeCnt>
      <reply.ConcernReplyContentWrapper cardWidth={343}>
        <reply.ConcernReplyContentImage source={{ uri: face }} />
        <TagSlogn>先看监控，再看代码，最后才看人。</TagSlogn>
      </reply.ConcernReplyContentWrapper>
      <reply.ConcernReplyBorder />
    </reply.ConcernReplyCard>,
  ),
]
export default samples
