/*
 * Lets the member tick options for one person and saves them through `saveAttention`. The ticks
 * live in local state until confirmed; a successful save broadcasts the new options, after which
 * the sheet says so and closes. Paid options and the limit of watched people both lead to the
 * membership page.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { CheckMark } from '@/components/choice/CheckMark'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { LabelTag } from '@/components/tag/LabelTag'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { RequestError } from '@/core/request/RequestError'
import { type AttentionRow, saveAttention, tooManyWatched } from '@/page/network/attention/attentionPeople'
import {
  ATTENTION_DEFAULT_OPTIONS,
  FOLLOW_LIMIT_DEFAULT_MSG,
  FOLLOW_OPTIONS,
  MEMBER_ATTENTION_SPECIAL_OPTIONS,
  MEMBER_URL_DEFAULT,
} from '@/page/network/attention/followOptions'

interface Props {
  row: AttentionRow
  visible: boolean
  isMember: boolean
  onClose: () => void
}

const { Option, Name, Foot } = makeParts(tokens => ({
  Option: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, height: 52, paddingHorizontal: 16 }),
  Name: text({ fontSize: 15, color: tokens['common-primary'] }),
  Foot: view({ gap: 12, paddingTop: 12, paddingHorizontal: 16 }),
}))

const atEnd = { marginLeft: 'auto' } as const

/** Asks of what the member wants to be told about somebody. */
export default function FollowOptionsSheet({ row, visible, isMember, onClose }: Props) {
  return (
    <PopupModal visible={visible} title={`特别关注${row.card?.name ?? ''}`} footer={null} onClose={onClose}>
      <Options row={row} isMember={isMember} onClose={onClose} />
    </PopupModal>
  )
}

/**
 * Confirming needs at least one tick. To stop watching there is a button of its own, which saves
 * an empty list whatever is ticked.
 */
function Options({ row, isMember, onClose }: Omit<Props, 'visible'>) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { uid = '', follow_options = [] } = row
  // Taken once at mounting: saving changes `follow_options` on the row while the sheet is still
  // up, and the button to stop watching would otherwise come or go.
  const [isWatched] = useState(follow_options.length > 0)
  // Somebody not yet watched starts with 'op_new_feed' ticked, so confirming at once is already a
  // valid choice.
  const [chosen, choose] = useState(isWatched ? follow_options : ATTENTION_DEFAULT_OPTIONS)
  const openMembership = () => openSchemaThrottle(page, MEMBER_URL_DEFAULT)

  const toggle = (type: string) => {
    // Unticking comes before the membership check, so paid options chosen earlier can be dropped
    // without a membership. Ticking 'op_login_in' without one opens the membership page and leaves
    // `chosen` as it was.
    if (chosen.includes(type)) choose(chosen.filter(other => other !== type))
    else if (!isMember && MEMBER_ATTENTION_SPECIAL_OPTIONS.includes(type)) openMembership()
    else choose([...chosen, type])
  }

  const { isSending, send: save } = useSending(async (options: string[]) => {
    try {
      await saveAttention(uid, options)
    } catch (error) {
      const { err_code, msg } = error as RequestError
      // Compared as a number, so '30063' matches as well as 30063. Any other error is thrown on to
      // `useSending`.
      if (Number(err_code) !== tooManyWatched) throw error
      // The first line becomes the title and the second the text; the default message gives
      // '特别关注人数已超上限' and '升级会员，提高可关注人数'.
      const [title = '', text = ''] = (msg || FOLLOW_LIMIT_DEFAULT_MSG).split('\n')
      showDialog(title, text, [{ text: '知道了' }, { text: '升级会员', onPress: openMembership }])
      // Leaves before the toast and `onClose`, so the sheet stays open with its ticks.
      return
    }
    toast(options.length > 0 ? '已特别关注' : '已取消特别关注')
    onClose()
  })

  return (
    <>
      {FOLLOW_OPTIONS.map(({ type, text, vip, icon }) => {
        const isChosen = chosen.includes(type)
        return (
          <Option key={type} accessibilityRole="checkbox" aria-checked={isChosen} onPress={() => toggle(type)}>
            <IconPicture kind={icon} size={20} color={tokens['common-secondary']} />
            <Name>{text}</Name>
            {vip ? <LabelTag label="会员" color={tokens['vip-text']} backgroundColor={tokens['tag-gray-bg']} /> : null}
            <CheckMark checked={isChosen} style={atEnd} />
          </Option>
        )
      })}
      <Foot>
        <Button
          type="button_xl_block_blue_round"
          disabled={chosen.length === 0}
          sending={isSending}
          onClick={() => save(chosen)}
        >
          确定
        </Button>
        {isWatched ? (
          <Button type="button_xl_block_gray_round" onClick={() => save([])}>
            取消特别关注
          </Button>
        ) : null}
      </Foot>
    </>
  )
}
