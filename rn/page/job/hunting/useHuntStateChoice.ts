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
    try {
      let saved: HuntStateOption | undefined
      while (latest.current && latest.current !== saved) {
        saved = latest.current
        await save(saved)
      }
      if (saved) onSaved(saved)
    } catch (error) {
      show(undefined)
      throw error
    }
  })
  const choose = (option: HuntStateOption) => {
    latest.current = option
    show(option)
    void send()
  }
  return { isSending, chosenId: shown?.id, choose }
}
