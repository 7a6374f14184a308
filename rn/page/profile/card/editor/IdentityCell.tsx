import { memo, useState } from 'react'
import { useStore } from 'react-redux'
import { useSending } from '@/core/form/useSending'
import type { app } from '@/core/message/createRootDialog'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { identityText, shortIdentityText } from '@/page/profile/card/cardTexts'
import { CardCell } from '@/page/profile/card/editor/CardCell'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { changeIdentity } from '@/page/profile/card/editor/changeIdentity'
import { IdentityChooser } from '@/page/profile/card/identity/IdentityChooser'
import { showExpSelector } from '@/page/profile/card/identity/showExpSelector'
import type { ChooserProps } from '@/page/profile/card/identity/useIdentityChooser'

/** What the member is now. It is no text of its own, but one of the jobs or studies. */
export const IdentityCell = memo(function IdentityCell() {
  const editor = useCardEditor()
  const store = useStore<{ app: ReturnType<typeof app> }>()
  const { showHeadline } = useCardRoute()
  const value = useCard(showHeadline ? identityText : shortIdentityText)
  const [isOpen, open] = useState<boolean>()
  const [{ onConfirm, onCancel }] = useState(() => changeIdentity(editor))

  const { send: choose } = useSending(async () => {
    const { identity_type, company, position, exp_id } = editor.card
    if (company) return open(true)
    const dialog = store.getState().app.get('dialog')
    await showExpSelector(dialog, identity_type, company, position, exp_id, onConfirm, onCancel)
  })
  return (
    <>
      <CardCell title="当前身份" value={value} onPress={choose} />
      {isOpen === undefined ? null : (
        <OpenChooser
          visible={isOpen}
          onClose={() => open(false)}
          onReturn={() => open(true)}
          onConfirm={onConfirm}
          onCancel={onCancel}
        />
      )}
    </>
  )
})

/** It reads the whole card, and is drawn with each change of it: so it is there only once it was opened. */
const OpenChooser = (chooser: Omit<ChooserProps, 'card'>) => (
  <IdentityChooser {...chooser} card={useCard(card => card)} />
)
