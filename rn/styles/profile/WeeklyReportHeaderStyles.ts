import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'
import { calcBarHeight } from '@/components/scale/design750'

/** The head of the weekly report: its title bar and content lie over a picture, which takes no room. */
export const WeeklyReportHeaderStyles = makeParts(() => ({
  HeaderImageBackground: part(ImageBackground, {
    height: pt(233),
    marginTop: calcBarHeight(),
    marginBottom: -pt(233),
    paddingHorizontal: pt(12),
  }),
  TitleBar: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(50),
    paddingTop: pt(4),
    paddingBottom: pt(8),
    paddingHorizontal: pt(16),
    zIndex: 100,
  }),
  CloseTouchableOpacity: touchable({ width: pt(36), height: pt(36), zIndex: 500 }),
  CloseImage: image({ width: pt(36), height: pt(36) }),
  Title: text({
    marginLeft: pt(16),
    marginBottom: pt(4),
    fontSize: pt(16),
    lineHeight: pt(18),
    fontWeight: 'bold',
    color: '#333333',
  }),
}))
