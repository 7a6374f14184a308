import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import emptyList from '@/resource/kit/state/emptyList.png'

const { Column, Picture, Tip } = makeParts(tokens => ({
  Column: view({ flex: 1, alignItems: 'center', paddingHorizontal: 32 }),
  Picture: image({ width: 160, height: 160, marginTop: 134 }),
  Tip: text({ textAlign: 'center', fontSize: 13, fontWeight: '400', color: tokens['common-secondary'] }),
}))

/** For callers who name it: an empty list that may have something later. `BlockLoader` is the usual one. */
export const EmptyRefreshTips = ({ emptyTips }: { emptyTips?: string }) => (
  <Column>
    <Picture source={emptyList} resizeMode="contain" />
    <Tip>{emptyTips || '暂无数据，请尝试刷新~'}</Tip>
  </Column>
)
