/*
 * Draws one waiting request in one of two forms, both wrapped in a view whose opacity the caller
 * can animate. The highlighted form leaves the content to `PendingRequestHighlight`; the plain one
 * puts together picture, name, career, tags and note itself. In either form the place for
 * answering holds `operateElement` if there is one, else the buttons made from `actions`. The
 * component keeps no state: what a tap does comes from the caller.
 */
import type { ReactNode } from 'react'
import { type Animated, StyleSheet } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable, view } from '@/components/parts/Part'
import FriendMessageLighitSpotView from '@/page/network/request/FriendMessageLighitSpotView'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'
import { type OperateActions, OperateRow } from '@/page/network/request/OperateRow'
import PendingRequestHighlight from '@/page/network/request/PendingRequestHighlight'
import { getTaskTexts } from '@/page/network/request/pendingHighlight'
import { RequestNote } from '@/page/network/request/RequestNote'
import { TaskNameRow } from '@/page/network/request/TaskNameRow'

interface Props {
  task: FriendRequestTask
  /**
   * Without it the style holds an undefined opacity, and the request is fully visible.
   */
  opacity?: Animated.Value
  isHighlight?: boolean
  isNewLightspots?: boolean
  /**
   * Takes the place of the buttons. `actions` has to be given even then, but is not used.
   */
  operateElement?: ReactNode
  actions: OperateActions
  onPress?: () => void
  onAvatarPress?: () => void
  onNotePress?: () => void
}

/**
 * The picture of 63 sits centred in a frame of 64, which leaves half a unit on each side for the
 * hairline border.
 */
const { Faded, Card, Top, AvatarFrame, Lines, Career } = makeParts((tokens, isDark) => ({
  Faded: animatedView({}),
  Card: touchable({}),
  Top: view({ flexDirection: 'row', gap: 12 }),
  AvatarFrame: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 32,
    borderColor: isDark ? tokens['common-border'] : '#E5E6EB',
  }),
  Lines: view({ flex: 1, justifyContent: 'center' }),
  Career: text({ marginTop: 3, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** A request as the network tab shows it. */
export function FriendMessageView({
  task,
  opacity,
  isHighlight,
  isNewLightspots,
  operateElement,
  actions,
  onPress,
  onAvatarPress,
  onNotePress,
}: Props) {
  // The highlight gets undefined actions when `operateElement` is set, and that element then
  // follows below it. Passing both would show two ways to answer the same request.
  if (isHighlight) {
    return (
      <Faded style={{ opacity }}>
        <PendingRequestHighlight
          task={task}
          highlightOperateActions={operateElement ? undefined : actions}
          onPress={onPress}
          onAvatarPress={onAvatarPress}
          onNotePress={onNotePress}
        />
        {operateElement}
      </Faded>
    )
  }
  // `title` serves here as the label of the picture for screen readers; the visible name comes
  // from `TaskNameRow`. An empty `career` leaves its line out.
  const { title, career } = getTaskTexts(task)
  return (
    <Faded style={{ opacity }}>
      <Card accessibilityRole="none" activeOpacity={1} onPress={onPress}>
        <Top>
          <AvatarFrame accessibilityLabel={title} onPress={onAvatarPress}>
            <Avatar uri={task.icon} size={63} shape="round" />
          </AvatarFrame>
          <Lines>
            <TaskNameRow task={task} />
            {career ? <Career numberOfLines={2}>{career}</Career> : null}
            <FriendMessageLighitSpotView lightspots={task.lightspots} isNewLightspots={isNewLightspots} />
          </Lines>
        </Top>
        <RequestNote
          gift_id={task.gift_id}
          intent_msg={task.intent_msg}
          riskText={task.cards?.risk_text}
          onPress={onNotePress}
        />
        {operateElement || <OperateRow taskId={task.id} {...actions} />}
      </Card>
    </Faded>
  )
}
