/*
 * Draws one row of a form, with a title at the left and the answer at the right, and whatever
 * belongs below it. An answer that is an element is placed as it is; anything else becomes one
 * line of text, coloured by whether it is filled or wrong. The owner holds the value and the
 * flags, and the row only turns them into looks.
 */
import { isValidElement } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import type { InputRowProps } from '@/components/input/InputRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import { underReview } from '@/page/profile/edit/form/reviewLine'

interface Props extends InputRowProps {
  /** Says that the value is under review, in the place of `bottomLine`. */
  showFeedBack?: boolean
}

const { Row, Title, Content, Value } = makeParts((tokens, isDark) => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ flexShrink: 0, fontSize: 18, color: tokens['common-secondary'] }),
  Content: view({ flex: 1, marginLeft: 10, marginRight: 8 }, { last: { marginRight: 0 } }),
  Value: text(
    { flex: 1, marginLeft: 12, marginRight: 8, fontSize: 18, textAlign: 'right', color: tokens['common-tertiary'] },
    {
      last: { marginRight: 0 },
      filled: { color: isDark ? tokens['common-primary'] : '#383A4C' },
      wrong: { color: tokens['common-red'] },
    },
  ),
}))

/** A row of the editors: what it asks for, and what was answered. A missing answer turns red once the form was to be saved. */
export function FormValueRow(row: Props) {
  // `customText` is shown before the value but does not count as one: with no `value` the row
  // keeps the colour of an empty one, and `redCheck` still turns it red. Both are ignored when
  // `value` is an element.
  const { title, value, valueHint = '请输入', customText, onPress, noArrow = false } = row
  // `redCheck` marks only an empty row, `redForce` a filled one too.
  const { redCheck = false, redForce = false, bottomLine, showFeedBack } = row
  const { tokens } = useTheme()
  const press = useTapOnce(() => onPress?.())
  const below = showFeedBack ? underReview : bottomLine
  return (
    <>
      <Row activeOpacity={0.6} onPress={press} disabled={!onPress}>
        <Title>{title}</Title>
        {isValidElement(value) ? (
          <Content last={noArrow}>{value}</Content>
        ) : (
          <Value numberOfLines={1} last={noArrow} filled={Boolean(value)} wrong={redForce || (redCheck && !value)}>
            {customText || value || valueHint}
          </Value>
        )}
        {noArrow ? null : <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />}
      </Row>
      {below}
    </>
  )
}
