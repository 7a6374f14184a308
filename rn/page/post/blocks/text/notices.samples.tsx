/*
 * Gives sample data to the small notices around a post, so that each can be looked at by itself.
 * Most entries go through `samplesOf`, which takes a component and named sets of props; the state
 * names are in Chinese. The list is the default export.
 */
import { View } from 'react-native'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import { CardSloganOverlay } from '@/page/post/blocks/text/CardSloganOverlay'
import { NoticeBar } from '@/page/post/blocks/text/NoticeBar'
import { RiskLabel } from '@/page/post/blocks/text/RiskLabel'
import { RiskWarningLine } from '@/page/post/blocks/text/RiskWarningLine'
import { SubmitSuccessTips } from '@/page/post/blocks/text/SubmitSuccessTips'
import { ViewCountRow } from '@/page/post/blocks/text/ViewCountRow'

/**
 * One short comment with a bracketed emoji code and one long one with a picture, so that both
 * kinds stand in one card.
 */
const comments = [
  { id: 1, u: { name: '林知夏', ktid: '1004' }, t: '说得太对了，我们上个月也是这样[赞]' },
  {
    id: 2,
    u: { name: '周砚', ktid: '1005' },
    t: '补充一下：先看监控，再看代码，最后才看人。顺序反了，问题没解决，团队先散了。我们去年就是吃了这个亏。',
    imgs: [{ url: '/api/pictures/post/51001/1.svg' }],
  },
]
const icon = '/api/pictures/headwear/1.svg'
const onClickComment = () => toast('点了评论')

/**
 * The gift sample has type 2 and no target, so its tap opens the gift dialog. `CardSloganOverlay`
 * is listed as ready elements, since each state wraps it in a box 40 high.
 */
const samples: Samples[] = [
  samplesOf(CardComments, { 两条: { data: { lst: comments }, onClickComment } }),
  samplesOf(ViewCountRow, { 平常: { count: 1286 } }),
  samplesOf(RiskWarningLine, { 平常: { card: { risk_text: '对方多次被举报，请勿转账或透露验证码' } } }),
  samplesOf(NoticeBar, {
    提醒: { type: 'warning', data: '内容疑似含有不实信息，请注意甄别' },
    平常: { data: '该动态仅好友可见' },
  }),
  samplesOf(RiskLabel, { 平常: { label: '该内容由「未经身份认证」的用户发布，请谨慎参考' } }),
  samplesOf(
    SubmitSuccessTips,
    { 送礼: { contentType: 'realname', contentId: 51001, data: { btn_text: '送礼助力', type: 2 } } },
    { inline: true },
  ),
  {
    name: 'CardSloganOverlay',
    states: {
      平常: (
        <View style={{ height: 40 }}>
          <CardSloganOverlay card_slogan={{ icon }} />
        </View>
      ),
      旁边有按钮: (
        <View style={{ height: 40 }}>
          <CardSloganOverlay card_slogan={{ icon }} can_unwill />
        </View>
      ),
    },
  },
]
export default samples
