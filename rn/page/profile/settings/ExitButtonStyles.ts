import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** The end of a page of settings: its last rows, and the button that leaves. */
export const ExitButtonStyles = makeParts(tokens => ({
  Container: view({ alignItems: 'center', marginTop: 24 }),
  GroupContainer: view({ margin: 12, marginBottom: 0, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  ExitButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
    backgroundColor: tokens['bg-card'],
  }),
  ExitText: text({ fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
}))
