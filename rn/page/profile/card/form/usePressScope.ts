import { useEffect, useState } from 'react'
import { isProfessionValid } from '@/core/member/professionPath'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type FormPart, type FormScope, isEntry, type PressScope } from '@/page/profile/card/form/FormItem'
import { predictIndustry } from '@/page/profile/card/predictIndustry'

/** What the entries of a form read and call. One with an industry guesses that, at first and after each choice of a job. */
export function usePressScope(forms: readonly FormPart[], fields: Omit<FormScope, 'context'>): PressScope {
  const context = usePageContext()
  const [choices, countChoice] = useState(0)

  const readEdited = useEffectEvent(() => {
    const card = fields.userInfo
    return { card, hasChangePM: Boolean(card.__user_change_profession || card.__user_change_major) }
  })
  const predict = useEffectEvent((hasChosen: boolean) => {
    if (!forms.some(part => isEntry(part) && part.id === 'profession')) return
    // An industry that came with the card is the member's own, until he changes what it goes with.
    if (hasChosen || !isProfessionValid(fields.userInfo.profession2)) {
      void predictIndustry(context, readEdited, guess => fields.updateInfo({ ...guess, __guessed: guess }))
    }
  })
  // Not before the card has what was chosen.
  useEffect(() => predict(choices > 0), [choices])

  return { ...fields, context, tryToPredictProfessionAndMajor: () => countChoice(count => count + 1) }
}
