/*
 * Collects sample states for the comment texts, the author lines and the styled parts around them.
 * Text builders go through `textsOf`, which turns partial records into rendered states by way of
 * `Shown`; author lines take the same way through `line`. Components are listed with `samplesOf`,
 * and groups of styled parts with `sheet`. The records and texts at the top are shared, so
 * changing one alters several samples.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { MarkedText } from '@/components/richText/MarkedText'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { useTheme } from '@/components/theme/useTheme'
import type { ThemeTokens } from '@/core/theme/Theme'
import { authorLine, gossipAuthorLine } from '@/page/content/comment/text/authorRuns'
import { CommentSummaryText } from '@/page/content/comment/text/CommentSummaryText'
import { commentBubbleParts } from '@/page/content/comment/text/commentBubbleParts'
import { answerText, commentText } from '@/page/content/comment/text/commentRuns'
import { rowAnswerText, rowCommentText } from '@/page/content/comment/text/feedRowRuns'
import { foldedTextParts } from '@/page/content/comment/text/foldedTextParts'
import { gossipAnswerText, gossipCommentText, gossipPageText } from '@/page/content/comment/text/gossipCommentRuns'
import { MentionNamesText } from '@/page/content/comment/text/MentionNamesText'
import type { CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'
import bubbleTip from '@/resource/comment/bubbleTip.png'

const lin: CommentUser = { id: 1001, ktid: '1001', name: '林晚', compos: '盐粒音画 · 产品经理', trackable_token: 'a1' }
/**
 * `vip_member: 1` makes `authorLine` pick the "vip-text" colour, where the author above gets
 * "common-secondary".
 */
const he: CommentUser = { id: 1004, ktid: '1004', name: '贺知遥', compos: '云栈科技 · 架构师', judge: 1, vip_member: 1 }
/**
 * Without a `ktid` the name is written as a run with no target, yet it is still shown when
 * answered, because `is_anony` is set. As the author, this record turns the link kind from 1 to 2
 * and leaves the token out.
 */
const hidden: CommentUser = { name: '爱喝美式的鲸鱼', compos: '某互联网公司员工', is_anony: 1 }

const t = '先把交接文档写完再谈离职，不然最后一个月会很难看。'
const long =
  '我在两家公司都遇到过这种事。第一次忍了半年，最后还是走了；第二次当周就约了上级，把时间、事情和想要的结果都写在一页纸上，反而谈得很顺。'
/**
 * Serves as `imgs`, `pics` and `staticImages` alike; for the last only the length counts.
 */
const pictures = [{ url: '/api/pictures/post/51001/1.svg' }]

/** A text in the theme of the page. */
function Shown<T extends object>({ record, text }: { record: T; text: (record: T, tokens: ThemeTokens) => string }) {
  // The tokens are read while rendering, so the builder gets the colours of the theme around it.
  // `T` lets comments and authors share this component.
  return <MarkedText isComment text={text(record, useTheme().tokens)} />
}

/**
 * The position in `records` becomes the id and `t` the default text. The record is spread last, so
 * its own fields win: `{ u: he, t: long }` shows the long text.
 */
const textsOf = (
  name: string,
  text: (record: CommentRecord, tokens: ThemeTokens) => string,
  records: Record<string, Partial<CommentRecord>>,
): Samples => ({
  name,
  states: Object.fromEntries(
    Object.entries(records).map(([state, record], id) => [
      state,
      <Shown key={state} text={text} record={{ id, t, ...record }} />,
    ]),
  ),
})

const line = (author: CommentUser) => <Shown record={author} text={authorLine} />
/**
 * The group is drawn as one state, while `alsoCalled` takes the name of every part in the object,
 * drawn or not.
 */
const sheet = (name: string, parts: object, state: ReactElement): Samples => ({
  name,
  alsoCalled: Object.keys(parts),
  states: { 平常: state },
})

const { Container, TriangleContainer, Triangle, Content, FoldText, TextPartsRow, TextPartText, TextPartSuffix } =
  foldedTextParts
