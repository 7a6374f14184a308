/*
 * Draws a pill of fixed size whose ground and text change colour together when disabled, since
 * `disable` goes to both parts. Presses are throttled to one a second, so a hasty second tap does
 * not take the step twice.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  label?: string
  onPress?: () => void
  disable?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The second argument of a part holds what changes while its `disabled` prop is set.
 */
const { Box, Label } = makeParts(tokens => ({
  Box: touchable(
    {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: 200,
      height: 44,
      marginTop: 32,
      borderRadius: 22,
      backgroundColor: '#1963FF',
    },
    { disabled: { backgroundColor: tokens['btn-disabled-bg'] } },
  ),
  Label: text({ fontSize: 14, fontWeight: 'bold', color: '#fff' }, { disabled: { color: tokens['common-disabled'] } }),
}))

/** For callers who name it: the button below a step of a form. `Button` is the usual one. */
export const NextStepButton = ({ label = '下一步', onPress, disable, style }: Props) => (
  <Box disabled={disable} activeOpacity={1} pressThrottle={1000} onPress={onPress} style={style}>
    <Label disabled={disable}>{`${label} `}</Label>
  </Box>
)
