import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { HotInfoICon } from '@/page/post/HotInfoICon'
import type { HotTypeCard } from '@/page/record/feed/PostBlock'

interface Props {
  data?: { hot_info?: string; hot_type_card?: HotTypeCard } | null
  /** The item's place in its list, from 0. */
  idx?: number
  /** Says where it lies on the card. */
  style?: StyleProp<ViewStyle>
}

const { Row, Info } = makeParts((tokens, isDark) => ({
  Row: view({ position: 'absolute', flexDirection: 'row', alignItems: 'center' }),
  Info: text(
    { marginLeft: 4.5, fontFamily: 'PingFangSC-Regular', fontSize: 12, color: tokens['common-primary'] },
    {
      place: (index: number) => ({
        color: ['#FB6B58', '#FFA408', '#FFC300'][index] ?? (isDark ? tokens['common-tertiary'] : '#B1B6C1'),
      }),
    },
  ),
}))

const afterGap = { marginTop: 0, marginLeft: 4.5 }

/** How hot a post is, on the corner of its card. */
export const HotListItem = ({ data, idx, style }: Props) =>
  data?.hot_info || data?.hot_type_card ? (
    <Row style={style}>
      <HotInfoICon hot_type_card={data.hot_type_card} style={afterGap} />
      <Info place={idx}>{data.hot_info}</Info>
    </Row>
  ) : null
