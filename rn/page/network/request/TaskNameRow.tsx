/*
 * Lays out the name, level icon, certification mark and activity text on one line, and hides the
 * activity text when room is short. This takes more than one render: layout events report the
 * widths of the row and of the activity text, state keeps them, and the next render works out from
 * them what shows and how wide the name may be.
 */
import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { isCompanyJudge, isPositionJudge } from '@/components/member/judge'
import { MemberLevelIcon } from '@/components/member/MemberLevelIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'
import { getHighlightNameMaxWidth, shouldShowActiveStatus } from '@/page/network/request/nameRoom'
import { getTaskTexts } from '@/page/network/request/pendingHighlight'

const { Row, Name, Active } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' }),
  Name: text({ flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: tokens['common-primary'] }),
  Active: text(
    { flexShrink: 0, marginLeft: 6, fontSize: 12, lineHeight: 16, color: tokens['vip-text'] },
    // It is measured all the same.
    { isHidden: { position: 'absolute', opacity: 0 } },
  ),
}))

const levelPlace = { marginLeft: 4 }
/**
 * Rounds up so that no fraction is lost: 41.2 counts as 42.
 */
const widthOf = ({ nativeEvent }: LayoutChangeEvent) => Math.ceil(nativeEvent.layout.width)

/** Who asks, and when they were here where there is room for it. */
export function TaskNameRow({ task }: { task: FriendRequestTask }) {
  const { cards = {}, active_status = '' } = task
  // Stays 0 until the first layout event, so the first render decides without a real width.
  const [containerWidth, setContainerWidth] = useState(0)
  // The text is kept beside its width to show which text was measured. After active_status
  // changes, the old width no longer matches and counts as 0 until the new text is laid out.
  const [measured, setMeasured] = useState({ text: '', width: 0 })
  // Decides both whether the icon is drawn and whether room is set aside for it, so the two cannot
  // disagree.
  const hasVipLevel = Boolean(cards.vip_level) && cards.vip_status === 1
  const room = {
    containerWidth,
    activeStatusWidth: measured.text === active_status ? measured.width : 0,
    hasVipLevel,
    hasCertification: isPositionJudge(cards) || isCompanyJudge(cards),
  }
  const showActiveStatus = shouldShowActiveStatus(room)
  // Comes after the decision on the activity text, because the name's width depends on whether
  // that text shows.
  const maxWidth = getHighlightNameMaxWidth({ ...room, showActiveStatus })
  return (
    <Row onLayout={event => setContainerWidth(widthOf(event))}>
      <Name numberOfLines={1} style={{ maxWidth }}>
        {getTaskTexts(task).title}
      </Name>
      {hasVipLevel ? (
        <MemberLevelIcon
          vipInfo={{ level: cards.vip_level, status: cards.vip_status }}
          height={12}
          fr="network_task_card"
          u2={cards.ktid}
          style={levelPlace}
        />
      ) : null}
      {getContactVImageByUser({ userInfo: cards, componentParams: { isUIV6: true } })}
      {active_status ? (
        <Active
          // Another text is measured anew, though it may be as wide.
          key={active_status}
          numberOfLines={1}
          isHidden={!showActiveStatus}
          aria-hidden={!showActiveStatus}
          onLayout={event => setMeasured({ text: active_status, width: widthOf(event) })}
        >
          {active_status}
        </Active>
      ) : null}
    </Row>
  )
}
