/*
 * Draws a titled box with four fixed rules for a new topic, joined by line breaks so that a single
 * text part shows them all; the caller sets no more than the outer style.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { TitledBox } from '@/components/layout/TitledBox'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Words } = makeParts(tokens => ({
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

const rules = [
  '1. 话题名称须语义清晰，无错别字；',
  '2. 为避免话题重复创建，社区内已有的话题将无法通过审核；',
  '3. 话题探讨的主题需要对大多数人有意义；',
  '4. 话题应当符合法律法规及栖栖社区管理规范，不得出现封建迷信、抨击他人、营销推广、强利益诉求等违规内容；',
].join('\n')

/** What a topic has to be to pass. */
export const TopicCreateRules = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <TitledBox title="规则：" style={style}>
    <Words>{rules}</Words>
  </TitledBox>
)
