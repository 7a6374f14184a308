/*
 * Shows the marking of keywords in its states: one word or several, with and without regard to
 * case, no match, a line cut at its end, and colours from the caller.
 */
import { samplesOf } from '@/components/sample/Samples'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'

const style = { fontSize: 15, lineHeight: 22 }
/**
 * Holds both “React” and “react”, so the keyword react marks two places by default and one with
 * ignoreCase false.
 */
const text = '临江理工大学 · 前端开发 React Native，也写过三年 react 后台'

export default samplesOf(KeywordHighlightText, {
  一个词: { text, keywords: 'react', style },
  几个词: { text, keywords: ['大学', '三年'], highlightStyle: { fontWeight: '600' }, style },
  区分大小写: { text, keywords: 'react', ignoreCase: false, style },
  没有找到: { text, keywords: ['产品经理', ' '], style },
  断在一行: { text: `${text}，现在做跨端框架和工程化`, keywords: '开发', numberOfLines: 1, style },
  断在词上: {
    text: '负责供应链系统的整体规划，带过二十人的前端开发团队',
    keywords: '前端开发',
    numberOfLines: 1,
    style,
  },
  颜色由调用者定: { text, keywords: '前端', highlightColor: '#FF4D3C', normalColor: '#6E727A', style },
})
