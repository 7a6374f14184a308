/*
 * Describes the rows of a business card and turns a list of field names into what a list can draw.
 * Each row reads its value from the scope's `userInfo` and writes through `updateInfo`, so the
 * card itself stays with the caller. `businessDataOf` stands between the raw card and the rows for
 * identity and degree.
 */
import { showDegreePicker, showIdentityTypePicker } from '@/components/picker/choicePickers'
import { getAllDegreesAndIdsArr, getEduDegree } from '@/core/member/degrees'
import { getUserIdentityStr } from '@/core/member/identityTypes'
import { businessDataOf, changeKind, kindOf } from '@/page/profile/card/complete/businessData'
import { type FormItem, getItemTitle, getItemValue, type PressScope } from '@/page/profile/card/form/FormItem'
import { Company, Location, Major, Position, Profession } from '@/page/profile/card/form/pickerItems'

const Kind: FormItem = {
  title: '身份状态',
  value: ({ userInfo }) => {
    // While `isStudent` is null the row stays empty, although the picker already opens on the kind
    // that `kindOf` falls back to.
    const card = businessDataOf(userInfo)
    return card.isStudent === null ? '' : getUserIdentityStr(kindOf(card))
  },
  onPress:
    ({ userInfo, updateInfo, context }) =>
    () => {
      // Read at the press, from the scope that the row was made with. `changeKind` needs this form
      // of the card, since it compares `isStudent` with the chosen side.
      const card = businessDataOf(userInfo)
      showIdentityTypePicker(context.react_id, kindOf(card), kind => updateInfo(changeKind(card, kind)))
    },
}

const degrees = getAllDegreesAndIdsArr()

const Degree: FormItem = {
  title: '学历',
  // The card's own degree comes first, then that of the current or first education.
  value: ({ userInfo }) => getEduDegree(businessDataOf(userInfo).degree),
  onPress:
    ({ userInfo, updateInfo, context }) =>
    () =>
      showDegreePicker(
        context.react_id,
        degrees.map(({ degree_desc }) => degree_desc),
        Math.max(
          0,
          degrees.findIndex(({ degree }) => degree === businessDataOf(userInfo).degree),
        ),
        place => updateInfo({ degree: degrees[place]?.degree }),
      ),
}

/** The rows of the card, by the field that each asks for. */
export const cardItems: Readonly<Record<string, FormItem>> = {
  isStudent: Kind,
  company: Company,
  position: Position,
  profession: Profession,
  major: Major,
  location: Location,
  school: Company,
  degree: Degree,
}

export interface CardRow {
  title: string
  value: ReturnType<typeof getItemValue>
  hint?: string
  onPress?: () => void
}

/** What stands in the rows of these fields. */
export const rowsOf = (forms: readonly string[], scope: PressScope): CardRow[] =>
  forms.flatMap(field => {
    // A field without an entry, such as `avatar`, yields an empty array and drops out; the others
    // keep their order.
    const item = cardItems[field]
    return item
      ? { title: getItemTitle(item, scope), value: getItemValue(item, scope), onPress: item.onPress?.(scope) }
      : []
  })
