/*
 * Shows the older callers' form of the marked text in typical places: names with badges, one-line
 * identities, comments and replies. The single-line samples share one style, and the longer ones
 * set their own.
 */
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { markedTexts } from '@/components/richText/markedTexts.samples'
import { samplesOf } from '@/components/sample/Samples'

/**
 * Older names that this one component now answers to.
 */
const alsoCalled = [
  'DrefText',
  'DrefTextLine',
  'ScriptRichText',
  'ServerTextView',
  'LineLimitedText',
  'DrefRichText (isLast, callback, support_dref)',
]
/**
 * Spread first in a sample, so that fields written after it win.
 */
const line = { numberOfLines: 1, style: { fontSize: 12, lineHeight: 16 } }

export default samplesOf(
  DrefLegacyText,
  {
    姓名: {
      ...line,
      text: '<dref t=1 v=1003 mf=14 cs=#15161F>沈清禾</dref><dref v=会员1></dref>',
      memImageStyle: { width: 14, height: 14 },
    },
    身份: { ...line, text: markedTexts.identity },
    校友: { ...line, text: markedTexts.company },
    中间省略: {
      ...line,
      text: `<dref t=2 judge=1 f=12 cs=#6E727A>长江中下游城市轨道交通智能调度联合实验室（筹）· 高级系统可靠性工程师</dref>`,
      ellipsizeMode: 'middle',
    },
    评论: { text: markedTexts.comment, style: { fontSize: 16, lineHeight: 22 } },
    楼中楼: { text: markedTexts.author, style: { fontSize: 14, lineHeight: 20 }, emojiSize: 17 },
  },
  { alsoCalled },
)
