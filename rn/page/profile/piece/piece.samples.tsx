/*
 * Collects the sample states of this folder's pieces and of the resume mask for display. Pieces
 * that keep no state of their own are wrapped with alive, whose handlers feed each tap back as
 * changed props; the others are shown with fixed props.
 */
import { View } from 'react-native'
import { alive } from '@/components/sample/alive'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { ChipChooser } from '@/page/profile/piece/ChipChooser'
import { EndorseCommentButton } from '@/page/profile/piece/EndorseCommentButton'
import { FollowGuideBubble } from '@/page/profile/piece/FollowGuideBubble'
import { OrderStatusTabs } from '@/page/profile/piece/OrderStatusTabs'
import { ResumeDetailMask } from '@/page/recruit/ResumeDetailMask'

/**
 * Nine chips without checked, so all of them start unchosen.
 */
const chips = ['融资', '招聘', '找合作', '换工作', '行业交流', '认识校友', '副业', '出海', '写作'].map(name => ({
  name,
}))

/**
 * Rebuilds the list with only the tapped chip replaced, so the order stays. In the state 没有 the
 * list is missing and falls back to an empty one.
 */
const LiveChips = alive(ChipChooser, (change, { dataSource = [] }) => ({
  onSelect: (name, checked) =>
    change({ dataSource: dataSource.map(chip => (chip.name === name ? { name, checked } : chip)) }),
}))
/**
 * The state 进行中 starts with the string '2', while a tap passes on a number: both forms that status
 * allows.
 */
const LiveTabs = alive(OrderStatusTabs, change => ({ onTabPress: status => change({ status }) }))

const samples: Samples[] = [
  samplesOf(EndorseCommentButton, {
    认可: {},
    评论: { my_like: 1, skinName: 'forest' },
    已评: { my_like: 1, my_cmt: 1 },
  }),
  samplesOf(LiveTabs, { 全部: {}, 进行中: { status: '2' } }),
  samplesOf(LiveChips, { 九个: { dataSource: chips }, 没有: {} }),
  {
    name: 'ResumeDetailMask',
    states: {
      平常: (
        <View style={{ height: 120 }}>
          <ResumeDetailMask bottomButtonHeight={20} />
        </View>
      ),
    },
  },
  {
    name: 'FollowGuideBubble',
    states: {
      平常: (
        <View style={{ height: 70 }}>
          <FollowGuideBubble top={8} right={12} arrowLeft={160} cube_user_id={1005} scenPage="profile_detail" />
        </View>
      ),
    },
  },
]
export default samples
