/*
 * Shows the fixed rules of the employer board, joined by line breaks into one text, in a titled
 * box that takes the caller's style.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { RulesBox } from '@/page/content/hot/RulesBox'

const rules = [
  '1. 栖栖雇主指数：由企业影响力&社区口碑分数两部分构成；',
  '2. 上榜条件：企业在两个板块均有分数且分数不为0；',
  '3. 总榜最多上榜企业数量为300家；各榜单根据企业雇主指数由高到低进行排序展示；',
  '4. 榜单统计时间为：当日之前365天平台数据情况，数据每日更新；',
  '5. 榜单不定时做数据校准刷新，分数有小幅波动属于正常现象；',
  '6. 若对榜单有任何疑问可联系栖栖客服进行咨询；',
  '7. 本榜单最终解释权归栖栖所有',
].join('\n')

/** How employers come to their places. */
export const EmployerIndexRules = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <RulesBox title="榜单规则说明" style={style}>
    {rules}
  </RulesBox>
)
