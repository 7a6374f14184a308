/*
 * Shows FoldableText cut at different lines, short enough to need no cut, and with its own words
 * for unfolding and folding.
 */
import { samplesOf } from '@/components/sample/Samples'
import { FoldableText } from '@/components/text/FoldableText'
import { sampleText } from '@/components/text/sampleText'

const { style, post, list } = sampleText

export default samplesOf(FoldableText, {
  折叠: { numberOfLines: 5, children: post, style },
  折在短行: { numberOfLines: 3, children: list, style },
  放得下: { numberOfLines: 5, children: post.slice(0, 60), style },
  交给调用者: {
    numberOfLines: 3,
    children: post,
    style,
    foldTokenText: '查看全文',
    foldTokenFontSize: 16,
    // An empty handler is enough to keep the text folded, as no collapseTokenText is given.
    onPressFoldToken() {},
  },
  自己的词: { numberOfLines: 2, children: post, style, foldTokenText: '...展开', collapseTokenText: '合上' },
})
