/*
 * Draws the row of the true name and what opens from it. A single state, opened, says whether the
 * notice, the notice before the input, or the input is up, so two of them are never asked for
 * together. A press first fetches the settings of the name and then toasts, leads to another page
 * or opens one of these. A new name goes into the card's draft and waits for the card to be saved.
 */
import { memo, useState } from 'react'
import { useSending } from '@/core/form/useSending'
import { afterSheet } from '@/core/message/afterSheet'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { getUserNameInfo } from '@/page/person/settings/privacyApi'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { faultOfName, isRefused } from '@/page/profile/card/cardChecks'
import { CardCell } from '@/page/profile/card/editor/CardCell'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { NameNotice } from '@/page/profile/card/editor/NameNotice'
import { pingCell } from '@/page/profile/card/editor/pingCell'
import { RealNamePage } from '@/page/profile/edit/RealNamePage'

/** The notice stands alone at the sign beside the title, and before the input at the name. */
type Opened = 'notice' | 'noticeFirst' | 'input'

/**
 * Handed to RealNamePage as its check: false, after the toast, keeps the input open so that the
 * name can be corrected.
 */
function willDo({ value }: { value: string }) {
  const fault = faultOfName(value)
  if (fault) toast(fault)
  return !fault
}

/** The true name. Each change of it counts, and some need another page. */
export const NameCell = memo(function NameCell() {
  const editor = useCardEditor()
  const realname = useCard(card => card.realname)
  const isWrong = useCard((card, loaded) => isRefused(card, loaded, 'realname'))
  // Anything but 1, a missing value included, means only that the route does not know; the reply
  // below may still say that the name is protected.
  const knowsProtected = useCardRoute().profile_privacy_protect === 1
  const [opened, open] = useState<Opened>()

  const { send: change } = useSending(async () => {
    // Not every opener knows whether others see the name.
    const asked = showProgressWhenSlow(getUserNameInfo())
    // For a name known to be protected a failed request ends the change, since without the reply
    // it is unknown whether the name is verified. Otherwise a failure gives undefined, and the
    // name is treated as unprotected and unverified.
    const nameInfo = await (knowsProtected ? asked : asked.catch(() => undefined))
    const isProtected = knowsProtected || nameInfo?.mask_realname === 1
    pingCell(editor, 'name', { nameInfo })
    // Comes before both ways of changing the name, so neither opens while a suspect name is noted.
    // EditContactCard fetches it after loading.
    if (editor.suspects.sus_realname) return toast('审核中')
    // Both must hold. A verified name that is not protected is still changed here, and so is a
    // protected one that is not verified.
    if (isProtected && nameInfo?.verified_realname) {
      return openSchemaThrottle(editor.page, screenRoute('ProfileNamesPage', { censor: false, susRealname: '' }))
    }
    // A protected or refused name goes straight to the input; any other gets the notice first.
    open(isProtected || isWrong ? 'input' : 'noticeFirst')
  })
  // open(undefined) does not change opened within this call, so the next line can still tell how
  // the notice was opened. The input follows through afterSheet and not in the same step, so the
  // notice can go first. onLeave closes without leading on to the input.
  const closeNotice = () => {
    open(undefined)
    if (opened === 'noticeFirst') afterSheet(() => open('input'))
  }

  return (
    <>
      <CardCell
        title="真实姓名"
        value={realname}
        valueHint="请填写姓名"
        isRefused={isWrong}
        onPress={change}
        onTip={() => open('notice')}
      />
      <NameNotice
        visible={opened === 'notice' || opened === 'noticeFirst'}
        isBeforeChange={opened === 'noticeFirst'}
        onClose={closeNotice}
        onLeave={() => open(undefined)}
      />
      {opened === 'input' ? (
        <RealNamePage
          value={realname}
          checkBeforeSave={willDo}
          onSave={realname => editor.updateInfo({ realname })}
          onClose={() => open(undefined)}
        />
      ) : null}
    </>
  )
})
