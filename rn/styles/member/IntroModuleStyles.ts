import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** A card that explains something, and a line that leads to more. */
export const IntroModuleStyles = makeParts(tokens => ({
  Module: view({ padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  ModuleTitle: text({
    marginBottom: 8,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  IntroText: text({ fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
  SubTitleView: view({ flexDirection: 'row', alignItems: 'center' }),
  SubTitle: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Arrow: image({ width: 12, height: 12, marginLeft: 2 }),
}))
