import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A page that asks for leave. Its button, and the ground of its lower part, get their colours from the screen. */
export const AuthorizePageStyles = makeParts(() => ({
  Contaier: view({ flex: 1, width: '100%' }),
  Content: view({ position: 'absolute', top: 126, left: 0, right: 0, alignItems: 'center', paddingHorizontal: 32 }),
  Tip: text({ textAlign: 'center', fontSize: 21, lineHeight: 29, color: '#333333' }),
  Describe: text({ height: 25, marginTop: 12, textAlign: 'center', fontSize: 15, lineHeight: 25 }),
  AuthorizeButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    marginTop: 40,
    borderRadius: 22,
  }),
  AuthorizeText: text({ fontSize: 14 }),
  BottomBackground: view({ position: 'absolute', top: 357, bottom: 0, width: '100%' }),
}))
