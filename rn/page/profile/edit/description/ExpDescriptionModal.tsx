/*
 * Edits a description in a modal over the form, with examples while it is empty and an optional
 * rewrite by the server. The draft lives here and reaches the form on saving alone. Asking for a
 * rewrite locks the input, waits for the keyboard if the input has focus, and then shows the
 * polish sheet with the draft as its text. Accepting the result replaces the draft and keeps the
 * former text for undoing; closing the sheet unlocks the input. Both saving and leaving pass
 * through checks first.
 */
import { useEffect, useRef, useState } from 'react'
import { KeyboardAvoidingView, Modal, type StyleProp, TextInput, type ViewStyle } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { askToLeave } from '@/core/form/useLeave'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { ping_profile } from '@/core/tracking/ping'
import { BadInputInterceptType, type InterceptType } from '@/page/profile/edit/badInput'
import { afterKeyboard } from '@/page/profile/edit/description/afterKeyboard'
import type { Described } from '@/page/profile/edit/description/aiDescription'
import { DescriptionExamples } from '@/page/profile/edit/description/DescriptionExamples'
import { getMeaningfulDescriptionLength, isOneCharacter } from '@/page/profile/edit/description/descriptionText'
import { PolishSheet } from '@/page/profile/edit/description/PolishSheet'
import { PROFILE_EXP_FORM_PADDING_HORIZONTAL } from '@/page/profile/edit/form/basicInfoParts'

export interface DescriptionModalProps {
  title?: string
  placeholder?: string
  description?: string
  /** What the server is told of the experience when it is to write. */
  workExp?: Described
  aiOptimizeEnabled?: boolean
  badInputInterceptType?: InterceptType
  /** False while too much of the experience is under review. */
  allowSave?: boolean
  hiddenfooter?: boolean
  /** Shown until something is written. */
  examples?: readonly { text: string }[]
  style?: StyleProp<ViewStyle>
  onClose: () => void
  onDescriptionPageSave: (saved: { description: string }) => void
}

