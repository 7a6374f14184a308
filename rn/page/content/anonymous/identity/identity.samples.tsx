/*
 * Sets out the states in which the identity components are to be looked at, each under a label,
 * with shared example data at the top. Components that need nothing but props go through
 * `samplesOf`, which takes one props object for each state. Those that need a width, a neighbour
 * or a button to open them are written out as elements. The two modals draw nothing until asked,
 * so they are mounted beside buttons that call their `show`.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { AssignUniqNameModal } from '@/page/content/anonymous/identity/AssignUniqNameModal'
import { ExpSelectionHeader } from '@/page/content/anonymous/identity/ExpSelectionHeader'
import { ExpSelectionRow } from '@/page/content/anonymous/identity/ExpSelectionRow'
import { FollowerIdentityTabs } from '@/page/content/anonymous/identity/FollowerIdentityTabs'
import { IdentityAvatarFrame } from '@/page/content/anonymous/identity/IdentityAvatarFrame'
import { IdentityChoiceItem } from '@/page/content/anonymous/identity/IdentityChoiceItem'
import { MiniProfileCore } from '@/page/content/anonymous/identity/MiniProfileCore'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'

const whale = { avatar: '/api/pictures/mask/170017.svg', nickname: '爱喝美式的鲸鱼' }
/**
 * Keeps the picture of `whale` and replaces the nickname, because the later key wins. It is long
 * enough to test how narrow places cut or wrap a name.
 */
const longName = { ...whale, nickname: '一个想了很久才决定叫这么长的名字的人在这里说话' }
const role = { role: '互联网行业 · 产品经理', judge: true }
/**
 * Fills the required handlers: a tap in these samples does nothing.
 */
const press = () => {}

/**
 * Carries all the parts a label can be drawn from, with a long `profession` between `prefix` and
 * `suffix`. The unselected row below uses a label with just `id` and `profession`, so both
 * extremes are seen.
 */
const label = { id: 1, prefix: '前', profession: '杭州慢递网络有限公司西溪分公司', suffix: '员工', is_verified: 1 }

/**
 * The frames stand in a wrapping row, so each gets a fixed width; the large one sets its own 180
 * instead.
 */
const wide = { width: 120 }

/**
 * Keys inside `states` are the labels shown for each state. Two entries side by side in one state,
 * such as selected and unselected, are there to be compared at a glance.
 */
const samples: Samples[] = [
  {
    name: 'MiniProfileModal',
    alsoCalled: ['AssignUniqNameModal'],
    states: {
      点开: (
        <View>
          <MiniProfileModal />
          <AssignUniqNameModal />
          <Button onClick={() => MiniProfileModal.show({ empid: 'e4ggz3qvp' })}>看看是谁</Button>
          <Button onClick={() => AssignUniqNameModal.show({ nickname: whale.nickname })}>分到的昵称</Button>
        </View>
      ),
    },
  },
  samplesOf(MiniProfileCore, {
    大卡片: { ...whale, ...role, stats: { gossip: 12, discuss: '12345', likes: 1000 } },
    '大卡片、名字很长': longName,
    一行: { ...whale, ...role, type: 1 },
    '一行、名字很长': { ...longName, role: `${role.role} · 做过很多年也换过很多次`, type: 3 },
    去设置: { ...longName, ...role, type: 2 },
  }),
  {
    name: 'IdentityAvatarFrame',
    states: {
      '未定、选中、未选、大': (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <IdentityAvatarFrame info={whale} style={wide} onPress={press} />
          <IdentityAvatarFrame info={longName} status="selected" style={wide} onPress={press} />
          <IdentityAvatarFrame info={whale} status="unselected" style={wide} onPress={press} />
          <IdentityAvatarFrame info={whale} status="large" style={{ width: 180 }} onPress={press} />
        </View>
      ),
    },
  },
  {
    name: 'IdentityChoiceItem',
    states: {
      '选中、未选、不可选': (
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <IdentityChoiceItem roleInfo={whale} status="selected" style={{ width: 100 }} />
          <IdentityChoiceItem roleInfo={longName} style={{ width: 100 }} />
          <IdentityChoiceItem roleInfo={whale} status="disable" style={{ width: 100 }} />
        </View>
      ),
    },
  },
  samplesOf(ExpSelectionHeader, {
    可选: { type: 'work', selectionList: [label], handleGoToProfile: press },
    没有可选: { type: 'edu', selectionList: [], handleGoToProfile: press },
  }),
  samplesOf(ExpSelectionRow, {
    选中: { item: label, selected: true, handleExpItemClick: press },
    未选: { item: { id: 2, profession: '产品经理' }, selected: false, handleExpItemClick: press },
  }),
  {
    name: 'FollowerIdentityTabs',
    states: {
      两种身份: onStage(
        <FollowerIdentityTabs
          showSwitch
          avatar={{ ravatar: '/api/pictures/avatar/1001.svg', gavatar: whale.avatar }}
        />,
        420,
      ),
      只有真实身份: onStage(<FollowerIdentityTabs />, 300),
    },
  },
]
export default samples
