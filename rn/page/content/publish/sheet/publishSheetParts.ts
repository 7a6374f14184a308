import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'

/** The sheet that offers ways to publish, at the lower edge of the screen. */
export const publishSheetParts = makeParts(tokens => ({
  Mask: view({ ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'rgba(0, 0, 0, 0.3)' }),
  PublishPanel: view({
    position: 'absolute',
    bottom: 0,
    zIndex: 2,
    width: '100%',
    height: 277,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Close: image({ width: 14, height: 14, margin: 20, tintColor: tokens['common-primary'] }),
  PublishIconWrap: view({ flexDirection: 'row', justifyContent: 'center', marginTop: 52 }),
  IconContainer: view({ alignItems: 'center', marginHorizontal: 32 }),
  PublishIcon: image(circle(60)),
  IconName: text({ marginTop: 14, fontSize: 13, color: '#999EAA' }),
  Toucher: touchable({}),
  PanelFooter: view({ alignItems: 'center', marginTop: 28 }),
  PublishButton: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '50%',
    height: 52,
  }),
  PublishLogo: image({ width: 12, height: 12, marginRight: 4 }),
  publishText: text({ fontSize: 12, fontWeight: '400', color: tokens['common-blue'] }),
}))
