import { basicInfoChanged } from '@/core/events/userInfoChanged'
import { toast } from '@/core/message/toast'
import { leavingPages } from '@/core/navigation/goBack'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { BusinessCard_onSaveCallback } from '@/page/profile/card/afterCardSave'
import { useCardEditor, useCardSending } from '@/page/profile/card/CardRoot'

interface Options {
  /** Names the page to the server. */
  source: string
  /** What keeps the card from being saved. The first text is told. */
  faultsOf: (card: BusinessCard, loaded: BusinessCard) => readonly string[]
  /** What the server judges of the card. Without it that is up to the server. */
  needCheckList?: readonly string[]
  /** What follows a save, before the page closes. */
  afterSave?: (card: BusinessCard, loaded: BusinessCard) => Promise<void> | void
  /** In the place of where the page's route leads. */
  leave?: (res: { user?: object }) => void
}

/** Saves the page's card, tells the others, and leaves to where the page leads. */
export function useCardSave({ source, faultsOf, needCheckList, afterSave, leave }: Options) {
  const editor = useCardEditor()
  const isSending = useCardSending()
  const save = useEffectEvent(() =>
    editor.sending.run(async () => {
      const { card, loaded } = editor
      const [fault] = faultsOf(card, loaded)
      if (fault) return toast(fault)
      const res = await editor.save(source, needCheckList)
      if (!res) return
      basicInfoChanged.send({})
      await afterSave?.(card, loaded)
      toast('保存成功')
      // Who has closed the page meanwhile is somewhere else by now.
      if (leavingPages().has(editor.page.react_id)) return
      if (leave) leave(res)
      else BusinessCard_onSaveCallback(res, card, editor.page)
    }),
  )
  return { isSending, save }
}
