import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'

/** The controls of a video that fills the page. */
export const VideoControlParts = makeParts(() => ({
  Wrap: touchable({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000',
  }),
  PlayImage: image({ width: 47.3, height: 51.7 }),
  Control: view({ position: 'absolute', right: 0, bottom: isIOS() ? -10 : 0, left: 0 }),
  TimeOption: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  LeftTime: text({ marginLeft: 10, fontSize: 13, color: '#ffffff' }),
  RightTime: text({ marginRight: 10, fontSize: 13, color: '#ffffff' }),
  ProgressBar: view({ marginHorizontal: 10, paddingBottom: 12 }),
  ErrorContaner: touchable({ alignItems: 'center', justifyContent: 'center' }),
  ErrorTips: text({ marginBottom: 10, fontSize: 13, color: '#ffffff' }),
}))
