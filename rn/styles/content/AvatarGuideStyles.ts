/*
 * Gives the look of a popup in two forms: a plain style sheet as the default export, and a `page`
 * part beside it. Round shapes come from a radius of half the height, as 40 for the frame of 80
 * and 22 for the button of 44.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/**
 * `alignSelf` centres the box in its parent, the other two centre what is inside it.
 */
const centred = { alignItems: 'center', alignSelf: 'center', justifyContent: 'center' } as const

/** A popup over the whole page that asks for a photo. */
const AvatarGuideStyles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 32, backgroundColor: color.gray_000 },
  avatarContainer: {
    ...centred,
    width: 80,
    height: 80,
    marginBottom: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.gray_700,
    borderRadius: 40,
  },
  avatar: { alignSelf: 'center', borderWidth: 4, borderColor: '#000000' },
  guide: { marginTop: 68 },
  btn: { ...centred, width: 200, height: 44, borderRadius: 22, backgroundColor: color.gray_900 },
  btnText: { fontFamily: 'PingFangSC-Medium', fontSize: 14, fontWeight: '500', color: color.gray_000 },
  noTipsBtn: { ...centred, width: 100, height: 30, marginTop: 12 },
  noTipsText: { textAlign: 'center', fontSize: 12, color: color.gray_700 },
})

/**
 * Carries no style of its own; the white ground and the padding are in the sheet's `page` entry,
 * which has to be passed to it.
 */
export const { page } = makeParts(() => ({ page: view({}) }))

export default AvatarGuideStyles
