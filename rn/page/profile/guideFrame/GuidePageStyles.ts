import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** The parts of a guide's page. Its buttons are the kit's `Button`, unless they stand on a picture. */
export const GuidePageStyles = makeParts((tokens, isDark) => ({
  Wrapper: view({ flex: 1, backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa' }),
  Title: text({ fontSize: 20, fontWeight: '600', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 6, fontSize: 14, color: tokens['common-secondary'] }),
  SubmitBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#1963ff',
  }),
  SubmitText: text({ fontSize: 14, fontWeight: '600', color: '#ffffff' }),
  JumpBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    borderRadius: 14,
    backgroundColor: isDark ? 'rgba(255, 255, 255, 0.1)' : 'rgba(255, 255, 255, 0.6)',
  }),
  JumpText: text({ fontSize: 12, fontWeight: '600', color: tokens['common-secondary'] }),
  TipText: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))
