import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

/** A question, and two buttons of the same width: grey and golden. */
export const DialogButtonsStyles = makeParts(tokens => ({
  Title: text({
    fontSize: scaleSize(36),
    lineHeight: scaleSize(50),
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Desc: text({
    marginTop: scaleSize(16),
    fontSize: scaleSize(28),
    lineHeight: scaleSize(40),
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  ButtonGroup: view({ flexDirection: 'row', gap: scaleSize(24), marginTop: scaleSize(40) }),
  CancelButton: touchable({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(80),
    borderRadius: scaleSize(40),
    backgroundColor: tokens['tag-gray-bg'],
  }),
  CancelText: text({ fontSize: scaleSize(30), color: tokens['common-primary'] }),
  /** Whoever draws it makes it touchable. */
  OkButton: view({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(80),
    borderRadius: scaleSize(40),
    backgroundColor: memberColor.champagne,
  }),
  OkText: text({ fontSize: scaleSize(30), fontWeight: '600', color: memberColor.brown }),
}))
