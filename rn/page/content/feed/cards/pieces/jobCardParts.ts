import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A job with its place and a button that opens a chat. */
export const jobCardParts = makeParts((tokens, isDark) => ({
  card: view({
    width: '100%',
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 8,
    borderColor: isDark ? tokens['common-disabled'] : '#D1D3DE',
    backgroundColor: tokens['bg-card'],
  }),
  title: text({
    fontSize: 16,
    fontFamily: 'PingFang SC',
    fontWeight: 'bold',
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
  contentView: view({ marginTop: 8 }),
  description: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  bottomRow: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 }),
  addressTag: view({
    flexShrink: 1,
    justifyContent: 'center',
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  addressText: text({ fontSize: 12, color: tokens['common-secondary'] }),
  chatButton: touchable({
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: tokens['common-main'],
  }),
  chatButtonText: text({ fontSize: 12, fontWeight: 'bold', lineHeight: 16, color: tokens['common-text-white'] }),
}))
