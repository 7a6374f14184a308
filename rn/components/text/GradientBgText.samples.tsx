/*
 * Shows GradientBgText as a short button and with a much longer text, both on the same gradient.
 */
import { samplesOf } from '@/components/sample/Samples'
import { GradientBgText } from '@/components/text/GradientBgText'

const linearGradientBg = { degree: 105, colors: ['#FFCE89', '#E7AE5D'], locations: [0.07, 0.95] }
const textStyle = { fontSize: 12, lineHeight: 28, fontWeight: 'bold', paddingHorizontal: 14, color: '#573300' } as const
/**
 * flexShrink lets the ground become narrower than its text would like, so the long one can wrap.
 */
const style = { borderRadius: 14, flexShrink: 1 }

export default samplesOf(
  GradientBgText,
  {
    按钮: { children: '立即开通', linearGradientBg, textStyle, style },
    长文字: {
      children: '开通会员后可以看到全部访客，还能和对方直接沟通，不再受好友关系限制',
      linearGradientBg,
      textStyle,
      style,
    },
  },
  { inline: true },
)
