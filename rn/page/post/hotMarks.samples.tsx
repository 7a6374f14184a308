/*
 * Feeds the sample gallery with the marks of the hot list: the rank number, the label with its own
 * or the default colour, and the corner item that joins heat and label. The first two go through
 * `samplesOf`, while the corner item is built by `corner`, since it needs a box to stand in.
 */
import { View } from 'react-native'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { HotInfoICon } from '@/page/post/HotInfoICon'
import { HotListItem } from '@/page/post/HotListItem'
import { Rank } from '@/page/post/Rank'

const hot_info = '1.2万热度'
const onCorner = { top: 4, right: 0 }
/**
 * The box gives the item a height of 24 to be placed in by `onCorner`. Leaving out `idx` shows a
 * post without a rank.
 */
const corner = (data: object, idx?: number) => (
  <View style={{ height: 24 }}>
    <HotListItem data={data} idx={idx} style={onCorner} />
  </View>
)

/**
 * `idx` counts from zero, so 0 is the first place and 7 the eighth.
 */
const line: Samples = {
  name: 'HotListItem',
  states: {
    第一名: corner({ hot_info, hot_type_card: { text: '讨论激增', color: '#FB6B58' } }, 0),
    第二名: corner({ hot_info }, 1),
    第三名: corner({ hot_info }, 2),
    其余名次: corner({ hot_info, hot_type_card: { text: '新上榜' } }, 7),
    没有名次: corner({ hot_info }),
    只有标签: corner({ hot_type_card: { text: '新上榜' } }, 7),
  },
}

/**
 * `position` counts from zero as well, while the keys are the numbers shown: position 127 is rank
 * 128, which tries three digits.
 */
export default [
  samplesOf(
    Rank,
    {
      1: { position: 0 },
      2: { position: 1 },
      3: { position: 2 },
      4: { position: 3 },
      128: { position: 127 },
      自定颜色: { position: 8, textColor: '#0052ff' },
    },
    { inline: true },
  ),
  samplesOf(
    HotInfoICon,
    {
      默认颜色: { hot_type_card: { text: '新上榜' } },
      自带颜色: { hot_type_card: { text: '讨论激增', color: '#FB6B58' } },
      长文字: { hot_type_card: { text: '一小时内被讨论超过一千次', color: '#16A969' } },
    },
    { inline: true },
  ),
  line,
]
