/*
 * Draws one row of a list of people: the person's card, a button that leads to a conversation, and
 * beneath them a line naming what the member is told about. The person comes in as `row`, while
 * the ways to act come from `useSPAttention`, so taps do nothing unless a provider stands around
 * the list. Tapping the line hands the row to `chooseOptions`; the button calls one handler of
 * `_action`.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { AttentionRow } from '@/page/network/attention/attentionPeople'
import { FOLLOW_OPTIONS } from '@/page/network/attention/followOptions'
import { useSPAttention } from '@/page/network/attention/SPAttentionContext'
import { PersonCard } from '@/page/network/card/PersonCard'

interface Props {
  row: AttentionRow
  index: number
  /** The list, as the records know it. */
  from: string
}

const { Frame, Watching, Words } = makeParts(tokens => ({
  Frame: view({ backgroundColor: tokens['bg-card'] }),
  Watching: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 16,
    marginTop: -4,
    marginLeft: 76,
    paddingBottom: 12,
  }),
  Words: text({ flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-link'] }),
}))

const besideName = { marginTop: 10 }

/** Somebody to whom the member pays attention: the way to them, and of what the member is told. */
export const AttentionCard = observer(function AttentionCard({ row, index, from }: Props) {
  const { tokens } = useTheme()
  const { chooseOptions } = useSPAttention()
  // A change of options is written into the same row object, so it is read through `watchRecord`
  // and not straight from the props.
  const { uid, card, follow_options: chosen = [] } = watchRecord(row)
  if (!card) return null
  const { lock } = watchRecord(card)
  // Names keep the order of `FOLLOW_OPTIONS`, and unknown types drop out: `['op_new_feed',
  // 'op_login_in']` is shown as '上线提醒·发布新帖子'.
  const told = FOLLOW_OPTIONS.filter(({ type }) => chosen.includes(type)).map(({ text }) => text)
  return (
    <Frame>
      <PersonCard
        card={card}
        index={index}
        from={from}
        exposure_key={String(uid)}
        getOperationView={lock ? undefined : <ChatButton row={row} />}
      />
      <Watching hitSlop={8} onPress={() => chooseOptions?.(row)}>
        <IconPicture kind="bell" size={14} color={tokens['common-link']} />
        <Words numberOfLines={1}>{told.length > 0 ? `特别关注：${told.join('·')}` : '设为特别关注'}</Words>
      </Watching>
    </Frame>
  )
})

const ChatButton = observer(function ChatButton({ row: { uid, card = {} } }: { row: AttentionRow }) {
  const { _action, isRecruiter, mycard } = useSPAttention()
  const { dist, is_fc, is_send_direct_chat } = watchRecord(card)
  const person = { uid }
  // The first match wins: with `dist` or `is_fc` at 1 even a recruiter gets plain messages. Only
  // after that does `isRecruiter` count.
  const [words, write] =
    dist === 1 || is_fc === 1
      ? ['发消息', () => _action?.handleSendMsg(person)]
      : isRecruiter && is_send_direct_chat
        ? ['继续沟通', () => _action?.handleContinueDC(person)]
        : isRecruiter
          ? ['立即沟通', () => _action?.handleDirectChat(person)]
          : ['极速联系', () => _action?.handleFastChat(person, mycard)]
  return (
    <Button type="button_s_exact_blue_round" style={besideName} onClick={useTapOnce(write)}>
      {words}
    </Button>
  )
})
