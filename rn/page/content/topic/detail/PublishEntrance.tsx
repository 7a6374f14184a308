/*
 * Draws the foot of a topic's page in one of two forms. The host gets a bar with an invitation and
 * a button to add content; anybody else gets a floating button with a hint above it. The header
 * and the hint's state are read from the store inside an observer, so a change there draws the
 * foot again, and closing the hint writes back to the store. The buttons for writing call the
 * page's `openPublish`, while the invitation hands it to the store.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { TipBubble } from '@/components/overlay/TipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useHintTurn } from '@/core/page/useHintTurn'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { GlobalTopicDetailStore } from '@/page/content/topic/detail/GlobalTopicDetailStore'
import { PublishTipType } from '@/page/content/topic/detail/PublishTipType'
import { tipShadow } from '@/page/content/topic/detail/tipShadow'

interface Props {
  store: GlobalTopicDetailStore
  openPublish: () => void
}

/**
 * `Foot` is as wide as the page only to centre its content, and `box-none` lets touches beside the
 * button through to what lies below. `Buttons` is a filled bar and keeps its touches. The safe
 * margin is used in two ways: `Foot` is lifted by it and 12 more, while `Buttons` stays at the
 * edge and pads inwards, so its background fills the margin.
 */
const { Foot, Floating, FloatingText, Buttons, Choice, ChoiceText } = makeParts(tokens => ({
  Foot: view({
    position: 'absolute',
    right: 0,
    bottom: getSafeBottomMargin() + 12,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  }),
  Floating: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 128,
    height: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: tokens['common-main'],
    boxShadow: '0 4px 12px rgba(0, 40, 120, 0.25)',
  }),
  FloatingText: text({ fontSize: 15, fontWeight: '500', color: 'white' }),
  Buttons: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: 12,
    paddingTop: 8,
    paddingBottom: getSafeBottomMargin(),
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Choice: touchable(
    {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: 44,
      borderRadius: 22,
      backgroundColor: tokens['common-main'],
    },
    { isSecond: { backgroundColor: tokens['tag-gray-bg'] } },
  ),
  ChoiceText: text(
    { fontSize: 15, fontWeight: '500', color: 'white' },
    { isSecond: { color: tokens['common-primary'] } },
  ),
}))

/**
 * The bubble finds its title here by the store's current type, so a new PublishTipType needs an
 * entry as well.
 */
const tips = {
  [PublishTipType.first]: '说的人还不多，你也来一句吧',
  [PublishTipType.none]: '',
  [PublishTipType.afterReading]: '看了这么多，你怎么想？',
  [PublishTipType.followed]: '关注成功，也来说两句吧',
}
/**
 * The button is 44 high, so 52 leaves a gap of 8 between it and the bubble.
 */
const aboveButton = { bottom: 52, ...tipShadow }
const inMiddle = { alignSelf: 'center' } as const

/** The way to write into a topic. Who looks after the topic can also ask others to. */
export const PublishEntrance = observer(function PublishEntrance({ store, openPublish }: Props) {
  const { host_info, owner, pub_config } = watchRecord(store.$header_data)
  // The host is ruled out already here and not just by the return below: that form draws no
  // bubble, so the hook must not be told that a hint wants to be seen.
  const isTipShown = useHintTurn(store.$publishTipVisible && !host_info?.mine)
  // This hook and the next one serve the host's form only, but stand before the branch: `mine` can
  // change with the header, and the order of hooks must not.
  const invite = useTapOnce(() => store.inviteParticipants({ openPublish }))
  // The click is tracked for the host's button alone. The floating one calls `openPublish`
  // directly.
  const addContent = useTapOnce(() => {
    trackEvent('gossip_global_topic_list.all.add.click')
    openPublish()
  })
  // Once the owner has invited, that choice goes away and the other one takes the whole row
  // through its `flex: 1`.
  if (host_info?.mine)
    return (
      <Buttons>
        {owner?.invited ? null : (
          <Choice isSecond activeOpacity={0.8} onPress={invite}>
            <ChoiceText isSecond>邀请参与</ChoiceText>
          </Choice>
        )}
        <Choice activeOpacity={0.8} onPress={addContent}>
          <ChoiceText>添加内容</ChoiceText>
        </Choice>
      </Buttons>
    )
  // A label from the config wins. Without one, the type `job_qa` gives 不懂就问, and any other type or
  // no config at all gives 立即参与.
  return (
    <Foot>
      <TipBubble
        title={tips[store.$publishTipType]}
        visible={isTipShown}
        arrowDirection="down"
        style={aboveButton}
        arrowStyle={inMiddle}
        onClose={() => store.setPublishTipVisible(false)}
      />
      <Floating activeOpacity={0.8} onPress={openPublish}>
        <IconPicture kind="plus" size={14} color="white" />
        <FloatingText>{pub_config?.label || (isJobQuestion(pub_config) ? '不懂就问' : '立即参与')}</FloatingText>
      </Floating>
    </Foot>
  )
})

/** Members ask about their jobs there. The word is one of our own. */
export const isJobQuestion = (config?: { type?: string }) => config?.type === 'job_qa'
