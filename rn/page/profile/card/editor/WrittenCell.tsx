/*
 * Shows one free-text field of the card as a row and, while open, lays the input page over it. The
 * field's key selects both the settings and the property of the card that is read and written. The
 * value goes from the card to the input page, and what is saved there returns trimmed through
 * updateInfo, which redraws the row.
 */
import { memo, useState } from 'react'
import { toast } from '@/core/message/toast'
import { emailRegex } from '@/core/util/emailRegex'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { isRefused } from '@/page/profile/card/cardChecks'
import { CardCell } from '@/page/profile/card/editor/CardCell'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { BadInputInterceptType, type InterceptType } from '@/page/profile/edit/badInput'
import { FieldInputPage } from '@/page/profile/edit/field/FieldInputPage'

/**
 * What the input page needs for one field. These settings are spread onto the page as props, so
 * the names here must be those it accepts.
 */
interface WrittenField {
  title: string
  placeholder: string
  /** 0 for none. */
  limit: number
  isLong?: boolean
  keyboardType?: 'email-address'
  badInputInterceptType?: InterceptType
  /**
   * Gets the value about to be saved; false means it does not pass.
   */
  checkBeforeSave?: (field: { value: string }) => boolean
}

const { Address, Headline } = BadInputInterceptType

function isEmail({ value }: { value: string }) {
  // An empty address passes, so that a member can clear it; only a filled one that does not match
  // brings the toast.
  const isRight = value === '' || emailRegex.test(value)
  if (!isRight) toast('请填写有效邮箱地址')
  return isRight
}

/**
 * The keys double as property names on the card and as the type given to the input page, so a new
 * entry must be named as its card property.
 */
const fields = {
  address: {
    title: '详细地址',
    placeholder: '请填写详细地址',
    limit: 0,
    isLong: true,
    badInputInterceptType: Address,
  },
  email: {
    title: '邮箱',
    placeholder: '请填写邮箱地址',
    limit: 0,
    keyboardType: 'email-address',
    checkBeforeSave: isEmail,
  },
  headline: {
    title: '个人简介',
    placeholder: '一句话自我介绍，让别人更了解你（100字内）',
    limit: 100,
    isLong: true,
    badInputInterceptType: Headline,
  },
} as const satisfies Record<string, WrittenField>

interface Props {
  field: keyof typeof fields
}

/** A row whose text is written on a page over the card. */
export const WrittenCell = memo(function WrittenCell({ field }: Props) {
  const editor = useCardEditor()
  const opened = useCardRoute()
  const written = useCard(card => card[field])
  // Holds while the card still equals what was loaded. After an edit it turns false and the card's
  // own headline is shown instead of the opener's; an empty headline from the opener falls back to
  // the card's as well.
  const isUntouched = useCard((card, loaded) => card[field] === loaded[field])
  // Email is left out of the refusal mark; its form is tested by isEmail instead.
  const isWrong = useCard((card, loaded) => field !== 'email' && isRefused(card, loaded, field))
  const [isOpen, open] = useState(false)
  // The opener's headline is newer than the host's record: a web page may have saved it.
  const value = field === 'headline' && isUntouched ? opened.headline || written : written
  // Widened to WrittenField, because not every entry of the constant table has each optional
  // setting.
  const settings: WrittenField = fields[field]
  return (
    <>
      <CardCell
        title={settings.title}
        value={value}
        valueHint="请填写"
        isRefused={isWrong}
        onPress={() => open(true)}
      />
      {isOpen ? (
        <FieldInputPage
          {...settings}
          type={field}
          value={value}
          onSave={saved => editor.updateInfo({ [field]: saved.value.trim() })}
          onClose={() => open(false)}
        />
      ) : null}
    </>
  )
})
