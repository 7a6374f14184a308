import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A picture with a line below it, in the middle of a recruiter's page. */
export const CentredInfoParts = makeParts(tokens => ({
  Column: view({ alignItems: 'center', width: '100%', paddingTop: scaleSize(212) }),
  Frame: view({ width: scaleSize(240), height: scaleSize(240), marginBottom: scaleSize(32) }),
  Picture: image({ width: '100%', height: '100%' }),
  Words: text({
    fontSize: scaleSize(26),
    lineHeight: scaleSize(37),
    fontWeight: '400',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))
