/*
 * Shows the feature cards in the kind of container they are made for: a wrapping row that puts the
 * space between them.
 */
import { View } from 'react-native'
import { type Feature, FeatureGridItem } from '@/components/button/FeatureGridItem'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import medal from '@/resource/kit/member/medal.png'

const icon = getResourceUri({ url: medal })
/**
 * Covers a plain card, one to apply for, one without a picture, and a long name. Names serve as
 * keys below, so they have to differ.
 */
const features: Feature[] = [
  { name: '人脉办事', icon },
  { name: '企业号', icon, can_apply: 1 },
  { name: '没有图片' },
  { name: '名字比卡片宽得多的功能入口', icon, can_apply: 1 },
]

/**
 * The negative margin of 16 widens the grey ground, and the equal padding puts the cards back to
 * the width of the page.
 */
const samples: Samples = {
  name: 'FeatureGridItem',
  states: {
    两个一行: (
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          marginHorizontal: -16,
          padding: 16,
          backgroundColor: '#8883',
        }}
      >
        {features.map(item => (
          <FeatureGridItem key={item.name} item={item} openTarget={() => {}} />
        ))}
      </View>
    ),
  },
}
export default samples
