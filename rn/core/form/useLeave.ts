import { useEffect } from 'react'
import { setEnableFlingBack } from '@/core/device/swipe'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import { useBackButton } from '@/core/navigation/useBackButton'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { doubleTap } from '@/core/util/doubleTap'

/** Hears that the question stands there, and its answer. */
type OnQuestion = (event: 'all.show' | 'cancel.click' | 'confirm.click') => void

interface Options {
  /** In the place of just closing the page. */
  close?: () => void
  /** In the place of the question whether what was written may be lost. */
  ask?: () => void
  onQuestion?: OnQuestion
  /** The page has other forms: this one minds the back button only while it has something to lose. */
  isOneOfSeveral?: boolean
}

const lastQuestion = forRun(() => ({ at: 0 }))

/** Asks whether what was written may be lost, and leaves if so. */
export function askToLeave(leave: () => void, onQuestion?: OnQuestion) {
  const question = lastQuestion()
  // The second of two quick taps would leave a question over the page below.
  if (Date.now() - question.at < doubleTap) return
  question.at = Date.now()
  onQuestion?.('all.show')
  const cancel = () => {
    question.at = 0
    onQuestion?.('cancel.click')
  }
  const confirm = () => {
    question.at = 0
    onQuestion?.('confirm.click')
    leave()
  }
  const buttons = [
    { text: '取消', onPress: cancel },
    { text: '放弃', onPress: confirm },
  ]
  showDialog('', '内容尚未保存，确认放弃吗', buttons, true)
}

/**
 * Leaves the page, and asks first where that would lose something. The back button does the same. Not for a modal: when
 * that goes, it would give the swipe back to a page that still has something to lose. It takes `askToLeave`.
 */
export function useLeave(isChanged: boolean, { close, ask, onQuestion, isOneOfSeveral }: Options = {}) {
  const { react_id } = usePageContext()
  const closePage = () => (close ? close() : goBack(react_id))
  const question = ask ?? (() => askToLeave(closePage, onQuestion))
  const leave = () => (isChanged ? question() : closePage())
  useBackButton(() => (isOneOfSeveral && !isChanged ? false : leave()))

  useEffect(() => {
    if (!isChanged) return
    // A swipe would ask nobody.
    setEnableFlingBack(react_id, false)
    return () => setEnableFlingBack(react_id, true)
  }, [react_id, isChanged])
  return leave
}
