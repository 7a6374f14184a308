/*
 * Puts the form together from the picture and name, the rows of asked fields, a link to the
 * identity check if the route brings an address, and the save button. It keeps no state: the
 * values come from the props, and edits go back through `updateBusinessData`. A press on save
 * marks the attempt, checks the fields, and reaches `onSave` only when the check passes.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { type AskedCard, checkCardFields } from '@/page/profile/card/cardChecks'
import { askedFields } from '@/page/profile/card/complete/businessData'
import { CardFormRows } from '@/page/profile/card/complete/CardFormRows'
import { IdentityVerification } from '@/page/profile/card/complete/IdentityVerification'
import { CardForms } from '@/page/profile/card/form/CardForms'
import { avatarFormItem, realnameFormItem } from '@/page/profile/card/form/personItems'

interface Props {
  businessData: AskedCard
  oldBusinessData: BusinessCard
  updateBusinessData: (fields: BusinessCard) => void
  myInfo?: BusinessCard
  hasClickSave: boolean
  setHasClickSave: (hasClicked: boolean) => void
  ping: (fields: object) => void
  /** Without the picture the card will do as well. */
  isAvatarOptional?: boolean
  isSending: boolean
  onSave: () => void
}

const { Person, Foot } = makeParts(() => ({
  Person: view({ gap: 12, marginVertical: 20 }),
  Foot: view({ marginVertical: 36, paddingHorizontal: 20 }),
}))

const person = [avatarFormItem({ size: 'big' }), realnameFormItem({ size: 'big' })]
const route = record({ auth_detail_url: text })

/** The card as a form: who the member is, and what he does. */
export function BusinessCard_index({ isAvatarOptional, setHasClickSave, ping, isSending, onSave, ...card }: Props) {
  // Whatever the parameter list does not pull out stays in `card`, which goes whole to
  // `CardFormRows`. A prop that the rows need must therefore not be named up there.
  const { businessData, oldBusinessData, updateBusinessData, hasClickSave } = card
  const { react_id } = usePageContext()
  const { auth_detail_url } = useRoute(route)
  // Worked out from the present card at each render, so an edit can change what is asked. The same
  // list feeds the rows and the check in `save`.
  const fields = askedFields(businessData)

  const save = () => {
    // Comes before the check, so that the empty rows stand out also when the check fails.
    setHasClickSave(true)
    // The picture leaves only the list to be checked: of `avatar` and `company`, `company`
    // remains. The form above still shows the picture.
    const needed = isAvatarOptional ? fields.filter(field => field !== 'avatar') : fields
    // `true` is written out because the state set above arrives with the next render: at the first
    // press the `hasClickSave` of this render is still false.
    if (checkCardFields(needed, { data: businessData, hasClickSave: true, ping })) onSave()
  }
  return (
    <>
      <Person>
        <CardForms
          forms={person}
          userInfo={businessData}
          oldUserInfo={oldBusinessData}
          updateInfo={updateBusinessData}
          pingV2EventNamePre="complete_business_card"
          saveClicked={hasClickSave}
        />
      </Person>
      <CardFormRows {...card} forms={fields} />
      {auth_detail_url ? <IdentityVerification react_id={react_id} auth_detail_url={auth_detail_url} /> : null}
      <Foot>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={save}>
          保存
        </Button>
      </Foot>
    </>
  )
}
