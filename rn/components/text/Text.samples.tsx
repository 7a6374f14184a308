/*
 * Shows where a themed text is cut: at the end, in the middle or at the start, and after two
 * lines.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { samplesOf } from '@/components/sample/Samples'

/**
 * The narrow width is what makes the long samples overflow. Six characters of size 15 take about
 * 90 of the 240, so the short sample fits and stays whole, though it asks for a cut in the middle.
 */
const { Text } = makeParts(tokens => ({
  Text: text({ maxWidth: 240, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
}))

const children = '临江理工大学 · 计算机科学与技术 · 2019 级硕士研究生'

export default samplesOf(
  Text,
  {
    断在末尾: { numberOfLines: 1, children },
    断在中间: { numberOfLines: 1, ellipsizeMode: 'middle', children },
    断在开头: { numberOfLines: 1, ellipsizeMode: 'head', children },
    断在中间而放得下: { numberOfLines: 1, ellipsizeMode: 'middle', children: '临江理工大学' },
    两行: { numberOfLines: 2, children: `${children}，毕业后在杭州做了五年后端，去年转做数据平台` },
  },
  { inline: true },
)
