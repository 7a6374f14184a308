import { useRef, useState } from 'react'
import { useSending } from '@/core/form/useSending'
import type { HuntStateOption } from '@/page/job/hunting/HuntStateOption'

interface Options {
  save: (option: HuntStateOption) => Promise<unknown>
  onSaved: (option: HuntStateOption) => void
}

/** A tap says how open the member is for other work, without a button. Of several taps the last one is what stays. */
export function useHuntStateChoice({ save, onSaved }: Options) {
  const [shown, show] = useState<HuntStateOption>()
  const latest = useRef<HuntStateOption>(undefined)
  const { isSending, send } = useSending(async () => {
    let saved: HuntStateOption | undefined
    try {
      while (latest.current && latest.current !== saved) {
        const sent = latest.current
        await save(sent)
        saved = sent
      }
    } catch (error) {
      // An earlier tap may have been stored: recruiters go by that one.
      show(saved)
      throw error
    }
    if (saved) onSaved(saved)
  })
  const choose = (option: HuntStateOption) => {
    latest.current = option
    show(option)
    void send()
  }
  return { isSending, chosenId: shown?.id, choose }
}
