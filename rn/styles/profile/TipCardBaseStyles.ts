import type { TextStyle, ViewStyle } from 'react-native'
import { color } from '@/components/theme/palette'

/** What cards with a tip have in common: a title, some words and buttons on a picture. */
export const TipCardBaseStyles = {
  ContainerStyle: { padding: 16, borderRadius: 12, overflow: 'hidden' },
  TitleContainerStyle: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  TitleTextStyle: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: color.gray_900 },
  DescriptionTextStyle: { fontSize: 13, lineHeight: 20, color: color.gray_700 },
  ButtonContainerStyle: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 16, gap: 8 },
  StartButtonStyle: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    height: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#1963ff',
  },
  ButtonTextStyle: { fontSize: 13, fontWeight: '600', color: color.gray_000 },
} satisfies Record<string, ViewStyle | TextStyle>
