import { boldStyle } from '@/components/scale/boldStyle'
import { vw393 } from '@/components/scale/design750'
import { makeStyles } from '@/core/theme/makeStyles'

/** A page whose title stands over a picture, with tabs that all stay alive and a button at the bottom. */
export const usePicturePageStyles = makeStyles(tokens => ({
  wrapper: { flex: 1, zIndex: -1, backgroundColor: tokens['bg-page'] },
  backgroundImage: { position: 'absolute', zIndex: -1, width: '100%', aspectRatio: 393 / 292 },
  title: {
    marginTop: vw393(118),
    fontSize: vw393(24),
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  },
  subTileContainer: { flexDirection: 'row', alignItems: 'center', marginTop: vw393(8) },
  subTile: { opacity: 0.6, color: tokens['common-primary'] },
  content: { paddingHorizontal: 12 },
  bottomButtonWrapper: {
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    width: '100%',
    height: vw393(93),
    paddingTop: vw393(16),
    paddingBottom: vw393(33),
  },
  bottomButton: {
    height: 44,
    paddingVertical: vw393(12),
    paddingHorizontal: vw393(72),
    borderRadius: 22,
    backgroundColor: tokens['common-main'],
  },
  bottomButtonText: { fontSize: vw393(14), fontWeight: 'bold', color: tokens['common-text-white'] },
  menuIcon: { width: vw393(36), height: vw393(36) },
  tabWrappper: { marginTop: 8, marginLeft: 12 },
  /** Holds the contents of all tabs and nothing else: a hidden one is as high as this. */
  tabContents: { flex: 1 },
  // Swapped in place on the same view: its list keeps its rows and where it stands.
  tabContentShow: { position: 'relative', left: 0, flex: 1, opacity: 1 },
  tabContentHide: { position: 'absolute', top: 0, left: 10_000, width: '100%', height: '100%', opacity: 0 },
}))
