/*
 * Shows a card of three statistics side by side, once with everyday numbers and once with long
 * ones that test the width. StatItem draws one column and statCard sets three of them between a
 * header and a footer. The exported list calls statCard as the module loads.
 */
import { Image, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import { ThreeStatCardStyles as stat } from '@/styles/profile/ThreeStatCardStyles'

interface Stat {
  icon: keyof typeof iconPictures
  label: string
  /**
   * Text and not a number, because it is shown as it stands, with forms such as "12.8万" and
   * "9999+".
   */
  count: string
  increase?: string
  /**
   * Comes after statItem in the style array, so its values win where both set the same property.
   */
  ground: object
}

/**
 * The badge appears just when increase has text. The ternary yields null for a missing or empty
 * one; with && an empty string would land directly in a View, and React Native accepts strings
 * only inside Text.
 */
const StatItem = ({ icon, label, count, increase, ground }: Stat) => (
  <View style={[stat.statItem, ground]}>
    <View style={stat.iconWrapper}>
      <Image source={iconPictures[icon]} tintColor="#6E727A" style={stat.itemIcon} />
      <Text style={stat.statLabel}>{label}</Text>
    </View>
    <View style={stat.statNumberRow}>
      <Text style={stat.statNumber}>{count}</Text>
      {increase ? (
        <View style={stat.statIncreaseWrap}>
          <Text style={stat.statIncreaseText}>{increase}</Text>
        </View>
      ) : null}
    </View>
    <KTTouchableOpacity style={stat.actionButton}>
      <Text style={stat.actionButtonText}>查看</Text>
    </KTTouchableOpacity>
  </View>
)

/**
 * The tuple type demands exactly three counts, in the order left, centre, right. The increase goes
 * to the first two columns and not to the third, so each state also shows a column without a
 * badge.
 */
const statCard = (counts: [string, string, string], increase?: string) => (
  <View style={[stat.container, { backgroundColor: '#FFFFFF' }]}>
    <View style={stat.header}>
      <Text style={stat.headerTitle}>谁看过我</Text>
    </View>
    <View style={stat.content}>
      <StatItem icon="face" label="访客" count={counts[0]} increase={increase} ground={stat.leftItem} />
      <StatItem icon="search" label="招聘者" count={counts[1]} increase={increase} ground={stat.centerItem} />
      <StatItem icon="building" label="同行" count={counts[2]} ground={stat.rightItem} />
    </View>
    <View style={stat.footer}>
      <Text style={stat.footerText}>近 30 天的数据，每天更新</Text>
    </View>
  </View>
)

const page = { ground: '#F4F5FA' }

const samples: Samples[] = [
  {
    name: 'ThreeStatCardStyles',
    states: {
      平常: onLight(statCard(['128', '16', '42'], '+8'), page),
      大数字: onLight(statCard(['12.8万', '9999+', '0'], '+999'), page),
    },
  },
]
export default samples
