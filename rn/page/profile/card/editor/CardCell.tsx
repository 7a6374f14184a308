/*
 * Draws one row of the card editor: a title, the value or a hint in its place, an optional
 * warning, and an arrow when the row can be pressed. It holds no card data; the cells around it
 * pass in texts and handlers. With onTip the title becomes a touchable of its own, so a press
 * there explains while the rest of the row still edits.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title: string
  /**
   * An empty string counts as no value: the hint is shown then.
   */
  value?: string
  valueHint?: string
  /** The server has refused the value. */
  isRefused?: boolean
  /** What may be wrong with the value. */
  warning?: string
  /**
   * Without it the row is disabled and has no arrow.
   */
  onPress?: () => void
  /** Explains the field, at the sign beside its title. */
  onTip?: () => void
  /** Stands in the place of the value. */
  children?: ReactNode
}

/**
 * Both touchables stretch to the height of the row, so a press counts beside the text as well as
 * on it.
 */
const { Row, Title, Tip, Press, Answer, Value, Warning } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', minHeight: 60, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, color: tokens['common-secondary'] }),
  Tip: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', paddingLeft: 16, gap: 6 }),
  Press: touchable({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingVertical: 8,
    paddingHorizontal: 16,
    gap: 8,
  }),
  Answer: view({ flex: 1, alignItems: 'flex-end' }),
  Value: text(
    { fontSize: 16, lineHeight: 22, textAlign: 'right', color: tokens['common-tertiary'] },
    { filled: { color: tokens['common-primary'] }, refused: { color: tokens['common-red'] } },
  ),
  Warning: text({ fontSize: 12, lineHeight: 16, textAlign: 'right', color: isDark ? '#FF9A3D' : '#D96500' }),
}))

/** A row of the card: what it is, and what the member has answered. */
export function CardCell(cell: Props) {
  // Children take the place of the value only when they are not null or undefined. AvatarCell
  // relies on this: it passes null without a picture and so gets its hint. The accessibility label
  // joins the title with the same value or hint, as in '性别 女'.
  const { title, value, valueHint = '请选择', isRefused, warning, onPress, onTip, children } = cell
  const { tokens } = useTheme()
  // Hooks cannot be called conditionally, so both handlers are made for every row; the optional
  // call does nothing where none was given.
  const press = useTapOnce(() => onPress?.())
  const explain = useTapOnce(() => onTip?.())
  return (
    <>
      <Row>
        {onTip ? (
          <Tip activeOpacity={0.6} accessibilityLabel={`${title}说明`} onPress={explain}>
            <Title>{title}</Title>
            <IconPicture kind="info" size={14} color={tokens['common-tertiary']} />
          </Tip>
        ) : null}
        <Press
          activeOpacity={0.6}
          disabled={!onPress}
          accessibilityLabel={nameWith(title, value || valueHint)}
          onPress={press}
        >
          {onTip ? null : <Title>{title}</Title>}
          <Answer>
            {children ?? (
              <Value numberOfLines={2} filled={Boolean(value)} refused={isRefused}>
                {value || valueHint}
              </Value>
            )}
            {warning ? <Warning numberOfLines={1}>{warning}</Warning> : null}
          </Answer>
          {onPress ? <IconPicture kind="right" size={12} color={tokens['common-tertiary']} /> : null}
        </Press>
      </Row>
      <SeparatorLine1 />
    </>
  )
}
