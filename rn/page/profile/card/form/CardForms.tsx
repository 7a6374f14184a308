import { Fragment, type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { isProfessionValid } from '@/core/member/professionPath'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CardFormNews } from '@/page/profile/card/form/CardFormNews'
import { FormCell, RegisterFormCell } from '@/page/profile/card/form/FormCell'
import {
  type FormItem,
  type FormPart,
  type FormScope,
  getForceRedStatus,
  getItemTitle,
  getItemValue,
  isEntry,
  type PressScope,
} from '@/page/profile/card/form/FormItem'
import { validateValues } from '@/page/profile/card/form/validateValues'
import { predictIndustry } from '@/page/profile/card/predictIndustry'

export interface CardFormsHandle {
  /** The ids of the entries that are not as they must be, or null. */
  validateValues: (isSilent?: boolean, skipped?: readonly string[], extra?: unknown) => string | null
  tryToPredictProfessionAndMajor: () => void
}

interface Props extends Omit<FormScope, 'context'> {
  ref?: Ref<CardFormsHandle>
  forms: readonly FormPart[]
  style?: StyleProp<ViewStyle>
  /** A save was tried: what is empty stands out. */
  saveClicked?: boolean
}

/** A form over the member's card, which its page holds. */
export function CardForms({ ref, forms, style, saveClicked = false, ...fields }: Props) {
  const context = usePageContext()
  const scope: FormScope = { ...fields, context }
  const [choices, countChoice] = useState(0)
  const tryToPredictProfessionAndMajor = () => countChoice(count => count + 1)

  useImperativeHandle(ref, () => ({
    tryToPredictProfessionAndMajor,
    validateValues: (isSilent, skipped, extra) => validateValues(forms, scope, isSilent, skipped, extra),
  }))

  const readEdited = useEffectEvent(() => {
    const card = fields.userInfo
    return { card, hasChangePM: Boolean(card.__user_change_profession || card.__user_change_major) }
  })
  const predict = useEffectEvent((hasChosen: boolean) => {
    // An industry that came with the card is the member's own, until he changes what it goes with.
    if (hasChosen || !isProfessionValid(fields.userInfo.profession2)) {
      void predictIndustry(context, readEdited, fields.updateInfo)
    }
  })
  // Not before the card has what was chosen.
  useEffect(() => predict(choices > 0), [choices])

  const ids = forms.filter(isEntry).map(({ id }) => id)
  return (
    <View style={style}>
      {['avatar', 'profession', 'major'].some(id => ids.includes(id)) ? <CardFormNews ids={ids} scope={scope} /> : null}
      {forms.map((part, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have the same id
        <Fragment key={`${isEntry(part) ? part.id : ''}_${place}`}>
          {isEntry(part) ? (
            <Entry item={part} scope={{ ...scope, tryToPredictProfessionAndMajor }} saveClicked={saveClicked} />
          ) : (
            part
          )}
        </Fragment>
      ))}
    </View>
  )
}

function Entry({ item, scope, saveClicked }: { item: FormItem; scope: PressScope; saveClicked: boolean }) {
  if (item.render) return item.render({ ...scope, req: scope.context.req, saveClicked })
  const row = {
    title: getItemTitle(item, scope),
    value: getItemValue(item, scope),
    onPress: item.onPress?.(scope),
    noArrow: item.noArrow,
    redCheck: saveClicked,
  }
  return scope.params?.registerForm || item.useRegisterStyle ? (
    <RegisterFormCell {...row} valueHint="请选择" forceRed={getForceRedStatus(item, scope)} />
  ) : (
    <FormCell {...row} forceRed={item.forceRed?.(scope)} />
  )
}