/**
 * `CmtFlag` and `CmtArrow` are not drawn below. The bottom padding of 13 in that sample equals how
 * far `CmtArrow` would hang under the frame.
 */
const { CmtWrap, CmtText, CmtFooter, CmtImg, Likes } = commentBubbleParts

/**
 * The author states walk through the branches of `authorLine`. A `custom_title` replaces the
 * company line, unless `from` is "growth": then `compos` comes first and the alumni mark follows.
 * The hidden author returns early, without the member colour. The last state calls
 * `gossipAuthorLine` instead, where `mem_st: 1` lets `mem_id` reach the badge.
 */
const samples: Samples[] = [
  textsOf('commentText', commentText, {
    平常: { u: lin },
    回复某人: { u: he, ru: lin, t: long },
    回复匿名的人: { u: he, ru: hidden },
    匿名回复: { u: hidden, ru: lin },
    有图片: { u: lin, imgs: pictures },
  }),
  textsOf('answerText', answerText, { 平常: { u: he, ru: lin, imgs: pictures }, 匿名回复: { u: hidden, ru: lin } }),
  textsOf('rowCommentText', rowCommentText, { 平常: { u: he, ru: lin } }),
  textsOf('rowAnswerText', rowAnswerText, {
    平常: { u: he, t: long },
    作者: { u: lin, is_feed_author: 1, imgs: pictures },
    匿名: { u: hidden },
  }),
  textsOf('gossipCommentText', gossipCommentText, {
    神评: { u: hidden, god_comment_type: 1 },
    回复某人: { u: hidden, ru: lin, pics: pictures },
  }),
  textsOf('gossipAnswerText', gossipAnswerText, { 平常: { u: hidden, reply_to_name: '不加班的松鼠', t: long } }),
  textsOf('gossipPageText', gossipPageText, {
    回复昵称: { u: hidden, reply_to_name: '不加班的松鼠' },
    回复实名: { u: lin, ru: he },
  }),
  {
    name: 'authorLine',
    states: {
      平常: line(lin),
      会员: line(he),
      头衔: line({ ...lin, custom_title: '三年用户研究，爱写长评' }),
      校友: line({ ...lin, from: 'growth' }),
      匿名: line(hidden),
      匿名动态里: (
        <Shown
          record={{ ...hidden, mem_st: 1, mem_id: 1 }}
          text={(u, tokens) => gossipAuthorLine(u, tokens['common-secondary'])}
        />
      ),
    },
  },
  samplesOf(CommentSummaryText, {
    平常: { businessData: { name: people.elite.name, text: t } },
    可以看图: {
      businessData: { name: people.elite.name, text: '附上当时的邮件', images: ['/api/pictures/post/51001/1.svg'] },
    },
    只有图片: { businessData: { name: people.longName.name, text: '', staticImages: pictures } },
    两行: { businessData: { name: people.elite.name, text: long }, richTextProps: { numberOfLines: 2, fontSize: 14 } },
  }),
  samplesOf(MentionNamesText, {
    两个人: { data: [{ name: '林晚' }, { name: 'AI小栖' }] },
    许多人: { data: Object.values(people), numberOfLines: 1 },
  }),
  sheet(
    'foldedTextParts',
    foldedTextParts,
    <Container>
      <TriangleContainer>
        <Triangle source={bubbleTip} />
      </TriangleContainer>
      <Content>
        <FoldText numberOfLines={2}>{long}</FoldText>
        <TextPartsRow>
          <TextPartText>林晚：</TextPartText>
          <TextPartSuffix numberOfLines={1}>{t}</TextPartSuffix>
        </TextPartsRow>
      </Content>
    </Container>,
  ),
  sheet(
    'commentBubbleParts',
    commentBubbleParts,
    <View style={{ paddingBottom: 13 }}>
      <CmtWrap>
        <CmtText>{t}</CmtText>
        <CmtFooter>
          <CmtImg source={{ uri: '/api/pictures/post/51001/1.svg' }} />
          <Likes>1286 赞</Likes>
        </CmtFooter>
      </CmtWrap>
    </View>,
  ),
]

export default samples
