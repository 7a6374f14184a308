import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/** A blue pill, for callers who take its entries into their own sheets. */
const BaseButtonStyles = StyleSheet.create({
  baseButton: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#1963FF',
  },
  buttonText: { fontSize: 14, fontWeight: 'bold', color: color.gray_000 },
})

export { BaseButtonStyles, BaseButtonStyles as styles }
