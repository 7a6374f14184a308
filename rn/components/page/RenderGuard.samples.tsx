/*
 * Shows `RenderGuard` around content that does not fail, which it draws as it is; `renderError`
 * plays no part here.
 */
import { RenderGuard } from '@/components/page/RenderGuard'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'

const samples: Samples = {
  name: 'RenderGuard',
  alsoCalled: ['ErrorGuard', 'CardErrorBoundary'],
  states: {
    平常: (
      <RenderGuard name="sample">
        <Text style={{ color: '#6E727A' }}>里面的内容出错时，不会影响页面的其他部分</Text>
      </RenderGuard>
    ),
  },
}
export default samples
