import { StyleSheet } from 'react-native'
import { circle, determineIosFontWeight500 } from '@/components/scale/design750'
import { makeStyles } from '@/core/theme/makeStyles'

/** Somebody who greets the member, with what speaks for a chat. */
export const usePersonCardStyles = makeStyles((tokens, isDark) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingTop: 11,
    paddingBottom: 14,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: tokens['bg-card'],
  },
  avatar: {
    ...circle(52),
    marginTop: 3,
    marginRight: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.08)',
  },
  content: { flexDirection: 'row', alignItems: 'center', flex: 1, height: '100%', marginRight: 8 },
  name: {
    fontFamily: 'PingFangSC-Medium',
    fontSize: 16,
    fontWeight: determineIosFontWeight500(),
    lineHeight: 22,
    color: tokens['common-primary'],
  },
  position: { marginTop: 2, marginRight: 4, fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] },
  greet: { marginTop: 3, fontSize: 12, lineHeight: 16, color: isDark ? tokens['common-secondary'] : '#383A4C' },
  tags: { flexDirection: 'row', alignItems: 'center', marginTop: 7 },
  tag: {
    minWidth: 45,
    height: 18,
    marginRight: 12,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  },
  tagActive: { backgroundColor: 'rgba(70, 179, 131, 0.1)' },
  tagText: { fontSize: 11, lineHeight: 18, textAlign: 'center', color: tokens['common-blue'] },
  tagTextActive: { color: isDark ? tokens['common-green'] : '#16AB6A' },
  right: { alignItems: 'flex-end', flexShrink: 0, marginTop: 2 },
  time: { fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] },
  chat: { width: 35, height: 28, marginTop: 10 },
}))
