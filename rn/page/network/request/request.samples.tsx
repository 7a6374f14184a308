/*
 * Lists the parts of the request pages in named states, with made-up data, so that they can be
 * looked at without a server. One ordinary task and a wordy variant feed most of the states, and a
 * state that differs in one point spreads the task and overrides that field. Parts that need no
 * props, or that must be put together from several pieces, are written out as elements instead of
 * going through samplesOf.
 */
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { FriendMessageAttach } from '@/page/network/request/FriendMessageAttach'
import FriendMessageLighitSpotView from '@/page/network/request/FriendMessageLighitSpotView'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'
import { NetworkTaskCard } from '@/page/network/request/NetworkTaskCard'
import { OperateButton } from '@/page/network/request/OperateButton'
import PendingRequestHighlight from '@/page/network/request/PendingRequestHighlight'
import PlaceholderFriendTasks from '@/page/network/request/PlaceholderFriendTasks'
import { SampleTab } from '@/page/network/request/SampleTab'
import { NETWORK_V7_PENDING_ENTRY_SCENE } from '@/page/network/request/taskRequests'
import { unreadNewUserParts } from '@/page/network/request/unreadNewUserParts'

/**
 * The type must stay the number 1: shouldUsePendingHighlightCard turns down the text '1', and
 * settleTask treats this kind as a friend's request. The vip fields come after the spread, so they
 * win over what the person brings.
 */
const task: FriendRequestTask = {
  id: 1,
  type: 1,
  icon: people.elite.avatar,
  title: people.elite.name,
  text: '云杉科技 产品总监',
  intent_msg: '你好，看过你写的文章，想认识一下。',
  active_status: '刚刚活跃',
  cards: { ...people.elite, vip_level: 3, vip_status: 1 },
  relation_highlight: { images: [people.vip.avatar, people.nobody.avatar], imageType: 'avatar', text: '2位共同好友' },
}
/**
 * Meant to strain the layout. The fields written out below come after both spreads and so win over
 * them, while what neither they nor longName set, such as the activity, stays as in the ordinary
 * task. The note is doubled to run over several lines.
 */
const wordy: FriendRequestTask = {
  ...task,
  ...people.longName,
  icon: people.longName.avatar,
  title: people.longName.name,
  text: '云杉（上海）企业数字化服务有限公司 大客户解决方案与生态合作事业部总经理',
  intent_msg: '你好，我们在去年的行业大会上见过一面，当时聊到了供应链数字化的话题，想和你继续交流。'.repeat(2),
}
/**
 * Buttons in a sample need a handler, but a press must not send anything.
 */
const nothing = () => {}
const highlightOperateActions = {
  secondary: { text: '忽略', onPress: nothing },
  primary: { text: '通过', onPress: nothing },
}

/**
 * Taken out under their capitalised names, since JSX reads a plain lower-case tag as a built-in
 * element.
 */
const {
  UnreadNewUserContainer,
  UnreadNewUserContent,
  LimitedTimeTag,
  LimitedTimeText,
  MainText,
  ActionButton,
  ActionButtonText,
} = unreadNewUserParts

/**
 * The risky state spreads the cards again, because a bare risk_text would drop the person and the
 * vip fields; for such a task getPendingHighlightPresentation leaves the note empty. The settled
 * cards use the codes that settleTask tells, 1 for accepted and 2 for ignored, and have ids of
 * their own.
 */
export default [
  {
    name: 'FriendMessageModule',
    alsoCalled: ['PendingFriendRequestModule'],
    states: {
      平常: onStage(<SampleTab />),
      亮点: onStage(<SampleTab isNewLightspots />),
      新版: onStage(<SampleTab isUIV7 cardScene={NETWORK_V7_PENDING_ENTRY_SCENE} />),
    },
  },
  samplesOf(PendingRequestHighlight, {
    平常: { task, highlightOperateActions },
    长文字: { task: wordy, highlightOperateActions },
    有风险: {
      task: { ...task, cards: { ...task.cards, risk_text: '该账号行为异常，请谨慎添加' } },
      highlightOperateActions,
    },
  }),
  samplesOf(NetworkTaskCard, {
    平常: { task },
    长文字: { task: wordy },
    已忽略: { task: { ...task, id: 2, done: 2 } },
    已通过: { task: { ...task, id: 3, done: 1 } },
  }),
  samplesOf(FriendMessageLighitSpotView, {
    平常: {
      lightspots: [
        { lightid: 1, lightspot: '最近在招产品经理' },
        { lightid: 2, lightspot: '校友' },
      ],
    },
    新版: { isNewLightspots: true, lightspots: [{ lightid: 1, lightspot: '最近在招产品经理' }] },
  }),
  samplesOf(FriendMessageAttach, { 平常: { text: task.intent_msg, button: '回复', onPress: nothing } }),
  samplesOf(OperateButton, { 通过: { icon: 'tick', children: '通过' }, 忽略: { type: 'secondary', children: '忽略' } }),
  { name: 'PlaceholderFriendTasks', states: { 平常: onStage(<PlaceholderFriendTasks />) } },
  {
    name: 'unreadNewUserParts',
    states: {
      平常: (
        <UnreadNewUserContainer>
          <UnreadNewUserContent>
            <LimitedTimeTag>
              <LimitedTimeText>限时</LimitedTimeText>
            </LimitedTimeTag>
            <MainText numberOfLines={1}>12位新会员等你欢迎</MainText>
          </UnreadNewUserContent>
          <ActionButton>
            <ActionButtonText>去看看</ActionButtonText>
          </ActionButton>
        </UnreadNewUserContainer>
      ),
    },
  },
] satisfies Samples[]
