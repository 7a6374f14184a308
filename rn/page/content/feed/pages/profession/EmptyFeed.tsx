import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import noPosts from '@/resource/kit/state/emptyList.png'

const { Empty, Picture, Words } = makeParts(tokens => ({
  Empty: touchable({ alignItems: 'center', paddingTop: 57.5 }),
  Picture: image({ width: 230, height: 230, resizeMode: 'contain' }),
  Words: text({ fontSize: 13, fontWeight: 'normal', color: tokens['common-secondary'] }),
}))

/** Nobody has posted about what the member chose. */
export const EmptyFeed = ({ onPress }: { onPress: () => void }) => (
  <Empty activeOpacity={0.8} onPress={onPress}>
    <Picture source={noPosts} />
    <Words>暂无数据，请尝试刷新</Words>
  </Empty>
)
