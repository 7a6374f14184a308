import { useState } from 'react'
import { SwitchRow, type SwitchRowProps } from '@/components/choice/SwitchRow'
import { useSending } from '@/core/form/useSending'

interface Props extends Omit<SwitchRowProps, 'onPress'> {
  /** Rejects when the server refuses. Once it has agreed, `isOn` follows. */
  onSave: (isOn: boolean) => Promise<unknown>
}

/** A setting: it follows the finger at once, and goes back with the reason when the server refuses. */
export function SwitchItem({ isOn, onSave, ...row }: Props) {
  const [wished, setWished] = useState<boolean>()
  if (wished === isOn) setWished(undefined)
  const shown = wished ?? isOn

  const { send } = useSending(async () => {
    setWished(!shown)
    try {
      await onSave(!shown)
    } catch (error) {
      setWished(undefined)
      throw error
    }
  })
  return <SwitchRow {...row} isOn={shown} onPress={send} />
}
