/*
 * Asks for the name of a group, be it new or renamed, and hands the trimmed text to onConfirm. The
 * parent decides whether the dialog is visible; the dialog itself holds just the typed text and
 * sets it back at each opening. The confirm button and the keyboard's submit key share one way
 * through send, where the answer's code decides about closing.
 */
import { useRef, useState } from 'react'
import { TextInput } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { part, text as textPart, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import type { GroupKind } from '@/page/recruit/bank/talentGroups'

interface Answer {
  /** 0 closes the dialog. */
  code?: number
  /**
   * Shown as a toast after success and refusal alike; nothing is shown when it is empty or
   * missing.
   */
  msg?: string
}

interface Props {
  visible: boolean
  title: string
  /** What the group is called so far. */
  text?: string
  groupType?: GroupKind
  /**
   * Should answer a failure with a code other than 0. A rejection skips both the closing and the
   * toast here and goes on to useSending.
   */
  onConfirm: (name: string, groupType?: GroupKind) => Promise<Answer>
  /**
   * Called just before onClose when the member leaves without confirming, and not after a success.
   */
  onCancle?: () => void
  onClose: () => void
}

/**
 * Counts the raw text in UTF-16 units, before trimming: spaces count, and many an emoji counts as
 * 2.
 */
const longest = 20

/**
 * Count has a fixed height of 17, so the box keeps its size when the first letter makes the
 * counter appear.
 */
const { Bar, Title, Side, Cancel, Confirm, Box, Input, Count } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', alignItems: 'center', height: 52, paddingHorizontal: 20 }),
  Title: textPart({
    flex: 1,
    fontSize: 17,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Side: touchable({ paddingVertical: 8 }, { busy: { opacity: 0.5 } }),
  Cancel: textPart({ fontSize: 16, color: tokens['common-tertiary'] }),
  Confirm: textPart({ fontSize: 16, color: tokens['common-blue'] }),
  Box: view({ marginHorizontal: 20, marginBottom: 24, gap: 8 }),
  Input: part(TextInput, {
    height: 48,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 16,
    color: tokens['common-primary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Count: textPart({ height: 17, fontSize: 12, lineHeight: 17, textAlign: 'right', color: tokens['common-tertiary'] }),
}))

/** Asks for the name of a group. It stays open until the server has taken it. */
export function GroupNameDialog({ visible, title, text = '', groupType, onConfirm, onCancle, onClose }: Props) {
  const { tokens } = useTheme()
  const input = useRef<TextInput>(null)
  const [typed, type] = useState(text)
  const [wasVisible, setWasVisible] = useState(visible)
  // Setting state while rendering makes React render again before it paints, so the dialog never
  // flashes the text of last time, as it could with an effect. wasVisible has to be set too, or
  // the condition would hold for ever. If "AB" was changed to "ABC" and cancelled, the next
  // opening shows "AB" again. A new `text` while the dialog is open is not taken over, which
  // protects what is being typed.
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) type(text)
  }
  const { isSending, send } = useSending(async () => {
    // "AB " is sent as "AB", and spaces alone count as no name and never reach onConfirm.
    const name = typed.trim()
    if (!name) return toast('分组名不能为空')
    const { code, msg } = await onConfirm(name, groupType)
    // Only exactly 0 closes; an answer without a code leaves the dialog open.
    if (code === 0) onClose()
    if (msg) toast(msg)
  })
  // The cancel button and the modal's own closing both end here, so onCancle hears of either.
  const cancel = () => {
    onCancle?.()
    onClose()
  }
  return (
    <PopupModal
      visible={visible}
      showTitle={false}
      closable={false}
      footer={null}
      onClose={cancel}
      // A field that takes the focus before its modal is there gets no keyboard on Android.
      modalShow={() => input.current?.focus()}
    >
      <Bar>
        <Side accessibilityRole="button" hitSlop={8} onPress={cancel}>
          <Cancel>取消</Cancel>
        </Side>
        <Title accessibilityRole="header" numberOfLines={1}>
          {title}
        </Title>
        <Side accessibilityRole="button" hitSlop={8} busy={isSending} onPress={send}>
          <Confirm>确定</Confirm>
        </Side>
      </Bar>
      <Box>
        <Input
          ref={input}
          accessibilityLabel={title}
          value={typed}
          onChangeText={type}
          onSubmitEditing={send}
          placeholder="请输入"
          placeholderTextColor={tokens['common-tertiary']}
          maxLength={longest}
        />
        <Count>{typed ? `${typed.length}/${longest}` : ''}</Count>
      </Box>
    </PopupModal>
  )
}
