/*
 * Gathers the samples of several small text components in one list, with shared texts: a long
 * paragraph and a list with line breaks. The long one shows which components wrap and which cut.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { IconTipText } from '@/components/text/IconTipText'
import { MoreBlock } from '@/components/text/MoreBlock'
import { SingleLineText } from '@/components/text/SingleLineText'
import { sampleText } from '@/components/text/sampleText'
import { TextBlock } from '@/components/text/TextBlock'
import { TrailingSpaceText } from '@/components/text/TrailingSpaceText'

const { post, list } = sampleText

/**
 * The first MoreBlock has a target but no text, so it shows its standard label. The second has a
 * text but no target, and is drawn as read.
 */
const samples: Samples[] = [
  samplesOf(IconTipText, {
    平常: { text: '真实头像更容易通过好友申请' },
    长文字: { text: post },
  }),
  samplesOf(SingleLineText, { 平常: { text: '3 位共同好友' }, 长文字: { text: post } }),
  samplesOf(TextBlock, { 平常: { text: list }, 最后一段: { text: post, isLast: true } }),
  samplesOf(MoreBlock, {
    没看过: { data: { more: { target: 'vornkelto://rct?component=KitPage&folder=text' } } },
    看过: { data: { more: { text: '全部 36 条回答' } }, read: true },
  }),
  samplesOf(
    TrailingSpaceText,
    { 平常: { children: '临江理工大学', style: { fontSize: 15, color: '#6E727A' } } },
    { inline: true },
  ),
]
export default samples
