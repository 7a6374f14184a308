import { makeStyles } from '@/core/theme/makeStyles'

/** A picture that rises over the page. A tap beside it closes it. */
export const useImagePopupStyles = makeStyles(() => ({
  mainView: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  modalViewByTouchable: { flex: 1, width: '100%' },
  modalView: {
    flex: 1,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    // Within `mainView` it would be as wide as what it holds.
    width: '100%',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  imgWarp: { width: '100%' },
  img: { width: '100%', height: 531 },
  icon: { width: 27, height: 27, marginRight: 20 },
}))
