/*
 * Edits one text field in a full-screen modal and hands the result back to the form that opened
 * it. The typed text lives here until it is saved, so the form sees nothing of a draft. Saving
 * runs through a chain of checks, the owner's own before the server's, and each can stop it with
 * the modal still open. Leaving by the back button or the system's back asks first if the text has
 * changed.
 */
import { useRef, useState } from 'react'
import { type KeyboardTypeOptions, Modal, TextInput } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { askToLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import type { InterceptType } from '@/page/profile/edit/badInput'
import { useCheckEntry } from '@/page/profile/edit/suggest/useCheckEntry'

/**
 * Carries the text exactly as typed; spaces at the ends are not trimmed here.
 */
interface Field {
  value: string
}

interface Props {
  /** What the field is called in the records. */
  type: string
  title: string
  value?: string
  /** 0 for none. */
  limit?: number
  placeholder?: string
  /** Makes room for several lines. */
  isLong?: boolean
  keyboardType?: KeyboardTypeOptions
  /** As what the server judges the text before it is taken. */
  badInputInterceptType?: InterceptType
  /** False while too much is under review. */
  allowSave?: boolean
  /** Answers whether the text will do; it has told the member what is wrong. */
  checkBeforeSave?: (field: Field) => boolean | Promise<boolean>
  /**
   * Gets changed text that has passed the checks, just before onClose is called.
   */
  onSave: (field: Field) => void
  /**
   * The owner has to unmount the component here, because its Modal is visible for as long as it is
   * mounted.
   */
  onClose: () => void
}

/**
 * The long input is 124 high: four lines of 25, and 12 of padding above and below.
 */
const { Layer, Box, Input, Count } = makeParts(tokens => ({
  Layer: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Box: view({ margin: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Input: part(
    TextInput,
    { height: 52, paddingVertical: 0, fontSize: 17, color: tokens['common-primary'] },
    { long: { height: 124, paddingVertical: 12, lineHeight: 25, textAlignVertical: 'top' } },
  ),
  Count: text({ marginHorizontal: 16, fontSize: 12, textAlign: 'right', color: tokens['common-tertiary'] }),
}))

/** A page over the form for one of its fields. What the server refuses never reaches the form. */
export function FieldInputPage({
  type,
  title,
  value = '',
  limit = 0,
  placeholder = '请输入',
  isLong = false,
  keyboardType,
  badInputInterceptType,
  allowSave = true,
  checkBeforeSave,
  onSave,
  onClose,
}: Props) {
  const { tokens } = useTheme()
  const { auth_info } = usePageContext()
  const input = useRef<TextInput>(null)
  // value only sets the starting text. A later value does not replace what was typed, but it is
  // what typed is compared with from then on.
  const [typed, write] = useState(value)
  const checkEntry = useCheckEntry()
  const leave = () => (typed === value ? onClose() : askToLeave(onClose))

  const { isSending, send: save } = useSending(async () => {
    // Comes first so that unchanged text closes the page even while allowSave is false, and
    // without a call to onSave.
    if (typed === value) return onClose()
    if (!allowSave) return toast('经历内容审核中，请勿频繁修改')
    if (checkBeforeSave && !(await checkBeforeSave({ value: typed }))) return
    // Emptying a field skips the server's judgement. In the entry, type is the kind of check, and
    // the field's own type travels as from.
    if (badInputInterceptType && typed) {
      const entry = { value: typed, type: badInputInterceptType, tmp_auth_info: auth_info, from: type }
      if (!(await checkEntry(entry)).isOk) return
    }
    onSave({ value: typed })
    onClose()
  })

  // Focus waits for onShow, when the modal is up. A limit of 0 turns into undefined, since a
  // maxLength of 0 would let nothing be typed. With several lines onSubmitEditing stays unset, so
  // the return key does not save.
  return (
    <Modal
      visible
      transparent
      animationType="slide"
      statusBarTranslucent
      onShow={() => input.current?.focus()}
      onRequestClose={leave}
    >
      <Layer>
        <TitleBar
          title={title}
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={<RightButton onPress={save}>保存</RightButton>}
        />
        <Box>
          <Input
            ref={input}
            long={isLong}
            multiline={isLong}
            keyboardType={keyboardType}
            accessibilityLabel={title}
            value={typed}
            editable={!isSending}
            maxLength={limit || undefined}
            onChangeText={write}
            onSubmitEditing={isLong ? undefined : save}
            placeholder={placeholder}
            placeholderTextColor={tokens['common-tertiary']}
          />
        </Box>
        {limit ? <Count>{`${typed.length}/${limit}`}</Count> : null}
      </Layer>
    </Modal>
  )
}
