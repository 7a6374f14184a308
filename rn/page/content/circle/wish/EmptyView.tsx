/*
 * Shows a centred picture with one line of text below it, for when there is no wish card to show;
 * it takes no props and flex 1 lets it fill the room its parent leaves.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import emptyList from '@/resource/kit/state/emptyList.png'

const { Frame, Picture, Line } = makeParts(tokens => ({
  Frame: view({ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }),
  Picture: image({ width: px2dpBy393(160), height: px2dpBy393(160) }),
  Line: text({ marginTop: 8, fontSize: 14, color: tokens['common-tertiary'] }),
}))

export const EmptyView = () => (
  <Frame>
    <Picture source={emptyList} resizeMode="contain" />
    <Line>暂无许愿或祝福卡</Line>
  </Frame>
)