const { Layer, Body, Input, Bar, Polish, PolishText, Undo, UndoText, Count, Footer } = makeParts(tokens => ({
  Layer: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Body: part(KeyboardAvoidingView, {
    flex: 1,
    paddingHorizontal: PROFILE_EXP_FORM_PADDING_HORIZONTAL,
    paddingBottom: 10 + calcPaddingBottom(),
  }),
  Input: part(TextInput, {
    flex: 1,
    paddingVertical: 12,
    fontSize: 16,
    lineHeight: 26,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Bar: view({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 }),
  Polish: touchable(
    { paddingHorizontal: 14, paddingVertical: 7, borderRadius: 16, backgroundColor: tokens['common-blue-bg'] },
    { off: { opacity: 0.5 } },
  ),
  PolishText: text({ fontSize: 13, fontWeight: '500', color: tokens['common-link'] }),
  Undo: touchable({ paddingVertical: 7 }),
  UndoText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Count: text({ marginLeft: 'auto', fontSize: 12, color: tokens['common-tertiary'] }),
  Footer: text({ fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
}))

/**
 * Measured by getMeaningfulDescriptionLength, not by the plain length shown in the bar.
 */
const leastForPolish = 10

/** A page over the form, for what somebody has done in a job or in their studies. */
export function ExpDescriptionModal({
  title = '经历描述',
  placeholder = '请输入',
  description = '',
  workExp,
  aiOptimizeEnabled = false,
  badInputInterceptType = BadInputInterceptType.WorkDesc,
  allowSave = true,
  hiddenfooter = false,
  examples = [],
  style,
  onClose,
  onDescriptionPageSave,
}: DescriptionModalProps) {
  const { tokens } = useTheme()
  const { req } = usePageContext()
  const input = useRef<TextInput>(null)
  // Seeded from the prop at mount; later changes to it do not touch what has been written.
  const [written, write] = useState(description)
  /** What stood there before the server's text was taken over. */
  const [ownText, keepOwnText] = useState<string>()
  // Set from the press on polish until the sheet closes. It keeps the draft from changing under
  // the request and makes further presses do nothing.
  const [aiOptimizeInputLocked, lock] = useState(false)
  const [isPolishing, showPolish] = useState(false)
  // Holds the way to cancel a wait for the keyboard. It runs on unmount, so that a late callback
  // does not try to show the sheet of a page that is gone.
  const callOff = useRef<() => void>(undefined)
  useEffect(() => () => callOff.current?.(), [])

  const track = (ping_type: string) => ping_profile({ event_name: 'profile_exp_description_page', req, ping_type })
  // Records the close before reporting it. Saving does not come through here and so is not
  // recorded as a close.
  const close = () => {
    track('close')
    onClose()
  }
  // Shared by the back button and the system's request to close. The confirmation gets close
  // itself, so the tracking happens only if the member does leave.
  const leave = () => (written === description ? close() : askToLeave(close))

  // Each refusal returns with a toast and leaves the draft as it was. The text is checked before
  // the limit on changes under review, so a text that fails both gets the first message.
  const save = () => {
    if (isOneCharacter(written)) return toast('请填写有效信息')
    if (!allowSave) return toast('经历内容审核中，请勿频繁修改')
    onDescriptionPageSave({ description: written })
  }

  // Ten is enough, nine is not. This both dims the button and guards the handler.
  const canPolish = getMeaningfulDescriptionLength(written) >= leastForPolish
  const handleAIOptimize = () => {
    if (!canPolish || aiOptimizeInputLocked) return
    track('ai_optimize_click')
    // Drops an earlier wait for the keyboard before a new one may take its place in the ref.
    callOff.current?.()
    lock(true)
    // With the input focused, the sheet is shown from the callback of afterKeyboard, and its
    // cancel function is kept. Without focus there is nothing to wait for.
    if (input.current?.isFocused()) callOff.current = afterKeyboard(() => showPolish(true))
    else showPolish(true)
  }
  // Hiding and unlocking belong together: an input left locked could neither be typed in nor
  // polished again.
  const closePolish = () => {
    showPolish(false)
    lock(false)
  }
  const take = (text: string) => {
    // The sheet takes taps while it goes: the second of two would put the new text in the place of the member's own.
    if (!isPolishing) return
    // Only one step back is kept. After a second rewrite, undoing returns to the text as it stood
    // before that one, which may be the first rewrite.
    keepOwnText(written)
    write(text)
    closePolish()
  }
  // Puts the kept text back over anything typed since the rewrite, then forgets it, which takes
  // the undo button away. Undefined means nothing is kept; an empty string would still show the
  // button.
  const takeBack = () => {
    write(ownText ?? '')
    keepOwnText(undefined)
  }

  // Focus is given in onShow, when the modal is on screen. The examples give way as soon as there
  // is a character, even a space. Which kind of rewrite the sheet asks for follows from
  // badInputInterceptType, so an education form has to pass EduDesc.
  return (
    <Modal
      visible
      transparent
      animationType="slide"
      statusBarTranslucent
      onShow={() => input.current?.focus()}
      onRequestClose={leave}
    >
      <Layer style={style}>
        <TitleBar
          title={title}
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={<RightButton onPress={save}>保存</RightButton>}
        />
        <Body behavior="padding">
          <Input
            ref={input}
            multiline
            accessibilityLabel={title}
            editable={!aiOptimizeInputLocked}
            value={written}
            onChangeText={write}
            placeholder={placeholder}
            placeholderTextColor={tokens['common-tertiary']}
          />
          {written ? null : <DescriptionExamples examples={examples} />}
          <Bar>
            {aiOptimizeEnabled ? (
              <Polish activeOpacity={0.6} off={!canPolish} onPress={handleAIOptimize}>
                <PolishText>AI润色</PolishText>
              </Polish>
            ) : null}
            {ownText === undefined ? null : (
              <Undo activeOpacity={0.6} onPress={takeBack}>
                <UndoText>恢复原文</UndoText>
              </Undo>
            )}
            <Count>{written.length}字</Count>
          </Bar>
          {hiddenfooter ? null : <Footer>描述超过30个字，被推荐的概率会提升37%</Footer>}
        </Body>
        <PolishSheet
          visible={isPolishing}
          isEducation={badInputInterceptType === BadInputInterceptType.EduDesc}
          text={written}
          experience={workExp}
          onUse={take}
          onClose={closePolish}
        />
      </Layer>
    </Modal>
  )
}
