/*
 * Turns the names of the asked fields into pressable rows, each with a line under it. The props
 * are joined into one scope, from which `rowsOf` works out the title, value, hint and press of
 * each row.
 */
import { Fragment } from 'react'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { cardItems, rowsOf } from '@/page/profile/card/complete/cardRows'
import { CardFormNews } from '@/page/profile/card/form/CardFormNews'
import { FormCell } from '@/page/profile/card/form/FormCell'
import { PartingLine } from '@/page/profile/card/form/textBlocks'
import { usePressScope } from '@/page/profile/card/form/usePressScope'

interface Props {
  /** The fields that are asked for. */
  forms: readonly string[]
  businessData: BusinessCard
  oldBusinessData: BusinessCard
  updateBusinessData: (fields: BusinessCard) => void
  /** The member's own record. */
  myInfo?: BusinessCard
  hasClickSave: boolean
}

/**
 * Holds all items of the card, not just those in `forms`, so the hook and `CardFormNews` get the
 * same list whatever is asked for.
 */
const items = Object.values(cardItems)
/**
 * The same prefix that `BusinessCard_index` gives to the picture and the name, so both halves of
 * the form report under one name.
 */
const pingV2EventNamePre = 'complete_business_card'

/** The rows of a card that is filled in. After an attempt to save, what is empty stands out. */
export function CardFormRows({
  forms,
  businessData,
  oldBusinessData,
  updateBusinessData,
  myInfo,
  hasClickSave,
}: Props) {
  const scope = usePressScope(items, {
    userInfo: businessData,
    oldUserInfo: oldBusinessData,
    updateInfo: updateBusinessData,
    myInfo,
    pingV2EventNamePre,
  })
  // The title is the key, so no two rows may share one. The default hint steps in only for a row
  // that gives none; an empty hint stays empty.
  return (
    <>
      <CardFormNews forms={items} scope={scope} />
      {rowsOf(forms, scope).map(({ title, value, hint = '请选择', onPress }) => (
        <Fragment key={title}>
          <FormCell title={title} value={value} valueHint={hint} redCheck={hasClickSave} onPress={onPress} />
          <PartingLine style={{ marginHorizontal: 20 }} />
        </Fragment>
      ))}
    </>
  )
}
