/*
 * Draws one row with a money sign, a field for the amount and a button for its unit. It holds no
 * state of its own: typed text goes out through `onChangeText` and a tap on the unit through
 * `onPressRight`. The parent answers with a new `value` and `rightText`.
 */
import { TextInput } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  /**
   * When it is set, the shown text follows it; when it is undefined, the field keeps what is typed
   * by itself.
   */
  value?: string
  valueHint?: string
  /**
   * Gets the text as it stands in the field. The numeric keyboard does not filter what is pasted,
   * so whoever needs a number must parse it.
   */
  onChangeText: (amount: string) => void
  onFocus?: () => void
  /** The unit. */
  rightText: string
  onPressRight: () => void
}

/**
 * `flex: 1` gives the amount the width that the sign and the unit leave, so a longer unit makes
 * the field narrower.
 */
const { Box, Sign, Amount, Bar, Unit, UnitText } = makeParts((tokens, isDark) => ({
  Box: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingLeft: 16,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F5F8FF',
  }),
  Sign: text({ fontSize: 18, color: isDark ? tokens['common-secondary'] : '#999EAA' }),
  Amount: part(TextInput, {
    flex: 1,
    height: 52,
    marginHorizontal: 8,
    padding: 0,
    fontSize: 18,
    textAlign: 'left',
    color: tokens['common-primary'],
  }),
  Bar: view({ width: 1, height: 16, backgroundColor: isDark ? tokens['common-border'] : '#DFE2EA' }),
  Unit: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6, height: 52, paddingHorizontal: 16 }),
  UnitText: text({ fontSize: 18, color: isDark ? tokens['common-primary'] : '#222222' }),
}))

/** An amount of money, and its unit, which the member chooses. */
export function InputWithOption({ valueHint = '请输入', rightText, onPressRight, ...input }: Props) {
  const { tokens } = useTheme()
  const choose = useTapOnce(onPressRight)
  return (
    <Box>
      <Sign>￥</Sign>
      <Amount
        accessibilityLabel="金额"
        keyboardType="numeric"
        placeholder={valueHint}
        placeholderTextColor={tokens['common-tertiary']}
        underlineColorAndroid="transparent"
        {...input}
      />
      <Bar />
      <Unit activeOpacity={0.6} accessibilityLabel={`单位 ${rightText}`} onPress={choose}>
        <UnitText>{rightText}</UnitText>
        <IconPicture kind="down" size={10} color={tokens['common-tertiary']} />
      </Unit>
    </Box>
  )
}
