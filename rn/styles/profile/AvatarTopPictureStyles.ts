/*
 * Styles a page headed by a picture, with sizes scaled by pt. The overlay repeats the picture's
 * size and is pinned to the top left, so person and text lie exactly over it.
 */
import { StyleSheet } from 'react-native'
import { pt } from '@/components/scale/base375'
import { color } from '@/components/theme/palette'
import { isIOS } from '@/core/device/isIOS'

/**
 * Also gives the wrapper its height, so a change here moves what follows it.
 */
const picture = { width: pt(375), height: pt(184.5) }
/**
 * Both buttons share this box and differ in corners and colour; pt(22), half the height, gives
 * round ends.
 */
const button = { alignItems: 'center', justifyContent: 'center', width: pt(200), height: pt(44) } as const

/** A picture with a person and two lines over it, and a button further down the page. */
const AvatarTopPictureStyles = StyleSheet.create({
  // As a getter it asks for the platform when read. The extra 28 on iOS is not scaled by pt.
  get wrapper() {
    return { height: picture.height, marginTop: pt(25) + (isIOS() ? 28 : 0) }
  },
  topImgBg: picture,
  topWrapper: {
    ...picture,
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: pt(20),
  },
  ImgWrapper: {
    alignItems: 'center',
    justifyContent: 'center',
    width: pt(84),
    height: pt(84),
    marginRight: pt(12),
  },
  avatar: { width: pt(60), height: pt(60), borderRadius: pt(30) },
  textline1: { fontSize: pt(24), color: color.gray_900 },
  textline2: { marginTop: pt(4), fontSize: pt(18), color: color.gray_900 },
  btnWrapper: { position: 'absolute', top: pt(500), alignItems: 'center', width: '100%' },
  goBtn: { ...button, borderRadius: pt(6), backgroundColor: '#3B7AFF' },
  btnText: { fontSize: pt(17), color: color.gray_000 },
  newGoBtn: { ...button, borderRadius: pt(22), backgroundColor: color.gray_900 },
  newBtnText: { fontSize: pt(14), color: color.gray_000 },
  // Beneath its siblings.
  location: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: pt(40), zIndex: -1 },
})

export default AvatarTopPictureStyles
