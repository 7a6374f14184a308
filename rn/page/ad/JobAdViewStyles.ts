/*
 * Lays out the ad row from the outside in: a white ground, a box with a hairline above, and a
 * tinted block with words and picture side by side. The close button is placed against the box,
 * not the block. Sizes are computed once, when the module loads, and `viewNoBorder` is meant to be
 * laid over `adView`.
 */
import { StyleSheet } from 'react-native'
import { scaleSize } from '@/components/scale/design750'

/** An offer between the rows of a list of jobs. */
const JobAdViewStyles = StyleSheet.create({
  adViewWarp: { position: 'relative', paddingHorizontal: scaleSize(32), backgroundColor: '#FFFFFF' },
  adView: {
    position: 'relative',
    paddingTop: scaleSize(40),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EEEEEE',
  },
  viewNoBorder: { borderTopWidth: 0, paddingBottom: scaleSize(40) },
  closeBtn: { position: 'absolute', top: scaleSize(52), right: scaleSize(16), zIndex: 99 },
  closeImg: { width: scaleSize(24), height: scaleSize(24) },
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scaleSize(32),
    paddingLeft: scaleSize(32),
    paddingRight: scaleSize(40),
    borderRadius: scaleSize(16),
    backgroundColor: '#F9F5EF',
  },
  title: { fontSize: scaleSize(32), fontWeight: '500', color: '#724418' },
  subTitle: { paddingTop: scaleSize(24), paddingBottom: scaleSize(32), fontSize: scaleSize(26), color: '#B18745' },
  btn: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(152),
    height: scaleSize(56),
    borderRadius: scaleSize(28),
    backgroundColor: '#E9CEA3',
  },
  btnText: { fontSize: scaleSize(24), fontWeight: '500', color: '#724318' },
  img: { width: scaleSize(152), height: scaleSize(152) },
})

/**
 * `JobAdOffer` takes the two paddings out of `subTitle` and passes `closeImg.width` on as an icon
 * size, so these names must stay.
 */
export default JobAdViewStyles
