import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** The head of a ranking: a picture under the title bar, the tab of its rules, and a bar of numbers. */
export const RuleBarParts = makeParts(tokens => ({
  Title: view({ position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 }),
  // The list begins over its lower part.
  Top: view({ height: 280, marginBottom: -70 }),
  TopBg: image({ position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' }),
  RuleWrap: touchable({ position: 'absolute', top: 146, right: 0, width: 24, height: 40, zIndex: 20 }),
  RuleBar: image({ width: 24, height: 40 }),
  RuleContent: view({ paddingHorizontal: 20, paddingVertical: 16 }),
  RuleTitle: text({
    marginBottom: 12,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  RuleText: text({ fontSize: 15, lineHeight: 23, color: tokens['common-primary'] }),
  StatBar: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: 'rgba(38, 32, 102, 0.9)',
  }),
  StatText: text({ fontSize: 13, color: '#ffffff' }),
  StatNum: text({ fontSize: 13, fontWeight: 'bold', color: '#ffa408' }),
}))
