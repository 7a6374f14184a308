import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props extends Pick<AdRecord, 'extra'> {
  style?: StyleProp<ViewStyle>
}

const { Hint, Words } = makeParts(() => ({
  Hint: view({
    position: 'absolute',
    right: 8,
    bottom: 8,
    maxWidth: '70%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  }),
  Words: text({ fontSize: 12, lineHeight: 17, color: '#FFFFFF' }),
}))

/** Over the lower right corner of an ad's picture, while the host listens: the phone may be shaken. */
export const ShakeHint = ({ extra, style }: Props) => (
  <Hint pointerEvents="none" style={style}>
    <Words numberOfLines={1}>{extra?.click_area?.title || '摇一摇，查看详情'}</Words>
  </Hint>
)
