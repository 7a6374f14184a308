import { useEffect, useState } from 'react'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { countVisit, isDoneToday, markDone } from '@/page/member/sign/signDays'
import { DAILY_SIGN_IN_KEY, DAILY_SIGN_IN_NOTIFY_KEY, fetchNotifyText } from '@/page/member/sign/signInfo'

interface Options {
  /** What the server says of today. */
  isSigned: boolean
  /** Another one is another visit. */
  turn: number
  /** Asks the server again, and answers what it says then. */
  reload: () => Promise<boolean>
}

/** For how long the notice shows, in milliseconds. */
const noticeTime = 3000

/** Signing in, once a day, and the notice that follows. */
export function useDailySignIn({ isSigned, turn, reload }: Options) {
  const { u = '' } = usePageContext().auth_info
  const [wasSignedHere, setSignedHere] = useState(false)
  const [notice, setNotice] = useState('')

  // biome-ignore lint/correctness/useExhaustiveDependencies: another turn may come on another day
  useEffect(() => {
    let isOpen = true
    void countVisit(u)
    void isDoneToday(DAILY_SIGN_IN_KEY, u).then(isDone => isOpen && setSignedHere(isDone))
    return () => {
      isOpen = false
    }
  }, [u, turn])

  useEffect(() => {
    if (!notice) return
    const timer = setTimeout(() => setNotice(''), noticeTime)
    return () => clearTimeout(timer)
  }, [notice])

  const { isSending, send } = useSending(async () => {
    const text = await fetchNotifyText()
    // The notice never fails: only the server knows whether the day counts.
    if (!(await reload())) return toast('签到失败，请稍后再试')
    setSignedHere(true)
    void markDone(DAILY_SIGN_IN_KEY, u)
    if (await isDoneToday(DAILY_SIGN_IN_NOTIFY_KEY, u)) return
    void markDone(DAILY_SIGN_IN_NOTIFY_KEY, u)
    setNotice(text)
  })
  return { isSigned: isSigned || wasSignedHere, notice, isSending, signIn: send }
}
