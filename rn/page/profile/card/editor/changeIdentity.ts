import type { BusinessCard } from '@/page/person/card/complete_business_card'
import type { CardEditor } from '@/page/profile/card/CardEditor'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'

/** The server's code for an industry or a direction that is not known. */
const unknown = 255

const industryOf = ({ profession, major, profession2, major2 }: BusinessCard): BusinessCard => ({
  profession,
  major,
  profession2,
  major2,
})

const isSameKind = (a?: number, b?: number) => Number(a ?? 0) === Number(b ?? 0)

/** What a chosen identity changes on the card. */
export function changeIdentity(editor: CardEditor): Required<IdentityAnswers> {
  /** Another kind of identity has another industry; the loaded kind brings the loaded one back. */
  const industryFor = (identity_type: number): BusinessCard => {
    const { card, loaded } = editor
    if (isSameKind(identity_type, card.identity_type)) return {}
    if (isSameKind(identity_type, loaded.identity_type)) return industryOf(loaded)
    return { profession: unknown, major: unknown, profession2: null, major2: null }
  }
  return {
    onConfirm: (identity_type, company, position, exp_id, extra) =>
      editor.updateInfo({ ...industryFor(identity_type), identity_type, company, position, exp_id, ...extra }),

    onCancel(identity_type, company = '', position = '') {
      const { card, loaded } = editor
      if (loaded.company && loaded.position) return
      const isAsBefore =
        isSameKind(identity_type, card.identity_type) &&
        company === (card.company ?? '') &&
        position === (card.position ?? '')
      // With the identity its industry stays too, which the member may have chosen meanwhile.
      if (!isAsBefore) editor.updateInfo({ identity_type, company, position, ...industryOf(loaded) })
    },
  }
}
