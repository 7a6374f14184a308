/*
 * Shows one request as a row of a list: the person and their note lead to the profile, and the
 * area beside them offers the answers or tells the one already given. A tap on accept or ignore
 * goes through `useTaskAnswers`, under the rules that belong to `from`. The outcome comes back
 * through the watched record and not through a new prop, which is why the card is an observer and
 * follows news about its request by itself.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { UserV3 } from '@/core/member/UserV3'
import { watchRecord } from '@/core/store/sharedRecord'
import { taskCardRules } from '@/page/network/request/cardRules'
import { type FriendRequestTask, isKind } from '@/page/network/request/FriendRequestTask'
import { followTasks } from '@/page/network/request/followTasks'
import { getTaskTexts } from '@/page/network/request/pendingHighlight'
import { RequestNote } from '@/page/network/request/RequestNote'
import { TaskNameRow } from '@/page/network/request/TaskNameRow'
import { TaskOperateArea } from '@/page/network/request/TaskOperateArea'
import { openRequester, openTaskChat } from '@/page/network/request/taskOpeners'
import { useTaskAnswers } from '@/page/network/request/useTaskAnswers'
import { openCompleteGuideRNPage } from '@/page/person/openCompleteGuideRNPage'

interface Props {
  task: FriendRequestTask
  /** The list that the card stands in, as the server knows it. */
  from?: string
  /** The member's own record. */
  myInfo?: UserV3
  /** What the list records of each tap. */
  trackParams?: Record<string, unknown>
  /** Runs before anything is done about the request. */
  onOperate?: () => void
}

const { Card, Row, Person, Lines, Career } = makeParts(tokens => ({
  Card: view({ paddingVertical: 14, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Person: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Lines: view({ flex: 1 }),
  Career: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** A request in a list of them. It stays where it is, and says how it was answered. */
export const NetworkTaskCard = observer(function NetworkTaskCard({
  task: record,
  from,
  myInfo,
  trackParams,
  onOperate,
}: Props) {
  // What is drawn and answered is `task`, the watched form, while `followTasks` gets the prop
  // `record` in a list of one. That lets a card with no list around it still show that it was
  // answered.
  const task = watchRecord(record)
  // It may stand in no list.
  useEffect(() => followTasks(change => change([record])), [record])
  // The rules are made anew when `from` changes, not on each render.
  const rules = useMemo(() => taskCardRules(from), [from])
  // Handed to `useTaskAnswers` for the case that the member's own card has to be completed first.
  const completeCard = () => openCompleteGuideRNPage({ from }, true)
  const answer = useTaskAnswers({ myInfo, rules, completeCard })
  // With an id or type that is missing or 0, a tap on accept does nothing, though the button is
  // still shown. Ignoring does not depend on this.
  const canAccept = Boolean(task.id && task.type)
  const { career } = getTaskTexts(task)
  // Requests of the kinds `alumni` and `profile` have no person to open, so the row is disabled
  // and the note gets no handler. `isKind` compares numbers, so a type of "10000" counts as
  // `profile` too.
  const hasProfile = !isKind(task, 'alumni', 'profile')
  const openProfile = () => openRequester(task)
  // Shared by the two places that open the profile, so both are recorded alike. `action` comes
  // after the spread and so wins over an `action` in `trackParams`.
  const toProfile = { object: 'list', exposure: false, extra: { ...trackParams, action: 'profile' } }

  return (
    <Card>
      <Row>
        <ExposureTracker {...toProfile}>
          <Person disabled={!hasProfile} pressThrottle={500} onPress={openProfile}>
            <Avatar uri={task.icon} size="l" shape="round" />
            <Lines>
              <TaskNameRow task={task} />
              {career ? <Career numberOfLines={2}>{career}</Career> : null}
            </Lines>
          </Person>
        </ExposureTracker>
        <TaskOperateArea
          done={task.done}
          canChat={isKind(task, 'friend')}
          canIgnore={!isKind(task, 'alumni')}
          trackParams={trackParams}
          onOperate={onOperate}
          onIgnore={() => answer(task, 'ignore')}
          onAccept={() => canAccept && answer(task, 'accept')}
          onChat={() => openTaskChat(task)}
        />
      </Row>
      <ExposureTracker {...toProfile}>
        <RequestNote
          gift_id={task.gift_id}
          intent_msg={task.intent_msg}
          riskText={task.cards?.risk_text}
          onPress={hasProfile ? openProfile : undefined}
        />
      </ExposureTracker>
    </Card>
  )
})
