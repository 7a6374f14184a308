import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import noPosts from '@/resource/kit/state/emptyList.png'

const { Empty, Picture, Words } = makeParts(tokens => ({
  Empty: touchable({ alignItems: 'center', paddingTop: 57.5 }),
  Picture: image({ width: 230, height: 230, resizeMode: 'contain' }),
  Words: text({ fontSize: 13, fontWeight: 'normal', color: tokens['common-secondary'] }),
}))

interface Props {
  /** Those that were looked through were none, but others may follow. */
  mayHaveMore?: boolean
  onPress: () => void
}

/** Nobody has posted about what the member chose. */
export const EmptyFeed = ({ mayHaveMore, onPress }: Props) => (
  <Empty activeOpacity={0.8} onPress={onPress}>
    <Picture source={noPosts} />
    <Words>{mayHaveMore ? '暂无数据，请尝试刷新' : '暂无更多内容，稍后再来吧'}</Words>
  </Empty>
)
