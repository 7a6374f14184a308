import { makeParts } from '@/components/parts/makeParts'
import { image, text } from '@/components/parts/Part'

/** A dialog with a large picture over its title. */
export const ImageDialogParts = makeParts(tokens => ({
  DialogContainer: text({}),
  StaticImage: image({ width: 121, height: 121, marginBottom: 26 }),
  TitleUnderImage: text({ marginBottom: 6, fontSize: 18, fontWeight: '500', color: tokens['common-primary'] }),
  DescriptionSub: text({ marginBottom: 21, fontSize: 15, color: tokens['common-tertiary'] }),
}))
