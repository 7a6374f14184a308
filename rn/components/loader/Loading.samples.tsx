/*
 * Shows `Loading` with the same content twice: hidden behind the loading view, and drawn once
 * `loading` is left out.
 */
import { Loading } from '@/components/loader/Loading'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'

const content = <Text style={{ padding: 16, color: '#6E727A' }}>内容</Text>

const samples: Samples = {
  name: 'Loading',
  states: allOnStage({ 加载中: <Loading loading>{content}</Loading>, 已加载: <Loading>{content}</Loading> }, 140),
}
export default samples
