import { Text, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { Samples } from '@/components/sample/Samples'
import { ThreeStatCardStyles as stat } from '@/styles/profile/ThreeStatCardStyles'

interface Stat {
  label: string
  count: string
  increase?: string
  ground: object
}

const StatItem = ({ label, count, increase, ground }: Stat) => (
  <View style={[stat.statItem, ground]}>
    <View style={stat.iconWrapper}>
      <IconPicture kind="face" size={15} color="#6E727A" />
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
    <View style={stat.actionButton}>
      <Text style={stat.actionButtonText}>查看</Text>
    </View>
  </View>
)

const statCard = (counts: [string, string, string], increase?: string) => (
  <View style={[stat.container, { backgroundColor: '#FFFFFF' }]}>
    <View style={stat.header}>
      <Text style={stat.headerTitle}>谁看过我</Text>
    </View>
    <View style={stat.content}>
      <StatItem label="访客" count={counts[0]} increase={increase} ground={stat.leftItem} />
      <StatItem label="招聘者" count={counts[1]} increase={increase} ground={stat.centerItem} />
      <StatItem label="同行" count={counts[2]} ground={stat.rightItem} />
    </View>
    <View style={stat.footer}>
      <Text style={stat.footerText}>近 30 天的数据，每天更新</Text>
    </View>
  </View>
)

const samples: Samples[] = [
  {
    name: 'ThreeStatCardStyles',
    states: { 平常: statCard(['128', '16', '42'], '+8'), 大数字: statCard(['12.8万', '9999+', '0'], '+999') },
  },
]
export default samples
