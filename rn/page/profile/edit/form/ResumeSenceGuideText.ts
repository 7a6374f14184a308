import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

/** What a guide says above the field that it asks for. */
export const { ResumeSenceGuideText } = makeParts(tokens => ({
  ResumeSenceGuideText: text({
    marginBottom: 6,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: tokens['common-blue'],
  }),
}))
