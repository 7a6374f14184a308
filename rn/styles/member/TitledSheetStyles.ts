import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A sheet between its title bar and its footer. */
export const TitledSheetStyles = makeParts(tokens => ({
  Content: view({
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  TitleWrapper: view({ alignItems: 'center', justifyContent: 'center', height: 48 }),
  TitleText: text({ fontSize: 16, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] }),
  TitleBackBtn: touchable({
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
  }),
  TitleCloseBtn: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
  }),
  BodyWrapper: view({ flex: 1 }),
  FooterWrapper: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', height: 90 }),
  Line: view({ height: 0.5, backgroundColor: tokens['common-border'] }),
}))
