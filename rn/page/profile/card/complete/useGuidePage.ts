/*
 * Runs a page that completes the card: it reports the opening, has the card judged once loaded,
 * validates and saves, and leads on or closes. The card lives in the editor; here are kept only
 * whether a save was tried and whether one succeeded. A save goes from `handleSave` through the
 * form's validation to `useCardSave`, whose `leave` calls `handleSaveCallback`. The options can
 * take over the steps after a save and at the close.
 */
import { useEffect, useRef, useState } from 'react'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { setEnableFlingBack } from '@/core/device/swipe'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { askToLeave } from '@/core/form/useLeave'
import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeEmitter } from '@/core/host/KeltoNativeEmitter'
import { leavingPages } from '@/core/navigation/goBack'
import { useBackButton } from '@/core/navigation/useBackButton'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { pingEvent } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { BusinessCard_onSaveCallback } from '@/page/profile/card/afterCardSave'
import { useCard, useCardEditor, useCardStatus } from '@/page/profile/card/CardRoot'
import type { GuidePage, GuidePageOptions } from '@/page/profile/card/complete/GuidePage'
import { checkCard } from '@/page/profile/card/editor/checkCard'
import type { CardFormsHandle } from '@/page/profile/card/form/CardForms'
import { useCardSave } from '@/page/profile/card/useCardSave'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'

/** By which the server and the records know these pages. */
const pageType = 'BaseProfileGuideCompletePage'

const { Realname, Company, Position } = BadInputInterceptType
/**
 * Judged at the opening if the page names no fields of its own. An empty list from the page stays
 * empty.
 */
const usuallyJudged = [Realname, Company, Position]

const route = record({ examine_id: text })

/** What a page that completes the card does, from its opening to where it leads. */
export function useGuidePage(options: GuidePageOptions) {
  const { pingV2EventNamePre, onClose, afterSave, fieldCheckList, pageResultCallBack } = options
  const editor = useCardEditor()
  const { examine_id } = useRoute(route)
  const closeStep = useGuideStepClose()
  const form = useRef<CardFormsHandle>(null)
  // A ref, since nothing drawn depends on it. `onClose` learns from it whether the member leaves
  // after a save.
  const isSaved = useRef(false)
  const [saveClicked, setSaveClicked] = useState(false)
  const track = (suffix: string, fields?: object) => pingEvent(editor.page, `${pingV2EventNamePre}_${suffix}`, fields)

  const page: GuidePage = {
    props: {
      status: useCardStatus(),
      userInfo: useCard(card => card),
      oldUserInfo: useCard((_card, loaded) => loaded),
      updateInfo: editor.updateInfo,
    },
    context: editor.page,
    close: closeStep,
    handleSaveCallback: res =>
      afterSave ? afterSave(page, res) : BusinessCard_onSaveCallback(res, editor.card, editor.page),
    handleSave(isSilent = false) {
      // The foot and the bar each have a save button. While a save is under way or the page is
      // leaving, a further press does nothing.
      if (editor.sending.getState().isSending || leavingPages().has(editor.page.react_id)) return
      setSaveClicked(true)
      const result = form.current?.validateValues(isSilent, ['gender'])
      // A result means a fault in the rows: it is recorded and nothing is sent.
      if (result) return track('next_btn_click', { result })
      // `save` is declared further down. That works because `handleSave` runs only after the
      // render has finished.
      void save()
      sendNativeBroadcast('broadcast_to_webview', {
        action: 'Profile_Guide_Complete_Page_On_Click_Save',
        data: { result: '' },
      })
    },
  }
  const needCheckList = fieldCheckList?.(page.props, editor.page)
  const { save } = useCardSave({
    source: pageType,
    faultsOf: () => [],
    needCheckList,
    leave(res) {
      // Set before the callback, which may close the page and so reach `onClose`.
      isSaved.current = true
      page.handleSaveCallback(res)
    },
  })

  const { status } = page.props
  const judge = useEffectEvent(() => checkCard(editor, pageType, needCheckList ?? usuallyJudged))
  useEffect(() => {
    // Runs when the status becomes `finished`, not at each edit of the card.
    if (status === 'finished') void judge()
  }, [status])

  const open = useEffectEvent(() => {
    const { react_id } = editor.page
    track('view_show', examine_id ? { examine_id } : {})
    setEnableFlingBack(react_id, false)
    KeltoNative.forbidContentMoveWithKeyboard?.(react_id)
  })
  useEffect(() => open(), [])

  const hearResult = useEffectEvent((result: { data?: string }) => pageResultCallBack?.(page, result))
  // The effect depends on this boolean, not on the function. A callback made anew in each render
  // keeps the listener in place, and `hearResult` still calls the latest one.
  const hearsResults = Boolean(pageResultCallBack)
  useEffect(() => {
    if (!hearsResults) return
    const listener = KeltoNativeEmitter.addListener('action.page.result', result => hearResult(result))
    return () => listener.remove()
  }, [hearsResults])

  const leave = useEffectEvent(() => {
    // It may have been saved while the question stood there.
    if (leavingPages().has(editor.page.react_id)) return
    if (onClose) onClose(page, isSaved.current)
    else closeStep()
  })
  // Changed entries are given up only after a question; an unchanged card closes at once.
  const close = useTapOnce(() => (editor.isChanged ? askToLeave(leave) : leave()))
  // The system's back button takes the same way, question included.
  useBackButton(close)
  return { page, form, saveClicked, close }
}
