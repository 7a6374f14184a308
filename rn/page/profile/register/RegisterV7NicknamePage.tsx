/*
 * Draws the sign-up step where a nickname and an avatar are entered, and sends them before the
 * next step opens. A single NickNameStore holds what was entered; the input, the avatar part and
 * the avatarPicked event work on it, and observer redraws the page when a value read here changes.
 * The button logs the press, waits for the store's submit and then goes to step 2, while a failed
 * submit stays on the page. The store's two changed flags decide whether the title bar's ways out
 * ask first.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { RightButton } from '@/components/bar/RightButton'
import { Button } from '@/components/button/Button'
import { NicknameInput } from '@/components/input/NicknameInput'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { askToLeave, useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { avatarPicked } from '@/page/content/gossip/avatarPicked'
import { CommunityAvatar } from '@/page/profile/register/CommunityAvatar'
import { NickNameStore } from '@/page/profile/register/NickNameStore'
import { goToStep } from '@/page/profile/register/nextStep'
import {
  enterRegisterBrowse,
  forceLogout,
  isShowRegisterFirstTimeTipLogoutBtn,
  registerPing,
} from '@/page/profile/register/registerHost'
import { StepFrame } from '@/page/profile/register/StepFrame'

const failed = '设置失败，请检查网络后重试'

const { Content, Name, NameTitle, Tip, Cover } = makeParts(tokens => ({
  Content: scrollView({ paddingHorizontal: 38, paddingBottom: 40 }),
  Name: view({ marginTop: 18, marginBottom: 32 }),
  NameTitle: text({ marginBottom: 8, fontSize: 15, fontWeight: 'bold', color: tokens['common-secondary'] }),
  Tip: text(
    { marginTop: 8, fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] },
    { wrong: { color: tokens['common-red'] } },
  ),
  /** Takes the taps that the input must not have. */
  Cover: touchable({ position: 'absolute', inset: 0 }),
}))

/** The first step: the name and the picture for anonymous posts. */
export const RegisterV7NicknamePage = observer(() => {
  const context = usePageContext()
  const { react_id, auth_info } = context
  // The function form makes the store in the first render and keeps it. A plain new in the body
  // would give an empty store at each redraw and lose the typed name.
  const [nickNameStore] = useState(() => new NickNameStore())
  const { textInput, avatarUrl, isNickNameReviewing, isNicknameDuplicate, isChangedNickName, isChangedAvatar } =
    nickNameStore

  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => void nickNameStore.init(context), [])
  useAskedInFront(avatarPicked, ({ url }) => {
    // An event without a url leaves the present avatar and its changed flag alone.
    if (!url) return
    nickNameStore.updateAvatar(url)
    nickNameStore.setChangedAvatar()
  })

  const { isSending, send: goOn } = useSending(async () => {
    // Sent before the submit, so a press that fails later is counted too. Number turns the flags
    // into 1 or 0: a new name with the old avatar gives 1 and 0.
    registerPing(context, 'register_profile_v7.bottom.next_step.click', {
      step: 'comm',
      nickname_edited: Number(isChangedNickName),
      avatar_edited: Number(isChangedAvatar),
    })
    try {
      await showProgressWithDefaultTips(nickNameStore.submit())
    } catch (error) {
      // Returning here is what keeps a failed submit from reaching goToStep below.
      return toast_error_handler(error, failed)
    }
    goToStep(2, context)
  })

  const isChanged = isChangedNickName || isChangedAvatar
  const leave = useLeave(isChanged)
  // The chosen way out gets react_id at once when nothing was changed; otherwise it is handed to
  // askToLeave as a callback.
  const { send: leaveFor } = useSending((go: (react_id: string) => void) =>
    isChanged ? askToLeave(() => go(react_id)) : go(react_id),
  )

  // The duplicate flag alone does not turn the hint red: with a name that was not changed here,
  // true and false give false, and the usual rule for names is shown.
  const isWrong = isNicknameDuplicate && isChangedNickName
  // Typed text is dropped while a submit runs. During a name's review the input is not editable,
  // so Cover lies over it to answer taps with a toast. The button needs an avatar and a name that
  // is more than blanks.
  return (
    <StepFrame
      step={1}
      onLeave={leave}
      ways={
        <>
          {isShowRegisterFirstTimeTipLogoutBtn(auth_info.version) ? (
            <RightButton onPress={() => leaveFor(forceLogout)}>退出登录</RightButton>
          ) : null}
          {KeltoNative.finishWithResult ? (
            <RightButton onPress={() => leaveFor(enterRegisterBrowse)}>先逛逛</RightButton>
          ) : null}
        </>
      }
    >
      <Content keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        <CommunityAvatar store={nickNameStore} />
        <Name>
          <NameTitle>昵称</NameTitle>
          <NicknameInput
            accessibilityLabel="昵称"
            value={textInput}
            editable={!isNickNameReviewing}
            onChangeText={name => isSending || nickNameStore.onChangeInput(name)}
            onFocus={() => registerPing(context, 'register_profile_v7.comm.nickname.click')}
          />
          <Tip wrong={isWrong}>{isWrong ? '*本昵称已存在, 请重新输入' : '支持4-20个字符的中英文，数字组合'}</Tip>
          {isNickNameReviewing ? (
            <Cover accessibilityLabel="昵称审核中" onPress={() => toast('已在审核中，请先继续完成注册吧')} />
          ) : null}
        </Name>
        <Button
          type="button_xl_block_blue_round"
          disabled={textInput.trim() === '' || !avatarUrl}
          sending={isSending}
          onClick={goOn}
        >
          下一步
        </Button>
      </Content>
    </StepFrame>
  )
})
