/*
 * Shows the two loaders that fill a whole page, `LoadingContext` and its sibling with a title bar,
 * while they load and after a failure. The export is an array because each component has its own
 * name and states.
 */
import { LoadingContext } from '@/components/page/LoadingContext'
import { LoadingContextWithTitleBar } from '@/components/page/LoadingContextWithTitleBar'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

/**
 * 加载中 gives no `bypassText`, so its closer reads 跳过. The last failure gives no title, so its bar
 * reads 加载失败.
 */
const samples: Samples[] = [
  {
    name: 'LoadingContext',
    states: allOnStage(
      {
        加载中: <LoadingContext status="loading" />,
        失败: <LoadingContext status="error" bypassText="关闭" errorClick={() => {}} />,
        不能关闭: <LoadingContext disableCloser status="error" errorClick={() => {}} />,
      },
      400,
    ),
  },
  {
    name: 'LoadingContextWithTitleBar',
    states: allOnStage(
      {
        加载中: <LoadingContextWithTitleBar status="loading" title="公司通知" />,
        失败: <LoadingContextWithTitleBar status="error" errorClick={() => {}} />,
      },
      480,
    ),
  },
]
export default samples
