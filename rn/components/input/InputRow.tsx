import { isValidElement, type ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { useTapOnce } from '@/core/util/useTapOnce'

export interface InputRowProps {
  title: string
  /** An element is drawn as it is. */
  value?: ReactNode
  /** Stands where there is no value. */
  valueHint?: string
  /** Shown in the value's place: a text, or runs of one. */
  customText?: ReactNode
  onPress?: () => void
  noArrow?: boolean
  /** The row must be filled: its hint stands out. */
  redCheck?: boolean
  /** The value cannot stay as it is. */
  redForce?: boolean
  /** Drawn below the row, mostly a line. */
  bottomLine?: ReactNode
}

const { Press, Row, Title, Content, Value } = makeParts((tokens, isDark) => ({
  Press: part(TapBox, { backgroundColor: tokens['bg-card'] }),
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 62,
    paddingTop: 22,
    paddingHorizontal: 16,
    paddingBottom: 20,
  }),
  Title: text({
    flexShrink: 0,
    fontSize: 15,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#383A4C',
  }),
  Content: view({ flex: 1, marginLeft: 10, marginRight: 6 }, { last: { marginRight: 0 } }),
  Value: text(
    { flex: 1, marginLeft: 30, marginRight: 6, fontSize: 15, textAlign: 'right', color: tokens['common-tertiary'] },
    {
      last: { marginRight: 0 },
      filled: { color: isDark ? tokens['common-primary'] : '#383A4C' },
      missing: { color: tokens['common-blue'] },
      wrong: { color: '#FF4D3C' },
    },
  ),
}))

/** A row of a form: what it asks for, and what was answered. */
export function InputRow({
  title,
  value,
  valueHint = '请输入',
  customText,
  onPress,
  noArrow = false,
  redCheck = false,
  redForce = false,
  bottomLine,
}: InputRowProps) {
  const { tokens } = useTheme()
  const press = useTapOnce(() => onPress?.())
  return (
    <Press activeOpacity={0.6} onPress={onPress && press}>
      <Row>
        <Title>{title}</Title>
        {isValidElement(value) && !customText ? (
          <Content last={noArrow}>{value}</Content>
        ) : (
          <Value numberOfLines={1} last={noArrow} filled={Boolean(value)} missing={redCheck && !value} wrong={redForce}>
            {customText || value || valueHint}
          </Value>
        )}
        {noArrow ? null : <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />}
      </Row>
      {bottomLine}
    </Press>
  )
}
