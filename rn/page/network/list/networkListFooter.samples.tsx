/*
 * Shows the list footer in its four foot types, with failure and emptiness drawn a second time for
 * app version 5.0.0.
 */
import type { Samples } from '@/components/sample/Samples'
import { FootType } from '@/page/network/list/FootType'
import { getNetworkListFooterView } from '@/page/network/list/networkListFooter'

/**
 * The fragment makes an element even of a null footer. The extra fields are spread last, so they
 * win over the defaults before them.
 */
const footer = (footType: FootType, version = '6.7.24', fields: object = {}) => (
  <>{getNetworkListFooterView({ footType, auth_info: { version }, loadData() {}, ...fields })}</>
)

const samples: Samples = {
  name: 'networkListFooter',
  alsoCalled: ['getNetworkListFooterView'],
  states: {
    加载中: footer(FootType.Loading),
    没有更多: footer(FootType.NoMore),
    失败: footer(FootType.Failed),
    失败旧版: footer(FootType.Failed, '5.0.0'),
    空: footer(FootType.Empty, '6.7.24', { emptyText: '暂未找到同事／前同事', emptyTipsTwo: '邀请你的同事加入栖栖' }),
    空旧版: footer(FootType.Empty, '5.0.0', {
      emptyText: '暂未找到同事／前同事',
      emptyTipsTwo: '请尝试将公司名称改为标准名称，或邀请你的同事加入栖栖',
    }),
  },
}
export default samples
