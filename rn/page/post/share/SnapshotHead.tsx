/*
 * Lays out a round picture with a bold name beside it and, when there is one, a smaller
 * description below. Name and description keep to one line each.
 */
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'

interface Props {
  name?: string
  avatar?: string
  /**
   * Missing or empty, it takes no line, and the name alone stands centred against the picture.
   */
  desc?: string
}

/**
 * The face is a circle because its radius of 20 is half its side of 40.
 */
const { Head, Face, Lines, Name, Desc } = makeParts(tokens => ({
  Head: view({ flexDirection: 'row', alignItems: 'center' }),
  Face: part(FramedImage, {
    width: 40,
    height: 40,
    marginRight: 12,
    borderRadius: 20,
    backgroundColor: tokens['common-border'],
  }),
  Lines: view({ flex: 1 }),
  Name: text({ fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: tokens['common-primary'] }),
  Desc: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Who wrote what a shared picture shows. */
export const SnapshotHead = ({ name, avatar, desc }: Props) => (
  <Head>
    <Face uri={avatar} />
    <Lines>
      <Name numberOfLines={1}>{name}</Name>
      {desc ? <Desc numberOfLines={1}>{desc}</Desc> : null}
    </Lines>
  </Head>
)
