import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { ifIphoneX } from '@/core/device/screen'

/** A card that floats above the screen's lower edge, with a picture in its title and a button that opens a chat. */
export const chatPanelParts = makeParts(tokens => ({
  modalLayout: view({ flex: 1, justifyContent: 'flex-end' }),
  shadowLayer: touchable({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' }),
  panelMargin: view({ marginBottom: ifIphoneX(23, 16) }),
  panelContainer: view({
    alignItems: 'center',
    marginHorizontal: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  closer: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
  }),
  title: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 16 }),
  titleImage: image({ width: 12, height: 12, marginRight: 4 }),
  titleText: text({ width: 247, fontSize: 12, color: tokens['common-secondary'] }),
  chatBtn: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
    backgroundColor: tokens['common-main'],
  }),
  chatIcon: image({ width: 20, height: 20, marginRight: 4 }),
  chatText: text({ fontSize: 14, fontWeight: '600', color: tokens['common-text-white'] }),
}))
