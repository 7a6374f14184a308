/*
 * Draws a list of form parts over card data that the caller holds, and offers validation and
 * prediction through a ref. One scope, made from the parts and the caller's fields, is shared by
 * drawing, checking and the listener that takes in answers from elsewhere. Entries become rows or
 * draw themselves, while other parts are shown unchanged.
 */
import { Fragment, type Ref, useImperativeHandle } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { CardFormNews } from '@/page/profile/card/form/CardFormNews'
import { FormCell, RegisterFormCell } from '@/page/profile/card/form/FormCell'
import {
  type FormPart,
  type FormScope,
  getForceRedStatus,
  getItemTitle,
  getItemValue,
  isEntry,
  type PressScope,
} from '@/page/profile/card/form/FormItem'
import { usePressScope } from '@/page/profile/card/form/usePressScope'
import { validateValues } from '@/page/profile/card/form/validateValues'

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
  const scope = usePressScope(forms, fields)
  // Without a dependency list the handle is renewed after each render, so validateValues works
  // with the current forms and scope instead of those of the first render.
  useImperativeHandle(ref, () => ({
    tryToPredictProfessionAndMajor: scope.tryToPredictProfessionAndMajor,
    validateValues: (isSilent, skipped, extra) => validateValues(forms, scope, isSilent, skipped, extra),
  }))
  return (
    <View style={style}>
      <CardFormNews forms={forms} scope={scope} />
      {forms.map((part, place) => {
        // The place keeps keys apart when an id repeats or is absent: an avatar entry in front
        // gets "avatar_0", a plain element third in the list "_2". A part that moves gets a new
        // key, and so loses its local state.
        const key = `${isEntry(part) ? part.id : ''}_${place}`
        return <Fragment key={key}>{draw(part, scope, saveClicked)}</Fragment>
      })}
    </View>
  )
}

/**
 * The order decides: a plain element comes first, then an entry's own render, and only what is
 * left becomes a standard row.
 */
function draw(item: FormPart, scope: PressScope, saveClicked: boolean) {
  if (!isEntry(item)) return item
  if (item.render) return item.render({ ...scope, req: scope.context.req, saveClicked })
  // item.onPress runs during drawing and returns the handler for the tap. Without one the row gets
  // undefined and is disabled. redCheck marks an empty value only once a save was tried.
  const row = {
    title: getItemTitle(item, scope),
    value: getItemValue(item, scope),
    onPress: item.onPress?.(scope),
    noArrow: item.noArrow,
    redCheck: saveClicked,
  }
  // Either the whole form is a registration or the single entry asks for its look. The two styles
  // take their red mark differently: getForceRedStatus here, the entry's own forceRed below.
  return scope.params?.registerForm || item.useRegisterStyle ? (
    <RegisterFormCell {...row} valueHint="请选择" forceRed={getForceRedStatus(item, scope)} />
  ) : (
    <FormCell {...row} forceRed={item.forceRed?.(scope)} />
  )
}
