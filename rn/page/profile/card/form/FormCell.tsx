import { isValidElement, type ReactNode } from 'react'
import { Text as InnerText } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'

interface FormCellProps {
  title?: string
  /** An element is drawn as it is. */
  value?: ReactNode
  /** Stands where there is no value. */
  valueHint?: string
  /** What is empty stands out. */
  redCheck?: boolean
  /** The value cannot stay as it is. */
  forceRed?: boolean
  noArrow?: boolean
  onPress?: () => void
}

interface RowProps extends FormCellProps {
  /** Stands in the value's place. */
  customText?: ReactNode
  /** The row is a box on the ground of the registration. */
  isBox?: boolean
}

const { Row, Title, Content, Value } = makeParts((tokens, isDark) => {
  const value = isDark ? tokens['common-primary'] : '#333333'
  return {
    Row: touchable(
      { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 20, backgroundColor: tokens['bg-card'] },
      {
        box: {
          height: 52,
          marginHorizontal: 20,
          paddingVertical: 0,
          paddingHorizontal: 16,
          borderRadius: 6,
          backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F5F8FF',
        },
      },
    ),
    Title: text(
      { fontSize: 15, color: isDark ? tokens['common-secondary'] : '#7E8390' },
      { box: { fontSize: 18, color: isDark ? tokens['common-secondary'] : '#999EAA' } },
    ),
    Content: view({ flex: 1, alignItems: 'flex-end', marginLeft: 6 }),
    Value: text(
      {
        flex: 1,
        marginLeft: 6,
        fontSize: 16,
        lineHeight: 24,
        textAlign: 'right',
        color: isDark ? tokens['common-tertiary'] : '#C9CED9',
      },
      { filled: { fontSize: 15, color: value }, box: { fontSize: 18 }, wrong: { color: '#FF4D3C' } },
    ),
  }
})

function FormRow({ title = '', value, valueHint = '请输入', customText, isBox, noArrow, onPress, ...marks }: RowProps) {
  const { tokens } = useTheme()
  const press = useTapOnce(() => onPress?.())
  const isMissing = Boolean(marks.redCheck && !value)
  return (
    <Row
      activeOpacity={0.6}
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'none'}
      accessibilityLabel={
        isValidElement(value) || isValidElement(customText) ? undefined : nameWith(title, String(value || valueHint))
      }
      box={isBox}
      onPress={press}
    >
      <Title box={isBox}>{title}</Title>
      {isValidElement(value) && !customText ? (
        <Content>{value}</Content>
      ) : (
        <Value numberOfLines={1} filled={Boolean(value)} box={isBox} wrong={marks.forceRed || isMissing}>
          {customText || value || valueHint}
        </Value>
      )}
      {noArrow ? null : <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />}
    </Row>
  )
}

/** A row of a form: what it asks for, and what was answered. */
export const FormCell = (row: FormCellProps) => <FormRow {...row} />

/** The same in the registration. */
export const RegisterFormCell = (row: Omit<RowProps, 'isBox'>) => <FormRow {...row} isBox />

interface TwoPartProps extends FormCellProps {
  firstText?: string
  secondText?: string
  /** The row asks for both parts: `secondHint` stands for the second one until it is there. */
  hasSecondText?: boolean
  secondHint?: string
}

/** A row of the registration with an answer of two parts, such as a school and a subject. */
export function TwoPartRegisterFormCell({ firstText, secondText, hasSecondText, secondHint, ...row }: TwoPartProps) {
  const { tokens, isDark } = useTheme()
  const color = secondText ? (isDark ? tokens['common-primary'] : '#333333') : '#FF4D3C'
  return (
    <RegisterFormCell
      {...row}
      value={[firstText, secondText].filter(Boolean).join(' · ')}
      customText={
        hasSecondText && firstText ? (
          <>
            {`${firstText} · `}
            <InnerText style={{ color }}>{secondText || secondHint}</InnerText>
          </>
        ) : (
          firstText
        )
      }
    />
  )
}
