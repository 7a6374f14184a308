/*
 * Shows the card of a summary with a short text and with one long enough to fold, which covers the
 * block and the folding text inside it too.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { AISummaryPreviewBlock } from '@/page/search/summary/AISummaryPreviewBlock'

const company = { name: '鹿栈数据', logo: '/api/pictures/company/301.svg' }
const text = '开会能说不同意见，七点以后灯自动关；想学数据的新人愿意来，想躺着的人会觉得节奏紧。'
/**
 * Both lead to the same route, so their texts must differ to give the links different keys.
 */
const target = ['大家怎么评价加班', '面试一共几轮'].map(text => ({ text, schema: 'vornkelto://rct' }))

const samples: Samples[] = [
  {
    name: 'AISummaryPreviewBlock',
    alsoCalled: ['AISummaryBlock', 'FoldSummaryText'],
    states: {
      两行: onStage(<AISummaryPreviewBlock company={company} summary={[{ type: 'text', text }]} />),
      折叠: onStage(
        <AISummaryPreviewBlock company={company} summary={[{ type: 'text', text: text.repeat(3), target }]} />,
      ),
    },
  },
]
export default samples
