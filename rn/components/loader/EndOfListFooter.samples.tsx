/*
 * Shows the list's end, loading and failed states of `EndOfListFooter`, with a retry handler that
 * does nothing.
 */
import { EndOfListFooter } from '@/components/loader/EndOfListFooter'
import type { Samples } from '@/components/sample/Samples'

const samples: Samples = {
  name: 'EndOfListFooter',
  states: {
    到底: <EndOfListFooter finished />,
    加载中: <EndOfListFooter status="loading" />,
    失败: <EndOfListFooter status="error" errorClick={() => {}} />,
  },
}
export default samples
